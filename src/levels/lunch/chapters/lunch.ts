/** Lunch: fries for Wynna, everything else for Matt, until he falls asleep and the door bell rings. */
import { cue, lifted } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter, Drop, Pick } from '../../../library/level.ts';
import { names } from '../toys.ts';

/** The circle has opened upon the table. */
export function lay(g: Game): void {
  g.scene('echoSound').stopAt('blank');
  // Nothing has been served yet: the fries and the bowl are the landing places of their own drops
  // further down.
  g.scene('fries1').visible = g.scene('bowl1').visible = false;
  g.open(...names);
  g.currentBaby = g.scene('wynna2');
  g.currentChar = g.scene('caretaker3');
  g.hang('hint', 560, 200);
  g.ask('hint h_fries');
}

/**
 * The door is opened, the carer comes in with the tray, and she is carried to the table. The wish
 * 'chint h_asktable' ties the last part together: it is asked when she has come in, and both her
 * pick and her drop wait for it.
 */
const broughtIn: Chapter = {
  picks: {
    door1: [
      {
        // No wish belongs to the door, so the hand's label decides: it can be opened only while
        // the hand points at it. Opening sends the hand to frame 0, which ends that condition.
        when: g => g.scene('hand').currentLabel === 'door1',
        quiet: true,
        does: g => {
          g.shut('door1');
          g.dooropenSND = g.playSound('DoorOpen_Playden');
          cue(g, { hand: 0, door1: 1, caretaker1: 'comein' });
        },
      },
    ],
    caretaker1: [lifted('chint h_asktable', 'Dct', g => cue(g, { Dct: 2, caretaker1: 'blank' }))],
  },
  drops: {
    Dct: [
      {
        asks: 'chint h_asktable',
        on: 'dropct2',
        does: g => {
          g.shut('dropct2');
          // she has sat down by the time the circle reaches her
          cue(g, { caretaker2: 'normal' });
          g.scene('tray1').visible = true;
          g.scene('wynna1').stopAt('normal');
          g.responseTime = 0;
          // Leaves this scene's first stretch; `lay` prepares the table once the circle has opened
          // there.
          g.currentStep!.playFrom(1);
        },
      },
    ],
  },
  after: {
    'caretaker1 comein': g => {
      g.ask('chint h_asktable');
      cue(g, { door1: 0, caretaker1: 'Expnormaltray' });
    },
  },
};

/** from the tray, which then shows what is left */
const fromTray = (asks: Pick['asks'], take: string, left: number, at?: Pick['at']): readonly Pick[] => [
  { asks, take, at, does: g => g.scene('tray1').stopAt(left) },
];
/** What Matt gets may go to him, or to the carer who wishes for it. */
const given = (asks: Drop['asks'], on: Drop['on'], does: Drop['does'], more?: Partial<Drop>): readonly Drop[] => [{ asks, seen: true, on, does, ...more }];
/** What the carer does to Matt draws him, too, with his bowl and the table. */
function seeToMatt(g: Game, how: string): void {
  // Whoever calls this needs an `after` entry for the same label that brings back matt2, bowl1 and
  // table1, as 'caretaker3 feedmatt' and 'caretaker3 cleanface' do. Without it Matt and his table
  // would stay away once her clip is over.
  cue(g, { caretaker3: how, matt2: 'blank' });
  g.scene('bowl1').visible = g.scene('table1').visible = false;
}

/**
 * One wish leads to the next: fries, bib, bowl, spoon, tissue, then milk. The tray's frames count
 * on that order: 1 without the fries, 2 without the bowl, 3 without the spoon, and 4 once the milk
 * is taken in the next chapter. Moving a wish means renumbering them.
 */
const eating: Chapter = {
  picks: {
    pickfries: fromTray('hint h_fries', 'Dfries', 1),
    bib: [{ asks: 'chint h_bib', take: 'Dbib1', from: 'bib' }],
    pickbowl: fromTray('chint h_bowl', 'Dbowl', 2),
    pickspoon111: fromTray('chint h_spoon', 'Dspoon', 3, [340, 404]),
    tissuehitt: [{ asks: 'chint h_tissue', take: 'Dtissue1', does: g => g.scene('tissue').stopAt(1) }],
  },
  drops: {
    // she goes on eating until Matt has finished
    Dfries: given(
      'hint h_fries',
      'wynna2.wynnahit',
      g => {
        g.shut('pickfries');
        cue(g, { wynna2: 'eatfries', fries1: 0 });
        g.hang('chint', 195, 180);
        g.ask('chint h_bib');
        // The bib is opened in the same step that asks for it, as are the tissue, Matt with his
        // bib and the glass later on.
        g.open('bib');
      },
      { lands: 'fries1' },
    ),
    Dbib1: given(
      'chint h_bib',
      'matt2',
      g => {
        cue(g, { matt2: 'Expnormalbib', caretaker3: 'normal' });
        g.ask('chint h_bowl');
      },
      { lands: 'matt2', at: [297, 330, 0.5] },
    ),
    Dbowl: given(
      'chint h_bowl',
      ['bowl1', 'matt2', 'caretaker3'],
      g => {
        g.shut('pickbowl');
        g.scene('bowl1').alpha = 1;
        g.scene('caretaker3').stopAt('normal');
        g.ask('chint h_spoon');
      },
      { lands: 'bowl1' },
    ),
    // into her hand
    Dspoon: given(
      'chint h_spoon',
      ['caretaker3', 'matt2', 'bowl1'],
      g => {
        g.shut('pickspoon111');
        // No new wish here: the tissue is asked for only when the feeding clip has ended.
        seeToMatt(g, 'feedmatt');
      },
      { arc: 0.1 },
    ),
    Dtissue1: given(
      'chint h_tissue',
      ['caretaker3', 'matt2'],
      g => {
        g.shut('tissuehitt');
        seeToMatt(g, 'cleanface');
      },
      { at: [186, 428, 0.6], arc: 0.06 },
    ),
  },
  after: {
    'caretaker3 feedmatt': g => {
      // Undoes what seeToMatt hid. Matt comes back dirty and stays so until 'cleanface' ends and
      // puts him in 'Expnormalbib' again.
      cue(g, { bowl1: 1, table1: 0, matt2: 'normaldirty', caretaker3: 'normal' });
      g.ask('chint h_tissue');
      g.open('tissuehitt');
    },
    'caretaker3 cleanface': g => {
      cue(g, { bowl1: 1, table1: 0, matt2: 'Expnormalbib', caretaker3: 'normal' });
      g.ask('chint h_milk');
    },
  },
};

