/** Hands hang from the wrist at 0, 0, fingers down. */
import { blob, brush, line, type Point, type Touch } from './curve.ts';
import { clip, crescent, fill, stroke } from './paint.ts';
import type { Skin } from './palette.ts';

export type Finger = readonly [width: number, ...bones: Point[]];
export interface Hand {
  palm?: readonly Point[];
  fingers?: readonly Finger[];
  /** short lines that part the fingers */
  partings?: readonly (readonly Touch[])[];
  /** folded fingers lie on the palm, each with its own outline */
  folded?: readonly Finger[];
  /** across a palm that faces us */
  crease?: readonly Touch[];
}
interface Look {
  skin: Skin;
  /** where no other is given */
  palm: readonly Point[];
  /** closes the palm at the wrist */
  wrist?: readonly Point[];
  /** how wide outlines are on both sides together */
  rim: number;
  /** the shade lies opposite to this shift */
  shade: readonly [x: number, y: number];
}
/** Fingers and palm in ink, then both in skin: so the hand has one outline, and none at the wrist. */
export function handsOf({ skin: { ink, base, shade: dark, crease: fold }, palm: usual, wrist = [], rim, shade: [x, y] }: Look) {
  const drawn = (fingers: readonly Finger[], colour: string, more: number) =>
    fingers.map(([width, ...bones]) => stroke(line(...bones), colour, width + more)).join('');
  return ({ palm = usual, fingers = [], partings = [], folded = [], crease }: Hand) => {
    const shape = blob(...palm, ...wrist);
    return [
      drawn(fingers, ink, rim) + stroke(line(...palm), ink, rim),
      drawn(fingers, base, 0) + fill(shape, base) + clip(shape, crescent(shape, x, y, dark)),
      ...partings.map(parting => fill(brush(...parting), ink)),
      ...folded.map(finger => drawn([finger], ink, 4) + drawn([finger], base, 0)),
      crease ? fill(brush(...crease), fold) : '',
    ].join('');
  };
}
