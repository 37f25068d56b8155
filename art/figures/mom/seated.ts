/** Mom's body as she sits in the car. The rest of her is the same as when she stands. */
import { artboard } from '../../workshop/artboard.ts';
import { seated } from './body.ts';
import { space } from './standing.ts';

const board = artboard(space);
board.fit('body', '_momSeated', seated, { x: -129.7, y: -165.5, scale: 0.729 });
export const { pictures, places } = board;
