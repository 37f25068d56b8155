/** What is missing? Ethan knows it first, then Wynna; and then Ethan only thinks that he does. */
import { cue, setDown, springsUp } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import { type Chapter, inChapters, type Pick } from '../../../library/level.ts';
import { aside, type Toy, toyNames, toys } from '../toys.ts';

/** One begins a little after the other. */
export const wonders = { wonder_1: 'now', wonder_2: 'soon' } as const;
/** Ava and Matt have seen it. From round to round it is harder for them not to tell. */
const bursting = [{}, {}, { ava1: 'moving hand' }, { ava1: 'moving hand', matt1: 'laugh' }] as const;
function wonder(g: Game, on: boolean): void {
  for (const [mark, when] of Object.entries(wonders)) {
    g.scene(mark).visible = on;
    if (on) g.scene(mark).playFrom(when);
  }
  if (on) cue(g, bursting[g.removeCount]);
}

const answers: Chapter = {
  picks: {
    wynna1: [
      {
        asks: 'chint h_wynnaeye',
        does: g => {
          g.served('chint');
          cue(g, { caretaker1: 'lookwynna', wynna1: 'openeye', ethan1: 'openeye' });
        },
      },
      {
        asks: 'hint h_asktoans',
        does: g => {
          g.served('hint');
          cue(g, { wynna1: g.removeCount === 2 ? 'ansoctopus' : 'ansrattle', ethan1: 'normal' });
        },
      },
    ],
    ethan1: [
      {
        asks: 'ehint h_asktoans',
        does: g => {
          g.served('ehint');
          g.responseTime = 0;
          cue(g, { wynna1: 'normal', ethan1: g.removeCount === 1 ? 'giveans' : 'givewrongans' });
        },
      },
    ],
  },
  after: {
    'wynna1 openeye': g => {
      wonder(g, true);
      cue(g, { wynna1: 'think' });
    },
    'ethan1 openeye': g => cue(g, { ethan1: 'think' }),
    'ethan1 think': g => {
      wonder(g, false);
      // he goes on thinking while she knows it already
      if (g.removeCount === 2) return cue(g, { wynna1: 'fingureclap' });
      g.hang('ehint', 328, 232);
      g.ask('ehint h_asktoans');
      cue(g, { ethan1: 'normal' });
    },
    'wynna1 fingureclap': g => {
      g.hang('hint', 612, 246, 'up right');
      g.ask('hint h_asktoans');
      cue(g, { wynna1: 'normal' });
    },
  },
};

const isRight = (g: Game) => cue(g, { caretaker1: 'right', wynna1: 'normal' });
const applause: Chapter = {
  after: {
    'ethan1 giveans': g => cue(g, { caretaker1: 'thumbsup', ethan1: 'normal' }),
    'caretaker1 thumbsup': g => cue(g, { ethan1: 'laugh', wynna1: 'sad', matt1: 'clap', ava1: 'clap', caretaker1: 'normal' }),
    'ethan1 givewrongans': g => cue(g, { caretaker1: 'no', ethan1: 'normal' }),
    'caretaker1 no': g => cue(g, { wynna1: 'fingureclap', caretaker1: 'normal' }),
    'wynna1 ansoctopus': isRight,
    'wynna1 ansrattle': isRight,
    // the last time she has won, and the stars shoot up behind her
    'caretaker1 right': g => {
      const wins = g.removeCount === 3;
      cue(g, { wynna1: wins ? 'hurray' : 'yeah', ethan1: 'clap', matt1: 'clap', ava1: 'clap', caretaker1: 'clap' });
      if (wins) springsUp(g, 'stars');
    },
  },
};

/** the carer wants the toy back on the tray */
function askBack(g: Game): void {
  g.ask(`chint ${g.selectedToy}`);
  g.open(aside(g.selectedToy));
  cue(g, { caretaker1: 'normal', ethan1: 'normal', ava1: 'normal', matt1: 'normal', wynna1: 'normal' });
}
const taken = (toy: Toy): Pick => ({ asks: `chint ${toy}`, take: toys[toy].held, from: aside(toy) });
const returned = (toy: Toy) =>
  setDown(`chint ${toy}`, 'droptray', 'tray1', g => {
    cue(g, { tray1: 0, caretaker1: 'normal' });
    g.ask('chint h_askwynna');
  });
const putBack: Chapter = {
  picks: Object.fromEntries(toyNames.map(toy => [aside(toy), [taken(toy)]])),
  drops: Object.fromEntries(toyNames.map(toy => [toys[toy].held, [returned(toy)]])),
  after: {
    'matt1 clap': askBack,
    'wynna1 yeah': g => {
      askBack(g);
      g.responseTime = 0;
    },
  },
};

export const guessing = inChapters(answers, applause, putBack);
