/** On the carpet: the hula hoop; then Wynna's ball and Matt's horse, in any order; then both want down again, in any order. */

import { cue, lifted, setDown } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter, Drop } from '../../../library/level.ts';

/**
 * The keys are the very strings kept in the pools, so a drawn string finds its function directly.
 * Each function raises the wish and prepares what it needs, such as a place for the bubble or an
 * open clip.
 */
const wishes = {
  h_hoppingball(g: Game) {
    g.ask('hint h_hoppingball');
    g.open('wynna3');
  },
  h_rockhorse(g: Game) {
    g.ask('mhint h_rockhorse');
    g.hang('mhint', 364, 168, 'up right');
  },
  h_wynnafloor(g: Game) {
    g.ask('hint h_wynnafloor');
    g.hang('hint', 576, 250, 'up left');
    g.scene('wynna4').stopAt('Expnormalball');
  },
  h_mattfloor(g: Game) {
    g.ask('mhint h_mattfloor');
    g.hang('mhint', 144, 300, 'up left');
    g.scene('rockhorse').stopAt('normal');
  },
};
/**
 * The draw casts plain strings to this type, so the compiler will not notice a pool entry that has
 * no function.
 */
type Wish = keyof typeof wishes;

/** They want to play, and when both have had enough they want down again. */
export function fillPools(g: Game): void {
  // Drawing takes wishes out of these arrays, so they must be filled anew before another round.
  g.orderArray = ['h_hoppingball', 'h_rockhorse'];
  g.orderArray1 = ['h_wynnafloor', 'h_mattfloor'];
}
/** Whose turn it is, is left to chance. */
function getOrder(g: Game): void {
  // The second pool is touched only when the first is empty, so nobody asks to come down before
  // both have asked to play.
  const pool = g.orderArray.length ? g.orderArray : g.orderArray1;
  // With two wishes left and a random value of 0.6, the index is floor(1.2) = 1, the second wish.
  // `splice` removes it, so it cannot be drawn twice.
  const [wish] = pool.splice(Math.floor(g.random() * pool.length), 1) as Wish[];
  // With both pools empty `splice` yields nothing, and the call quietly does nothing.
  if (!wish) return;
  g.responseTime = 0;
  wishes[wish](g);
}
/** When both sit on the carpet again, it is time for lunch. */
function checkComplete(g: Game): void {
  // The first child back makes the count 1, and the other one's wish is drawn; the second makes it
  // 2 and calls for lunch. The count has to start from zero, because the test is for exactly 2.
  if (++g.totalToyCount === 2) cue(g, { wynna5: 'lookct', caretaker3: 'foodtalk' });
  else getOrder(g);
}

/** the carer's, between rug and horse */
const belowHerFace = (drop: Drop): Drop => ({ ...drop, arc: -0.45 });

