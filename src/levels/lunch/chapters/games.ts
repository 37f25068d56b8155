/** All play in front: the ball goes round twice, whoever has it at "stop!" shows something, Wynna dances, and there is chocolate. */
import type { Game } from '../../../library/game.ts';
import type { Chapter, Drop, Pick } from '../../../library/level.ts';

const children = ['wynna4', 'ethan3', 'ava3'];
const all = (g: Game, how: string, who = children) => {
  for (const child of who) g.scene(child).stopAt(how);
};

const gathering: Chapter = {
  picks: {
    pickall: [
      {
        asks: 'hint h_pickall',
        take: 'Dall',
        does: g => {
          g.shut('pickall');
          g.scene('hint').visible = false;
          all(g, 'blank', ['wynna1', 'ethan2', 'ava2']);
        },
      },
    ],
    caretaker5: [
      {
        asks: 'chint h_askwynna',
        take: 'Dct',
        quiet: true,
        does: g => {
          g.scene('chint').visible = false;
          g.scene('Dct').stopAt(0);
          g.scene('caretaker5').stopAt('blank');
        },
      },
    ],
  },
  drops: {
    Dall: [
      {
        asks: 'hint h_pickall',
        on: 'dropall',
        lands: 'wynna4',
        does: g => {
          g.shut('dropall');
          g.currentBaby = g.scene('wynna4');
          all(g, 'normal');
          g.showCHint('h_askwynna');
        },
      },
    ],
    Dct: [
      {
        asks: 'chint h_askwynna',
        on: 'dropct6',
        lands: 'caretaker6',
        does: g => {
          g.shut('dropct6');
          g.currentChar = g.scene('caretaker6');
          g.currentChar.stopAt('passtalk');
          all(g, 'lookct');
        },
      },
    ],
  },
  after: {
    'caretaker6 passtalk': g => {
      all(g, 'yes');
      g.scene('caretaker6').stopAt('normal');
    },
    'ava3 yes': g => g.scene('ava3').stopAt('normal'),
    'ethan3 yes': g => g.scene('ethan3').stopAt('normal'),
    'wynna4 yes': g => {
      g.setHintPos(440, 240);
      g.showHint('h_ball');
      g.open('ball1');
      g.scene('wynna4').stopAt('normal');
    },
  },
};

/** She counts to five with her eyes shut. */
function count(g: Game): void {
  g.closeCount++;
  g.scene('caretaker6').stopAt('counting');
}
/** Ava has the ball at the end of the first round, Ethan at the end of the second. */
const isAvas = (g: Game) => g.closeCount === 1;
/** It drops out of somebody's hands and rolls back to its place. */
function dropBall(g: Game, x: number, y: number): void {
  const ball = g.scene('ball1');
  const [home, floor] = [ball.x, ball.y];
  ball.visible = true;
  ball.stopAt(0);
  Object.assign(ball, { x, y });
  const way = home - x;
  g.clock.tween(ball, [
    { to: { x: x + 0.1 * way, y: floor }, ms: 260, ease: 'backIn' },
    { to: { x: x + 0.2 * way, y: floor - 14 }, ms: 130, ease: 'sineOut' },
    { to: { x: x + 0.3 * way, y: floor }, ms: 130 },
    { to: { x: home }, ms: 900, ease: 'sineOut' },
  ]);
  g.clock.tween(ball.child('turning'), [{ to: { rotation: 720 }, ms: 1420, ease: 'sineOut' }, () => Object.assign(ball.child('turning'), { rotation: 0 })]);
}
const ballGame: Chapter = {
  picks: { ball1: [{ asks: 'hint h_ball', take: 'Dball', from: 'ball1' }] },
  drops: {
    Dball: [
      {
        asks: 'hint h_ball',
        seen: true,
        on: 'wynna4.wynnahit',
        does: g => {
          if (!g.closeCount) {
            g.scene('wynna4').stopAt('Expnormalball');
            g.scene('caretaker6').stopAt('starttalk');
            return;
          }
          // Ava looks on
          g.scene('wynna4').stopAt('passtheball1');
          g.scene('ethan3').stopAt('blank');
          count(g);
        },
      },
    ],
  },
  after: {
    // Wynna's clip draws all who play with her
    'caretaker6 starttalk': g => {
      g.scene('wynna4').stopAt('passtheball');
      all(g, 'blank', ['ava3', 'ethan3']);
      count(g);
    },
    'caretaker6 counting: stop': g => {
      if (isAvas(g)) g.scene('ava3').stopAt('normalball');
      g.scene('wynna4').stopAt('normal');
      g.scene('ethan3').stopAt(isAvas(g) ? 'normal' : 'normalball');
    },
    // a moment later she turns to whoever has the ball
    'caretaker6 counting': g => g.scene('caretaker6').stopAt(isAvas(g) ? 'urself' : 'showact'),

    'caretaker6 urself': g => {
      g.scene('ava3').stopAt('tellherself');
      g.scene('wynna4').stopAt('lookava');
      dropBall(g, 300, 330);
      g.scene('caretaker6').stopAt('lookdown');
    },
    'ava3 tellherself': g => {
      g.scene('wynna4').stopAt('normal');
      g.showHint('h_ball');
      g.scene('ava3').stopAt('normal');
    },

    'caretaker6 showact': g => {
      g.scene('ethan3').stopAt('showact');
      g.scene('wynna4').stopAt('ethanlaugh');
      g.scene('ava3').stopAt('laugh');
      dropBall(g, 490, 340);
      g.scene('caretaker6').stopAt('ethanlaugh');
    },
    'ethan3 showact': g => {
      all(g, 'normal', ['ava3', 'ethan3']);
      g.scene('wynna4').stopAt('lookct');
      g.scene('caretaker6').stopAt('showdance');
    },
  },
};

