import { expect, test } from 'vitest';
import { alone, playing } from './alone.ts';

test.each([
  ['caretakernormalOkdont', 68, '18 DontworryNanny_Playden', '68 no dontworrySND', '68 done'],
  ['comein', 24, '14 AppearSound_Playden', '24 DoorClose_Playden', '24 no AppearSND', '24 done'],
  ['ggfgf', 10, '10 DoorClose_Playden', '10 done'],
  ['caretakerLetsplaypassing', 70, '70 done'],
  ['caretakerletsstart', 42, '14 LetsStart_Playden', '42 no ctstartSND', '42 done'],
  // what she asks of one child is said twice
  ['caretakerTellmeabouturself', 94, '94 PoemSound_Playden', '94 done'],
  ['caretakerShowsomeact', 74, '74 LaughSound_Playden', '74 AllLaugh_Playden', '74 done'],
  ['caretakerShowdance', 74, '74 done'],
])('%s takes %i ticks', (name, ticks, ...sounds) => {
  const { game, heard, run } = alone(name);
  run(ticks + 80);
  expect(heard).toEqual(sounds);
  expect(game.talkCount).toBe(0);
});

test('the rattle calms Matt in two rounds, then it is silent', () => {
  const { game, heard, run } = alone('caretakernormalmatt', { rattleSND: playing() });
  run(120);
  expect(heard).toEqual(['50 no rattleSND', '50 done']);
  expect(game.rattleCount).toBe(0);
});

test('each calm state stands before the impatient one that patience steps to', () => {
  for (const name of ['teacher1', 'teacher4', 'teacher4copy']) {
    const { clip } = alone(name);
    const labels = [...clip.sheet.labels.keys()];
    const calm = labels.filter(label => label.startsWith('Expnormal'));
    expect(calm).not.toEqual([]);
    for (const label of calm) expect(clip.sheet.labels.get(label.replace('normal', 'tense'))).toBe(clip.sheet.labels.get(label)! + 1);
  }
});

test('where she has gone, nothing is left to tap', () => {
  const { clip, enter } = alone('teacher1');
  const seen = ['Expnormalmatt', 'blank'].map(label => {
    enter(label, 1);
    return clip.children.filter(child => child.visible).length;
  });
  expect(seen).toEqual([2, 0]);
});
