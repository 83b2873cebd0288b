/*
 * Checks the drifting clouds and the falling snow on a scene of 2400 by 1080. Each test opens its
 * own scene and then drives the time itself, by emitting `update` on the game's clock with a
 * chosen number of milliseconds.
 */
import { Texture, TextureSource } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { openScene } from '#test/characters';
import { snowConfig } from '#workshop/scenery/snowfall';
import { CloudsController, skies } from './clouds.ts';
import { Snowfall } from './snowfall.ts';

// Otherwise the fixed `Math.random` of the cloud test would last into the snow test, which needs
// flakes at many different x positions.
afterEach(() => vi.restoreAllMocks());

function openSky() {
  const scene = openScene();
  Object.assign(Game, { config: { scene: { width: 2400, height: 1080 } } });
  Game.cache.addTexture('white', new Texture({ source: new TextureSource({ width: 100, height: 50 }) }));
  return scene;
}
const frame = (ms: number) => Game.time.emit('update', ms, ms);
const clouds = { texture: 'white', cloudsNum: 30, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.3 };

test('larger clouds are in front and faster, and a long frame moves them no further than a usual one', () => {
  const { scope, root } = openSky();
  new CloudsController(scope, root, { ...clouds, dtLimit: 200 });
  const scales = root.children.map(({ scale }) => scale.x);
  // Later children are drawn in front. `sort()` compares numbers as strings, which is the right
  // order here because scales from 0.3 to 0.7 all start with "0.".
  expect(scales).toEqual([...scales].sort());
  const before = root.children.map(({ x }) => x);
  frame(133);
  frame(60_000);
  for (const [i, { x }] of root.children.entries()) expect(before[i]! - x).toBeCloseTo(5 * scales[i]!);
});

// With `Math.random` fixed at 0.5, the height is 0.5 * 0.3 (`yMax`) * 1080 = 162. Where y is 0 in
// the middle of the screen, it is 162 - 540 = -378.
test.each([
  { name: 'edge', sky: skies.edge, first: 1200, left: 0, back: [2400, 162] },
  { name: 'edge plus gap', sky: skies.edgePlusGap, first: 1200, left: 0, back: [2760, 162] },
  { name: 'centred layer', sky: skies.centredLayer, first: -1200, left: -3600, back: [1200, -378] },
  { name: 'under a camera', sky: () => skies.underCamera(0.5), first: 0, left: -2400, back: [2400, -378] },
])('$name: a cloud comes back on the right once it has wholly left', ({ sky, first, left, back }) => {
  const { scope, root } = openSky();
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  new CloudsController(scope, root, { ...clouds, sky: sky() });
  const cloud = root.children[0]!;
  expect(cloud.x).toBe(first);
  cloud.position.set(left - 69, 0);
  frame(30);
  expect(cloud.x).toBeLessThan(left);
  frame(30);
  expect([cloud.x, cloud.y]).toEqual(back);
});

test('snow waits for its start, and then falls over the whole of a wide screen', () => {
  const snow = new Snowfall(openSky().root, ['white'], snowConfig);
  frame(500);
  expect(snow.children).toHaveLength(0);
  snow.start();
  const xs: number[] = [];
  let lowest = 0;
  for (let i = 0; i < 600; i++) {
    frame(100);
    // Flakes above the upper edge show how wide the snow starts. If there were none, `Math.min()`
    // would be Infinity and the test would fail.
    xs.push(...snow.children.filter(({ y }) => y < 0).map(({ x }) => x));
    lowest = Math.max(lowest, ...snow.children.map(({ y }) => y));
  }
  expect(Math.min(...xs)).toBeLessThan(0);
  expect(Math.max(...xs)).toBeGreaterThan(2400);
  expect(lowest).toBeGreaterThan(1080);
  snow.destroy();
});
