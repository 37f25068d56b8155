/** Writes the letters that the game sets its words from: tsx art/words.ts */
import { writeFileSync } from 'node:fs';
import { capital, type Face, font } from './workshop/lettering.ts';

/** A face has only the letters that the game's words need; the setter says so when one is missing. */
const needed: Partial<Record<Face, string>> = {
  heavy: 'Level 12345 How to play wow HURRAY! YEAHHHH',
  reading: "ABCDEGHIJKLMNOPRSTWYabcdefghijklmnopqrstuvwxyz12345.,!?’' ",
};
/** capitals are so many units tall, in every face */
const tall = 350;

function letter(sign: string, face: Face) {
  const size = tall / capital[face];
  let [x, y, before, path] = [0, 0, '', ''];
  const drawn = font(face).getPath(sign, 0, 0, size);
  for (const { type, ...at } of drawn.commands) {
    const points = [at.x1, at.y1, at.x, at.y].filter(n => n !== undefined).map(Math.round);
    const steps = points.map((n, i) => n - (i % 2 ? y : x));
    if (type === 'Z' || (type === 'L' && steps.every(step => step === 0))) continue;
    path += (type === before ? ' ' : type.toLowerCase()) + steps.join(' ');
    [before, x, y] = [type, ...(points.slice(-2) as [number, number])];
  }
  const { x1, y1, x2, y2 } = drawn.getBoundingBox();
  return [...[font(face).getAdvanceWidth(sign, size), x1, y1, x2, y2].map(Math.round), path.replaceAll(' -', '-')];
}

const faces = Object.entries(needed).map(([face, signs]) => {
  const letters = [...new Set(signs)].sort().map(sign => `    ${JSON.stringify(sign)}: ${JSON.stringify(letter(sign, face as Face))},`);
  return `  ${face}: {\n${letters.join('\n')}\n  },`;
});
writeFileSync(
  'src/library/letters.gen.ts',
  `// Written by art/words.ts: for each letter how far it moves on, its box, and its outline in steps.
/** width, left, top, right, bottom, outline */
export type Letter = readonly [number, number, number, number, number, string];
/** height of a capital */
export const tall = ${tall};
export const letters = {\n${faces.join('\n')}\n} as const satisfies Record<string, Record<string, Letter>>;\n`,
);
