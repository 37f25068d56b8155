/*
 * Builds the instruction screen as one still arrangement: a title and a running text on a panel,
 * figures about it, and a room behind. The texts are made once, when the module loads, and then
 * placed among the pictures as layers.
 */
import type { Art } from '../library/game.ts';
import { linkBar } from '../library/shared/link-bar.ts';
import { rimmed, words } from '../library/words.ts';

/**
 * One running text without line breaks, unlike the texts of the level cards. Each piece but the
 * last ends in a space, or two sentences would run together.
 */
const story =
  'Mom and Dad are leaving town today to get some important work done. So they have left the children at a nursery. ' +
  'Wynna and Matt are visiting the nursery for the first time, would you like to go along with them? ' +
  'Help the nanny keep Wynna and Matt busy with fun activities and games, so that the two siblings neither get bored nor miss their parents. ' +
  'Have a good day with Wynna and Matt at the nursery!';
/**
 * The width of 221 takes the title from x 297 to 518.
 */
const title = words('How to play', { x: 297, y: 155.5, width: 221, size: 'fit', face: 'heavy', fill: '#660000' });

/**
 * The first layer is the front one: the eyes must stay above the body they belong to, and the room
 * must stay last.
 */
export const howToPlay: Art = {
  name: 'InstructionScreen',
  bounds: [-33.3, -47.7, 840.3, 561.1],
  layers: [
    { states: { 0: linkBar } },
    { name: 'BtnClose', of: 'closeButton', x: 654.7, y: 115.4, scale: 0.945, rx: 0.1, ry: 0.1 },
    { states: { 0: rimmed(title, 1) } },
    words(story, { x: 200, y: 194, size: 12.6, width: 414, align: 'both', leading: 22.9, narrow: 0.96 }),
    // Wynna looks out from behind the page; her picture has no eyes, so that she can blink
    { of: '_wynnaShowingHand', x: 149.6, y: 346.2, scale: 0.128 },
    { of: 'wynnaFrontEyes', x: 99.5, y: 298.9, scale: 0.74, turn: -3 },
    { of: '_wynnaShowing', x: 28.5, y: 228.2, scale: 0.523 },
    { of: '_showingShadow', x: 54.8, y: 438.4, scale: 0.283 },
    { of: '_panel', x: 126, y: 87, sx: 0.759, sy: 0.757 },
    { of: '_octopus', x: 667, y: 343.5, scale: 0.389 },
    { of: '_octopusShadow', x: 668.3, y: 350.8, scale: 0.402 },
    { of: '_showingRoom', x: -33.3, y: -47.7, scale: 0.505 },
  ],
};
