/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 3, arrival and playroom
  'bodyBaby34clapingL',
  'bodyBaby34lookblockcopy',
  'bodyBaby34lookct',
  'bodyBaby34normalLcopy7',
  'bodyBaby34normalLwithbl',
  'bodyBaby34sobingL',
  'bodyBaby34sobingLcopy2',
  'bodyBaby34tenseL',
  'bodyBaby34tenseLcopy3',
  'bodyBaby34thankyoucopy3',
  'bodyBaby34twoclapcopy2',
  'bodyBaby34watchL',
  'bodyBaby34yourprop',
  // Level 5, tray game
  'bodyBaby34closeeyes',
  'bodyBaby34hereIenjoyed',
  'bodyBaby34hurray',
  'bodyBaby34openeyes',
  'bodyBaby34sad1',
  'bodyBaby34thankyoucopy',
  'bodyBaby34twoclapcopy',
  'bodyBaby34yeah',
];
