/**
 * Types just what is used of the font library: parse turns bytes into a Font, whose paths are
 * commands carrying only the coordinates their type needs.
 */
declare module 'opentype.js' {
  export interface Command {
    type: 'M' | 'L' | 'C' | 'Q' | 'Z';
    x1?: number;
    y1?: number;
    x2?: number;
    y2?: number;
    x?: number;
    y?: number;
  }
  export interface Font {
    getAdvanceWidth(text: string, size: number): number;
    getPath(text: string, x: number, y: number, size: number): { commands: Command[]; getBoundingBox(): { x1: number; y1: number; x2: number; y2: number } };
  }
  const opentype: { parse(data: ArrayBuffer): Font };
  export default opentype;
}
