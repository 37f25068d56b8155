/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 3, arrival and playroom
  'bathdoor01copy',
  'bothcopy',
  'bothcopy3dvfg',
  'carfrontcopy',
  'carfrontcopy2',
  'ewewfdfdcopy',
  'fefercopy',
  'GRRTRGHGcopy',
  'htgtyyt',
  'knockcopy',
  'Symbol66_1',
  'Symbol7',
  'tytycopy',
  'block1copy3',
  'block2copy2',
  'block3copy2',
  'block4copy2',
  'hit1',
];
