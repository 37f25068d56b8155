/** A knock at the door: Ava and Ethan. Everybody says hello, and Matt is put to bed. */
import { cue, lifted, setDown, springsUp } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter } from '../../../library/level.ts';

/** who comes later; the cradle is empty */
export function waitOutside(g: Game): void {
  const later = ['ava1', 'ava2', 'ava3', 'ethan1', 'ethan2', 'ethan3', 'wynna4', 'caretaker5', 'caretaker6', 'crib'];
  g.shut(...later);
  for (const who of later) g.scene(who).stopAt('blank');
}
/** The circle has opened upon the room. */
export function welcome(g: Game): void {
  waitOutside(g);
  for (const thing of ['bag', 'choco1', 'love', 'joy']) g.scene(thing).visible = false;
  g.stopSound(g.doorbellSND);
  g.currentBaby = g.scene('wynna1');
  g.responseTime = 0;
  g.currentChar = g.scene('caretaker4');
  g.currentKids = g.scene('ethan1');
  // somebody knocks until it is opened
  cue(g, { wynna1: 'lookdoor', caretaker4: 'Expnormalmatt', door_1: 2 });
  g.open('door_1');
}

/** It slips off Ethan's shoulder as he is lifted, hops, and stands. */
function dropBag(g: Game): void {
  cue(g, { bag: 0 });
  const bag = g.scene('bag');
  const { x, y, scaleY: tall } = bag;
  Object.assign(bag, { x: x - 56, y: y - 24 });
  g.clock.tween(bag, [
    { to: { x: x - 20, y: y - 40 }, ms: 130, ease: 'sineOut' },
    { to: { x, y }, ms: 170, ease: 'backIn' },
    { to: { scaleY: 0.8 * tall }, ms: 80 },
    { to: { scaleY: tall }, ms: 220, ease: 'backOut' },
  ]);
}

const comingIn: Chapter = {
  picks: {
    door_1: [
      {
        when: g => g.scene('hand').currentLabel === 'door_1',
        quiet: true,
        does: g => {
          g.shut('door_1');
          g.stopSound(g.doorbellSND);
          g.dooropenSND = g.playSound('DoorOpen_Playden');
          cue(g, { hand: 0, door_1: 1, wynna1: 'normal', ava1: 'comein', ethan1: 'comein' });
        },
      },
    ],
    pickavaethan: [
      {
        ...lifted('ehint h_pickkids', 'Dkids', g => {
          g.shut('pickavaethan');
          cue(g, { ethan1: 'blank', ava1: 'blank' });
          dropBag(g);
        }),
        // above the table, and beside all faces
        at: [538, 106],
      },
    ],
  },
  drops: { Dkids: [setDown('ehint h_pickkids', 'dropeth2', ['ava2', 'ethan2'], g => cue(g, { ethan2: 'hello', ava2: 'normal', wynna1: 'lookethan' }))] },
  after: {
    // knock, knock: she looks there, and the hand shows who is to be let in
    door_1: g => cue(g, { hand: 'door_1', wynna1: 'lookdoor' }),
    'ava1 comein': g => g.scene('ava1').stopAt('normal'),
    'ethan1 comein': g => {
      cue(g, { door_1: 0, ethan1: 'normal' });
      g.hang('ehint', 600, 200);
      g.ask('ehint h_pickkids');
    },
  },
};

/** one after the other */
const hellos: Chapter = {
  after: {
    'ethan2 hello': g => cue(g, { caretaker4: 'hello', ethan2: 'normal' }),
    'caretaker4 hello': g => cue(g, { wynna1: 'hello', ethan2: 'lookwynna', caretaker4: 'Expnormalmatt' }),
    'wynna1 hello': g => cue(g, { ethan2: 'intro', wynna1: 'lookethan' }),
    'ethan2 intro': g => {
      cue(g, { ava2: 'movehand', wynna1: 'lookava', ethan2: 'normal' });
      g.responseTime = 0;
    },
    'ava2 movehand': g => {
      cue(g, { wynna1: 'normal', ethan2: 'normal', ava2: 'normal' });
      g.hang('chint', 272, 136);
      g.ask('chint h_crib');
      g.open('caretaker4');
    },
  },
};

const bedtime: Chapter = {
  picks: {
    caretaker4: [lifted('chint h_crib', 'Dct', g => cue(g, { Dct: 4, caretaker4: 'blank' }))],
    caretaker5: [
      {
        asks: 'chint h_asksleepmatt',
        take: 'Dmatt',
        at: [606, 300],
        quiet: true,
        does: g => {
          cue(g, { Dmatt: 1, caretaker5: 'normal' });
          // everybody is smaller here than at the table
          g.scene('Dmatt').scale = 0.35;
        },
      },
    ],
  },
  drops: {
    Dct: [
      setDown('chint h_crib', 'dropct5', 'caretaker5', g => {
        g.currentChar = g.scene('caretaker5');
        g.currentChar.stopAt('Expnormalmatt');
        g.hang('chint', 545, 150, 'up left');
        g.ask('chint h_asksleepmatt');
        g.open('caretaker5');
      }),
    ],
    Dmatt: [
      {
        asks: 'chint h_asksleepmatt',
        on: 'hitcrib',
        lands: 'crib',
        does: g => {
          g.shut('hitcrib');
          cue(g, { crib: 1, caretaker5: 'normal' });
          springsUp(g, 'love');
          g.hang('hint', 436, 160);
          g.ask('hint h_pickall');
        },
      },
    ],
  },
  // he has been rocked to sleep
  after: { crib: g => g.scene('crib').stopAt(0) },
};

export const visit: readonly Chapter[] = [comingIn, hellos, bedtime];
