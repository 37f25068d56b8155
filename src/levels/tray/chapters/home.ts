/** Somebody is at the door, and it is Mom. */
import { cue, lifted, rejoice, setDown, springsUp } from '../../../library/cue.ts';
import type { Chapter } from '../../../library/level.ts';

export const home: Chapter = {
  picks: {
    // off the doorstep and up: who taps on her sees that she comes
    mom1: [{ ...lifted('momhint h_askwynna', 'Dmom', g => g.hide('mom1')), at: [428, 100] }],
  },
  drops: {
    Dmom: [
      // she belongs to her children: whoever taps on them means the same
      setDown('momhint h_askwynna', ['dropmom2', 'wynna1', 'matt1'], 'mom2', g => {
        cue(g, { mom2: 'normal1', matt1: 'laugh', ethan1: 'clap', ava1: 'clap', caretaker1: 'lookwynna', wynna1: 'enjoytalk' });
        springsUp(g, 'joy');
      }),
    ],
  },
  after: {
    'wynna1 thanks': g => {
      g.dooropenSND = g.playSound('DoorOpen_Playden');
      g.AppearSND = g.playSound('AppearSound_Playden');
      cue(g, { door: 1, mom1: 'comein', wynna1: 'normaloctopus', ethan1: 'normal', matt1: 'normal', ava1: 'normal' });
    },
    'mom1 comein': g => {
      g.currentChar = g.scene('mom1');
      g.hang('momhint', 460, 65);
      g.ask('momhint h_askwynna');
      g.open('mom1');
      // Matt has missed her, too, and Ava says hello
      cue(g, { mom1: 'normal', matt1: 'clap', ava1: 'moving hand' });
    },
    'wynna1 enjoytalk': g => {
      g.LaughSND = g.playSound('LaughSound_Playden');
      g.alllaughSND = g.playSound('AllLaugh_Playden');
      rejoice(g, 'wynna1', { caretaker1: 'laugh', ethan1: 'laugh', ava1: 'laugh', matt1: 'laugh', mom2: 'laugh', wynna1: 'happy' });
      springsUp(g, 'love');
    },
  },
};
