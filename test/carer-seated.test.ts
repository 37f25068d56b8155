/*
 * Plays the carer's seated acts one at a time, outside the game, and compares what was heard with
 * a full list in order. Most cases let an act run well past its end, so that a second ending would
 * show up in the list. The others stop at chosen frames and look at labels or at where parts lie
 * on the stage.
 */
import { expect, test } from 'vitest';
import { alone, playing, within } from './alone.ts';

// After the name come the sounds and calls in the order they must be heard. The comparison is
// exact: an extra "done" fails just as a missing one does.
test.each([
  ['carerLooksUpFromBook', 'done'],
  ['carerExplainsGame', 'done'],
  ['carerPromisesFood', 'done'], // said twice
  ['carerSaysYouWon', 'WinnerSound_Playden', 'no ctwinnerSND', 'done'],
  ['carerAsksWhichToy', 'SelectNanny_Playden', 'no selectSND', 'done'],
  ['carerSaysCorrect', 'CorrectSound_Playden', 'TensedSound_Playden', 'KidsClap_Playden', 'no ctcorrectSND', 'done'],
  ['carerSaysNo', 'CTNo_Playden', 'no ctnoSND', 'done'],
  ['carerRocksMattToSleep', 'done'],
  ['carerHearsDoorBell', 'done'], // said twice
  ['carerWipesMatt', 'done'],
])('%s ends once and hands on', (name, ...sounds) => {
  const { game, heard, run } = alone(name);
  run(400);
  expect(heard).toEqual(sounds);
  // An act that counts itself as talking must have taken that back by its end.
  expect(game.talkCount).toBe(0);
});

test.each([
  [2, ['KidsClap_Playden', 'YeahSound_Playden', 'done']],
  [3, ['KidsClap_Playden', 'done']],
])('all clap for Wynna, and in round %i they shout or not', (removeCount, end) => {
  // The round reaches the clip through removeCount: with 2 the shout comes between the clapping
  // and the end, with 3 it is left out.
  const { heard, run } = alone('carerSaysRight', { removeCount });
  run(200);
  expect(heard).toEqual(['CTRight_Playden', 'no rightSND', ...end]);
});

test('what the carer takes off the tray is in her hand, and missing there, until the room’s own tray comes back', () => {
  for (const selectedToy of ['traypen', 'trayshoe', 'trayapple', 'trayoctopus']) {
    const { clip: carer, done, run } = alone('carerTakesToy', { selectedToy });
    run(30);
    // Both places must show the chosen toy's label at the same moment, or the toy would be seen
    // twice or not at all.
    expect(['intoy', 'intray'].map(name => carer.child(name).currentLabel)).toEqual([selectedToy, selectedToy]);
    run(200);
    expect(done).toHaveLength(2);
  }
});

test('she laughs on with the others, and three times over Matt and his rattle', () => {
  const over = (currentLabel: string) => {
    const carer = alone('carerRugLaugh', { scene: () => ({ currentLabel }) as never, ctlaughSND: playing() });
    carer.run(100);
    return { heard: carer.heard, counted: carer.game.laughCount };
  };
  // Over "laugh" the act hands nothing on, and its counter must stand outside 0 to 3. Over Matt's
  // rattle it ends once and sets the counter back to 0.
  expect(over('laugh')).toEqual({ heard: [], counted: expect.not.toBeOneOf([0, 1, 2, 3]) });
  expect(over('normalrattle')).toEqual({ heard: ['no ctlaughSND', 'done'], counted: 0 });
});

test('with Matt asleep in her arms from the first moment, no hand comes from where it would have lain without him', () => {
  const hands = (...labels: string[]) => {
    const { clip: carer } = alone('carerTableLater');
    carer.stopAt('blank');
    for (const label of labels) carer.stopAt(label);
    const act = within(carer, 'carerHoldsSleeper');
    // Positions on the stage, not the parts themselves, so that hands of two separate carers can
    // be compared.
    return act.children.filter(part => /Hand$/.test(part.className)).map(part => part.toStage(0, 0));
  };
  expect(hands('Expnormalmatt')).toHaveLength(2);
  // Coming by way of "normal" must leave the hands where the direct jump puts them.
  expect(hands('normal', 'Expnormalmatt')).toEqual(hands('Expnormalmatt'));
});
