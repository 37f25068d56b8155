/** Clips that are still to be made, by the level that first needs them. Strike out what is there; at the end this file goes. */
export const toCome = [
  // Level 2, dressing room
  'mattlookingatshoescopy4',
  // Level 3, arrival and playroom
  'mattlookingatshoescopy5',
  'babyc_step03copy2',
  'blockcopy',
  'blockcopy2',
  'bro_side_baby_eye_tense',
  'horseani',
  'matt_boxgive',
  'matt_normalcopy2',
  'matt_normalcopy4',
  'matt_normalplacepiano',
  'matt_sitstep03copy2',
  'mattfdffd',
  'rockhorsecopy',
  'rockhorsecopy3',
  'RTRTR2',
  'crawlanicopy2',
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
  'matt_sitstep04',
  'matt_sitstep04acleanface',
  'Milk_bottle1',
  // Level 5, tray game
  'hghtytytcopy',
  'matt_normalcopy5',
  'matt_rattle',
  'matt_sitstep05copy',
  // Win screen
  'bro_side_babybye',
];
