/** Matt in the park's stroller: one loop a state, and the area by which he is picked up. */
import type { Act, Art, Game, Holder } from '../../library/game.ts';
import type { Placed } from '../../stage/index.ts';

/** sounds of his moods; a state keeps its own one playing */
const sounds = { tense: 'matttenseSND', sob: 'mattsobSND', cry: 'mattcrySND', happy: 'matthappySND' } as const satisfies Record<string, Holder>;
/**
 * Stops the sound of every mood but the one given, and starts none. Without an argument all four
 * stop.
 */
export function hush(game: Game, but?: keyof typeof sounds): void {
  for (const [mood, holder] of Object.entries(sounds)) if (mood !== but) game.stopSound(game[holder]);
}
export const hushes =
  (but?: keyof typeof sounds): Act =>
  game =>
    hush(game, but);

/**
 * `keeps` is the mood whose sound may go on when the state begins; a row without it silences all
 * of them.
 */
type Row = readonly [label: string, of: string, keeps?: keyof typeof sounds];
/**
 * A row's place is its frame number: labels, pictures and scripts all count from it, so
 * 'tensematt' is frame 1 in each. Moving a row renumbers them together.
 */
const rows: readonly Row[] = [
  ['normalmatt', 'mattnormal1'],
  ['tensematt', 'matttensecopy', 'tense'],
  ['sobbingmatt', 'mattsobbingcopy', 'sob'],
  ['laugh', 'mattlaugh', 'happy'],
  ['clap', 'mattclap'],
  ['look wynna clap', 'mattclapllokwynnacopy'],
  ['catchball11', 'mattcatchcopydhdthkjcatchball'],
  ['balllaugh', 'mattlaughcopy', 'happy'],
  ['lookmom', 'mattllookmom'],
  ['playball', 'mattplaywithball'],
];
/**
 * 'blank' comes after the ten rows and so gets frame 10, where the stroller shows no child and the
 * hit area is off.
 */
const labels = Object.fromEntries([...rows.map(([label]) => label), 'blank'].map((label, frame) => [label, frame]));
const shown = rows.map(([label, of]): Placed => ({ of, x: 3.1, y: 9.5, ...(label === 'catchball11' && { name: 'mattIn1' }) }));

const inStroller: Art = {
  name: 'bro_side_babycopy2fdefwre',
  labels,
  layers: [
    { name: 'mhit', of: 'hit', x: 8.6, y: 4.8, sx: 3.565, sy: 2, keys: { [labels.blank]: { on: false } } },
    { states: { ...shown.map(child => [child]), [labels.blank]: [] } },
  ],
  scripts: {
    ...rows.map(([, , keeps]) => hushes(keeps)),
    // Must stay below the spread rows, since it replaces the script that the first row gave frame
    // 0: that one would hush but not stop the clip.
    0: (game, self) => {
      self.stop();
      hush(game);
    },
  },
};
export const states = [inStroller];
