declare module 'opentype.js' {
  export interface Font {
    getAdvanceWidth(text: string, size: number): number;
    getPath(text: string, x: number, y: number, size: number): { toPathData(digits: number): string };
  }
  const opentype: { parse(data: ArrayBuffer): Font };
  export default opentype;
}
