/** Lunch: fries for Wynna, everything else for Matt, until he falls asleep and the door bell rings. */
import type { Game } from '../../../library/game.ts';
import type { Chapter, Drop, Pick } from '../../../library/level.ts';
import { names } from '../toys.ts';

/** The circle has opened upon the table. */
export function lay(g: Game): void {
  g.scene('echoSound').stopAt('blank');
  g.shut('pickfries', 'pickbowl', 'pickmilk', 'pickspoon111');
  g.open(...names);
  g.scene('fries1').visible = g.scene('bowl1').visible = false;
  g.currentBaby = g.scene('wynna2');
  g.responseTime = 0;
  g.currentChar = g.scene('caretaker3');
  g.setHintPos(560, 200);
  g.showHint('h_fries');
}

/** from the tray, which then shows what is left */
const fromTray = (asks: Pick['asks'], take: string, left: number): readonly Pick[] => [{ asks, take, does: g => g.scene('tray1').stopAt(left) }];
const given = (asks: Drop['asks'], on: string, does: Drop['does'], lands?: string): readonly Drop[] => [{ asks, seen: true, on, lands, does }];
/** While she sees to Matt, the carer draws him, his bowl and the table herself. */
function seeToMatt(g: Game, how: string): void {
  g.scene('caretaker3').stopAt(how);
  g.scene('bowl1').visible = g.scene('table1').visible = false;
  g.scene('matt2').stopAt('blank');
}
function seenTo(g: Game, matt: string): void {
  g.scene('bowl1').visible = g.scene('table1').visible = true;
  g.scene('matt2').stopAt(matt);
  g.scene('caretaker3').stopAt('normal');
}

const broughtIn: Chapter = {
  picks: {
    door1: [
      {
        when: g => g.scene('hand').currentFrame === 15,
        quiet: true,
        does: g => {
          g.scene('hand').stopAt(0);
          g.shut('door1');
          g.dooropenSND = g.playSound('DoorOpen_Playden');
          g.scene('door1').stopAt(1);
          g.scene('caretaker1').visible = true;
          g.scene('caretaker1').stopAt('comein');
        },
      },
    ],
    caretaker1: [
      {
        asks: 'chint h_asktable',
        take: 'Dct',
        quiet: true,
        does: g => {
          g.scene('chint').visible = false;
          g.scene('Dct').stopAt(2);
          g.scene('caretaker1').stopAt('blank');
        },
      },
    ],
  },
  drops: {
    Dct: [
      {
        asks: 'chint h_asktable',
        on: 'dropct2',
        does: g => {
          g.shut('dropct2');
          g.scene('tray1').visible = true;
          g.scene('wynna1').stopAt('normal');
          g.responseTime = 0;
          g.currentStep!.playFrom(1);
        },
      },
    ],
  },
  after: {
    'caretaker1 comein': g => {
      g.scene('door1').stopAt(0);
      g.showCHint('h_asktable');
      g.scene('caretaker1').stopAt('Expnormaltray');
    },
  },
};

const eating: Chapter = {
  picks: {
    pickfries: fromTray('hint h_fries', 'Dfries', 1),
    bib: [{ asks: 'chint h_bib', take: 'Dbib1', from: 'bib' }],
    pickbowl: fromTray('chint h_bowl', 'Dbowl', 2),
    pickspoon111: fromTray('chint h_spoon', 'Dspoon', 3),
    tissuehitt: [{ asks: 'chint h_tissue', take: 'Dtissue1', does: g => g.scene('tissue').stopAt(1) }],
  },
  drops: {
    // she eats until Matt has finished, too
    Dfries: given('hint h_fries', 'wynna2.wynnahit', g => {
      g.shut('pickfries');
      g.scene('wynna2').stopAt('eatfries');
      g.scene('fries1').visible = true;
      g.setCHintPos(195, 180);
      g.showCHint('h_bib');
      g.open('bib');
    }),
    Dbib1: given(
      'chint h_bib',
      'matt2.mhit',
      g => {
        g.scene('matt2').stopAt('Expnormalbib');
        g.scene('caretaker3').stopAt('normal');
        g.showCHint('h_bowl');
      },
      'matt2',
    ),
    Dbowl: given(
      'chint h_bowl',
      'bowl1',
      g => {
        g.shut('pickbowl');
        g.scene('bowl1').alpha = 1;
        g.scene('caretaker3').stopAt('normal');
        g.showCHint('h_spoon');
      },
      'bowl1',
    ),
    Dspoon: given('chint h_spoon', 'caretaker3', g => {
      g.shut('pickspoon111');
      seeToMatt(g, 'feedmatt');
    }),
    Dtissue1: given('chint h_tissue', 'caretaker3', g => {
      g.shut('tissuehitt');
      seeToMatt(g, 'cleanface');
    }),
  },
  after: {
    'caretaker3 feedmatt': g => {
      // his spoon is left in it
      g.scene('bowl1').stopAt(1);
      seenTo(g, 'normaldirty');
      g.showCHint('h_tissue');
      g.open('tissuehitt');
    },
    'caretaker3 cleanface': g => {
      seenTo(g, 'Expnormalbib');
      g.showCHint('h_milk');
    },
  },
};

