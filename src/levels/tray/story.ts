/** What is missing on the tray? Three times a toy is taken away, and twice it comes back. Then Mom is there, and the day is over. */
import type { Game } from '../../library/game.ts';
import { type Chapter, type Drop, inChapters, type Level, type Pick, type Story } from '../../library/level.ts';
import { glow, hidden, type Toy, toyNames, toys } from './toys.ts';

const send = (g: Game, label: string, ...who: string[]) => {
  for (const name of who) g.scene(name).stopAt(label);
};

function setUp(g: Game, again: boolean): void {
  if (!again) {
    // what earlier levels have counted would cut laughter and applause short
    g.laughCount = g.clapCount = 0;
  }
  g.hide('mom1', 'mom2', 'tray1', ...toyNames.map(hidden));
  const near = g.scene('zoomTray');
  near.stopAt(0);
  near.visible = g.scene('picobjectall').visible = g.scene('love').visible = false;
  g.shut('droptray', 'dropmom2');
  g.open('tray', 'wynna1', 'ethan1', 'matt1');
  g.currentBaby = g.scene('wynna1');
  g.currentChar = g.scene('caretaker1');
  g.responseTime = 0;
  g.kidsHintCalled = false;
  g.setCHintPos(250, 212);
  g.showCHint('h_tray');
}

/** The carer wants the tray that stands beside Wynna, and tells how the game goes. */
const rules: Chapter = {
  picks: { tray: [{ asks: 'chint h_tray', take: 'Dtray', from: 'tray' }] },
  drops: {
    Dtray: [
      {
        asks: 'chint h_tray',
        on: 'droptray',
        lands: 'tray1',
        does: g => {
          g.shut('droptray');
          g.scene('tray1').visible = true;
          send(g, 'removetalk', 'caretaker1');
          send(g, 'lookct', 'wynna1', 'ethan1');
        },
      },
    ],
  },
  after: {
    'caretaker1 removetalk': g => {
      send(g, 'ok', 'wynna1', 'ethan1');
      send(g, 'lookwynna', 'caretaker1');
    },
    'ethan1 ok': g => send(g, 'normal', 'ethan1'),
    'wynna1 ok': g => {
      g.showCHint('h_askwynna');
      g.responseTime = 0;
      send(g, 'normal', 'caretaker1', 'wynna1');
    },
  },
};

/** a toy is chosen on the tray seen from near */
const choice = (takes: (g: Game) => void): readonly Pick[] => [
  {
    when: g => g.canSelect,
    does: (g, { target }) => {
      g.stopSound(g.glowSND);
      g.canSelect = false;
      g.selectedToy = target.name;
      g.removeCount++;
      g.resetCHint();
      glow(g.scene('zoomTray'), false);
      g.scene('zoomTray').visible = g.scene('tray1').visible = false;
      takes(g);
    },
  },
];
/** Ava and Matt see it all, and can't keep quiet, until the carer lays a finger on her lips. */
const byCarer = choice(g => {
  send(g, 'removetoy', 'caretaker1');
  g.matthappySND = g.playSound('MattLaugh_Playden');
  send(g, 'laugh', 'ava1', 'matt1');
});
/** the tray is back, and there is a gap on it */
function showGap(g: Game): void {
  g.scene('tray1').visible = true;
  send(g, g.selectedToy, 'tray1');
}
function hideAway(g: Game, toy: string): void {
  const place = g.scene(hidden(toy));
  place.visible = true;
  place.stopAt(0);
  g.open(hidden(toy));
}

