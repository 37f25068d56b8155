/** Wynna from the front, as the rooms hold her: at home, on the way to the nursery, in the playroom, at lunch and with her friends. */
import type { Classes } from '../../../library/game.ts';
import type { Placed } from '../../../stage/index.ts';
import { pressedAt, type State } from '../../motion/states.ts';
import { covering, inRoom, there } from '../states.ts';
import { ground } from './places.ts';

const dressingRoom = inRoom({
  name: 'Mc_Babystanding',
  hit: [-88.3, -191.1, 167.2, 350.5],
  rows: [
    ['normal', 'bodyBabynormalcopy'],
    ['', 'bodyBabylaughcopy', { keeps: 'LaughSND' }],
    ['watch', 'bodyBabyhappycopy'],
    ['tense', 'bodyBabywatchtensecopy'],
    ['sobbing', 'bodyBabysobbingcopy'],
    ['think', 'bodyBabythink'],
    ['', 'bodyBabyclapingcopy'],
    ['normaldress', 'bodyBabynormalcopy3'],
    ['laughdress', 'bodyBabylaughcopy3'],
    ['watchdress', 'bodyBabyhappycopy3'],
    ['tensedress', 'bodyBabywatchtensecopy3'],
    ['sobbingdress', 'bodyBabysobbingcopy3'],
    ['clapdress', 'bodyBabyclapingcopy3'],
    ['wow', 'bodyBabynormalcopy2'],
    ['kiss', 'bodyBabyflyingkisstomatt'],
    ['dontlike', 'bodyBabydintlike'],
    ['lookmatt', 'bodyBabylookmattcopyfdsssfsfe'],
    ['thanks', 'bodyBabyThankyou1'],
    ['wearshoe', 'bodyBabyshoes'],
    ['normalshoes', 'bodyBabynormalcopy4'],
    ['watchshoes', 'bodyBabyhappywihnshow'],
    ['tenseshoes', 'bodyBabywatchtensecopy2'],
    ['sobbingshoes', 'bodyBabysobbingcopy2'],
    ['laugh', 'bodyBabylaughcopy2'],
    ['clap', 'bodyBabyclapingcopy2'],
    ['bagtalk', 'bodyBabyLetmecarrybag'],
    ['lookmom', 'bodyBabylookmom'],
    ['happy', 'bodyBabyhappybag'],
    ['', 'bodyBabyhappybag', { keeps: 'all' }],
  ],
});

/** with Mom's bag, beside her */
const atMomsHand = inRoom({
  name: 'Mc_Babystep3a',
  rows: [
    ['normal', 'bodyBabynormalcopy5'],
    ['laugh', 'bodyBabylaughcopy4'],
    ['watch', 'bodyBabyhappycopy4'],
    ['tense', 'bodyBabywatchtensecopy4'],
    ['sobbing', 'bodyBabysobbingcopy4'],
    ['clap', 'bodyBabyclapingcopy4'],
    ['blank'],
  ],
});

const sayingGoodbye = inRoom({
  name: 'Mc_Babystep3acopy2',
  // the bag
  hit: [-137.5, -51.7, 165.4, 192.8],
  rows: [
    ['Expnormalbag', 'bodyBabynormalcopy9'],
    ['Exptensebag', 'bodyBabywatchtensecopy4'],
    ['Expsobbingbag', 'bodyBabysobbingcopy4'],
    ['', 'bodyBabyclapingcopy4', { keeps: 'clapSND' }],
    ['hi', 'bodyBabyhi'],
    ['lookmom', 'bodyBabylookmomright'],
    ['bye', 'bodyBabybye'],
    // all of her, once she has given it away
    ...pressedAt(covering([-119.8, -212.3, 225, 365.1]), [
      ['normal', 'bodyBabynormalcopy8'],
      ['laugh', 'bodyBabylaughcopy5'],
      ['watch', 'bodyBabyhappycopy6'],
      ['tense', 'bodyBabywatchtensecopy6'],
      ['sobbing', 'bodyBabysobbingcopy6'],
      ['clap', 'bodyBabyclapingcopy2'],
      ['lookherethere', 'bodyBabynormallookroom'],
    ]),
    ['blank'],
  ],
});

/** in her pink dress and her shoes */
const moods = (laugh: string, clap: string): State[] => [
  ['normal', 'bodyBabynormalcopy4'],
  ['laugh', laugh],
  ['watch', 'bodyBabyhappycopy2'],
  ['tense', 'bodyBabywatchtensecopy2'],
  ['sobbing', 'bodyBabysobbingcopy2'],
  ['clap', clap],
];
const playroom = inRoom({
  name: 'Mc_Babystep3acopy3',
  hit: [-91.7, -203.2, 181.7, 388.7],
  rows: [...moods('bodyBabylaughcopy6', 'bodyBabyclapingcopy5'), ['lookherethere', 'bodyBabynormallookroomcopy2'], ['playhula', 'bodyBabyHulahoop'], ['blank']],
});

const lunch = inRoom({
  name: 'Mc_Babystep4',
  hit: [-91, -178, 176.5, 221],
  rows: [
    ...moods('bodyBabylaughcopy2', 'bodyBabyclapingcopy2'),
    ['eatfries', 'bodyBabyeat', { shadow: false }],
    ['drink', 'bodyBabynormal4copy4'],
    ['lookmatt', 'bodyBabylookmatt1'],
    ['lookdoor', 'bodyBabylookdoor'],
    ['lookethan', 'bodyBabylookmatt'],
    ['hello', 'bodyBabyHiIamwynna', { name: 'hellobaby' }],
    ['lookava', 'bodyBabylookava'],
    ['blank'],
    ['', 'bodyBabylookethan', { keeps: 'all', shadow: false }],
  ],
});

// the same that she brings when she dances
const shadow: Placed = { ...ground, x: ground.x + there.x, y: ground.y + there.y };
const withFriends = inRoom({
  name: 'Mc_Babystep4a',
  hit: [-84.5, -173.1, 165.2, 311],
  shadow,
  rows: [
    ...moods('bodyBabylaughcopy2', 'bodyBabyclapingcopy6'),
    ['yes', 'bodyBabyyes', { shadow: false }],
    ['passtheball', 'bodyBabyball'],
    ['passtheball1', 'bodyBabyballpassfromavacopy2', { name: 'passtheball1baby' }],
    ['Expnormalball', 'bodyBabynormalcopy7'],
    ['lookct', 'bodyBabynormallookup'],
    ['dance', 'bodyBabydance01', { shadow: false }],
    ['eatchoco', 'bodyBabychoco'],
    ['hurray', 'bodyBabynormalhurray'],
    ['happy', 'bodyBabyhappypink'],
    ['lookethan', 'bodyBabylookethan'],
    ['lookava', 'bodyBabylookava'],
    ['ethanlaugh', 'bodyBabylaughlooethan'],
    ['blank'],
  ],
});

export const states: Classes = [dressingRoom, atMomsHand, sayingGoodbye, playroom, lunch, withFriends];
