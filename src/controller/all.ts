/** What the page fetches while the first level is played. */
export { givenNames } from '../library/given-names.ts';
export { classes } from './classes.ts';
export { levels } from './levels.ts';
