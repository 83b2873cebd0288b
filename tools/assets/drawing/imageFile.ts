/** Writes pictures as small as they look good: as WebP, half as large as a PNG with a palette. Browsers tell the format from the content, so a file may be called .png or .jpg. */
import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';

export async function encode(canvas: Canvas): Promise<Buffer> {
  const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: 70, alphaQuality: 50, effort: 5 })
    .toBuffer();
}
