import type { Drawn, Tint } from './art.ts';
import { type Matrix, type Room, room } from './matrix.ts';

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
  /** for the matrix of one more thing */
  room(): Room {
    return room();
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

/** For a page that draws all day: once it is cleared, the matrices of its items are filled again. */
export class Redrawn extends DrawList {
  private readonly rooms: Room[] = [];
  private taken = 0;
  override clear(): void {
    super.clear();
    this.taken = 0;
  }
  override room(): Room {
    return (this.rooms[this.taken++] ??= room());
  }
}
