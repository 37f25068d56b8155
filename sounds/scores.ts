import type { Tune } from './studio/band.ts';

/** The seven tunes and Matt's phrase on the toy piano, by the id of their sound. */
export const tunes: Record<string, Tune> = {
  WelcomeSound_Playden: {
    pace: 120,
    beats: 4,
    swing: 0.06,
    chords: 'C | F | C | G7 | C | F | G7 | C | F | C | Dm | G7 | C | F | G7 | C',
    lead: `
      E5 G5 E5 C5 | F5:.5 F5:.5 A5 G5:2 | E5 G5 E5 C5 | D5:.5 E5:.5 D5:3 |
      E5 G5 E5 C5 | F5:.5 F5:.5 A5 G5:2 | F5 E5 D5 B4 | C5:3 R |
      A5:1.5 G5:.5 F5 A5 | G5:1.5 F5:.5 E5:2 | F5:1.5 E5:.5 D5 F5 | E5 D5 G5:2 |
      E5 G5 E5 C5 | F5:.5 F5:.5 A5 G5:2 | F5 E5 D5 B4 | C5 G5:.5 E5:.5 C5:2
    `,
    band: [
      ['marimba', 'lead'],
      ['glockenspiel', 'answer'],
      ['ukulele', 'strum'],
      ['bass', 'bass'],
      ['drums', 'shaker'],
    ],
  },
  WinSound_Playden: {
    pace: 132,
    beats: 4,
    swing: 0.06,
    chords: 'C | G7 | Am | F G7 | C | G7 | F G7 | C | F | C | F | G7 | C | G7 | F G7 | C',
    lead: `
      C5:.5 E5:.5 G5 C6 G5 | B5:1.5 A5:.5 G5:2 | A5:.5 B5:.5 C6 E5 A5 | A5 G5:.5 F5:.5 D5:2 |
      C5:.5 E5:.5 G5 C6 G5 | B5:1.5 A5:.5 G5:2 | A5 C6 B5 D5 | C5:2 R:2 |
      F5:.5 G5:.5 A5 C6 A5 | G5:1.5 E5:.5 C5:2 | F5:.5 G5:.5 A5 C6 A5 | G5 A5 B5:2 |
      C5:.5 E5:.5 G5 C6 G5 | B5:1.5 A5:.5 G5:2 | A5 C6 B5 D5 | C5 G5 C6 R
    `,
    band: [
      ['marimba', 'lead'],
      ['glockenspiel', 'answer'],
      ['ukulele', 'strum'],
      ['bass', 'bass'],
      ['drums', 'shaker'],
      ['drums', 'claps'],
    ],
  },
  IngameSound1_Playden: {
    pace: 112,
    beats: 4,
    swing: 0.08,
    chords: 'G | C | G | D7 | G | C | D7 | G | Em | C | G | D7 | Em | C | D7 | G',
    lead: `
      B4 D5:.5 B4:.5 G4 D5 | E5:1.5 D5:.5 C5:2 | B4 D5:.5 B4:.5 G4 B4 | A4:3 R |
      B4 D5:.5 B4:.5 G4 D5 | E5:1.5 D5:.5 C5:2 | D5 C5 A4 F#4 | G4:3 R |
      G4:.5 B4:.5 E5 D5 B4 | C5:.5 D5:.5 E5 G5:2 | D5 B4:.5 D5:.5 G5 D5 | A4:.5 B4:.5 C5 D5:2 |
      G4:.5 B4:.5 E5 D5 B4 | C5:.5 D5:.5 E5 G5:2 | F#5 E5 D5 C5 | B4 G4 R:2
    `,
    band: [
      ['flute', 'lead', [0, 8]],
      ['marimba', 'lead', [8, 16]],
      ['ukulele', 'strum'],
      ['bass', 'bass'],
      ['drums', 'shaker'],
    ],
  },
  IngameSound2_Playden: {
    pace: 132,
    beats: 3,
    swing: 0,
    chords: 'F | Dm | Gm | C7 | F | Dm | Gm C7 C7 | F | Bb | F | Gm | C7 | F | Dm | Gm C7 C7 | F | F | Dm | Gm | C7 | Bb | F | Gm C7 C7 | F',
    lead: `
      C5 A5 G5 | F5:2 D5 | G5:1.5 A5:.5 Bb5 | G5:3 |
      A5:1.5 G5:.5 F5 | D5:2 F5 | E5 D5 E5 | F5:3 |
      D5 F5 Bb5 | A5:2 F5 | G5 Bb5 D6 | C6:3 |
      A5:1.5 G5:.5 F5 | D5:2 F5 | E5 G5 E5 | F5:3 |
      C5 A5 G5 | F5:2 D5 | G5:1.5 A5:.5 Bb5 | G5:3 |
      D6 Bb5 G5 | C6 A5 F5 | Bb5 G5 E5 | F5:3
    `,
    band: [
      ['celesta', 'lead'],
      ['pizzicato', 'pluck'],
    ],
  },
  IngameSound3_Playden: {
    pace: 126,
    beats: 4,
    swing: 0.06,
    chords: 'D | D | G | A7 | D | Bm | G A7 | D | G | D | E7 | A7 | D | Bm | G A7 | D',
    lead: `
      D5:.5 D5:.5 F#5:.5 A5:.5 F#5 D5 | E5:.5 F#5:.5 E5:.5 D5:.5 A4:2 | B4:.5 D5:.5 G5 F#5 E5 | C#5:.5 D5:.5 E5 A4:2 |
      D5:.5 D5:.5 F#5:.5 A5:.5 F#5 D5 | B4:.5 D5:.5 F#5 D5:2 | G5 F#5:.5 E5:.5 C#5 E5 | D5:2 R:2 |
      B5:1.5 A5:.5 G5 B5 | A5:1.5 G5:.5 F#5:2 | G#5:1.5 F#5:.5 E5 G#5 | A5:2 E5 C#5 |
      D5:.5 D5:.5 F#5:.5 A5:.5 F#5 D5 | B4:.5 D5:.5 F#5 D5:2 | G5 F#5:.5 E5:.5 C#5 E5 | D5 A4 D5 R
    `,
    band: [
      ['marimba', 'lead'],
      ['xylophone', 'answer'],
      ['ukulele', 'strum'],
      ['bass', 'bass'],
      ['drums', 'drum'],
    ],
  },
  IngameSound4_Playden: {
    pace: 88,
    beats: 4,
    swing: 0.05,
    chords: 'F | Am | Bb | C7 | F | Dm | Gm C7 | F | Bb | F | Gm | C7 | Dm | Bb | Gm C7 | F',
    lead: `
      A4:1.5 C5:.5 F5:2 | E5:1.5 C5:.5 A4:2 | D5 C5 Bb4 D5 | C5:3 R |
      A4:1.5 C5:.5 F5:2 | A5:1.5 F5:.5 D5:2 | Bb4 D5 E5 G4 | F4:3 R |
      F5:1.5 D5:.5 Bb4:2 | A4 C5 F5:2 | G5:1.5 F5:.5 D5 Bb4 | C5:3 R |
      F5:1.5 E5:.5 D5:2 | Bb4 D5 F5:2 | D5 Bb4 G4 E4 | F4:3 R
    `,
    band: [
      ['kalimba', 'lead'],
      ['ukulele', 'pick'],
      ['bass', 'bass'],
    ],
  },
  IngameSound5_Playden: {
    pace: 108,
    beats: 4,
    swing: 0.1,
    chords: 'G | Am D7 | G | D7 | G | Am D7 | Em Am | D7 G | C | G | Am | D7 | G | Am D7 | Em Am | D7 G',
    lead: `
      R:.5 B4:.5 D5 B4:.5 D5:.5 E5 | C5:.5 E5:.5 D5 F#4:2 | R:.5 B4:.5 D5 G5:.5 F#5:.5 E5 | D5:3 R |
      R:.5 B4:.5 D5 B4:.5 D5:.5 E5 | C5:.5 E5:.5 D5 A4:2 | G4:.5 B4:.5 E5 C5:.5 A4:.5 C5 | A4 F#4 G4:2 |
      E5:1.5 D5:.5 C5 E5 | D5:1.5 C5:.5 B4:2 | C5:1.5 B4:.5 A4 C5 | F#4 A4 D5:2 |
      R:.5 B4:.5 D5 B4:.5 D5:.5 E5 | C5:.5 E5:.5 D5 A4:2 | G4:.5 B4:.5 E5 C5:.5 A4:.5 C5 | A4 F#4 G4 R
    `,
    band: [
      ['vibraphone', 'lead'],
      ['pizzicato', 'pluck'],
      ['drums', 'blocks'],
    ],
  },
  PianoSound_Playden: {
    pace: 200,
    beats: 8,
    swing: 0,
    chords: 'C',
    lead: 'C5 E5 G5 E5 A5 F5 G5:2',
    band: [['celesta', 'lead']],
  },
};
