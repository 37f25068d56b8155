/** Wynna from the front, as the rooms hold her: at home, on the way to the nursery, in the playroom, at lunch and with her friends. */
import type { Classes } from '../../../library/game.ts';
import type { Placed } from '../../../stage/index.ts';
import { acting, pressedAt, type State } from '../../motion/states.ts';
import { covering, inRoom, there } from '../states.ts';
import { ground } from './places.ts';

/**
 * A row pairs a label, which may be empty, with the name of the clip shown there. These names are
 * plain strings: wynnaDislikesDress, wynnaSaysThanks and wynnaOffersToCarryBag are built in
 * talks.ts, so a new name there has to be entered here as well. wynnaHopsBag stands here twice, as
 * happy and again without a label but with keeps.
 */
const dressingRoom = inRoom({
  name: 'wynnaDressingRoom',
  hit: [-88.3, -191.1, 167.2, 350.5],
  rows: [
    ['normal', 'wynnaNormalFirst'],
    ['', 'wynnaLaughFirst', { keeps: 'LaughSND' }],
    ['watch', 'wynnaWatchFirst'],
    ['tense', 'wynnaTenseFirst', { is: 'fretting' }],
    ['sobbing', 'wynnaSobbingFirst', { is: 'crying' }],
    ['think', 'wynnaThinks', { is: 'acting' }],
    ['', 'wynnaClapFirst'],
    ['normaldress', 'wynnaNormalDress'],
    ['laughdress', 'wynnaLaughDress'],
    ['watchdress', 'wynnaWatchDress'],
    ['tensedress', 'wynnaTenseDress', { is: 'fretting' }],
    ['sobbingdress', 'wynnaSobbingDress', { is: 'crying' }],
    ['clapdress', 'wynnaClapDress'],
    ...acting([
      ['wow', 'wynnaSaysWow'],
      ['kiss', 'wynnaBlowsKiss'],
      ['dontlike', 'wynnaDislikesDress'],
    ]),
    ['lookmatt', 'wynnaLooksAtMattDress'],
    ['thanks', 'wynnaSaysThanks', { is: 'acting' }],
    ['wearshoe', 'wynnaPutsOnShoes', { is: 'acting' }],
    ['normalshoes', 'wynnaNormal'],
    ['watchshoes', 'wynnaWatch'],
    ['tenseshoes', 'wynnaTense', { is: 'fretting' }],
    ['sobbingshoes', 'wynnaSobbing', { is: 'crying' }],
    ['laugh', 'wynnaLaugh'],
    ['clap', 'wynnaClap'],
    ['bagtalk', 'wynnaOffersToCarryBag', { is: 'acting' }],
    ['lookmom', 'wynnaLooksAtMom'],
    ['happy', 'wynnaHopsBag', { is: 'rejoicing' }],
    ['', 'wynnaHopsBag', { keeps: 'all' }],
  ],
});

/** with Mom's bag, beside her */
const atMomsHand = inRoom({
  name: 'wynnaArrival',
  rows: [
    ['normal', 'wynnaEagerBag'],
    ['laugh', 'wynnaLaughBag'],
    ['watch', 'wynnaWatchBag'],
    ['tense', 'wynnaTenseBag', { is: 'fretting' }],
    ['sobbing', 'wynnaSobbingBag', { is: 'crying' }],
    ['clap', 'wynnaClapBag'],
    ['blank'],
  ],
});

/**
 * The tense, sobbing and clapping clips with the bag are the same ones that atMomsHand shows, so a
 * change to one of them is seen in both places; only the normal one differs, wynnaNormalBag here
 * and wynnaEagerBag there. The rows inside pressedAt get an area of their own in place of hit.
 */
const sayingGoodbye = inRoom({
  name: 'wynnaNursery',
  // the bag
  hit: [-137.5, -51.7, 165.4, 192.8],
  rows: [
    ['Expnormalbag', 'wynnaNormalBag'],
    ['Exptensebag', 'wynnaTenseBag', { is: 'fretting' }],
    ['Expsobbingbag', 'wynnaSobbingBag', { is: 'crying' }],
    ['', 'wynnaClapBag', { keeps: 'clapSND' }],
    ['hi', 'wynnaSaysHi', { is: 'acting' }],
    ['lookmom', 'wynnaLooksAtMomNursery'],
    ['bye', 'wynnaSaysBye', { is: 'acting' }],
    // all of her, once she has given it away
    ...pressedAt(covering([-119.8, -212.3, 225, 365.1]), [
      ['normal', 'wynnaNormalNursery'],
      ['laugh', 'wynnaLaughNursery'],
      ['watch', 'wynnaWatchNursery'],
      ['tense', 'wynnaTenseNursery', { is: 'fretting' }],
      ['sobbing', 'wynnaSobbingNursery', { is: 'crying' }],
      ['clap', 'wynnaClap'],
      ['lookherethere', 'wynnaLooksRoundNursery'],
    ]),
    ['blank'],
  ],
});

