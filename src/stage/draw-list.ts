import type { Drawn, Tint } from './art.ts';
import type { Matrix } from './matrix.ts';

export type DrawItem =
  | { kind: 'picture'; id: string; m: Matrix; alpha: number; tint: Tint | undefined }
  | { kind: 'shape'; drawn: Drawn; m: Matrix; alpha: number; tint: Tint | undefined }
  /** all until "unclip" shows only inside the outline */
  | { kind: 'clip'; outline: string; m: Matrix }
  | { kind: 'unclip' };

/** What the stage shows, flat and from the back to the front: all that a painter needs to know. */
export class DrawList {
  readonly items: DrawItem[] = [];
  clear(): void {
    this.items.length = 0;
  }
  picture(id: string, m: Matrix, alpha: number, tint: Tint | undefined): void {
    this.items.push({ kind: 'picture', id, m, alpha, tint });
  }
  shape(drawn: Drawn, m: Matrix, alpha: number, tint: Tint | undefined): void {
    this.items.push({ kind: 'shape', drawn, m, alpha, tint });
  }
  clip(outline: string, m: Matrix): void {
    this.items.push({ kind: 'clip', outline, m });
  }
  unclip(): void {
    this.items.push({ kind: 'unclip' });
  }
}
