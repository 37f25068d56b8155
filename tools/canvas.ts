/** What the stage's painter needs, from a canvas library in place of a page. */

import { existsSync, readFileSync } from 'node:fs';
import { createCanvas, loadImage, Path2D as NodePath } from '@napi-rs/canvas';
import { fileId } from '../src/library/given-ids.ts';
import { type DrawItem, type Image, isOpaque, type Pictures, type Surroundings } from '../src/stage/index.ts';

export class NodeSurroundings implements Surroundings {
  private readonly images = new Map<string, Image>();
  constructor(private readonly pictures: Pictures) {}

  /** Reads the pictures that are to be painted. One without a file is a box with its name. */
  async load(items: readonly DrawItem[]): Promise<void> {
    const ids = new Set(items.flatMap(item => (item.kind === 'picture' && !this.images.has(item.id) ? [item.id] : [])));
    await Promise.all(
      [...ids].map(async id => {
        const [width, height] = this.pictures.size(id)!;
        const file = ['png', 'jpg'].map(type => new URL(`../www/images/${fileId(id)}.${type}`, import.meta.url)).find(existsSync);
        // the library would not find a URL whose folder has a space in its name
        const content = file && readFileSync(file);
        const source = content ? await loadImage(content) : box(id, width, height);
        const opaque = !!content && isOpaque(content);
        this.images.set(id, { source: source as unknown as CanvasImageSource, width, height, opaque });
      }),
    );
  }
  image = (id: string) => this.images.get(id);
  path = (outline: string) => new NodePath(outline) as unknown as Path2D;
  canvas = (width: number, height: number) => {
    const surface = createCanvas(width, height);
    return { surface: surface as unknown as CanvasImageSource, context: surface.getContext('2d') as unknown as CanvasRenderingContext2D };
  };
}

function box(id: string, width: number, height: number) {
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  context.strokeStyle = context.fillStyle = '#c2185b';
  context.strokeRect(0.5, 0.5, width - 1, height - 1);
  context.font = `${Math.max(6, Math.min(14, width / id.length))}px sans-serif`;
  context.fillText(id, 3, height / 2, width - 6);
  return canvas;
}
