/** A knock at the door: Ava and Ethan. Everybody says hello, and Matt is put to bed. */
import type { Game } from '../../../library/game.ts';
import type { Chapter } from '../../../library/level.ts';

/** The circle has opened upon the room. */
export function welcome(g: Game): void {
  waitOutside(g);
  g.scene('ava2').visible = g.scene('bag').visible = false;
  g.stopSound(g.doorbellSND);
  g.currentBaby = g.scene('wynna1');
  g.currentBaby.stopAt('lookdoor');
  g.responseTime = 0;
  g.currentChar = g.scene('caretaker4');
  g.currentChar.stopAt('Expnormalmatt');
  g.currentKids = g.scene('ethan1');
  // somebody knocks until it is opened
  g.scene('door_1').stopAt(2);
  g.open('door_1');
}
/** who comes later; the cradle is empty */
export function waitOutside(g: Game): void {
  const later = ['ava1', 'ava2', 'ava3', 'ethan1', 'ethan2', 'ethan3', 'wynna4', 'caretaker5', 'caretaker6', 'crib'];
  g.shut(...later);
  for (const who of later) g.scene(who).stopAt('blank');
}

const comingIn: Chapter = {
  picks: {
    door_1: [
      {
        when: g => g.scene('hand').currentFrame === 17,
        quiet: true,
        does: g => {
          g.stopSound(g.doorbellSND);
          g.scene('hand').stopAt(0);
          g.shut('door_1');
          g.dooropenSND = g.playSound('DoorOpen_Playden');
          g.scene('door_1').stopAt(1);
          g.scene('wynna1').stopAt('normal');
          for (const who of ['ava1', 'ethan1']) g.scene(who).stopAt('comein');
        },
      },
    ],
    pickavaethan: [
      {
        asks: 'ehint h_pickkids',
        take: 'Dkids',
        quiet: true,
        does: g => {
          g.shut('pickavaethan');
          g.scene('ehint').visible = false;
          for (const who of ['ava1', 'ethan1']) g.scene(who).stopAt('blank');
          g.scene('bag').visible = true;
        },
      },
    ],
  },
  drops: {
    Dkids: [
      {
        asks: 'ehint h_pickkids',
        on: 'dropeth2',
        lands: 'ava2',
        does: g => {
          g.shut('dropeth2');
          g.scene('ethan2').stopAt('hello');
          g.scene('ava2').visible = true;
          g.scene('ava2').stopAt('normal');
          g.scene('wynna1').stopAt('lookethan');
        },
      },
    ],
  },
  after: {
    // knock, knock: she looks there, and the hand shows who is to be let in
    door_1: g => {
      g.scene('hand').stopAt(17);
      g.scene('wynna1').stopAt('lookdoor');
    },
    'ava1 comein': g => g.scene('ava1').stopAt('normal'),
    'ethan1 comein': g => {
      g.scene('door_1').stopAt(0);
      g.setEHintPos(600, 200);
      g.showEHint('h_pickkids');
      g.scene('ethan1').stopAt('normal');
    },
  },
};

/** one after the other */
const hellos: Chapter = {
  after: {
    'ethan2 hello': g => {
      g.scene('caretaker4').stopAt('hello');
      g.scene('ethan2').stopAt('normal');
    },
    'caretaker4 hello': g => {
      g.scene('wynna1').stopAt('hello');
      g.scene('ethan2').stopAt('lookwynna');
      g.scene('caretaker4').stopAt('Expnormalmatt');
    },
    'wynna1 hello': g => {
      g.scene('ethan2').stopAt('intro');
      g.scene('wynna1').stopAt('lookethan');
    },
    'ethan2 intro': g => {
      g.scene('ava2').stopAt('movehand');
      g.scene('wynna1').stopAt('lookava');
      g.responseTime = 0;
      g.scene('ethan2').stopAt('normal');
    },
    'ava2 movehand': g => {
      g.setCHintPos(290, 130);
      g.showCHint('h_crib');
      g.open('caretaker4');
      for (const who of ['wynna1', 'ethan2', 'ava2']) g.scene(who).stopAt('normal');
    },
  },
};

const bedtime: Chapter = {
  picks: {
    caretaker4: [
      {
        asks: 'chint h_crib',
        take: 'Dct',
        quiet: true,
        does: g => {
          g.scene('chint').visible = false;
          g.scene('Dct').stopAt(4);
          g.scene('caretaker4').stopAt('blank');
        },
      },
    ],
    caretaker5: [
      {
        asks: 'chint h_asksleepmatt',
        take: 'Dmatt',
        quiet: true,
        does: g => {
          // as small as everybody in this room
          Object.assign(g.scene('Dmatt'), { scale: 0.35 });
          g.scene('Dmatt').stopAt(1);
          g.scene('caretaker5').stopAt('normal');
        },
      },
    ],
  },
  drops: {
    Dct: [
      {
        asks: 'chint h_crib',
        on: 'dropct5',
        lands: 'caretaker5',
        does: g => {
          g.shut('dropct5');
          g.currentChar = g.scene('caretaker5');
          g.currentChar.stopAt('Expnormalmatt');
          g.setCHintPos(545, 150, 'up left');
          g.showCHint('h_asksleepmatt');
          g.open('caretaker5');
        },
      },
    ],
    Dmatt: [
      {
        asks: 'chint h_asksleepmatt',
        on: 'hitcrib',
        does: g => {
          g.shut('hitcrib');
          g.scene('crib').stopAt(1);
          g.setHintPos(418, 150);
          g.showHint('h_pickall');
        },
      },
    ],
  },
  // rocked to sleep
  after: { crib: g => g.scene('crib').stopAt(0) },
};

export const visit: readonly Chapter[] = [comingIn, hellos, bedtime];
