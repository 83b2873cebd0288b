/** Makes sprite sheets in TexturePacker's JSON hash format. */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { pack } from './atlasPage.ts';
import { draw, type Shape } from './paint.ts';

export interface Frame {
  /** Size in screen units. The screen is 1080 units high. */
  size: [w: number, h: number];
  /** Number of pixels per unit, 1 by default. It should be the largest scale at which the frame is shown. */
  scale?: number;
  /** Shapes relative to the centre of the frame. */
  shapes: Shape[];
  /** Whether the game mirrors the frame. The picture is then mirrored too, so that its signs and its light look right on the screen. */
  mirrored?: boolean;
}

/** Frames by name. */
export type Sheet = Record<string, Frame>;

export function picture({ size: [w, h], scale = 1, shapes, mirrored }: Frame): Canvas {
  const canvas = createCanvas(Math.round(w * scale), Math.round(h * scale)),
    g = canvas.getContext('2d');
  g.translate(canvas.width / 2, canvas.height / 2);
  g.scale(mirrored ? -scale : scale, scale);
  draw(g, shapes);
  return canvas;
}

const RIM = 2;

export function buildSheet(file: string, sheet: Sheet): { json: string; page: Canvas } {
  const { page, places } = pack(new Map(Object.entries(sheet).map(([name, f]) => [name, picture(f)])), file, RIM);
  const frames = Object.fromEntries(
    [...places].map(([name, frame]) => {
      const [w, h] = sheet[name]!.size;
      return [`${name}.png`, { frame, sourceSize: { w, h } }];
    }),
  );
  return {
    page,
    json: JSON.stringify({
      frames,
      meta: { image: `${file}.png`, format: 'RGBA8888', size: { w: page.width, h: page.height }, scale: '1' },
    }),
  };
}
