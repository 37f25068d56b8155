/** A figure's usual stack of parts, from which each of its acts says what differs. */
import type { Art } from '../../library/game.ts';
import type { Placed, Standing, Track } from '../../stage/index.ts';
import { figureClip, type Limbed, type Motion } from './act.ts';
import type { Figure, Part } from './figure.ts';

export interface Act<Name extends Part> extends Omit<Art, 'layers' | 'frames'> {
  frames: number;
  motion: Motion;
  /** from the front to the back; a thing that is no part of the figure goes its own way */
  stack?: readonly (Name | Limbed | Track)[];
  /** poses other than the usual ones */
  pose?: Partial<Record<Name, number>>;
  /** poses and modes that change on the way */
  keys?: Partial<Record<Name, Track['keys']>>;
  eyes?: string;
}
/** What makes a figure's acts: its parts' clips with the poses in which they usually stand, where they rest, and how they lie over each other. */
export const actor =
  <Name extends Part>(
    of: Figure,
    worn: Readonly<Record<Name, readonly [of: string, pose?: number]>>,
    rests: Readonly<Record<Name, Standing>>,
    usual: readonly (Name | Limbed)[],
  ) =>
  ({ stack = usual, pose = {}, keys = {}, eyes, ...art }: Act<Name>): Art => {
    const layer = (part: Name): Limbed => {
      const [clip, usually] = worn[part];
      const start = pose[part] ?? usually;
      const held: Partial<Placed> = start === undefined ? {} : { mode: 'single', start };
      return { part, of: part === 'eyes' && eyes ? eyes : clip, ...rests[part], ...held, keys: keys[part] };
    };
    return figureClip({ figure: of, layers: stack.map(entry => (typeof entry === 'string' ? layer(entry) : entry)), ...art });
  };
