/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 4, lunch, nap and friends
  'ava3thnormalsas',
  'avaclap',
  'avalaugh',
  'avanormalcopy5',
  'avasob',
  'avatense',
  'gfgfgwqw',
  // Level 5, tray game
  'avaclapcopy',
  'avamovinghandcopy',
  'avasobcopy',
  'avatensecopy',
  // Win screen
  'ava3thbye',
];
