/** Somebody knocks: Mom is there. The carer takes Matt and comforts him; Mom says goodbye and goes. */

import { cue, lifted, setDown, springsUp } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter, Pick } from '../../../library/level.ts';

export function knock(g: Game): void {
  g.knockSND = g.playSound('KnockSound_Playden');
  // Frame 2 is the knocking door. Its end is handled in `after`, where the carer looks up from her
  // book.
  g.scene('door').stopAt(2);
  g.currentChar = g.scene('caretaker1');
  // Both lead to the same pick, so the player may tap on the carer or on the door.
  g.open('caretaker1.chit', 'door');
}
/** She is to go to the door: whoever taps on it means her. */
const rises = lifted('chint h_stand', 'Dct', g => g.currentChar?.stopAt('blank'));

/** She wants to talk to Wynna: whoever taps on either means both. */
const talk: Pick = {
  asks: 'momhint h_askwynna',
  quiet: true,
  does: g => {
    // A conversation has no drop to end the wish, so it is marked as served by the tap.
    g.served('momhint');
    // The story goes on from Mom's act; Wynna's look has no entry of its own.
    cue(g, { mom2: 'talkwynna', wynna2: 'lookmom' });
  },
};

/**
 * One wish leads to the next: stand up, open the door, come in, take Matt, rattle, talk, bag, and
 * out by the door. Some follow directly from a drop, others wait for an act to end in `after`. The
 * last entry raises `h_carpet`, whose pick belongs to the games chapter.
 */
