export type {
  Acting,
  Again,
  Alias,
  Bounds,
  ClipArt,
  Drawn,
  Fill,
  Key,
  Layer,
  Mask,
  Mode,
  Placed,
  Script,
  Standing,
  States,
  Thing,
  Tint,
  Track,
} from './art.ts';
export { boxOf, itemsOf } from './box.ts';
export { Clip } from './clip.ts';
export { Clock, type EaseName, eases, type Step, type Timer } from './clock.ts';
export { type DrawItem, DrawList, Redrawn } from './draw-list.ts';
export { listenTo } from './fingers.ts';
export { Library, type Pictures } from './library.ts';
export { apply, identity, type Matrix, type Point, placeMatrix, times, unapply } from './matrix.ts';
export { type Kind, type Listener, Node, Picture, Shape, type Touch } from './node.ts';
export { type Box, inside, outlineBox, oval, polygon, rect } from './outline.ts';
export { isOpaque, PagePictures } from './page-pictures.ts';
export { type Image, isFaint, Painter, type Surroundings } from './painter.ts';
export { type Frames, type Reach, reachOf } from './reach.ts';
export { Repainter } from './repainter.ts';
export { Playing, SoundPlayer } from './sound.ts';
export { makeButton, Stage } from './stage.ts';
export { Ticker } from './ticker.ts';