const drinking: Chapter = {
  picks: {
    pickmilk: fromTray('chint h_milk', 'Dmilk', 4),
    hitmattforattach: [
      {
        asks: 'chint h_removebib',
        take: 'Dbib1',
        does: g => {
          g.shut('hitmattforattach');
          g.scene('matt2').stopAt('normal');
        },
      },
    ],
    glass: [{ asks: 'hint h_glass', take: 'Dglass1', does: g => g.scene('glass').stopAt(1) }],
  },
  drops: {
    Dmilk: given('chint h_milk', 'matt2.mhit', g => {
      g.shut('pickmilk');
      g.scene('caretaker3').stopAt('normal');
      g.scene('matt2').stopAt('drink');
      g.mattdrinkSND = g.playSound('MattDrink_Playden', true);
    }),
    Dbib1: given(
      'chint h_removebib',
      'bib',
      g => {
        g.stopSound(g.eatSND);
        for (const who of ['matt2', 'caretaker3', 'wynna2']) g.scene(who).stopAt('normal');
        g.responseTime = 0;
        g.scene('bib').visible = true;
        g.scene('bib').stopAt(2);
        g.showHint('h_glass');
        g.open('glass');
      },
      'bib',
    ),
    Dglass1: given('hint h_glass', 'wynna2.wynnahit', g => {
      g.drinkSND = g.playSound('DrinkSound_Playden');
      g.scene('wynna2').stopAt('drink');
    }),
  },
  after: {
    'matt2 drink': g => {
      g.scene('tray1').stopAt(5);
      g.showCHint('h_removebib');
      g.open('hitmattforattach');
      g.scene('matt2').stopAt('Expnormalbib');
    },
    'wynna2 drink': g => {
      g.scene('glass').stopAt(2);
      g.scene('matt2').stopAt('yawn');
      g.responseTime = 0;
      g.scene('wynna2').stopAt('normal');
    },
  },
};

const fallingAsleep: Chapter = {
  picks: {
    hitmattforattach: [
      {
        asks: 'chint h_askmatt',
        take: 'Dmatt',
        quiet: true,
        does: g => {
          g.shut('hitmattforattach');
          g.scene('matt2').stopAt('blank');
        },
      },
    ],
  },
  drops: { Dmatt: [{ asks: 'chint h_askmatt', on: 'caretaker3', lands: 'caretaker3', does: g => g.scene('caretaker3').stopAt('pamper') }] },
  after: {
    'matt2 yawn': g => {
      g.showCHint('h_askmatt');
      g.open('hitmattforattach');
      g.scene('matt2').stopAt('normalsleep');
    },
    'caretaker3 pamper': g => {
      g.scene('wynna2').stopAt('lookmatt');
      g.scene('caretaker3').stopAt('Expnormalmatt');
    },
    // the door bell!
    'wynna2 lookmatt': g => {
      g.scene('caretaker3').stopAt('doortalk');
      g.scene('echoSound').playFrom(0);
      g.doorbellSND = g.playSound('DoorBell_Playden');
      g.scene('wynna2').stopAt('lookdoor');
    },
    'caretaker3 doortalk': g => g.currentStep!.playFrom('goback'),
  },
};

export const lunch: readonly Chapter[] = [broughtIn, eating, drinking, fallingAsleep];
