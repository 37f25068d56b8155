/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 3, arrival and playroom
  'teachernormalremovecopy',
  // Level 4, lunch, nap and friends
  'teachercleanmattface',
  'teachersomeb',
];
