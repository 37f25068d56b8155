import { expect, test } from 'vitest';
import { alone, playing, within } from './alone.ts';

test.each([
  ['teacherlookdoor', 18, '18 done'],
  ['teachernormaldg', 100, '100 done'],
  ['teacherIllgetfood', 126, '126 done'], // said twice
  ['teacherIllgetfoodcopy2', 126, '20 WinnerSound_Playden', '126 no ctwinnerSND', '126 done'],
  ['teacherselecttoy', 78, '15 SelectNanny_Playden', '78 no selectSND', '78 done'],
  ['teacherthumbsup', 67, '19 CorrectSound_Playden', '67 TensedSound_Playden', '67 KidsClap_Playden', '67 no ctcorrectSND', '67 done'],
  ['teacherno', 73, '18 CTNo_Playden', '63 no ctnoSND', '73 done'],
  ['teachernormalmatt', 54, '54 done'],
  ['teachernormaldoorknock', 73, '73 done'], // said twice
  ['teachercleanmattface', 69, '69 done'],
])('%s takes %i ticks', (name, ticks, ...sounds) => {
  const { game, heard, run } = alone(name);
  run(ticks + 40);
  expect(heard).toEqual(sounds);
  expect(game.talkCount).toBe(0);
});

test.each([
  [2, ['76 KidsClap_Playden', '76 YeahSound_Playden', '76 done']],
  [3, ['76 KidsClap_Playden', '76 done']],
])('all clap for Wynna, and in round %i they shout or not', (removeCount, end) => {
  const { heard, run } = alone('teacherthumbsuph', { removeCount });
  run(90);
  expect(heard).toEqual(['19 CTRight_Playden', '66 no rightSND', ...end]);
});

test('what the carer takes off the tray is in her hand, and missing there, until the room’s own tray comes back', () => {
  for (const selectedToy of ['traypen', 'trayshoe', 'trayapple', 'trayoctopus']) {
    const { clip: carer, done, run } = alone('teachernormalremove', { selectedToy });
    run(19);
    expect(['intoy', 'intray'].map(name => carer.child(name).currentLabel)).toEqual([selectedToy, selectedToy]);
    run(70);
    expect(done).toEqual([43, 57]);
  }
});

test('she laughs on with the others, and three times over Matt and his rattle', () => {
  const over = (currentLabel: string) => {
    const carer = alone('teacherluagh', { scene: () => ({ currentLabel }) as never, ctlaughSND: playing() });
    carer.run(100);
    return { heard: carer.heard, counted: carer.game.laughCount };
  };
  expect(over('laugh')).toEqual({ heard: [], counted: 8 });
  expect(over('normalrattle')).toEqual({ heard: ['36 no ctlaughSND', '36 done'], counted: 0 });
});

test('with Matt asleep in her arms from the first moment, no hand comes from where it would have lain without him', () => {
  const hands = (...labels: string[]) => {
    const { clip: carer } = alone('teacher1copy6caretecker4_new');
    carer.stopAt('blank');
    for (const label of labels) carer.stopAt(label);
    const act = within(carer, 'teachernormallookdoor');
    return act.children.filter(part => /plam|tpalm/.test(part.className)).map(part => part.toStage(0, 0));
  };
  expect(hands('Expnormalmatt')).toHaveLength(2);
  expect(hands('normal', 'Expnormalmatt')).toEqual(hands('Expnormalmatt'));
});
