/** Whole levels, played by their own tables: by a child who understands, and by children who tap wherever they like. */
import type { Game } from '../src/library/game.ts';
import type { Robot } from './robot.ts';

export interface Manner {
  /** between any two steps */
  meanwhile?: (player: Robot) => void;
  /** in the ball game: how many balls fly before one is let go below the basket; none lands with five */
  misses?: number;
}

/** The park's game of skill: lets its five balls go. */
export function ballGame(player: Robot, misses = 0): void {
  const { game } = player;
  const [basket, marker] = ['hitbasket', 'ballhit'].map(game.scene);
  for (let ball = 0; game.canMove && ball < 5; ball++) {
    const lands = ball === misses;
    // it arrives 15 ticks later, so it is let go as the basket comes back to that place
    const apart = () => Math.abs(basket.x - marker.x);
    player.until('the launcher', () => game.scene('pip3').currentFrame === 0);
    player.move(424, 380);
    player.until('the basket', () => {
      const before = basket.x;
      player.tick();
      const there = marker.x - 15 * (basket.x - before);
      return lands ? Math.abs(basket.x - there) < 12 && Math.abs(basket.x - 460) > 100 : apart() > 110 && Math.abs(basket.x - there) > 60;
    });
    player.tap(400, 380);
    player.until('the ball', () => game.scene('pip3').currentFrame === 0 || !game.canMove);
  }
}

/** who is in which state, and what is asked: where to look when a story stands still */
export function stateOf(game: Game): string {
  const { sheet, children, currentFrame } = game.currentStep!;
  const people = sheet.slots.flatMap(({ thing: { name } }) => {
    const who = name && game.scene(name);
    return who && children.includes(who) && who.sheet.labels.size ? [`${name}${who.visible ? '' : ' (hidden)'} ${who.currentLabel || who.currentFrame}`] : [];
  });
  const carried = game.dragObject?.className ?? 'nothing';
  return `level ${game.currentLevel}, frame ${currentFrame}; asked: ${game.wishes().join(', ') || 'nothing'}; carried: ${carried}; ${people.join(', ')}`;
}

/** serves whatever is asked until something holds */
export function playUntil(player: Robot, holds: () => unknown, { meanwhile = () => {}, misses }: Manner = {}): void {
  const { game } = player;
  let steps = 0;
  for (let idle = 0; !holds(); idle++) {
    if (game.canMove) ballGame(player, misses);
    if (player.serve()) {
      if (++steps > 200) throw new Error(`It goes round in circles: ${stateOf(game)}`);
      idle = 0;
      meanwhile(player);
    }
    if (idle > 400) throw new Error(`Nothing goes on: ${stateOf(game)}`);
    player.tick(4);
  }
}
/** from wherever the level stands to the popup */
export function playLevel(player: Robot, manner?: Manner): void {
  playUntil(player, () => player.game.levelUp, manner);
  player.tick(24);
}

/** numbers between 0 and 1, the same ones for the same child */
export function chances(child: number): () => number {
  let seed = child * 7919;
  return () => (seed = (seed * 48271) % 2147483647) / 2147483647;
}
/** A small child taps anywhere, now and then somebody rings up, and sometimes it does what is asked. */
export function playByChance(player: Robot, chance: () => number, patience = 24 * 600): void {
  const { game } = player;
  for (let tick = 0; !game.levelUp; tick++) {
    if (tick > patience) throw new Error(`A child is stuck: ${stateOf(game)}`);
    if (chance() < 0.3) player.tap(800 * chance(), 480 * chance());
    if (chance() < 0.004) player.pause(Math.floor(200 * chance()));
    if (chance() < 0.1) {
      if (game.canMove) {
        player.move(310 + 230 * chance(), 380);
        player.tap(400, 380);
      } else player.serve();
    }
    player.tick();
  }
}
