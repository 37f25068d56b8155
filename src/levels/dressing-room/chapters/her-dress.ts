/** She opens the wardrobe, thinks, and knows which dress she wants. */
import { cue, springsUp } from '../../../library/cue.ts';
import type { Chapter, Pick } from '../../../library/level.ts';
import { fallShut } from '../doors.ts';

/**
 * The same names as the picks below. They are opened together once Wynna has thought, and shut
 * together when she has her dress.
 */
export const hangers = ['hitbluedress', 'hityellowdress', 'hitreddress', 'hitdress'];
/** from the board, to which it goes back unless she wants it */
const hanging = (what: string, from: string): readonly Pick[] => [{ take: what, from: `dressPopup.dresspopup1.${from}` }];

/**
 * The popup and this chapter call each other in turn. The tap on the door plays the popup, whose
 * frame 19 reports 'open'; Wynna thinks, and the hangers open. The pink dress on her plays
 * 'goback', whose frame 29 reports 'shut', and the wardrobe closes. The other three dresses can be
 * picked but have no drop here.
 */
export const herDress: Chapter = {
  picks: {
    door: [
      {
        asks: 'hint h_door',
        quiet: true,
        does: g => {
          g.served('hint');
          g.cupboardopenSND = g.playSound('CupboardOpen_Playden');
          g.popupSND = g.playSound('PopupSound_Playden');
          g.scene('door').stopAt(1);
          g.shut('door');
          g.scene('dressPopup').visible = true;
          // Frame 1 of the popup stops it, so it has to start behind that.
          g.scene('dressPopup').playFrom(2);
          g.scene('wynna').stopAt('normal');
        },
      },
    ],
    hitbluedress: hanging('Dbluedress', 'drag_bluedress'),
    hityellowdress: hanging('Dyellowdress', 'drag_yellowdress'),
    hitreddress: hanging('Dreddress', 'drag_reddress'),
    hitdress: hanging('Ddress', 'drag_pinkdress'),
  },
  drops: {
    Ddress: [
      {
        asks: 'hint h_dress',
        on: 'wynna.wynnahit',
        lands: 'wynna',
        at: [430, 324],
        does: g => {
          g.scene('dressPopup').playFrom('goback');
          // State 2 of the wardrobe lacks the pink dress, as does the board that now shrinks back
          // into it.
          cue(g, { door: 2, wynna: 'wow' });
          springsUp(g, 'useddress', 'stars');
          g.shut(...hangers);
        },
      },
    ],
  },
  after: {
    'dressPopup: open': g => g.scene('wynna').stopAt('think'),
    'wynna think': g => {
      g.hang('hint', 490, 230);
      g.ask('hint h_dress');
      g.open(...hangers);
      g.scene('wynna').stopAt('normal');
    },
    'dressPopup: shut': g => {
      // Only state 0 has the child called doors, so it must be set before they can fall shut.
      g.scene('door').stopAt(0);
      fallShut(g, 'door.doors');
    },
    'wynna wow': g => {
      g.mattniceSND = g.playSound('MattNice_Playden');
      cue(g, { matt: 'nice', wynna: 'lookmatt' });
    },
    'matt nice': g => cue(g, { wynna: 'kiss', matt: 'normal' }),
    'wynna kiss': g => {
      // Leads on to undressing.ts, where this hint lets Matt's old clothes be taken.
      g.ask('hint h_removedress');
      g.scene('wynna').stopAt('normaldress');
    },
  },
};
