import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { ellipse } from './path.ts';
import { buildSheet, type Frame, picture } from './sheet.ts';

test('empty margins are not stored, and every pixel keeps its place in the frame', () => {
  const dot: Frame = { size: [90, 60], scale: 1.5, shapes: [{ d: ellipse(20, -8, 9, 12), fill: '#ff8800' }] };
  const { json, page } = buildSheet('dots', { dot, wide: { ...dot, stretched: true } });
  const { frames } = JSON.parse(json);
  const [small, wide] = [frames['dot.png'], frames['wide.png']];
  expect([wide.frame.w, wide.frame.h, wide.spriteSourceSize]).toEqual([135, 90, { x: 0, y: 0, w: 90, h: 60 }]);
  expect(small.frame.w * small.frame.h).toBeLessThan(3000);

  const { x, y, w, h } = small.frame;
  const whole = createCanvas(135, 90);
  const part = small.spriteSourceSize;
  whole.getContext('2d').drawImage(page, x, y, w, h, part.x * 1.5, part.y * 1.5, w, h);
  expect(whole.data().equals(picture(dot).data())).toBe(true);
});