/** in her pink dress and her shoes */
const moods = (laugh: string, clap: string): State[] => [
  ['normal', 'wynnaNormal'],
  ['laugh', laugh],
  ['watch', 'wynnaWatch'],
  ['tense', 'wynnaTense', { is: 'fretting' }],
  ['sobbing', 'wynnaSobbing', { is: 'crying' }],
  ['clap', clap],
];
/**
 * The six rows of moods come first here, at lunch and with her friends, so an edit to that
 * function reaches three rooms at once. It is a const that runs while the module loads, and must
 * therefore stay above them.
 */
const playroom = inRoom({
  name: 'wynnaPlayroom',
  hit: [-91.7, -203.2, 181.7, 388.7],
  rows: [...moods('wynnaLaugh', 'wynnaClap'), ['lookherethere', 'wynnaLooksRound'], ['playhula', 'wynnaHoops', { is: 'acting' }], ['blank']],
});

/**
 * The labels do not tell which clip is shown: here lookethan plays wynnaLooksAtMatt, while in
 * withFriends the same label plays wynnaLooksAtEthan. That clip also stands here, in the row
 * without a label after blank. Follow the second entry of a row when looking for a clip.
 */
const lunch = inRoom({
  name: 'wynnaLunch',
  hit: [-91, -178, 176.5, 221],
  rows: [
    ...moods('wynnaLaugh', 'wynnaClap'),
    ['eatfries', 'wynnaEatsFries', { shadow: false, is: 'acting' }],
    ['drink', 'wynnaDrinks', { is: 'acting' }],
    ['lookmatt', 'wynnaGreetsFriends'],
    ['lookdoor', 'wynnaLooksAtDoor'],
    ['lookethan', 'wynnaLooksAtMatt'],
    ['hello', 'wynnaSaysHerName', { name: 'hellobaby', is: 'acting' }],
    ['lookava', 'wynnaLooksAtAva'],
    ['blank'],
    ['', 'wynnaLooksAtEthan', { keeps: 'all', shadow: false }],
  ],
});

// the same that she brings when she dances
const shadow: Placed = { ...ground, x: ground.x + there.x, y: ground.y + there.y };
/**
 * The shadow is ground moved by the offset there, keeping its scale of 0.91 from places.ts. The
 * dance brings that same shadow in its own clip, so its row says shadow: false; without that she
 * would have two, one over the other.
 */
const withFriends = inRoom({
  name: 'wynnaVisit',
  hit: [-84.5, -173.1, 165.2, 311],
  shadow,
  rows: [
    ...moods('wynnaLaugh', 'wynnaClap'),
    ...acting([
      ['yes', 'wynnaSaysYes', { shadow: false }],
      ['passtheball', 'wynnaPassesBall'],
      ['passtheball1', 'wynnaGetsBallBack', { name: 'passtheball1baby' }],
    ]),
    ['Expnormalball', 'wynnaHoldsBall'],
    ['lookct', 'wynnaLooksUp'],
    ...acting([
      ['dance', 'wynnaDances', { shadow: false }],
      ['eatchoco', 'wynnaEatsChocolate'],
      ['hurray', 'wynnaLooksAhead'],
    ]),
    ['happy', 'wynnaHops', { is: 'rejoicing' }],
    ['lookethan', 'wynnaLooksAtEthan'],
    ['lookava', 'wynnaLooksAtAva'],
    ['ethanlaugh', 'wynnaGiggles'],
    ['blank'],
  ],
});

/**
 * Nothing else leaves this module, so a new room has to be added to this list to be found outside
 * it.
 */
export const states: Classes = [dressingRoom, atMomsHand, sayingGoodbye, playroom, lunch, withFriends];
