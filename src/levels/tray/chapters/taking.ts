/** The tray is brought, Wynna and Ethan shut their eyes, and a toy vanishes: only the player, Matt and Ava see which. */
import { cue, setDown, springsUp } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import { type Chapter, inChapters, type Pick } from '../../../library/level.ts';
import { aside, glow, toyNames } from '../toys.ts';

const rules: Chapter = {
  picks: { tray: [{ asks: 'chint h_tray', take: 'Dtray', from: 'tray', at: [684, 437] }] },
  drops: {
    Dtray: [
      {
        ...setDown('chint h_tray', ['droptray', 'caretaker1'], 'tray1', g =>
          cue(g, { tray1: 0, caretaker1: 'removetalk', wynna1: 'lookct', ethan1: 'lookct' }),
        ),
        arc: 0.1,
      },
    ],
  },
  after: {
    'caretaker1 removetalk': g => cue(g, { wynna1: 'ok', ethan1: 'ok', caretaker1: 'lookwynna' }),
    'ethan1 ok': g => cue(g, { ethan1: 'normal' }),
    'wynna1 ok': g => {
      g.ask('chint h_askwynna');
      g.responseTime = 0;
      cue(g, { caretaker1: 'normal', wynna1: 'normal' });
    },
  },
};

/** The tray is seen from near, and a toy is chosen. */
const choice = (takes: (g: Game) => void): readonly Pick[] => [
  {
    when: g => g.canSelect,
    does: (g, { target }) => {
      g.stopSound(g.glowSND);
      g.canSelect = false;
      g.selectedToy = target.name;
      g.removeCount++;
      g.served('chint');
      glow(g.scene('zoomTray'), false);
      for (const tray of ['zoomTray', 'tray1']) g.scene(tray).visible = false;
      springsUp(g, 'zoomBack');
      takes(g);
    },
  },
];
const carerTakes = choice(g => {
  // they can't keep quiet, until she lays a finger on her lips
  g.matthappySND = g.playSound('MattLaugh_Playden');
  cue(g, { caretaker1: 'removetoy', ava1: 'laugh', matt1: 'laugh' });
});
const mattTakes = choice(g => cue(g, { matt1: 'removerattle' }));

const eyesShut: Chapter = {
  picks: {
    wynna1: [
      {
        asks: 'chint h_askwynna',
        when: (g, touch) => g.getHitPoint(g.scene('wynna1.wynnahit'), touch),
        does: g => {
          g.served('chint');
          cue(g, { caretaker1: 'normal', wynna1: 'closeeye', ethan1: 'closeeye' });
          g.swishSND = g.playSound('SwishSound_Playden');
          g.scene('zoomTray').visible = true;
          g.scene('zoomTray').playFrom(1);
        },
      },
    ],
    ...Object.fromEntries(toyNames.map(toy => [toy, toy === 'trayrattle' ? mattTakes : carerTakes])),
  },
  after: {
    zoomTray: g => cue(g, { caretaker1: 'selecttalk' }),
    'caretaker1 selecttalk': g => {
      g.glowSND = g.playSound('HighlightSound_Playden');
      glow(g.scene('zoomTray'), true);
      g.canSelect = true;
      g.beckon(() => g.canSelect, ...toyNames.map(toy => `zoomTray.${toy}`));
      cue(g, { caretaker1: 'normal' });
    },
    'caretaker1 removetoy: wynnaeye': g => {
      cue(g, { tray1: g.selectedToy, ava1: 'normal', matt1: 'normal' });
      lay(g, g.selectedToy);
    },
    'caretaker1 removetoy': g => cue(g, { caretaker1: 'normal' }),
    // the same for the octopus alone; no story needs it so far
    'caretaker1 removeoctopus: trayoctopus': g => cue(g, { tray1: 'trayoctopus' }),
    'caretaker1 removeoctopus': g => {
      lay(g, 'trayoctopus');
      cue(g, { caretaker1: 'normal' });
    },
  },
};

/** It lies beside the carer now, and the others may look. */
function lay(g: Game, toy: string): void {
  cue(g, { [aside(toy)]: 0 });
  g.open(aside(toy));
  g.ask('chint h_wynnaeye');
}

/** The rattle is Matt's, who has to be asked for it. */
const rattle: Chapter = {
  picks: {
    matt1: [{ asks: 'chint h_rattle', take: 'Drattle', at: [342, 352], does: g => cue(g, { matt1: 'normal' }) }],
  },
  drops: {
    Drattle: [
      {
        asks: 'chint h_rattle',
        on: ['trayrattle1', 'caretaker1'],
        lands: 'trayrattle1',
        does: g => {
          cue(g, { caretaker1: 'normal' });
          lay(g, 'trayrattle');
        },
      },
    ],
  },
  after: {
    'matt1 removerattle': g => cue(g, { tray1: 'trayrattle', caretaker1: 'laugh', ava1: 'laugh', matt1: 'normalrattle' }),
    'caretaker1 laugh': g => {
      g.ask('chint h_rattle');
      cue(g, { caretaker1: 'normal', ava1: 'normal' });
    },
  },
};

export const taking = inChapters(rules, eyesShut, rattle);
