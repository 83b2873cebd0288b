/** Encodes pictures as WebP, which is half as large as a PNG with a palette. Browsers detect the format, so the files may be called .png or .jpg. */
import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';

/** Largest difference in opacity (0 to 255) between neighbouring pixels of a soft edge. If the difference is larger, the edge is hard. */
const GENTLE = 12;
/** The opacities of hard edges are rounded to multiples of this number. */
const STEP = 25.5;

export async function encode(canvas: Canvas): Promise<Buffer> {
  const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return sharp(withPlainEdges(data, width), { raw: { width, height, channels: 4 } })
    .webp({ quality: 70, alphaQuality: 100, effort: 5 })
    .toBuffer();
}

/**
 * Rounds the opacities of hard edges, which makes the files much smaller. Soft edges are left as they are, because rounding would be visible as
 * rings.
 */
function withPlainEdges(data: Uint8ClampedArray, width: number): Uint8ClampedArray {
  const plain = data.slice();
  const neighbours = [-4, 4, -4 * width, 4 * width];
  for (let i = 3; i < data.length; i += 4) {
    const opacity = data[i]!;
    if (opacity === 0 || opacity === 255) continue;
    const isHard = neighbours.some((way) => Math.abs((data[i + way] ?? opacity) - opacity) > GENTLE);
    if (isHard) plain[i] = Math.round(opacity / STEP) * STEP;
  }
  return plain;
}
