/*
 * Goes through the sheets of the clips in six modules and looks up in the full library whatever
 * their slots refer to, so that a misspelt or removed part is found without playing the scene.
 */
import { expect, test } from 'vitest';
import * as matt from '../src/characters/matt/index.ts';
import * as mom from '../src/characters/mom/index.ts';
import * as wynna from '../src/characters/wynna/index.ts';
import * as park from '../src/levels/park/index.ts';
import * as bubbles from '../src/library/bubbles/index.ts';
import * as screens from '../src/library/screens/index.ts';
import { everyClass } from '../tools/classes.ts';

test.each(Object.entries({ wynna, matt, mom, park, screens, bubbles }))('the clips of %s are made of clips and pictures that exist', async (_, { clips }) => {
  const library = await everyClass();
  const parts = clips.flatMap(({ name }) => library.sheet(name).slots.flatMap(({ thing }) => ('of' in thing ? [thing.of] : [])));
  // Comparing with an empty list makes a failure name the missing parts, once apiece.
  expect([...new Set(parts)].filter(of => !library.has(of))).toEqual([]);
});