export const games: Chapter = {
  picks: {
    caretaker2: [
      lifted('chint h_carpet', 'Dct', g => {
        g.scene('Dct').stopAt(1);
        cue(g, { caretaker2: 'blank', wynna2: 'blank' });
      }),
    ],
    hula: [{ asks: 'hint h_hula', take: 'Dhula', at: [164, 178], does: g => g.scene('hula').stopAt(1) }],
    wynna3: [lifted('hint h_hoppingball', 'Dbaby', g => g.scene('wynna3').stopAt('blank'))],
    matt1: [lifted('mhint h_rockhorse', 'Dmatt', g => g.scene('matt1').stopAt('blank'))],
    // clear of ball and horse
    wynna4: [{ ...lifted('hint h_wynnafloor', 'Dbaby', g => g.scene('wynna4').stopAt('blank')), at: [628, 250] }],
    mhit: [{ ...lifted('mhint h_mattfloor', 'Dmatt', g => g.scene('rockhorse').stopAt('blank')), at: [165, 232] }],
  },
  drops: {
    Dct: [
      setDown('chint h_carpet', 'dropct3', ['caretaker3', 'wynna3', 'matt1'], g => {
        cue(g, { caretaker3: 'normal', matt1: 'normal', wynna3: 'lookherethere' });
        // These three mark who is where. The drops further down compare them to tell whether a
        // child has left the carpet yet.
        g.currentChar = g.scene('caretaker3');
        g.currentBaby = g.scene('wynna3');
        g.currentMatt = g.scene('matt1');
      }),
    ],
    Dhula: [
      {
        asks: 'hint h_hula',
        seen: true,
        on: 'wynna3',
        does: g => {
          g.ctlaughSND = g.playSound('NannyLaugh_Playden');
          cue(g, { wynna3: 'playhula', caretaker3: 'laugh', matt1: 'laugh' });
        },
      },
    ],
    Dbaby: [
      setDown('hint h_hoppingball', 'dropwynna4', 'wynna4', g => {
        g.ladyclapSND = g.playSound('ClapSound_Playden', true);
        cue(g, { wynna4: 'playhopping', caretaker3: 'clap' });
        g.currentBaby = g.scene('wynna4');
        // If Matt is still on the carpet, his horse is the one wish left in the first pool and is
        // drawn at once. If he is already riding, the next draw waits until both have played
        // enough.
        if (g.currentMatt === g.scene('matt1')) getOrder(g);
      }),
      setDown('hint h_wynnafloor', 'dropwynna5', 'wynna5', g => {
        cue(g, { wynna5: 'normal' });
        // Set before `checkComplete`, which may raise the next wish at once.
        g.currentBaby = g.scene('wynna5');
        g.responseTime = 0;
        checkComplete(g);
      }),
    ],
    Dmatt: [
      setDown('mhint h_rockhorse', 'dropmatt2', 'rockhorse', g => {
        g.horseSND = g.playSound('HorseSound_Playden');
        cue(g, { rockhorse: 'playrockhorse' });
        g.currentMatt = g.scene('rockhorse');
        // The same test from his side: it draws the ball when Wynna has not yet left the carpet.
        if (g.currentBaby === g.scene('wynna3')) getOrder(g);
      }),
      setDown('mhint h_mattfloor', 'dropmatt1', 'matt1', g => {
        cue(g, { matt1: 'normal' });
        g.currentMatt = g.scene('matt1');
        g.mattHintCalled = false;
        g.responseTime = 0;
        checkComplete(g);
      }),
    ].map(belowHerFace),
  },
  after: {
    'wynna3 lookherethere': g => {
      g.ask('hint h_hula');
      g.hang('hint', 440, 160, 'up left');
      // The hoop takes no taps for this wish until it is opened here.
      g.open('hula');
      g.scene('wynna3').stopAt('normal');
    },
    'wynna3 playhula': g => {
      g.stopSound(g.ctlaughSND);
      cue(g, { hula: 0, caretaker3: 'normal', matt1: 'normal', wynna3: 'normal' });
      g.scene('hula.hoop').playFrom(1);
      // The first draw of the chapter; two wishes are in the pool, so either child may begin.
      getOrder(g);
    },
    // he has rocked once more
    'rockhorse playrockhorse': g => {
      // Counted by `horseCount`; from the fourth on, Matt has had enough.
      if (g.horseCount >= 4) g.mattAct = true;
    },
    // she has hopped three times more
    'wynna4 playhopping': g => {
      // The draw is made from her hopping alone. If he is ready first, nothing happens until her
      // next hops are done; `mattAct` keeps his readiness until then.
      if (g.wynnaAct && g.mattAct) getOrder(g);
      // The clapping was started with her ball and is stopped here through the kept handle.
      g.stopSound(g.ladyclapSND);
      g.scene('caretaker3').stopAt('normal');
    },
    'caretaker3 foodtalk': g => cue(g, { wynna5: 'ok', caretaker3: 'lookwynna' }),
    'wynna5 ok': g => {
      g.ask('chint h_askdoor');
      g.hang('chint', 260, 170, 'up left');
      g.responseTime = 0;
      // A tap on the carer now lifts her for the way to the door, which the castle chapter
      // handles.
      g.open('caretaker3');
      cue(g, { caretaker3: 'normal', wynna5: 'normal' });
    },
  },
};
