/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 2, dressing room
  'mattlookingatshoescopy4',
  // Level 3, arrival and playroom
  'mattlookingatshoescopy5',
  // Win screen
  'bro_side_babybye',
];
