/** What the page fetches while the first level is played. */
export { classes } from './classes.ts';
export { levels } from './levels.ts';