/**
 * Matt drinks, his bib comes off, and then Wynna gets her glass. Dbib1 is the same carried thing
 * as in the eating chapter; the wish tells the two ways apart, to Matt under 'chint h_bib' and
 * back to its place under 'chint h_removebib'.
 */
const drinking: Chapter = {
  picks: {
    pickmilk: fromTray('chint h_milk', 'Dmilk', 4),
    hitmattforattach: [
      {
        asks: 'chint h_removebib',
        take: 'Dbib1',
        at: [296, 352],
        does: g => {
          // This hit area serves twice, now for the bib and later for lifting Matt himself. It is
          // shut in between and opened again when he has yawned.
          g.shut('hitmattforattach');
          g.scene('matt2').stopAt('normal');
        },
      },
    ],
    glass: [{ asks: 'hint h_glass', take: 'Dglass1', does: g => g.scene('glass').stopAt(1) }],
  },
  drops: {
    // to his mouth
    Dmilk: given(
      'chint h_milk',
      ['matt2', 'caretaker3'],
      g => {
        g.shut('pickmilk');
        cue(g, { caretaker3: 'normal', matt2: 'drink' });
        g.mattdrinkSND = g.playSound('MattDrink_Playden', true);
      },
      { at: [295, 320, 0.7] },
    ),
    Dbib1: given(
      'chint h_removebib',
      ['bib', 'caretaker3'],
      g => {
        g.stopSound(g.eatSND);
        // Wynna's eating, begun when her fries landed, ends here, so that she is ready for the
        // glass asked for next.
        cue(g, { matt2: 'normal', caretaker3: 'normal', wynna2: 'normal', bib: 2 });
        g.ask('hint h_glass');
        g.open('glass');
      },
      { lands: 'bib' },
    ),
    // into her hands
    Dglass1: given(
      'hint h_glass',
      'wynna2.wynnahit',
      g => {
        g.drinkSND = g.playSound('DrinkSound_Playden');
        g.scene('wynna2').stopAt('drink');
      },
      { at: [494, 328, 0.9] },
    ),
  },
  after: {
    'matt2 drink': g => {
      cue(g, { tray1: 5, matt2: 'Expnormalbib' });
      g.ask('chint h_removebib');
      g.open('hitmattforattach');
    },
    'wynna2 drink': g => {
      // The glass goes from frame 1, set when it was picked up, to 2. No wish is asked yet: the
      // yawn started here has to end first, and its own entry in the next chapter goes on from
      // there.
      cue(g, { glass: 2, matt2: 'yawn', wynna2: 'normal' });
      g.responseTime = 0;
    },
  },
};

/**
 * After Matt is laid in her lap no more help is needed. Each clip's end starts the next: 'pamper',
 * then Wynna's 'lookmatt', then 'doortalk', which moves the step on to 'goback'. The keys are
 * scene and label, so a renamed label would break the chain.
 */
const fallingAsleep: Chapter = {
  picks: {
    hitmattforattach: [
      {
        asks: 'chint h_askmatt',
        take: 'Dmatt',
        at: [330, 258],
        quiet: true,
        does: g => {
          g.shut('hitmattforattach');
          // From now on the carer's clips show him, beginning with 'pamper'; matt2 isn't used
          // again in this chapter.
          g.scene('matt2').stopAt('blank');
        },
      },
    ],
  },
  // into her lap
  drops: { Dmatt: [{ asks: 'chint h_askmatt', on: 'caretaker3', lands: 'caretaker3', at: [232, 318], does: g => g.scene('caretaker3').stopAt('pamper') }] },
  after: {
    'matt2 yawn': g => {
      g.scene('matt2').stopAt('normalsleep');
      g.ask('chint h_askmatt');
      g.open('hitmattforattach');
    },
    'caretaker3 pamper': g => cue(g, { wynna2: 'lookmatt', caretaker3: 'Expnormalmatt' }),
    // the door bell!
    'wynna2 lookmatt': g => {
      cue(g, { caretaker3: 'doortalk', wynna2: 'lookdoor' });
      // Starts again what `lay` had parked at 'blank'. The bell's sound is kept in doorbellSND
      // because `welcome` in visit.ts stops it by that handle.
      g.scene('echoSound').playFrom(0);
      g.doorbellSND = g.playSound('DoorBell_Playden');
    },
    'caretaker3 doortalk': g => g.currentStep!.playFrom('goback'),
  },
};

/**
 * In the order of play. The picks of hitmattforattach and the drops of Dbib1 each occur in two
 * chapters, told apart by their wishes, so both lists must be kept when chapters are joined.
 */
export const lunch: readonly Chapter[] = [broughtIn, eating, drinking, fallingAsleep];
