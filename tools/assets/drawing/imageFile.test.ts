import { createCanvas } from '@napi-rs/canvas';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { encode } from './imageFile.ts';
import { draw } from './paint.ts';
import { ellipse } from './path.ts';

test('a blurred shape keeps all its opacities, and a hard edge only a few', async () => {
  const opacities = async (blur: number) => {
    const canvas = createCanvas(200, 200);
    draw(canvas.getContext('2d'), [{ d: ellipse(100, 100, 60), fill: '#ffffff', line: 0, blur }]);
    const { data } = await sharp(await encode(canvas))
      .raw()
      .toBuffer({ resolveWithObject: true });
    return new Set(data.filter((_, i) => i % 4 === 3)).size;
  };
  expect(await opacities(24)).toBeGreaterThan(150);
  expect(await opacities(0)).toBeLessThan(12);
});