export const goodbye: Chapter = {
  picks: {
    chit: [rises],
    door: [
      rises,
      {
        asks: 'chint h_door',
        quiet: true,
        does: g => {
          g.served('chint');
          g.dooropenSND = g.playSound('DoorOpen_Playden');
          // Frame 1 replaces the knocking of frame 2, so the door stays open until Mom has left.
          cue(g, { door: 1, mom1: 'normal', wynna1: 'normal' });
          // It was opened for taps by `knock`; shut, it cannot be answered twice.
          g.shut('door');
          g.responseTime = 0;
          // From here the wishes are Mom's, so she becomes the one who is waiting.
          g.currentChar = g.scene('mom1');
          g.ask('momhint h_askct');
        },
      },
    ],
    pickall: [
      lifted('momhint h_askct', 'Dboth', g => {
        // The same area is used again later, as the place where Mom is set down to leave.
        g.shut('pickall');
        cue(g, { mom1: 'blank', wynna1: 'blank' });
      }),
    ],
    mom2: [
      { asks: 'momhint h_askmatt', take: 'Dmatt', at: [410, 150], quiet: true, does: g => g.scene('mom2').stopAt('Expnormalnomatt') },
      talk,
      {
        ...lifted('momhint h_askdoor', 'Dmom', g => {
          cue(g, { mom2: 'blank', wynna2: 'normal' });
          g.responseTime = 0;
        }),
        // beside the door to which she is to go
        at: [636, 190],
      },
    ],
    rattle: [{ asks: 'chint h_rattle', take: 'Drattle1', from: 'rattle' }],
    wynna2: [{ asks: 'hint h_bag', take: 'Dbag', at: [391, 312], does: g => g.scene('wynna2').stopAt('normal') }, talk],
  },
  drops: {
    Dct: [
      setDown('chint h_stand', ['dropct2', 'door'], 'caretaker2', g => {
        cue(g, { caretaker2: 'normal' });
        // Her clip has changed from `caretaker1` to `caretaker2`, and the pointer must follow.
        g.currentChar = g.scene('caretaker2');
        g.ask('chint h_door');
        g.hang('chint', 280, 52, 'down left');
      }),
    ],
    Dboth: [
      setDown('momhint h_askct', ['dropall', 'caretaker2'], ['mom2', 'wynna2'], g => {
        // The greeting starts with the carer alone; when her `hi` ends, the other two return it.
        cue(g, { mom2: 'normal', wynna2: 'Expnormalbag', caretaker2: 'hi' });
        g.currentBaby = g.scene('wynna2');
        g.currentChar = g.scene('mom2');
        g.responseTime = 0;
      }),
    ],
    Dmatt: [
      {
        asks: 'momhint h_askmatt',
        on: 'caretaker2',
        lands: 'caretaker2',
        does: g => {
          // The crying is kept in `mattcrySND` so that the rattle can end it.
          g.mattcrySND = g.playSound('MattCry_Playden');
          cue(g, { mom2: 'lookct', caretaker2: 'Expnormalcrymatt' });
          g.currentChar = g.scene('caretaker2');
          g.ask('chint h_rattle');
        },
      },
    ],
    Drattle1: [
      {
        asks: 'chint h_rattle',
        seen: true,
        on: 'caretaker2',
        does: g => {
          // The toys chapter reads this label to leave the rattle alone while it is wanted, so
          // clearing it also frees the toy again.
          g.scene('chint.hint').stopAt('blank');
          g.stopSound(g.mattcrySND);
          g.rattleSND = g.playSound('ToyTwo_Playden', true);
          g.scene('caretaker2').stopAt('playrattle');
        },
      },
    ],
    Dbag: [
      {
        asks: 'hint h_bag',
        seen: true,
        on: 'mom2',
        does: g => {
          // The bag changes hands by labels: hers becomes `normal` and Mom's becomes
          // `Expnormalbag`.
          cue(g, { wynna2: 'normal', mom2: 'Expnormalbag' });
          g.ask('momhint h_askdoor');
        },
      },
    ],
    Dmom: [
      setDown('momhint h_askdoor', 'pickall', 'mom3', g => {
        g.AppearSND = g.playSound('AppearSound_Playden');
        cue(g, { mom3: 'goout', wynna2: 'watch' });
        springsUp(g, 'love');
      }),
    ],
  },
  after: {
    // knock, knock, again and again until somebody opens
    door: g => {
      // The door's entry may run several times. The test lets just the first one through, since
      // after it she no longer reads, and a later knock cannot start her act again.
      if (g.scene('caretaker1').currentLabel === 'readbook') g.scene('caretaker1').stopAt('lookdoor');
    },
    'caretaker1 lookdoor': g => {
      g.ask('chint h_stand');
      g.hang('chint', 334, 120, 'up right');
      g.scene('caretaker1').stopAt('normal');
    },

    'caretaker2 hi': g => cue(g, { wynna2: 'hi', mom2: 'hi', caretaker2: 'lookmom' }),
    'mom2 hi': g => g.scene('mom2').stopAt('normal'),
    'wynna2 hi': g => {
      // Asked after Wynna's greeting and not after Mom's, whose entry merely returns her to rest.
      g.ask('momhint h_askmatt');
      g.hang('momhint', 524, 58, 'down right');
      g.responseTime = 0;
      g.scene('wynna2').stopAt('Expnormalbag');
    },

    'caretaker2 playrattle': g => {
      // Frame 0 puts the toy rattle back at rest, which the toys chapter requires before it can be
      // played with.
      cue(g, { rattle: 0, mom2: 'talkct', caretaker2: 'Expnormalmatt' });
      g.currentChar = g.scene('mom2');
    },
    'mom2 talkct': g => cue(g, { caretaker2: 'dontworry', mom2: 'lookct' }),
    'caretaker2 dontworry': g => {
      g.ask('momhint h_askwynna');
      // Mom's patience starts from zero for the new wish.
      g.charresponseTime = 0;
      cue(g, { mom2: 'Expnormalnomatt', caretaker2: 'Expnormalmatt' });
    },

    'mom2 talkwynna': g => {
      // The next wish is raised when Wynna's `bye` ends, so her farewell is not cut short.
      cue(g, { wynna2: 'bye', mom2: 'lookdown' });
      springsUp(g, 'love');
    },
    'wynna2 bye': g => {
      g.currentChar = g.scene('mom2');
      cue(g, { mom2: 'Expnormalnomatt', wynna2: 'Expnormalbag' });
      g.hang('hint', 442, 230, 'down right');
      g.ask('hint h_bag');
    },
    'mom3 goout': g => {
      // Mom is gone, and the carer is the one who asks next.
      g.currentChar = g.scene('caretaker2');
      g.ask('chint h_carpet');
      g.doorcloseSND = g.playSound('DoorClose_Playden');
      cue(g, { door: 0, mom3: 'blank' });
    },
  },
};
