/** Sprite sheets in the TexturePacker JSON hash form. */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { pack } from './atlasPage.ts';
import { draw, type Shape } from './paint.ts';

export interface Frame {
  /** In units of the screen. */
  size: [w: number, h: number];
  /** Picture pixels per unit: as large as it is shown. */
  scale?: number;
  /** Drawn around the frame's centre. */
  shapes: Shape[];
  /** The screen shows this frame mirrored: it is drawn the other way round, so that its sign and its light come out right. */
  mirrored?: boolean;
}

/** Frames by their names. */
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
