/** What is left of lunch while a circle opens upon the friends' visit: the table as it stood a moment ago, with everybody just as they sat. */

import { quietGame } from '../../robot/quiet-game.ts';
import { clips as carers } from '../../src/characters/carers/index.ts';
import { clips as matt } from '../../src/characters/matt/index.ts';
import { clips as things } from '../../src/characters/things/index.ts';
import { clips as wynna } from '../../src/characters/wynna/index.ts';
import { clips as lunch } from '../../src/levels/lunch/index.ts';
import { near, table } from '../../src/levels/lunch/table.ts';
import { clips as bubbles } from '../../src/library/bubbles/index.ts';
import { clips as shared } from '../../src/library/shared/index.ts';
import { DrawList, identity } from '../../src/stage/index.ts';
import { gather } from '../drawings.ts';
import { moved } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { clipsOf, drawingOf } from '../workshop/posing.ts';

/** as the story leaves them */
export const last = { caretaker3: 'doortalk', wynna2: 'lookdoor', matt2: 'blank', tray1: 5, bowl1: 1, bib: 2, glass: 2, tissue: 1 };

function stage() {
  const library = clipsOf([
    ...shared,
    ...bubbles,
    ...things,
    ...wynna,
    ...matt,
    ...carers,
    ...lunch,
    { name: 'table', layers: [{ states: { 0: [...table, ...near] } }] },
  ]);
  let told = false;
  const done = () => {
    told = true;
  };
  library.host = { ...quietGame(library), done };
  const scene = library.create('table');
  scene.advance();
  for (const [name, state] of Object.entries(last)) scene.child(name).stopAt(state);
  scene.child('echoSound').playFrom(0);
  // the carer says that there is somebody at the door; then the circle opens
  while (!told) scene.advance();
  const list = new DrawList();
  scene.draw(list, identity, 1, undefined);
  return list.items;
}

const { pictures: drawn } = await gather('lunch/left');
const left = drawingOf(stage(), Object.fromEntries(drawn));
export const pictures: Pictures = { _lunchLeft: picture('_lunchLeft', moved(126, 240, left), true) };
