/** All play in front: the ball goes round twice, whoever has it at "stop!" shows something, Wynna dances, and there is chocolate. */
import { cue, lifted, rejoice, setDown } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter, Drop, Pick } from '../../../library/level.ts';
import { chocolatePlace } from '../visit.ts';

const gathering: Chapter = {
  picks: {
    pickall: [
      {
        asks: 'hint h_pickall',
        take: 'Dall',
        // high above the table
        at: [388, 106],
        does: g => {
          g.shut('pickall');
          g.scene('hint').visible = false;
          cue(g, { wynna1: 'blank', ethan2: 'blank', ava2: 'blank' });
        },
      },
    ],
    caretaker5: [lifted('chint h_askwynna', 'Dct', g => cue(g, { Dct: 0, caretaker5: 'blank' }))],
  },
  drops: {
    Dall: [
      setDown('hint h_pickall', 'dropall', ['wynna4', 'ethan3', 'ava3'], g => {
        g.currentBaby = g.scene('wynna4');
        cue(g, { wynna4: 'normal', ethan3: 'normal', ava3: 'normal' });
        g.ask('chint h_askwynna');
      }),
    ],
    Dct: [
      setDown('chint h_askwynna', 'dropct6', 'caretaker6', g => {
        g.currentChar = g.scene('caretaker6');
        cue(g, { caretaker6: 'passtalk', wynna4: 'lookct', ethan3: 'lookct', ava3: 'lookct' });
      }),
    ],
  },
  after: {
    'caretaker6 passtalk': g => cue(g, { wynna4: 'yes', ethan3: 'yes', ava3: 'yes', caretaker6: 'laugh' }),
    'ava3 yes': g => g.scene('ava3').stopAt('normal'),
    'ethan3 yes': g => g.scene('ethan3').stopAt('normal'),
    'wynna4 yes': g => {
      cue(g, { wynna4: 'normal', caretaker6: 'normal' });
      g.hang('hint', 426, 214);
      g.ask('hint h_ball');
      g.open('ball1');
    },
  },
};

/** how large it looks where they stand, measured by where it lies, right before us */
const FAR = 0.68;
/** It drops out of somebody's hands and rolls back to its place, nearer and nearer. */
function dropBall(g: Game, x: number, y: number): void {
  cue(g, { ball1: 0 });
  const ball = g.scene('ball1');
  const { x: home, y: floor } = ball;
  const along = (part: number) => x + part * (home - x);
  Object.assign(ball, { x, y, scale: FAR });
  g.clock.tween(ball, [
    { to: { x: along(0.1), y: floor }, ms: 260, ease: 'backIn' },
    { to: { x: along(0.2), y: floor - 14 }, ms: 130, ease: 'sineOut' },
    { to: { x: along(0.3), y: floor }, ms: 130 },
    { to: { x: home, scaleX: 1, scaleY: 1 }, ms: 900, ease: 'sineOut' },
  ]);
  const turning = ball.child('turning');
  turning.rotation = 0;
  g.clock.tween(turning, [{ to: { rotation: 720 }, ms: 1420, ease: 'sineOut' }]);
}

/** Ava has the ball at the end of the first round, Ethan at the end of the second. */
const isAvas = (g: Game) => g.closeCount === 1;
const ballGame: Chapter = {
  picks: { ball1: [{ asks: 'hint h_ball', take: 'Dball', from: 'ball1' }] },
  drops: {
    // Wynna's clips draw all who play with her; in the second round Ava looks on
    Dball: [
      {
        asks: 'hint h_ball',
        seen: true,
        on: 'wynna4',
        arc: 0.1,
        when: g => g.closeCount === 0,
        does: g => cue(g, { wynna4: 'Expnormalball', caretaker6: 'starttalk' }),
      },
      {
        asks: 'hint h_ball',
        seen: true,
        on: 'wynna4',
        arc: 0.1,
        does: g => {
          g.closeCount++;
          cue(g, { wynna4: 'passtheball1', ethan3: 'blank', caretaker6: 'counting' });
        },
      },
    ],
  },
  after: {
    'caretaker6 starttalk': g => {
      g.closeCount++;
      cue(g, { wynna4: 'passtheball', ava3: 'blank', ethan3: 'blank', caretaker6: 'counting' });
    },
    'caretaker6 counting: stop': g => cue(g, { wynna4: 'normal', ...(isAvas(g) ? { ava3: 'normalball', ethan3: 'normal' } : { ethan3: 'normalball' }) }),
    // a moment later she turns to whoever has the ball
    'caretaker6 counting': g => g.scene('caretaker6').stopAt(isAvas(g) ? 'urself' : 'showact'),

    'caretaker6 urself': g => {
      cue(g, { ava3: 'tellherself', wynna4: 'lookava', ethan3: 'joinin', caretaker6: 'lookdown' });
      dropBall(g, 313, 335);
    },
    'ava3 tellherself': g => {
      cue(g, { wynna4: 'normal', ava3: 'normal', ethan3: 'normal' });
      g.ask('hint h_ball');
    },

    'caretaker6 showact': g => {
      cue(g, { ethan3: 'showact', wynna4: 'ethanlaugh', ava3: 'laugh', caretaker6: 'ethanlaugh' });
      dropBall(g, 480, 347);
    },
    'ethan3 showact': g => cue(g, { ava3: 'normal', wynna4: 'lookct', caretaker6: 'showdance', ethan3: 'normal' }),
  },
};

