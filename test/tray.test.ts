/*
 * Plays the fifth level with the robot and checks its guessing game, in which a toy is taken off
 * the tray and then named. Most checks first play until toys can be selected, tap one on the
 * enlarged tray and then wait for a label or a question before they look at the scene. What has
 * been said is read from the notes of the shell, and what lies aside from the visibility of the
 * toy clips. Each test starts with a robot of its own, so no counts pass from one to the next.
 */
import { describe, expect, test } from 'vitest';
import { playUntil } from '../robot/playing.ts';
import { type Robot, robot } from '../robot/robot.ts';
import { type Toy, toyNames } from '../src/levels/tray/toys.ts';

const begin = () => {
  const player = robot();
  player.open(5);
  return player;
};
/** the toys that have been named, by Ethan or by Wynna: "etraypen", "htraypen" */
const said = ({ shell }: Robot) => shell.noted.flatMap(line => /^playSound ([eh]tray.*)/.exec(line)?.[1] ?? []);
/** to the moment when a toy may be chosen, and takes this one */
function take(player: Robot, toy: Toy): void {
  // Waiting here lets callers take several toys in a row, since the rest of the round before is
  // played out first.
  playUntil(player, () => player.game.canSelect);
  player.tapOn(`zoomTray.${toy}`);
}
const seen = ({ game }: Robot) => toyNames.filter(toy => game.scene(`${toy}1`).visible);

describe('what is missing on the tray?', () => {
  // With five names the steps 0, 1 and 3 give three different toys and wrap at the end: index 3 is
  // followed by 4 and 1.
  test.each(toyNames.map((toy, i) => [toy, toyNames[(i + 1) % 5], toyNames[(i + 3) % 5]] as const))('%s, then %s, then %s', (...chosen) => {
    const player = begin();
    const { game } = player;
    for (const toy of chosen) {
      take(player, toy);
      playUntil(player, () => game.asks('chint h_wynnaeye', true));
      // Only the latest toy may be visible aside, so the one from the round before must be gone by
      // now.
      expect([game.scene('tray1').currentLabel, seen(player)]).toEqual([toy, [toy]]);
      playUntil(player, () => game.scene('caretaker1').currentLabel === 'right' || game.scene('caretaker1').currentLabel === 'thumbsup');
    }
    // In the third round a wrong name is heard before the right one. It is the shoe, or the rattle
    // when the shoe itself has been taken.
    const guess = chosen[2] === 'trayshoe' ? 'trayrattle' : 'trayshoe';
    expect(said(player)).toEqual([`e${chosen[0]}`, `h${chosen[1]}`, `e${guess}`, `h${chosen[2]}`]);
    playUntil(player, () => game.levelUp);
  });

  test.each(toyNames.filter(toy => toy !== 'trayrattle'))('%s lies, half hidden, where the carer lets go of it', toy => {
    const player = begin();
    take(player, toy);
    const places = () => player.stage.draw().items.flatMap(item => (item.kind === 'picture' && item.id === toy.replace('tray', '_') ? [item.m.slice(4)] : []));
    const aside = player.game.scene(`${toy}1`);
    let held = places();
    // held is read before each tick, so at the end it has the places from one tick before the toy
    // appears aside.
    for (; !aside.visible; player.tick()) held = places();
    // it is drawn before all others, and so under her skirt
    const [[x, y]] = places();
    // The picture may be drawn in several places, so the nearest counts. With none drawn Math.min
    // gives Infinity and the check fails.
    expect(Math.min(...held.map(([left, top]) => Math.hypot(left - x, top - y)))).toBeLessThan(2);
  });

  test('nothing can be taken before the toys glow', () => {
    const player = begin();
    const { game } = player;
    playUntil(player, () => game.scene('caretaker1').currentLabel === 'selecttalk');
    player.tick(10);
    player.tap(...player.placeToDrop('zoomTray.trayshoe'));
    expect([game.removeCount, game.scene('zoomTray').visible]).toEqual([0, true]);
  });

  test.each(['trayoctopus1', 'droptray'])('the octopus that has been taken away is given as the prize once only, also by a tap on %s', place => {
    const player = begin();
    const { game } = player;
    // The octopus comes last because the prize is asked for after the third toy.
    for (const toy of ['traypen', 'trayapple', 'trayoctopus'] as const) take(player, toy);
    playUntil(player, () => game.asks('chint h_askrewardoctopus', true));
    player.tapOn(place);
    expect([game.dragObject, seen(player)]).toEqual([game.scene('Doctopus1'), []]);
  });

  test('what earlier levels have counted cuts no applause and no laughter short', () => {
    const player = robot();
    const { game } = player;
    player.tick();
    Object.assign(game, { clapCount: 7, laughCount: 2 });
    const lasts = (who: string, label: string) => {
      playUntil(player, () => game.scene(who).currentLabel === label);
      let ticks = 0;
      for (; game.scene(who).currentLabel === label; ticks++) player.tick();
      return ticks;
    };
    player.open(5);
    take(player, 'trayrattle');
    // The array is worked out from left to right, so the clap is timed only after the laugh has
    // ended.
    expect([lasts('caretaker1', 'laugh') > 30, lasts('matt1', 'clap') > 50]).toEqual([true, true]);
  });
});
