/** The carer goes for lunch. Matt plays the piano, and Wynna builds a castle, block by block. */

import { cue, lifted, rejoice, setDown, springsUp } from '../../../library/cue.ts';
import type { Chapter, Drop, Pick } from '../../../library/level.ts';

/**
 * Each colour is also part of several names: green gives the wish `h_green`, her act `dropgreen`
 * and the castle's label `green`. A new colour needs those labels and its own entries in `picks`,
 * `drops` and `after`.
 */
type Colour = 'green' | 'yellow' | 'blue';
/** From the heap, which shows what is left of it on this frame. */
const taken = (colour: Colour, take: string, left: number): Pick => ({ asks: `hint h_${colour}`, take, does: g => g.scene('blocks1').stopAt(left) });
/** Into her hands or onto her castle, she builds with it; meanwhile her act draws the castle. */
const given = (colour: Colour): readonly Drop[] => [
  { asks: `hint h_${colour}`, seen: true, on: ['wynna5', 'blocks2'], does: g => cue(g, { wynna5: `drop${colour}`, blocks2: 'blank' }) },
];
/** She has the last block in her hand. */
const crowns: Pick = {
  asks: 'hint h_red',
  does: g => {
    // Nothing is carried for this wish, so no drop will end it and the tap has to.
    g.served('hint');
    cue(g, { wynna5: 'dropred', blocks2: 'blank' });
  },
};
/** The red one lies between Matt's feet: whoever taps on either means him. */
const askMatt: Pick = {
  asks: 'mhint h_askred',
  does: g => {
    g.served('mhint');
    // This act has two entries in `after`: one blanks the heap, the other hands the block on to
    // Wynna.
    g.scene('matt2').stopAt('pickred');
  },
};

/**
 * A block's round runs from a tap on the heap, through the drop, to her act `drop` plus colour,
 * whose entry in `after` shows the new castle and raises the next wish. Between yellow and blue
 * the chain runs through Matt instead: he leaves the piano, crawls over, and his arrival asks for
 * blue. Breaking any link stops the story there.
 */
