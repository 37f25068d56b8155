/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 3, arrival and playroom
  'teacherIllgetfood',
  'teacherIllgetfoodcopy2',
  'teachernormaldg',
  'teachernormalremove',
  'teachernormalremovecopy',
  'teacherselecttoy',
  'teacherthumbsup',
  'caretakerlookmom',
  'ggfgf',
  // Level 4, lunch, nap and friends
  'teachercleanmattface',
  'teacherIllgetfoodcopy',
  'teachernormaldoorknock',
  'teachernormalmatt',
  'teachersomeb',
  'teachertensesitwthmat',
  'caretakerlaughcopy',
  'caretakerletsstart',
  'caretakerlookdown',
  'caretakerShowdance',
  'caretakerShowsomeact',
  'caretakerTellmeabouturself',
  'caretakertry',
  'caretakertrytense',
  'comein',
];
