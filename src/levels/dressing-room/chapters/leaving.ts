/** Shoes on, and Mom is there: she takes Matt, Wynna the bag. */
import { cue, rejoice } from '../../../library/cue.ts';
import type { Chapter } from '../../../library/level.ts';
import { setsOut } from '../../../library/steps.ts';

/**
 * Wynna's shoes, her clapping, Mom's coming, Matt, the bag: the end of one act asks for the next
 * thing. The bag's negative arc turns its flight downwards: over a way of 200 it sags 40 below the
 * straight line. The third number of its place is the size it shrinks to.
 */
export const leaving: Chapter = {
  picks: {
    shoes: [{ asks: 'hint h_shoes', take: 'Dshoes', from: 'shoes' }],
    mhit: [{ asks: 'mhint h_matt', take: 'Dmatt1', at: [588, 284], quiet: true, does: g => g.scene('matt').stopAt('blank') }],
    mom: [{ asks: 'hint h_bag', take: 'Dbag', at: [206, 322], does: g => g.scene('mom').stopAt('nobag') }],
  },
  drops: {
    Dshoes: [
      {
        asks: 'hint h_shoes',
        on: 'dropshoes',
        lands: 'wynna',
        at: [430, 381],
        does: g => {
          // The shoes are on, so the place that waited for them is done with.
          g.shut('dropshoes');
          g.scene('wynna').stopAt('wearshoe');
        },
      },
    ],
    Dmatt1: [
      {
        asks: 'mhint h_matt',
        on: 'mom.momhit',
        lands: 'mom',
        arc: 0.6,
        // The bag isn't asked for yet; that waits until Wynna's 'bagtalk' is over.
        does: g => cue(g, { mom: 'withmatt', wynna: 'bagtalk' }),
      },
    ],
    Dbag: [
      {
        asks: 'hint h_bag',
        on: 'wynna.wynnahit',
        lands: 'wynna',
        at: [398, 322, 0.65],
        // below Matt in Mom's arm
        arc: -0.2,
        does: g => cue(g, { wynna: 'lookmom', mom: 'goodgirl' }),
      },
    ],
  },
  after: {
    'wynna wearshoe': g => {
      g.clapSND = g.playSound('ClapSound_Playden');
      g.scene('wynna').stopAt('clap');
      // nothing has to fly to her first
      g.scene('stars').playFrom(6);
    },
    'wynna clap': g => {
      g.AppearSND = g.playSound('AppearSound_Playden');
      // Mom has been hidden until now and must be seen before her 'comein' starts.
      g.scene('mom').visible = true;
      // whoever taps on her doesn't reach the teddy behind her
      g.open('mom');
      cue(g, { mom: 'comein', wynna: 'normalshoes' });
    },
    'mom comein': g => {
      g.ask('mhint h_matt');
      // She stands normally before setsOut moves her.
      g.scene('mom').stopAt('normal');
      setsOut(g, 'mom', { from: [-157.5, 0], steps: 3, up: 7 });
    },
    'wynna bagtalk': g => {
      g.ask('hint h_bag');
      g.scene('wynna').stopAt('normalshoes');
    },
    'mom goodgirl': g => rejoice(g, 'wynna', { wynna: 'happy', mom: 'laugh' }),
  },
};
