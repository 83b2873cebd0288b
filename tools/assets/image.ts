/** Writes pictures as small as they look good: as WebP, half as large as a PNG with a palette. Browsers tell the format from the content, so every file is called .png. */
import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';

/** From this many pixels on it is a background or a page of panels, in which softness goes unseen. */
const LARGE = 800_000;

export async function encode(canvas: Canvas): Promise<Buffer> {
  const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: width * height < LARGE ? 80 : 65, alphaQuality: 70, effort: 5 })
    .toBuffer();
}
