/** Somebody is at the door, and it is Mom. */
import { cue, springsUp } from '../../../library/cue.ts';
import type { Chapter } from '../../../library/level.ts';

export const home: Chapter = {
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
          cue(g, { mom2: 'normal1', matt1: 'laugh', ethan1: 'clap', ava1: 'normal', caretaker1: 'lookwynna', wynna1: 'enjoytalk' });
        },
      },
    ],
  },
  after: {
    'wynna1 thanks': g => {
      g.dooropenSND = g.playSound('DoorOpen_Playden');
      g.AppearSND = g.playSound('AppearSound_Playden');
      cue(g, { door: 1, mom1: 'comein', wynna1: 'normaloctopus' });
    },
    'mom1 comein': g => {
      g.currentChar = g.scene('mom1');
      g.setMomHintPos(460, 65);
      g.showMom1Hint('h_askwynna');
      g.open('mom1');
      // Matt has missed her, too, and Ava says hello
      cue(g, { mom1: 'normal', matt1: 'clap', ava1: 'moving hand' });
    },
    'wynna1 enjoytalk': g => {
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.alllaughSND = g.playSound('AllLaugh_Playden');
      cue(g, { caretaker1: 'laugh', ethan1: 'laugh', ava1: 'laugh', matt1: 'laugh', mom2: 'laugh', wynna1: 'happy' });
      springsUp(g, 'love');
    },
  },
};