/** Wynna and Ethan shut their eyes, and a toy vanishes. The rattle is Matt's. */
const eyesShut: Chapter = {
  picks: {
    wynna1: [
      {
        asks: 'chint h_askwynna',
        when: (g, touch) => g.getHitPoint(g.scene('wynna1.wynnahit'), touch),
        does: g => {
          g.resetCHint();
          send(g, 'normal', 'caretaker1');
          send(g, 'closeeye', 'wynna1', 'ethan1');
          g.swishSND = g.playSound('SwishSound_Playden');
          g.scene('zoomTray').visible = true;
          g.scene('zoomTray').playFrom(1);
        },
      },
    ],
    ...Object.fromEntries(toyNames.map(toy => [toy, byCarer])),
    trayrattle: choice(g => send(g, 'removerattle', 'matt1')),
    matt1: [{ asks: 'chint h_rattle', take: 'Drattle', does: g => send(g, 'normal', 'matt1') }],
  },
  drops: {
    Drattle: [
      {
        asks: 'chint h_rattle',
        on: 'trayrattle1',
        lands: 'trayrattle1',
        does: g => {
          hideAway(g, 'trayrattle');
          send(g, 'normal', 'caretaker1');
          g.showCHint('h_wynnaeye');
        },
      },
    ],
  },
  after: {
    zoomTray: g => send(g, 'selecttalk', 'caretaker1'),
    'caretaker1 selecttalk': g => {
      g.glowSND = g.playSound('HighlightSound_Playden');
      glow(g.scene('zoomTray'), true);
      g.canSelect = true;
      send(g, 'normal', 'caretaker1');
    },
    'caretaker1 removetoy: wynnaeye': g => {
      send(g, 'normal', 'ava1', 'matt1');
      showGap(g);
      hideAway(g, g.selectedToy);
      g.showCHint('h_wynnaeye');
    },
    'caretaker1 removetoy': g => send(g, 'normal', 'caretaker1'),
    'matt1 removerattle': g => {
      showGap(g);
      send(g, 'laugh', 'caretaker1', 'ava1');
      send(g, 'normalrattle', 'matt1');
    },
    'caretaker1 laugh': g => {
      g.showCHint('h_rattle');
      send(g, 'normal', 'caretaker1', 'ava1');
    },
  },
};

/** the carer wants the toy back on the tray */
function askBack(g: Game): void {
  g.showCHint(g.selectedToy);
  g.open(hidden(g.selectedToy));
  g.responseTime = 0;
  send(g, 'normal', 'ethan1', 'ava1', 'matt1', 'wynna1');
}
const isRight = (g: Game) => {
  send(g, 'right', 'caretaker1');
  send(g, 'normal', 'wynna1');
};
/** What is missing? Ethan knows it first, then Wynna; and then Ethan only thinks that he does. */
const answers: Chapter = {
  picks: {
    wynna1: [
      {
        asks: 'chint h_wynnaeye',
        does: g => {
          g.resetCHint();
          send(g, 'lookwynna', 'caretaker1');
          send(g, 'openeye', 'wynna1', 'ethan1');
        },
      },
      {
        asks: 'hint h_asktoans',
        does: g => {
          g.resetHint();
          send(g, g.removeCount === 2 ? 'ansoctopus' : 'ansrattle', 'wynna1');
          send(g, 'normal', 'ethan1');
        },
      },
    ],
    ethan1: [
      {
        asks: 'ehint h_asktoans',
        does: g => {
          g.resetEHint();
          g.responseTime = 0;
          send(g, 'normal', 'wynna1');
          send(g, g.removeCount === 1 ? 'giveans' : 'givewrongans', 'ethan1');
        },
      },
    ],
  },
  after: {
    'wynna1 openeye': g => send(g, 'think', 'wynna1'),
    'ethan1 openeye': g => send(g, 'think', 'ethan1'),
    'ethan1 think': g => {
      if (g.removeCount === 2) return send(g, 'fingureclap', 'wynna1');
      g.setEHintPos(350, 255);
      g.showEHint('h_asktoans');
      send(g, 'normal', 'ethan1');
    },
    'wynna1 fingureclap': g => {
      g.setHintPos(530, 275);
      g.showHint('h_asktoans');
      send(g, 'normal', 'wynna1');
    },
    'ethan1 giveans': g => {
      send(g, 'thumbsup', 'caretaker1');
      send(g, 'normal', 'ethan1');
    },
    'caretaker1 thumbsup': g => {
      send(g, 'sad', 'wynna1');
      send(g, 'clap', 'matt1', 'ava1');
      send(g, 'normal', 'caretaker1');
    },
    'matt1 clap': askBack,
    'ethan1 givewrongans': g => {
      send(g, 'no', 'caretaker1');
      send(g, 'normal', 'ethan1');
    },
    'caretaker1 no': g => {
      send(g, 'fingureclap', 'wynna1');
      send(g, 'normal', 'caretaker1');
    },
    'wynna1 ansoctopus': isRight,
    'wynna1 ansrattle': isRight,
    'caretaker1 right': g => {
      send(g, 'clap', 'ethan1', 'matt1', 'ava1');
      send(g, g.removeCount === 2 ? 'yeah' : 'hurray', 'wynna1');
      send(g, 'normal', 'caretaker1');
    },
    'wynna1 yeah': askBack,
  },
};

