/** npm run viewer: any clip live. Wheel: zoom. Drag: move. Click: names what takes the press. */

import { quietGame } from '../robot/quiet-game.ts';
import { classes } from '../src/controller/classes.ts';
import type { Game } from '../src/library/game.ts';
import { fileId } from '../src/library/given-ids.ts';
import * as outlines from '../src/library/outlines.ts';
import { boxOf, type Clip, type Image as Decoded, type DrawItem, itemsOf, Library, type Matrix, Painter, Stage, unapply } from '../src/stage/index.ts';

/**
 * The library receives the picture store here while it is still unfilled; the awaited load below
 * fills it before the first clip is opened.
 */
const library = new Library<Game>(outlines.pictures);
library.define(...classes).host = quietGame(library);
outlines.load(await (await fetch('/outlines.bin')).arrayBuffer());

const get = <Element extends HTMLElement>(id: string) => document.getElementById(id) as Element;
const [search, frame, ground] = ['search', 'frame', 'ground'].map(id => get<HTMLInputElement>(id));
const [play, step, again, told, names, labels] = ['play', 'step', 'again', 'told', 'names', 'labels'].map(id => get(id));
const canvas = document.querySelector('canvas')!;

const images = new Map<string, Decoded | undefined>();
/**
 * The painter asks again on each frame. The undefined entry goes in before loading starts, so
 * later calls find the id and begin no second load. Until the file arrives the answer is
 * undefined.
 */
function image(id: string): Decoded | undefined {
  if (!images.has(id)) {
    images.set(id, undefined);
    const source = new Image();
    source.onload = () => images.set(id, { source, width: source.naturalWidth, height: source.naturalHeight });
    // A failed png is tried once more as jpg. If that fails too, the source no longer ends in png,
    // so the retries stop and the entry stays undefined.
    source.onerror = () => source.src.endsWith('png') && (source.src = `/images/${fileId(id)}.jpg`);
    source.src = `/images/${fileId(id)}.png`;
  }
  return images.get(id);
}
const painter = new Painter(canvas.getContext('2d')!, {
  image,
  path: outline => new Path2D(outline),
  canvas(width, height) {
    const surface = Object.assign(document.createElement('canvas'), { width, height });
    return { surface, context: surface.getContext('2d')! };
  },
});

let stage: Stage;
let clip: Clip;
/**
 * Scale and offset from clip to canvas in CSS pixels, as pointer events give them; show() converts
 * to device pixels.
 */
let view: Matrix = [1, 0, 0, 1, 0, 0];
let playing = true;

function open(name: string): void {
  stage = new Stage(library, library.host.clock);
  clip = stage.root.add(library.create(name));
  stage.tick();
  frame.max = String(clip.totalFrames - 1);
  // Whether a label plays or holds is decided at the click, not when the button is made.
  labels.replaceChildren(...[...clip.sheet.labels.keys()].map(label => button(label, () => (playing ? clip.playFrom(label) : clip.stopAt(label)))));
  for (const link of names.children) link.classList.toggle('now', link.textContent === name);
  zoomToFit();
}
function button(text: string, onclick: () => void): HTMLElement {
  return Object.assign(document.createElement('button'), { textContent: text, onclick });
}

/** as large as the window allows, so that every frame has room */
function zoomToFit(): void {
  // Each of the first 60 frames at most gets a clip of its own, so measuring doesn't move the one
  // on show.
  const frames = Array.from({ length: Math.min(clip.totalFrames, 60) }, (_, i) => library.create(clip.className, 'single', i));
  const [left, top, right, bottom] = boxOf(
    frames.flatMap(one => itemsOf(one)),
    library.pictures,
  );
  const { clientWidth: width, clientHeight: height } = canvas;
  // A box from 0,0 to 400,200 in an 800 by 600 canvas gives min(4, 1.8, 2.7) = 1.8, and offsets of
  // 40 and 120 centre it.
  const scale = Math.min(4, (0.9 * width) / (right - left), (0.9 * height) / (bottom - top));
  // A scale of zero, below zero or NaN, as from a canvas without size, keeps the former view.
  if (scale > 0) view = [scale, 0, 0, scale, (width - scale * (left + right)) / 2, (height - scale * (top + bottom)) / 2];
}

function list(): void {
  const word = search.value.toLowerCase();
  const found = library.names.filter(name => name.toLowerCase().includes(word)).sort();
  // A link only changes the hash; onhashchange then opens the clip.
  names.replaceChildren(...found.map(name => Object.assign(document.createElement('a'), { textContent: name, href: `#${name}` })));
}
/**
 * Without an argument it toggles; pause(true) holds whatever the state was.
 */
function pause(on = playing): void {
  playing = !on;
  play.textContent = playing ? 'pause' : 'play';
}

const asked = () => decodeURIComponent(location.hash.slice(1)) || library.names[0];
search.oninput = list;
play.onclick = () => pause();
step.onclick = () => (pause(true), stage.tick());
again.onclick = () => open(clip.className);
frame.oninput = () => (pause(true), clip.stopAt(Number(frame.value)));
window.onhashchange = () => open(asked());
canvas.onwheel = event => {
  event.preventDefault();
  const by = 0.999 ** event.deltaY;
  const [x, y] = [event.offsetX, event.offsetY];
  // The point under the cursor stays put: with x 200, offset 100 and by 0.9, the new offset is
  // 110, and the 100 pixels between become 90.
  view = [view[0] * by, 0, 0, view[3] * by, x + (view[4] - x) * by, y + (view[5] - y) * by];
};
canvas.onpointermove = event => {
  if (event.buttons) view = [view[0], 0, 0, view[3], view[4] + event.movementX, view[5] + event.movementY];
};
canvas.onclick = event => {
  const target = clip.targetAt(...unapply(view, event.offsetX, event.offsetY)!);
  told.title = target ? `${target.className || 'a shape'} in ${target.parent?.className}` : 'nothing';
  console.log(`press: ${told.title}`);
};

let owed = 0;
let before = 0;
function show(now: number): void {
  // Milliseconds of play not yet ticked. The cap of 200 allows at most four ticks per call, so a
  // long gap, or the first call, causes no rush.
  owed = Math.min(owed + (now - before) * Number(get<HTMLSelectElement>('speed').value), 200);
  before = now;
  // Time is used up while paused too, so resuming doesn't catch up.
  for (; owed > 1000 / 24; owed -= 1000 / 24) if (playing) stage.tick();

  const sharp = devicePixelRatio;
  const [width, height] = [canvas.clientWidth * sharp, canvas.clientHeight * sharp];
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
  canvas.getContext('2d')!.clearRect(0, 0, width, height);
  // A known picture id is painted first, beneath the clip, and moves with the same view.
  const under: DrawItem[] = outlines.pictures.size(ground.value)
    ? [{ kind: 'picture', id: ground.value, m: [1, 0, 0, 1, 0, 0], alpha: 1, tint: undefined }]
    : [];
  // Offsets scale along with the rest: at a ratio of 2, 1.8 and 40 become 3.6 and 80.
  painter.paint([...under, ...itemsOf(clip)], view.map(n => n * sharp) as unknown as Matrix);
  // Setting the value from code fires no input event, so this doesn't pause the clip.
  frame.value = String(clip.currentFrame);
  told.textContent = `${clip.currentFrame} of ${clip.totalFrames} ${clip.currentLabel}`;
  requestAnimationFrame(show);
}

// The links must exist before open() marks the current one, and open() must set the clip before
// show() reads it.
list();
open(asked());
requestAnimationFrame(show);
