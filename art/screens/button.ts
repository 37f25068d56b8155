/** The round sweets that the menus are pressed by, and the white signs on them. */
import { blob, oval, roundedBox } from '../workshop/curve.ts';
import { clip, fill, glow, group, linear, stroke } from '../workshop/paint.ts';
import { type Sweet, shadows, sweets } from '../workshop/palette.ts';

/** a sign is white on the colour of its button's outline */
type Sign = (ink: string) => string;
/**
 * The white copy grows by 1.5 on every side through its stroke and the ink copy by 2, so allow for
 * that when placing parts close together. The ink lies 2.6 lower and shows mainly below the sign.
 */
const solid =
  (path: string): Sign =>
  ink =>
    fill(path, ink, `opacity=".55" transform="translate(0 2.6)" stroke="${ink}" stroke-width="4" stroke-linejoin="round"`) +
    fill(path, '#fff', 'stroke="#fff" stroke-width="3" stroke-linejoin="round"');
/**
 * For open lines, which have no area to fill. The ink is 2.5 wider on each side: a line of 7.5
 * lies on one of 12.5.
 */
const drawn =
  (path: string, width: number): Sign =>
  ink =>
    stroke(path, ink, width + 5, 'opacity=".55" transform="translate(0 2.4)"') + stroke(path, '#fff', width);
/**
 * Every part gets the same ink, and later parts cover earlier ones. That is why the hub of the
 * gear and the holes of the film come after their white shapes.
 */
const all =
  (...signs: Sign[]): Sign =>
  ink =>
    signs.map(sign => sign(ink)).join('');
/**
 * Scales about 0, 0, the middle of the button, and takes the strokes along: a white edge of 3
 * becomes 3.6 at 1.2. The entry of the same name in the signs below doesn't hide this function, as
 * object keys make no variables.
 */
const larger =
  (size: number, sign: Sign): Sign =>
  ink =>
    group(`scale(${size})`, sign(ink));

/**
 * Also used on the wheels of the car and on the padlock, each with a scale of its own, so a change
 * of size or centre shows there too.
 */
export const heart = 'M0 18C-26 2-22-18-10-17Q-3-16 0-9Q3-16 10-17C22-18 26 2 0 18Z';
const gear = blob(
  ...Array.from({ length: 8 }, (_, i) => {
    // Four corners make one tooth: two at radius 15 for its foot and two at 22.4 for its tip.
    // Teeth follow every 0.785 radians and their feet span 0.6, which leaves a short valley
    // between them. The const assertion keeps each point a tuple instead of an array of mixed
    // values.
    const at = (radius: number, turn: number) => [Math.cos((i * Math.PI) / 4 + turn) * radius, Math.sin((i * Math.PI) / 4 + turn) * radius, 'c'] as const;
    return [at(15, -0.3), at(22.4, -0.17), at(22.4, 0.17), at(15, 0.3)];
  }).flat(),
);
const speaker = solid('M-20-7H-11L2-18V18L-11 7H-20Z');
/**
 * Head and shoulders share one path, so neither throws its ink on the other. T mirrors the first
 * curve, which makes the shoulders symmetrical. For the larger friend they peak at 15 - 13.2 = 1.8
 * and the head ends at -1.6; the white strokes take 3 of that gap of 3.4.
 */
const friend = (x: number, y: number, radius: number, foot: number, wide: number) =>
  solid(`${oval(x, y, radius)}M${x - wide} ${foot}Q${x - wide} ${foot - wide * 1.1} ${x} ${foot - wide * 1.1}T${x + wide} ${foot}Z`);
const holes = [-12, -4, 4, 12].map(y => roundedBox(-17.6, y - 2, 4, 4, 1) + roundedBox(13.6, y - 2, 4, 4, 1)).join('');

/** in a square of 50 about the middle of the button */
export const signs = {
  play: solid('M-15-26Q-20-29-20-23V23Q-20 29-15 26L27 4Q32 0 27-4Z'),
  start: solid('M-11-21Q-15-23-15-18V18Q-15 23-11 21L21 3Q25 0 21-3Z'),
  home: solid('M-22 0L0-20L22 0H15V18H5V6H-5V18H-15V0Z'),
  next: solid('M-17-15L0 0L-17 15ZM3-15L20 0L3 15Z'),
  again: drawn('M17-9A19 19 0 1 0 19 6M19-20V-7H6', 7.5),
  cross: drawn('M-13-13L13 13M13-13L-13 13', 10),
  sound: all(speaker, drawn('M10-9Q15 0 10 9M17-15Q26 0 17 15', 4.5)),
  mute: all(speaker, drawn('M10-7L22 7M22-7L10 7', 5)),
  gear: all(solid(gear), ink => fill(oval(0, 0, 7.4), ink, 'opacity=".8"')),
  heart: solid(heart),
  question: all(drawn('M-10-9Q-9-20 1-20T12-10Q12-4 5-1Q1 1 1 6', 8), solid(oval(1, 18, 3))),
  friends: larger(1.2, all(friend(-10, -8, 6.4, 15, 12), friend(12, -3, 5, 15, 9))),
  film: all(
    solid(roundedBox(-20, -15, 40, 30, 6)),
    ink => fill('M-6-9Q-8-10-8-7V7Q-8 10-6 9L9 1.4Q11 0 9-1.4Z', ink, 'opacity=".85"') + fill(holes, ink, 'opacity=".7"'),
  ),
  larger: larger(1.25, drawn('M-15-6V-15H-6M6-15H15V-6M15 6V15H6M-6 15H-15V6', 6)),
  smaller: larger(1.2, drawn('M-6-16V-6H-16M6-16V-6H16M6 16V6H16M-6 16V6H-16', 6)),
};
/**
 * Taken from the keys, so a new entry in the signs can be used by name at once and a misspelt name
 * fails to compile.
 */
export type SignName = keyof typeof signs;

/** Outline, white ring, colour with a pale arc, and a lip into which the face sinks when it is pressed (1). */
export function button(x: number, y: number, radius: number, colour: Sweet, sign?: SignName, pressed = 0) {
  const { light, base, shade, ink } = sweets[colour];
  const r = radius;
  const top = oval(0, 0, r * 0.86);
  const arc = blob([-r * 0.72, -r * 0.2], [-r * 0.46, -r * 0.62], [0, -r * 0.76], [r * 0.46, -r * 0.62], [r * 0.72, -r * 0.2], [0, -r * 0.38]);
  // Shadow and lip stay still while the inner group moves. Fully pressed, the face comes down by
  // 0.11 of the radius, just onto the centre of the lip. The sign is in that group and sinks with
  // it. Signs are drawn for a radius of 50, so a button of 121 enlarges them 2.42 times.
  return group(
    `translate(${x} ${y})`,
    glow(0, r * 1.02, r * 1.02, r * 0.26, shadows.floor, 0.38, 0.6),
    fill(oval(0, r * 0.11, r * 1.045, r * 1.03), ink) + fill(oval(0, r * 0.11, r * 0.985, r * 0.97), shade),
    group(
      `translate(0 ${r * 0.11 * pressed})`,
      fill(oval(0, 0, r * 1.045), ink) + fill(oval(0, 0, r * 0.985), '#FFFDF6') + fill(top, linear(0, -r * 0.86, 0, r * 0.86, light, base, base)),
      clip(top, fill(oval(0, r * 0.98, r * 1.15, r * 0.62), shade, 'opacity=".45"') + fill(arc, '#fff', 'opacity=".34"')),
      sign ? group(`scale(${r / 50})`, signs[sign](ink)) : '',
    ),
  );
}