const onTray = (toy: Toy): Drop => ({
  asks: `chint ${toy}`,
  on: 'droptray',
  lands: 'tray1',
  does: g => {
    g.shut('droptray');
    send(g, 'normal', 'caretaker1');
    g.scene('tray1').stopAt(0);
    g.showCHint('h_askwynna');
  },
});
/** Back it goes, and the next round begins. */
const putBack: Chapter = {
  picks: Object.fromEntries(
    toyNames.map((toy): [string, readonly Pick[]] => [
      hidden(toy),
      [{ asks: `chint ${toy}`, take: toys[toy].held, from: hidden(toy), does: g => g.open('droptray') }],
    ]),
  ),
  drops: Object.fromEntries(toyNames.map(toy => [toys[toy].held, [onTray(toy)]])),
};

/** It is taken from wherever it lies: on the tray, or beside the carer. */
const octopus: Pick = {
  asks: 'chint h_askrewardoctopus',
  when: g => g.scene('tray1.octa').visible,
  take: 'Doctopus1',
  does: g => {
    g.scene('tray1.octa').visible = g.scene('trayoctopus1').visible = false;
  },
};
/** The octopus is for Wynna. */
const reward: Chapter = {
  picks: {
    droptray: [octopus],
    trayoctopus1: [octopus],
    caretaker1: [{ asks: 'chint h_rewardoctopus', take: 'Doctopus1', does: g => send(g, 'normal', 'caretaker1') }],
  },
  drops: {
    Doctopus1: [
      {
        asks: 'chint h_askrewardoctopus',
        on: 'caretaker1.chit',
        does: g => {
          g.shut('droptray');
          send(g, 'givereward', 'caretaker1');
          send(g, 'lookct', 'wynna1');
        },
      },
      {
        asks: 'chint h_rewardoctopus',
        on: 'wynna1.wynnahit',
        does: g => {
          send(g, 'lookwynna', 'caretaker1');
          send(g, 'thanks', 'wynna1');
        },
      },
    ],
  },
  after: {
    'wynna1 hurray': g => {
      g.showCHint('h_askrewardoctopus');
      g.open('trayoctopus1', 'droptray');
      send(g, 'normal', 'ethan1', 'matt1', 'ava1', 'wynna1');
    },
    'caretaker1 givereward': g => {
      g.showCHint('h_rewardoctopus');
      g.open('caretaker1');
      send(g, 'Expnormalocta', 'caretaker1');
    },
  },
};

/** Mom is at the door. */
const home: Chapter = {
  picks: {
    mom1: [
      {
        asks: 'momhint h_askwynna',
        take: 'Dmom',
        quiet: true,
        does: g => {
          g.scene('momhint').visible = false;
          g.hide('mom1');
          g.open('dropmom2');
        },
      },
    ],
  },
  drops: {
    Dmom: [
      {
        asks: 'momhint h_askwynna',
        on: 'dropmom2',
        lands: 'mom2',
        does: g => {
          g.shut('dropmom2');
          g.scene('mom2').visible = true;
          send(g, 'normal1', 'mom2');
          send(g, 'laugh', 'matt1');
          send(g, 'enjoytalk', 'wynna1');
        },
      },
    ],
  },
  after: {
    'wynna1 thanks': g => {
      g.dooropenSND = g.playSound('DoorOpen_Playden');
      g.AppearSND = g.playSound('AppearSound_Playden');
      g.scene('door').stopAt(1);
      g.scene('mom1').visible = true;
      send(g, 'comein', 'mom1');
      send(g, 'normaloctopus', 'wynna1');
    },
    'mom1 comein': g => {
      g.currentChar = g.scene('mom1');
      g.setMomHintPos(460, 65);
      g.showMom1Hint('h_askwynna');
      send(g, 'normal', 'mom1');
      g.open('mom1');
      // he has missed her, too
      send(g, 'clap', 'matt1');
    },
    'wynna1 enjoytalk': g => {
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.alllaughSND = g.playSound('AllLaugh_Playden');
      send(g, 'laugh', 'caretaker1', 'ethan1', 'ava1', 'matt1', 'mom2');
      send(g, 'happy', 'wynna1');
      const love = g.scene('love');
      love.visible = true;
      love.playFrom(0);
    },
  },
};

export const story: Story = {
  setUp,
  tick: ['end', 'setUp', 'pops', 'patience'],
  end: { who: 'wynna1', after: 80 },
  ...inChapters(rules, eyesShut, answers, putBack, reward, home),
} satisfies Partial<Level>;
