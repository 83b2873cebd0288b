/** Makes sprite sheets in TexturePacker's JSON hash format. */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Place, pack } from './atlasPage.ts';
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
  /** Whether the game stretches the frame over a mesh, which needs the transparent margins too. */
  stretched?: boolean;
}

/** Frames by name. */
export type Sheet = Record<string, Frame>;

/** Puts a prefix in front of the name of each frame. */
export const prefixed = (prefix: string, sheet: Sheet): Sheet =>
  Object.fromEntries(Object.entries(sheet).map(([name, frame]) => [prefix + name, frame]));

export function picture({ size: [w, h], scale = 1, shapes, mirrored }: Frame): Canvas {
  const canvas = createCanvas(Math.round(w * scale), Math.round(h * scale)),
    g = canvas.getContext('2d');
  g.translate(canvas.width / 2, canvas.height / 2);
  g.scale(mirrored ? -scale : scale, scale);
  draw(g, shapes);
  return canvas;
}

const RIM = 2;

/** Returns the part of a canvas that is not empty, with a margin of one pixel, which keeps the edges smooth. */
function visiblePart(canvas: Canvas): Place {
  const { width, height } = canvas;
  const pixels = new Uint32Array(new Uint8Array(canvas.data()).buffer);
  const isEmpty = (start: number, step: number, count: number): boolean => {
    for (let i = 0; i < count; i++) if (pixels[start + i * step]) return false;
    return true;
  };
  let [left, top, right, bottom] = [0, 0, width - 1, height - 1];
  while (top < bottom && isEmpty((top + 1) * width, 1, width)) top++;
  while (bottom > top && isEmpty((bottom - 1) * width, 1, width)) bottom--;
  while (left < right && isEmpty(left + 1, width, height)) left++;
  while (right > left && isEmpty(right - 1, width, height)) right--;
  return { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
}

/** Draws a frame without its transparent margins, unless the game needs them. `part` is where the picture lies in the frame, in units. */
function trimmed(frame: Frame): { canvas: Canvas; part: Place } {
  const whole = picture(frame);
  const { x, y, w, h } = frame.stretched ? { x: 0, y: 0, w: whole.width, h: whole.height } : visiblePart(whole);
  const canvas = createCanvas(w, h);
  canvas.getContext('2d').drawImage(whole, -x, -y);
  const [unitsX, unitsY] = [frame.size[0] / whole.width, frame.size[1] / whole.height];
  return { canvas, part: { x: x * unitsX, y: y * unitsY, w: w * unitsX, h: h * unitsY } };
}

export function buildSheet(file: string, sheet: Sheet): { json: string; page: Canvas } {
  const pictures = new Map(Object.entries(sheet).map(([name, frame]) => [name, trimmed(frame)]));
  const { page, places } = pack(new Map([...pictures].map(([name, { canvas }]) => [name, canvas])), file, RIM);
  const frames = Object.fromEntries(
    [...places].map(([name, frame]) => {
      const [w, h] = sheet[name]!.size;
      return [`${name}.png`, { frame, sourceSize: { w, h }, spriteSourceSize: pictures.get(name)!.part }];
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
