import { Container, Graphics } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { openStage, pixelOf } from '#test/stage';
import { FilterName, FilterUtils } from './filter.ts';
import { ColorFilter } from './filters/colorFilter.ts';

beforeAll(openStage);

const square = (alpha = 1) => new Container({ children: [new Graphics().rect(0, 0, 10, 10).fill({ color: 0xffffff, alpha })] });

test.each([
  { color: 0xff0000, alpha: 1, cover: 1, pixel: [255, 0, 0, 255] },
  { color: 0x3366ff, alpha: 1, cover: 1, pixel: [51, 102, 255, 255] },
  { color: 0xff0000, alpha: 1, cover: 0.5, pixel: [128, 0, 0, 128] },
  { color: 0xff0000, alpha: 0.5, cover: 0.5, pixel: [128, 0, 0, 64] },
])('colour $color with alpha $alpha on a picture with alpha $cover', ({ color, alpha, cover, pixel }) => {
  const target = new Container({ children: [square(cover)] });
  const filter = new ColorFilter(0x123456, alpha);
  target.children[0]!.filters = [filter];
  filter.color = color;
  expect(filter.color).toBe(color);
  for (const [i, channel] of pixelOf(target, 5, 5).entries()) expect(Math.abs(channel - pixel[i]!)).toBeLessThanOrEqual(1);
});

test('named filters can be combined and removed without affecting other filters', () => {
  const red = new Graphics().rect(0, 0, 10, 10).fill(0xff0000);
  const target = new Container({ children: [red] });
  const own = new ColorFilter(0xff0000);
  expect(FilterUtils.hasFilters(red)).toBe(false);
  red.filters = [own];
  FilterUtils.add(red, FilterName.BLACK_AND_WHITE, true);
  FilterUtils.add(red, FilterName.BLACK_AND_WHITE, true);
  const [r, g, b] = pixelOf(target, 5, 5);
  expect([g, b]).toEqual([r, r]);
  FilterUtils.remove(red, FilterName.BLACK_AND_WHITE);
  expect(red.filters).toEqual([own]);
  FilterUtils.removeAll(red);
  expect(FilterUtils.hasFilters(red)).toBe(false);
});
