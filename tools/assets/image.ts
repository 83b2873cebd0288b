/** Writes pictures as small as they look good; browsers tell the format from the content, so every file is called .png. */
import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';

export async function encode(canvas: Canvas): Promise<Buffer> {
  const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .png({ palette: true, quality: 90, effort: 4 })
    .toBuffer();
}
