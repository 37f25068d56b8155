/** Her legs as they are drawn below her dress, each by itself: so she can lift a foot and nothing jumps. */
import type { Art, Classes } from '../../../library/game.ts';
import { rect } from '../../../stage/index.ts';
import { front } from './places.ts';

/** what her dress hides of a leg, seen when she puts her foot forward */
// biome-ignore format: an outline, the skin in it and its shade
const under = {
  near: [
    'M-56 170V184Q-55 193-49.2 204H-5.6Q-2.6 196-2.4 188V170Z',
    'M-53.4 170V184Q-52.4 193-46.6 204H-8.2Q-5.2 196-5 188V170Z',
    'M-11 170V188Q-11 196-14 204H-8.2Q-5.2 196-5 188V170Z',
  ],
  far: [
    'M1.6 170L2.6 186Q4 195 11 204H53.4Q57.4 194 57.6 186V170Z',
    'M4.2 170L5.2 186Q6.6 195 13.6 204H50.8Q54.8 194 55 186V170Z',
    'M49 170V186Q49 195 46.6 204H50.8Q54.8 194 55 186V170Z',
  ],
} as const;

const leg = (name: string, side: keyof typeof under, body: string): Art => {
  const [ink, skin, shade] = under[side];
  return {
    name,
    layers: [
      { ...front.body, of: body, mask: { 0: rect(side === 'near' ? -70 : 0, 203, 70, 60) } },
      { draw: shade, fill: '#F4AE90' },
      { draw: skin, fill: '#FFD9C0' },
      { draw: ink, fill: '#A9573F' },
    ],
  };
};

/** near and far, bare and shod */
export const legs: Classes = [
  leg('wynnaBareLeg', 'near', 'wynnaFrontBody'),
  leg('wynnaFarBareLeg', 'far', 'wynnaFrontBody'),
  leg('wynnaShodLeg', 'near', 'wynnaFrontBodySandals'),
  leg('wynnaFarShodLeg', 'far', 'wynnaFrontBodySandals'),
];
