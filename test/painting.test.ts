/*
 * Checks that painting less never shows. One group asks seenOf which items may be left out because
 * nothing of them can be seen. The other compares a Repainter, which goes on with the canvas it
 * painted before, with a Painter that starts from an empty one, and counts how many pictures the
 * Repainter draws. All of it works on plain coloured rectangles, so positions and overlaps can be
 * reckoned by hand.
 */
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { type DrawItem, type Image, type Matrix, oval, Painter, Repainter, type Surroundings } from '../src/stage/index.ts';
import { seenOf } from '../src/stage/seen.ts';
import { NodeSurroundings } from '../tools/canvas.ts';

/** Pictures of one colour, 100 by 60 like the stage; "glass" lets through what lies beneath. */
const colours = { ground: '#8ac', wall: '#c84', glass: '#0808', ball: '#d22' };
const images = new Map<string, Image>(
  Object.entries(colours).map(([id, colour]) => {
    const source = createCanvas(100, 60);
    const context = source.getContext('2d');
    context.fillStyle = colour;
    context.fillRect(0, 0, 100, 60);
    // The flag has to agree with the colour: '#0808' has an opacity of 8 in 15, the other three
    // are solid.
    return [id, { source: source as unknown as CanvasImageSource, width: 100, height: 60, opaque: id !== 'glass' }];
  }),
);
const image = (id: string) => images.get(id);
const around: Surroundings = Object.assign(new NodeSurroundings({ size: () => undefined, solid: () => false }), { image });

const picture = (id: string, x = 0, y = 0, scale = 1): DrawItem => ({ kind: 'picture', id, m: [scale, 0, 0, scale, x, y], alpha: 1, tint: undefined });
/**
 * A tenth of the picture's size: ball(10) covers 10 to 20 across and 20 to 26 down.
 */
const ball = (x: number, y = 20) => picture('ball', x, y, 0.1);
const identity: Matrix = [1, 0, 0, 1, 0, 0];
/**
 * The outline holds for the items up to the unclip, so the two always come as a pair.
 */
const through = (outline: string, ...items: DrawItem[]): DrawItem[] => [{ kind: 'clip', outline, m: identity }, ...items, { kind: 'unclip' }];

test.each<[string, DrawItem[], DrawItem[]]>([
  ['beneath a wall', [ball(10)], [picture('wall')]],
  ['beneath a wall behind a mask', through(oval(15, 25, 8), ball(10)), through(oval(50, 30, 60), picture('wall'))],
  ['off the stage', [ball(101), ball(10, -7)], []],
])('what lies %s is not painted', (_, hidden, above) => {
  // Compared by identity. Behind a mask the clip and unclip are among the hidden items too, so an
  // emptied pair has to vanish as a whole.
  expect(seenOf([picture('ground', 0, 0, 0.9), ...hidden, ...above], image, [100, 60]).filter(item => hidden.includes(item))).toEqual([]);
});

// Being partly covered is not enough to be left out: the wall at 15 hides only the right half of
// the ball, which ends at 20.
test.each<[string, DrawItem, DrawItem[]]>([
  ['beneath glass', ball(10), [picture('glass')]],
  ['beside a wall', ball(10), [picture('wall', 15)]],
  ['beside the opening that shows a wall', ball(10), through(oval(60, 30, 45), picture('wall'))],
  ['before a wall', picture('wall'), [ball(10)]],
])('what can be seen %s is painted', (_, seen, above) => {
  expect(seenOf([seen, ...above], image, [100, 60])).toContain(seen);
});

/** a canvas that counts what is painted on it */
function canvas() {
  const context = createCanvas(200, 120).getContext('2d');
  let painted = 0;
  const draw = context.drawImage.bind(context) as (...how: unknown[]) => void;
  // Replaced on this one context, so only drawImage calls count, not filling or clipping.
  context.drawImage = (...how: unknown[]) => {
    painted++;
    draw(...how);
  };
  return {
    context: context as unknown as CanvasRenderingContext2D,
    pixels: () => context.getImageData(0, 0, 200, 120).data,
    // Gives the count since the last call and sets it back to 0; the array is evaluated from left
    // to right, so the old value is read first.
    news: () => [painted, (painted = 0)][0],
  };
}

/** Soft edges of a mask may differ by a hair, depending on how much is painted around them. */
const alike = (a: Uint8ClampedArray, b: Uint8ClampedArray) => a.every((value, i) => Math.abs(value - b[i]) < 16);

test('a canvas painted again and again looks as if painted anew, whatever stands still, moves, comes and goes', () => {
  const [again, anew] = [canvas(), canvas()];
  const repainter = new Repainter(again.context, around);
  for (let tick = 0; tick < 120; tick++) {
    // One ball rests at 10 and jumps to 40 at tick 40, the glass shifts between 30 and 35 behind
    // its mask, and the other ball starts over after 89.
    const items = [picture('ground'), ball(tick < 40 ? 10 : tick), ...through(oval(50, 30, 20), picture('glass', tick % 50 < 30 ? 30 : 35)), ball(tick % 90)];
    if (tick > 70 && tick < 100) items.push(picture('wall', 50));
    repainter.paint(items, [2, 2]);
    // Only the canvas painted anew is cleared; on the other one, whatever the last tick left has
    // to be put right by the Repainter.
    anew.context.clearRect(0, 0, 200, 120);
    new Painter(anew.context, around).paint(items, [2, 0, 0, 2, 0, 0]);
    expect(alike(again.pixels(), anew.pixels()), `tick ${tick}`).toBe(true);
  }
});

test.each([
  ['what stands still', (...items: DrawItem[]) => items],
  ['what stands still behind a mask', (...items: DrawItem[]) => through(oval(50, 30, 60), ...items)],
])('%s is painted once, and nothing where nothing moves', (_, shown) => {
  const { context, news } = canvas();
  const repainter = new Repainter(context, around);
  const still = [picture('ground'), ...Array.from({ length: 20 }, (_, i) => ball(4 * i))];
  const paint = (x: number) => repainter.paint(shown(...still, ball(x, 40)), [2, 2]);
  for (let tick = 0; tick < 30; tick++) paint(tick);
  // Throws away the count of the first 30 ticks, in which things may still settle.
  news();
  paint(31);
  // The moving ball lies at 40 to 46 down and the resting ones at 20 to 26, so they don't touch:
  // two drawings are enough for the ground and the ball.
  expect(news()).toBe(2);
  paint(31);
  expect(news()).toBe(0);
  repainter.forget();
  paint(31);
  // After forgetting, everything is drawn once: the ground, 20 resting balls and the moving one.
  expect(news()).toBe(22);
});
