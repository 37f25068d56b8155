/*
 * Plays the carer's standing acts alone and checks that they hand on once, with their sounds in
 * order and their counters back at 0. The other cases look at the scenes she stands in: how their
 * labels are ordered, and what is left to tap once she is gone.
 */
import { expect, test } from 'vitest';
import { alone, playing } from './alone.ts';

test.each([
  ['carerSaysDontWorry', 'DontworryNanny_Playden', 'no dontworrySND', 'done'],
  ['carerBringsLunch', 'AppearSound_Playden', 'DoorClose_Playden', 'no AppearSND', 'done'],
  ['carerRunsOut', 'DoorClose_Playden', 'done'],
  ['carerSaysLetsPlay', 'done'],
  ['carerSaysLetsStart', 'LetsStart_Playden', 'no ctstartSND', 'done'],
  // what she asks of one child is said twice
  ['carerAsksForRhyme', 'PoemSound_Playden', 'done'],
  ['carerAsksForFunnyAct', 'LaughSound_Playden', 'AllLaugh_Playden', 'done'],
  ['carerAsksForDance', 'done'],
])('%s ends once and hands on', (name, ...sounds) => {
  const { game, heard, run } = alone(name);
  run(400);
  expect(heard).toEqual(sounds);
  expect(game.talkCount).toBe(0);
});

test('the rattle calms Matt in two rounds, then it is silent', () => {
  const { game, heard, run } = alone('carerRattlesForMatt', { rattleSND: playing() });
  run(400);
  expect(heard).toEqual(['no rattleSND', 'done']);
  // A count left over would make the next rattling begin in the middle.
  expect(game.rattleCount).toBe(0);
});

test('each calm state stands before the impatient one that patience steps to', () => {
  for (const name of ['carerNursery', 'carerLunch', 'carerVisit']) {
    const { clip } = alone(name);
    const labels = [...clip.sheet.labels.keys()];
    const calm = labels.filter(label => label.startsWith('Expnormal'));
    // Without this, a scene that has lost its calm labels would pass, as the loop below would have
    // nothing to check.
    expect(calm).not.toEqual([]);
    // Labels map to frames, so "Exptensematt" must lie exactly one frame after "Expnormalmatt".
    // Inserting a frame between such a pair breaks this.
    for (const label of calm) expect(clip.sheet.labels.get(label.replace('normal', 'tense'))).toBe(clip.sheet.labels.get(label)! + 1);
  }
});

test('where she has gone, nothing is left to tap', () => {
  const { clip, enter } = alone('carerNursery');
  const seen = ['Expnormalmatt', 'blank'].map(label => {
    enter(label, 1);
    return clip.children.filter(child => child.visible).length;
  });
  // Two children are visible while she holds Matt, none on the blank frame.
  expect(seen).toEqual([2, 0]);
});