export const castle: Chapter = {
  picks: {
    caretaker3: [
      lifted('chint h_askdoor', 'Dct', g => {
        g.scene('Dct').stopAt(0);
        g.scene('caretaker3').stopAt('blank');
      }),
    ],
    piano2: [{ asks: 'mhint h_piano', take: 'Dpiano', from: 'piano2' }],
    blockstoy: [{ asks: 'hint h_blocks', take: 'Dblocks', from: 'blockstoy', at: [470, 424] }],
    blocks1: [taken('green', 'Dgreen', 3), taken('yellow', 'Dyellow', 4), taken('blue', 'Dblue', 5), askMatt],
    matt2: [askMatt],
    wynna5: [crowns],
    blocks2: [crowns],
  },
  drops: {
    Dct: [
      setDown('chint h_askdoor', 'dropct4', 'caretaker4', g => {
        g.AppearSND = g.playSound('AppearSound_Playden');
        g.dooropenSND = g.playSound('DoorOpen_Playden');
        // Frame 1 of the door lasts as long as she is going out; the entry for `goout` sets it
        // back to 0.
        cue(g, { door1: 1, caretaker4: 'goout' });
      }),
    ],
    Dpiano: [
      {
        asks: 'mhint h_piano',
        seen: true,
        on: 'matt1.mhit',
        at: [382, 293, 0.58],
        does: g => {
          // The sound is kept in `pianoSND` because it is stopped much later, when the yellow
          // block is in place.
          g.pianoSND = g.playSound('PianoSound_Playden', true);
          g.scene('matt1').stopAt('playpiano');
          g.mattHintCalled = false;
          g.ask('hint h_blocks');
          g.hang('hint', 565, 220, 'up right');
        },
      },
    ],
    Dblocks: [
      {
        asks: 'hint h_blocks',
        seen: true,
        on: ['dropwynna3', 'wynna5'],
        lands: 'blocks1',
        does: g => {
          g.shut('dropwynna3');
          // The heap starts on frame 2; green, yellow and blue leave it on 3, 4 and 5, and the red
          // one blanks it.
          cue(g, { blocks1: 2, wynna5: 'think' });
          g.open('blocks1');
        },
      },
    ],
    Dgreen: given('green'),
    Dyellow: given('yellow'),
    Dblue: given('blue'),
  },
  after: {
    'caretaker4 goout': g => {
      cue(g, { door1: 0, caretaker4: 'blank' });
      g.ask('mhint h_piano');
      g.hang('mhint', 400, 210, 'up right');
    },
    'wynna5 think': g => g.scene('wynna5').stopAt('fingerclap'),
    'wynna5 fingerclap': g => {
      g.ask('hint h_green');
      g.scene('wynna5').stopAt('normal');
    },
    'wynna5 dropgreen': g => {
      cue(g, { blocks2: 'green', wynna5: 'normal' });
      g.ask('hint h_yellow');
    },
    // Matt has seen the castle, and comes to help
    'wynna5 dropyellow': g => {
      g.stopSound(g.pianoSND);
      // The next wish is not raised here: it waits until Matt has crawled over.
      cue(g, { blocks2: 'yellow', wynna5: 'normal', matt1: 'placepiano' });
    },
    'matt1 placepiano': g => {
      g.scene('matt1').stopAt('blank');
      // The piano is shown on its own now, since the clip that held him and it together has just
      // been blanked.
      g.scene('piano1').visible = g.scene('crowlingmatt').visible = true;
      g.scene('crowlingmatt').playFrom(1);
    },
    // The key has no label because this clip was started by frame number.
    crowlingmatt: g => {
      cue(g, { matt2: 'normal' });
      // His moods are read from `currentMatt`, so it has to follow him to the clip that shows him
      // now.
      g.currentMatt = g.scene('matt2');
      g.ask('hint h_blue');
    },
    'wynna5 dropblue': g => {
      g.clapSND = g.playSound('ClapSound_Playden');
      // The story goes on from her clapping, not from his, which has no entry here.
      cue(g, { blocks2: 'blue', wynna5: 'clap', matt2: 'clap' });
    },
    'wynna5 clap': g => {
      g.ask('mhint h_askred');
      g.hang('mhint', 420, 280, 'up left');
      // Now a tap on him grants the wish; the heap has been open since it was set down.
      g.open('matt2');
      cue(g, { matt2: 'normal', wynna5: 'normal' });
    },
    // the last block lies at Matt's feet
    'matt2 pickred: blank': g => g.scene('blocks1').stopAt('blank'),
    'matt2 pickred': g => cue(g, { wynna5: 'takered', matt2: 'blank' }),
    'wynna5 takered': g => {
      cue(g, { matt2: 'normal', wynna5: 'thanks' });
      g.mattHintCalled = false;
    },
    'wynna5 thanks': g => {
      g.ask('hint h_red');
      // Both are opened because either may be tapped to place the last block.
      g.open('wynna5', 'blocks2');
      g.scene('wynna5').stopAt('Expnormalblock');
    },
    'wynna5 dropred': g => {
      cue(g, { blocks2: 'red', wynna5: 'castleready', matt2: 'lookwynna' });
      // No wish follows the red block: from here each act leads to the next by itself.
      springsUp(g, 'flag', 'stars');
    },
    'wynna5 castleready': g => {
      g.mattclapSND = g.playSound('ClapSound_Playden');
      rejoice(g, 'wynna5', { matt2: 'clap', wynna5: 'hurray' }, 'teddy', 'rockhorse');
      g.mattHintCalled = false;
    },
    'wynna5 hurray': g => {
      // Neither of these two acts has an entry in this table, so the chapter ends with them.
      cue(g, { matt2: 'laugh', wynna5: 'happy' });
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.mattlaughSND = g.playSound('MattHappy_Playden');
      g.mattHintCalled = false;
    },
  },
};
