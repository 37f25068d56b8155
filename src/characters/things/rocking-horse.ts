/** The rocking horse: its pieces, and where they are while it stands still. How it rocks, and who sits between them: `matt/riding.ts`. */
import type { Classes } from '../../library/game.ts';
import { piece } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';

/** from the front to the back */
export const horse = {
  mane: { of: 'horseMane', x: 55.7, y: -51.1 },
  eye: { of: 'horseEye', x: 74, y: -74.6 },
  body: { of: 'horse', x: 22.1, y: -15 },
  rocker: { of: 'horseRunnerHind', x: -13.2, y: 51.2, scale: 0.976 },
  hindLeg: { of: 'horseHindLeg', x: -19.7, y: 23.1 },
  rockerEnd: { of: 'horseRunnerFront', x: 53.8, y: 51, scale: 0.976 },
  foreLeg: { of: 'horseFrontLeg', x: 46.6, y: 10.5, scale: 0.976 },
  shadow: { of: 'horseShadow', x: -9.5, y: 54.2 },
} satisfies Record<string, Placed>;

export const rockingHorse: Classes = [
  ...piece('horseMane', '_horseMane', -37.6, -44.5, 0.29),
  ...piece('horseEye', '_horseEye', -6.6, -6.2, 0.107),
  ...piece('horse', '_horse', -74.7, -80, 0.453),
  ...piece('horseRunnerHind', '_horseRunnerHind', -74.4, -42.4, 0.481),
  ...piece('horseHindLeg', '_horseHindLeg', -34.9, -20.3, 0.229),
  ...piece('horseRunnerFront', '_horseRunnerFront', -43.6, -21.3, 0.333),
  ...piece('horseFrontLeg', '_horseFrontLeg', -74.4, -42.8, 0.348),
  ...piece('horseShadow', '_horseShadow', -110.4, -41.6, 0.417),
  { name: 'horseStands', layers: Object.values(horse) },
];
