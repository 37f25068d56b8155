/** The end of the day: all jump for joy, each a moment after the other, and go on waving; and after a while once more. */
import type { Art } from '../../library/game.ts';

export const rejoicing = (name: string, jump: string, [from, until]: readonly [from: number, until: number], waves: string): Art => ({
  name,
  frames: 200,
  layers: [{ states: { 0: [{ of: waves }], [from]: [{ of: jump }], [until]: [{ of: waves }] } }],
});
