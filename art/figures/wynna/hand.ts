/** Her hands hang from the wrist at 0, 0: fingers down, thumb to the left. A mirrored one is her other hand. */
import { points, touches } from '../../workshop/curve.ts';
import { handsOf } from '../../workshop/hand.ts';
import { skins } from '../../workshop/palette.ts';

const flat = points([6, -2], [8, 5], [8, 13], [0, 16], [-8, 13], [-8, 5], [-6, -2]);
const hand = handsOf({ skin: skins.family, palm: flat, rim: 4.4, shade: [-2.4, -1.4] });
/** where the palm faces us */
const crease = touches([-4, 8, 0.6], [1, 11, 1.6], [6, 8.4, 0.6]);
const curled = points([6, -2], [8, 5], [7.6, 13], [0, 16], [-7, 13], [-8, 5], [-6, -2]);
const fist = points([6, -2], [9, 4], [9.6, 12], [0, 17], [-9.6, 12], [-9, 4], [-6, -2]);
const between = (x: number, y: number, lean = 0) => touches([x + lean, y, 1.2], [x + lean / 2, y - 6, 1.6], [x, y - 12, 0.5]);
// biome-ignore format: a finger after the other, thumb first
export const hands = {
  /** loosely curled */
  rest: hand({ palm: curled, fingers: [[6.2, [-6, 4], [-11, 10], [-12, 16]], [6, [-4, 12], [-6.4, 19], [-5.4, 23.6]], [6, [0.6, 13], [-0.6, 21], [0.6, 25.4]], [5.8, [5, 12], [5.4, 19], [6.2, 23]]],
    partings: [touches([-2.9, 22, 1.5], [-2.8, 17, 1.6], [-1.8, 13, 0.5]), touches([3, 23, 1.5], [2.6, 18, 1.6], [3, 14, 0.5]), touches([-8.8, 17, 1.4], [-7.6, 12.6, 1.6], [-5.6, 10, 0.5])] }),
  /** all fingers spread */
  open: hand({ fingers: [[6.4, [-6, 7], [-15, 10]], [6.2, [-5, 13], [-9, 25]], [6.4, [-1, 14], [-1.6, 28]], [6.2, [3, 14], [5.4, 26.6]], [5.8, [6, 11], [11, 21]]], crease }),
  flat: hand({ fingers: [[6.2, [-6, 6], [-12.4, 11]], [6.2, [-4.6, 13], [-5.4, 25]], [6.4, [0, 14], [0, 28]], [6.2, [4.6, 13], [5.2, 25.4]]],
    partings: [between(-2.5, 26), between(2.5, 26)] }),
  /** seen from its edge, the thumb along the fingers */
  straight: hand({ fingers: [[5.6, [-5, 5], [-7.4, 14]], [6.2, [-4, 13], [-4.4, 25]], [6.4, [0.4, 14], [0.4, 28]], [6.2, [4.6, 13], [5, 25.4]]], partings: [between(-2, 26), between(2.7, 26)] }),
  speak: hand({ fingers: [[6, [-6, 5], [-12.4, 10]], [6.2, [-5, 13], [-7, 24]], [6.4, [-0.6, 14], [-0.6, 27]], [6.2, [4, 13], [5.8, 24.6]]], partings: [between(2, 24, 0.6)], crease }),
  /** the index finger out: at her chin, or to say no */
  point: hand({ palm: curled, fingers: [[6.6, [-4.6, 12], [-5.4, 28]], [6, [-6, 5], [-12, 9]]], folded: [[5.2, [-0.6, 15.4], [-0.4, 9.6]], [5, [4.4, 14.8], [4.2, 9.6]], [4.6, [8.2, 12.6], [7.6, 8.4]]] }),
  /** closed round a thing */
  grip: hand({ palm: fist, folded: [[5.2, [-7.6, 15], [-7.4, 7]], [5.4, [-2.2, 17], [-2, 8]], [5.2, [3.4, 16.6], [3.4, 8]], [4.8, [8.6, 14], [8.2, 7.4]]] }),
  /** the thumb goes on where the arm points, the fingers are folded beside it */
  thumb: hand({ palm: points([6, -2], [9.6, 5], [10, 14], [4, 19], [-7, 18], [-10, 11], [-9, 3], [-6, -2]), fingers: [[8, [5, 12], [6, 28.6]]],
    folded: [[4.2, [-7.4, 2.8], [0.4, 3.4]], [4.6, [-9.4, 7.4], [0.6, 7.6]], [4.6, [-9.6, 12.4], [0.6, 12.2]], [4.4, [-8, 17.2], [0.4, 16.6]]] }),
  /** thumb and middle finger pressed together */
  snap: hand({ palm: curled, fingers: [[6, [-4.6, 12], [-9, 20], [-8, 25]], [6, [-6, 5], [-12.6, 12], [-10, 21]]], folded: [[5.4, [1, 18.4], [0.4, 10]], [5, [6, 16], [5.4, 9.6]]] }),
  /** thumb and fingers round a small thing */
  pinch: hand({ palm: curled, fingers: [[6, [-4, 12], [-9, 19], [-13, 20]], [6, [-6, 5], [-13, 10], [-15, 15]]], folded: [[5.4, [1, 18.4], [-3, 21]], [5, [6, 16], [3, 20]]] }),
  /** hand laid over a grip */
  over: hand({ palm: fist, fingers: [[6.2, [-7, 6], [-13.6, 11]]], folded: [[5.6, [-6.6, 18], [-6, 9]], [5.8, [-0.6, 20], [-0.4, 10]], [5.6, [5.4, 18.4], [5.2, 9.6]]] }),
};
export type HandPose = keyof typeof hands;
