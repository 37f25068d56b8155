/** All tests of pages in one file: they share servers and browser, and run side by side. */
import { describePages } from './browser.ts';
import { levelTests } from './levels.ts';
import { pictureTests } from './pictures.ts';
import { shellTests } from './shell.ts';
import { viewerTests } from './viewer.ts';

describePages('the pages', () => {
  // the longest first
  levelTests();
  shellTests();
  pictureTests();
  viewerTests();
});
