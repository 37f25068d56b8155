/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 4, lunch, nap and friends
  'cxcxcvvvcopy',
  'doorball110',
  'fgfnh',
  'FERERE_1',
  'fries1',
  'ghnn',
  'handcursor',
  'RERE_1',
  'Symbol79',
  'Symbol80',
  'Symbol81',
];
