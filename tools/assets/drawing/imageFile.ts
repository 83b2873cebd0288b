/** Encodes pictures as WebP, which is half as large as a PNG with a palette. Browsers detect the format, so the files may be called .png or .jpg. */
import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';

/** If the opacity of two neighbouring pixels differs by more than this, they belong to a hard edge. */
const GENTLE = 12;
/** Step between the opacities that are used for hard edges. */
const STEP = 25.5;

export async function encode(canvas: Canvas): Promise<Buffer> {
  const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return sharp(withPlainEdges(data, width), { raw: { width, height, channels: 4 } })
    .webp({ quality: 70, alphaQuality: 100, effort: 5 })
    .toBuffer();
}

/** Rounds the opacities of hard edges, which makes the files much smaller. In soft light, rounding would be visible as rings. */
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