const dance: Chapter = {
  picks: {
    wynna4: [
      {
        asks: 'hint h_askdance',
        when: (g, touch) => g.getHitPoint(g.scene('wynna4.wynnahit'), touch),
        does: g => {
          g.resetHint();
          g.kidsclapSND = g.playSound('KidsClap_Playden', true);
          g.scene('wynna4').stopAt('dance');
          all(g, 'clap', ['ava3', 'ethan3', 'caretaker6']);
        },
      },
    ],
  },
  after: {
    'caretaker6 showdance': g => {
      g.showHint('h_askdance');
      g.open('wynna4');
      g.scene('wynna4').stopAt('normal');
      g.responseTime = 0;
      g.scene('caretaker6').stopAt('lookdown');
    },
    'wynna4 dance': g => {
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.scene('wynna4').stopAt('laugh');
    },
    'wynna4 laugh': g => {
      g.stopSound(g.kidsclapSND);
      g.setCHintPos(250, 150, 'up right');
      g.showCHint('h_hchoco');
      g.open('choco1');
      all(g, 'normal', ['ava3', 'ethan3', 'caretaker6', 'wynna4']);
    },
  },
};

/** one for each, and one is left in the box */
const takes = (asks: Pick['asks']): Pick => ({ asks, take: 'Dchoco', does: g => g.scene('choco1').stopAt(g.scene('choco1').currentFrame + 1) });
const gets = (asks: Drop['asks'], who: string, hit: string, next?: string): Drop => ({
  asks,
  seen: true,
  on: `${who}.${hit}`,
  does: g => {
    g.scene('caretaker6').stopAt('normal');
    g.scene(who).stopAt('eatchoco');
    if (next) g.showCHint(next);
  },
});
const chocolate: Chapter = {
  picks: { choco1: [takes('chint h_hchoco'), takes('chint h_achoco'), takes('chint h_echoco')] },
  drops: {
    Dchoco: [
      gets('chint h_hchoco', 'wynna4', 'wynnahit', 'h_achoco'),
      gets('chint h_achoco', 'ava3', 'ahit', 'h_echoco'),
      gets('chint h_echoco', 'ethan3', 'ehit'),
    ],
  },
  after: {
    'ethan3 eatchoco': g => {
      g.scene('wynna4').stopAt('happy');
      all(g, 'laugh', ['ava3', 'caretaker6', 'ethan3']);
    },
  },
};

export const games: readonly Chapter[] = [gathering, ballGame, dance, chocolate];
