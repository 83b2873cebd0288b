import { Texture, TextureSource } from 'pixi.js';
import { readSkeleton, type SkeletonData } from '../src/engine/animations/skeletonView.ts';

const COLORS = ['#ff0000', '#00ff00', '#0000ff', '#ffff00'];
const SIZE = 20;

/** Atlas with four squares of 20 pixels in a row: red, green, blue, yellow. */
export const atlasText = [
  'page.png',
  'size: 80, 20',
  ...COLORS.flatMap((_, i) => [`square${i}`, `bounds: ${i * SIZE}, 0, 20, 20`]),
  '',
].join('\n');

const square = (index: number, more: object = {}) => ({ path: `square${index}`, width: SIZE, height: SIZE, ...more });

/** A figure with a red body (green in the skin "green"), a head that turns, an eye that blinks, and an empty slot for a hat. Units are pixels. */
export const skeletonFile = {
  skeleton: { spine: '4.0.64' },
  bones: [{ name: 'root' }, { name: 'neck', parent: 'root', x: 10, y: 40 }, { name: 'top', parent: 'neck', x: 5, y: 10 }],
  slots: [
    { name: 'body', bone: 'root', attachment: 'body' },
    { name: 'head', bone: 'neck', attachment: 'head' },
    { name: 'eye', bone: 'neck', attachment: 'open' },
    { name: 'socket', bone: 'top' },
  ],
  skins: [
    {
      name: 'default',
      attachments: {
        body: { body: square(0) },
        head: { head: square(2) },
        eye: { open: square(3, { width: 4, height: 4 }), closed: square(0, { width: 4, height: 4 }) },
        socket: { hat: square(1) },
      },
    },
    { name: 'green', attachments: { body: { body: square(1) } } },
  ],
  events: { clap: {} },
  animations: {
    nod: { bones: { neck: { rotate: [{ value: 0 }, { time: 1, value: 90 }] } }, events: [{ time: 0.5, name: 'clap' }] },
    blink: { slots: { eye: { attachment: [{ name: 'closed' }, { time: 0.5, name: 'open' }, { time: 1, name: null }] } } },
    wear: { slots: { socket: { attachment: [{ name: 'hat' }] } } },
    swap: { drawOrder: [{ offsets: [{ slot: 'body', offset: 2 }] }] },
  },
};

function drawPage(): OffscreenCanvas {
  const canvas = new OffscreenCanvas(COLORS.length * SIZE, SIZE);
  const context = canvas.getContext('2d')!;
  for (const [i, color] of COLORS.entries()) {
    context.fillStyle = color;
    context.fillRect(i * SIZE, 0, SIZE, SIZE);
  }
  return canvas;
}

export const pageFile = async (): Promise<Uint8Array> =>
  new Uint8Array(await (await drawPage().convertToBlob({ type: 'image/png' })).arrayBuffer());

/** Reads the skeleton. Outside of a browser, its pictures are empty, which is enough for tests that draw nothing. */
export function makeSkeleton(file: object = skeletonFile): SkeletonData {
  const inBrowser = typeof OffscreenCanvas !== 'undefined';
  const page = inBrowser ? Texture.from(drawPage()) : new Texture({ source: new TextureSource({ width: 80, height: 20 }) });
  return readSkeleton('figure', atlasText, [page], file);
}
