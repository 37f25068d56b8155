/*
 * Joins the park's clips into one list and its tables and story into one level.
 */
import type { Classes } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { balls } from './balls.ts';
import { closeUp } from './close-up.ts';
import { bubbles, demands, taps } from './demands.ts';
import { props } from './props.ts';
import { scene } from './scene.ts';
import { story } from './story.ts';

/** level 1 */
export const clips: Classes = [...bubbles, ...props, ...balls, ...closeUp, scene];

/**
 * The story is spread last, so it would win over demands for a key they share.
 */
export const level: Level = {
  scene: 'Level1',
  music: { id: 'IngameSound1_Playden', holder: 'step1MSC', volume: 0.2 },
  ...demands,
  taps,
  ...story,
};
