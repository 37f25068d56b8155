/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 2, dressing room
  'mattlookingatshoescopy4',
  // Level 3, arrival and playroom
  'mattlookingatshoescopy5',
  'blockcopy',
  'blockcopy2',
  'bro_side_baby_eye_tense',
  'matt_boxgive',
  'matt_normalcopy2',
  'matt_normalcopy4',
  'matt_normalplacepiano',
  'mattfdffd',
  'rockhorsecopy',
  'rockhorsecopy3',
  'RTRTR2',
  // Level 4, lunch, nap and friends
  'matt_clapbib',
  'matt_cry',
  'matt_crybib',
  'matt_happybib',
  'matt_normalbibcopy2',
  'matt_normalbibdirty',
  'matt_normalbibdrink',
  'matt_normalcopy6',
  'matt_sit_dresscopy',
  'matt_sitstep04acleanface',
  'Milk_bottle1',
  // Level 5, tray game
  'hghtytytcopy',
  'matt_normalcopy5',
  'matt_rattle',
  // Win screen
  'bro_side_babybye',
];