/** A dancer needs room: her friends hop aside, and back again. Ava takes her time. */
function makeRoom(g: Game, side: 1 | -1): void {
  for (const [who, by, ms] of [
    ['ethan3', 24, 120],
    ['ava3', -14, 170],
  ] as const) {
    const friend = g.scene(who);
    const { x, y } = friend;
    g.clock.tween(friend, [
      { to: { x: x + 0.5 * side * by, y: y - 8 }, ms, ease: 'sineOut' },
      { to: { x: x + side * by, y }, ms },
    ]);
  }
}
const dance: Chapter = {
  picks: {
    wynna4: [
      {
        asks: 'hint h_askdance',
        does: g => {
          g.served('hint');
          g.kidsclapSND = g.playSound('KidsClap_Playden', true);
          cue(g, { wynna4: 'dance', ava3: 'clap', ethan3: 'clap', caretaker6: 'clap' });
          makeRoom(g, 1);
        },
      },
    ],
  },
  after: {
    'caretaker6 showdance': g => {
      cue(g, { wynna4: 'normal', caretaker6: 'lookdown' });
      g.ask('hint h_askdance');
      g.open('wynna4');
    },
    'wynna4 dance': g => {
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.scene('wynna4').stopAt('laugh');
    },
    'wynna4 laugh': g => {
      g.stopSound(g.kidsclapSND);
      cue(g, { ava3: 'normal', ethan3: 'normal', caretaker6: 'normal', wynna4: 'normal' });
      makeRoom(g, -1);
      g.hang('chint', 190, 150, 'up right');
      g.ask('chint h_hchoco');
      serve(g);
    },
  },
};

/** The box hops off its table, over all heads, and lands where everybody can reach it. */
function serve(g: Game): void {
  g.scene('choco_1').visible = false;
  cue(g, { choco1: 0 });
  const box = g.scene('choco1');
  const { x, scaleX: size } = chocolatePlace;
  g.AppearSND = g.playSound('AppearSound_Playden');
  g.clock.tween(box, [
    { to: { x: box.x + 0.3 * (x - box.x), y: 96, scaleX: 0.8 * size, scaleY: 0.84 * size }, ms: 380, ease: 'sineOut' },
    { to: { ...chocolatePlace, scaleY: 1.08 * size }, ms: 420, ease: 'backIn' },
    () => void g.playSound('DropSound_Playden'),
    { to: { scaleX: 1.1 * size, scaleY: 0.8 * size }, ms: 90 },
    { to: { scaleX: size, scaleY: size }, ms: 260, ease: 'backOut' },
  ]);
  g.open('choco1');
}

/** one for each, and one is left in the box */
const takes = (asks: Pick['asks']): Pick => ({ asks, take: 'Dchoco', at: [344, 386], does: g => g.scene('choco1').stopAt(g.scene('choco1').currentFrame + 1) });
const gets = (asks: Drop['asks'], who: string, hand: Drop['at'], next?: string): Drop => ({
  asks,
  seen: true,
  on: who,
  at: hand,
  does: g => {
    cue(g, { caretaker6: 'normal', [who]: 'eatchoco' });
    if (next) g.ask(`chint ${next}`);
  },
});
const chocolate: Chapter = {
  picks: { choco1: [takes('chint h_hchoco'), takes('chint h_achoco'), takes('chint h_echoco')] },
  drops: {
    Dchoco: [
      gets('chint h_hchoco', 'wynna4', [372, 315, 0.7], 'h_achoco'),
      gets('chint h_achoco', 'ava3', [309, 312, 0.8], 'h_echoco'),
      gets('chint h_echoco', 'ethan3', [463, 322, 0.8]),
    ],
  },
  after: {
    'ethan3 eatchoco': g => rejoice(g, 'wynna4', { wynna4: 'happy', ava3: 'laugh', caretaker6: 'laugh', ethan3: 'laugh' }),
  },
};

export const games: readonly Chapter[] = [gathering, ballGame, dance, chocolate];
