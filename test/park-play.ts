import { type Demand, partsOf } from '../src/library/level.ts';
import type { Robot } from './robot.ts';

/** how many balls fly before one is let go below the basket; none lands with five */
type Misses = 0 | 4 | 5;
export interface Manner {
  misses: Misses;
  /** between any two steps */
  meanwhile?: (player: Robot) => void;
}

export function ballGame(player: Robot, misses: Misses): void {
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

/** From the first demand to the popup, as the hand and the bubbles ask for it. */
export function play(player: Robot, { misses, meanwhile = () => {} }: Manner): void {
  const { game } = player;
  const served = (act: () => void) => {
    meanwhile(player);
    act();
  };
  player.asked('mhint h_swing');
  served(player.followHand);
  served(player.followHand);
  player.asked('hint h_pippop');
  served(() => player.tapOn('drag_pip'));
  served(player.followHand);
  player.asked('hint h_askzoom');
  served(() => player.tapOn('wynna1.wynnahit'));
  player.until('the toy', () => game.toyReady);
  served(player.followHand);
  ballGame(player, misses);
  player.asked('mhint h_stroller');
  served(() => player.tapOn('matt2.mhit'));
  served(player.followHand);
  player.asked('hint h_askmatt');
  served(() => player.tapOn('wynna1.wynnahit'));
  served(player.followHand);
  player.asked('hint h_askball1');
  served(() => player.tapOn('wynna2_1'));
  meanwhile(player);
  player.until('the popup', () => game.levelUp);
  player.tick(24);
}

/** what a demand wants tapped */
const wanted = {
  'mhint h_swing': 'matt1.mhit',
  'mhint h_stroller': 'matt2.mhit',
  'hint h_pippop': 'drag_pip',
  'hint h_askzoom': 'wynna1.wynnahit',
  'hint h_askmatt': 'wynna1.wynnahit',
  'hint h_askball1': 'wynna2_1',
};
/** Does what helps on, wherever the story stands, if anything does: for children who get there by chance. */
export function helpOn({ game, pointed, move, tap, tapOn }: Robot, chance: () => number): void {
  const hand = pointed();
  const wish = Object.entries(wanted).find(([demand]) => game.asks(...partsOf(demand as Demand), true));
  if (hand) tap(...hand);
  else if (game.canMove) {
    move(310 + 230 * chance(), 380);
    tap(400, 380);
  } else if (wish && !game.dragObject) tapOn(wish[1]);
}
