/*
 * Checks how large the drawing surface becomes for a given window or screen, and where the canvas
 * is then shown on the page. `open` measures the window once, and this fixes the surface for the
 * renderer's life; later changes of the window only scale the canvas. The size is fitted while
 * drawing, so `shown` draws a frame before it measures. Screen, platform and touch emulation are
 * replaced where needed and put back when the test finishes.
 */
import { Container, Graphics } from 'pixi.js';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { measureScreen, viewportFor } from '../platform/screen.ts';
import type { Time } from '../time.ts';
import { Game } from './index.ts';
import { createRenderer, Renderer } from './renderer.ts';

const touches = (enabled: boolean) => cdp().send('Emulation.setTouchEmulationEnabled', { enabled, maxTouchPoints: 5 });

// Other tests leave the touch emulation on. With it, the app would be laid out for the whole screen instead of the window.
beforeAll(async () => void (await touches(false)));

/** Creates a renderer in a window of this size. `shown` draws a frame and returns the left, top, width and height of the canvas. */
async function open(width: number, height: number): Promise<{ renderer: Renderer; shown: () => string }> {
  // The window must have its size before `measureScreen` runs, because the surface is derived from
  // it.
  await page.viewport(width, height);
  const canvas = document.body.appendChild(document.createElement('canvas'));
  canvas.style.cssText = 'position: absolute; transform: translateX(-50%)';
  const viewport = viewportFor(await measureScreen());
  const renderer = new Renderer(viewport, await createRenderer(canvas, viewport));
  // `destroy` also removes the renderer's listeners from the window, which would otherwise pile up
  // from test to test.
  onTestFinished(() => {
    renderer.destroy();
    canvas.remove();
  });
  const stage = new Container({ children: [new Graphics().rect(0, 0, viewport.width, 1080).fill(0xffffff)] });
  Game.time = { frameTime: 16 } as Time;
  const shown = () => {
    renderer.render(stage);
    const { left, top, width, height } = canvas.getBoundingClientRect();
    return [left, top, width, height].map(Math.round).join(' ');
  };
  return { renderer, shown };
}

test.each([
  { name: '16:9 fills the window', window: [960, 540], surface: 1920, shown: '0 0 960 540' },
  { name: '4:3 fills the window', window: [800, 600], surface: 1440, shown: '0 0 800 600' },
  { name: '20:9 fills the window', window: [1000, 450], surface: 2400, shown: '0 0 1000 450' },
  { name: 'a higher window leaves room below', window: [800, 640], surface: 1440, shown: '0 0 800 600' },
  { name: 'a wider window leaves room at the sides', window: [1100, 450], surface: 2400, shown: '50 0 1000 450' },
])('$name', async ({ window: [width, height], surface, shown }) => {
  // For 800 x 640, the scale is min(800 / 1440, 640 / 1080) = 0.556, which gives 800 x 600 and
  // leaves 40 pixels below. For 1100 x 450, the height decides: the canvas is 1000 wide, with 50
  // pixels on either side.
  const app = await open(width!, height!);
  expect([app.renderer.width, app.renderer.height]).toEqual([surface, 1080]);
  expect(app.shown()).toBe(shown);
});

test('if the window changes later, the whole surface is shown at its top and is not stretched', async () => {
  const { renderer, shown } = await open(960, 540);
  await page.viewport(800, 600);
  await expect.poll(shown).toBe('0 0 800 450');
  // The height limits the scale now: 450 / 1080 of 1920 units is 800 pixels, and half of the
  // remaining 200 is on the left.
  await page.viewport(1000, 450);
  await expect.poll(shown).toBe('100 0 800 450');
  expect(renderer.width).toBe(1920);
});

test('a phone opened upright and then turned shows the game in full', async () => {
  await touches(true);
  vi.stubGlobal('screen', { width: 400, height: 800 });
  onTestFinished(() => {
    vi.unstubAllGlobals();
    void touches(false);
  });
  const { renderer, shown } = await open(400, 800);
  // The longer side of the screen counts as the width, although the phone is upright: 800 / 400 *
  // 1080 = 2160.
  expect(renderer.width).toBe(2160);
  await expect.poll(shown).toBe('0 0 400 200');
  await page.viewport(800, 400);
  await expect.poll(shown).toBe('0 0 800 400');
});

test('on an iPad that shares its screen between two apps, the whole game is shown, even if its part changes without an event', async () => {
  vi.stubGlobal('phone', { platformId: 'ios' });
  vi.stubGlobal('screen', { availWidth: 768, availHeight: 1024 });
  onTestFinished(() => void vi.unstubAllGlobals());
  const { renderer, shown } = await open(500, 768);
  // Derived from the whole screen, 1024 / 768 * 1080, and not from the part that the app has.
  expect(renderer.width).toBe(1440);
  expect(shown()).toBe('0 0 500 375');
  // Changes the value without a "resize" event, so only the comparison before the next frame can
  // notice it.
  vi.stubGlobal('innerWidth', 1024);
  expect(shown()).toBe('0 0 1024 768');
});

test('touches hit the right place after a bar above the page has moved the canvas', async () => {
  const { renderer } = await open(960, 540);
  document.body.style.cssText = 'position: relative; top: 40px';
  onTestFinished(() => void (document.body.style.cssText = ''));
  const { canvas } = renderer;
  const finger = new Touch({ identifier: 0, target: canvas });
  // The press makes the renderer read the canvas's position again. With the old one, the y below
  // would be 620 instead of 540.
  canvas.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches: [finger], changedTouches: [finger] }));
  expect(renderer.toSurface(480, 270 + 40)).toEqual({ x: 960, y: 540 });
});
