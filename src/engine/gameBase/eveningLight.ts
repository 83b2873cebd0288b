import { Sprite } from 'pixi.js';
import { ImageUtils } from '../utils/imageUtils.ts';

/** Red, green and blue of the light in the middle of the screen and in its corners. */
const LAMPLIGHT = [0xff, 0xe8, 0xcc];
const DUSK = [0x3e, 0x54, 0x9c];
/** Pixels per side of the texture, which is stretched over the screen. */
const SIZE = 128;

/** Creates a sprite that makes it evening behind it: bright and warm in the middle of the screen, dark and blue towards the corners. */
export function eveningLight(): Sprite {
  const pixels = new Uint8ClampedArray(4 * SIZE * SIZE).fill(255);
  const fromMiddle = (i: number) => (2 * i) / (SIZE - 1) - 1;
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      const distance = Math.hypot(fromMiddle(x), fromMiddle(y)) / Math.SQRT2;
      const dusk = (1 - Math.cos(Math.PI * distance)) / 2;
      pixels.set(
        LAMPLIGHT.map((light, i) => light + (DUSK[i]! - light) * dusk),
        4 * (y * SIZE + x),
      );
    }
  }
  return new Sprite({ texture: ImageUtils.textureOf({ pixels, width: SIZE, height: SIZE }), blendMode: 'multiply' });
}
