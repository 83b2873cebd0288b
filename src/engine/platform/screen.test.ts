/*
 * Checks how the stage size follows from the screen size, and how the screen size is measured in a
 * computer's window, a phone's browser and a native app. `device` replaces the browser globals
 * that the measurement depends on, so each case describes one simulated device, and the hook after
 * each test restores the real ones.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { PhoneBridge } from './phoneBridge.ts';
import { measureScreen, viewportFor } from './screen.ts';

afterEach(() => vi.unstubAllGlobals());

// 1280 / 1024 is 1.25, which is raised to 1.3333333333 and gives a width of 1439.999999964. 2048 /
// 1536 lies just above that limit, so it stays unchanged and gives 1440. 3440 / 1440 is lowered to
// 20 / 9, which gives 2400. A ratio of exactly 2 already counts as ultra-wide.
test.each([
  { screen: [1920, 1080], width: 1920, ultraWide: false },
  { screen: [2160, 1080], width: 2160, ultraWide: true },
  { screen: [2048, 1536], width: 1440, ultraWide: false },
  { screen: [1280, 1024], width: 1439.999999964, ultraWide: false },
  { screen: [3440, 1440], width: 2400, ultraWide: true },
])('on a screen of $screen the stage is $width wide', ({ screen: [w, h], width, ultraWide }) => {
  vi.stubGlobal('devicePixelRatio', 2);
  const viewport = viewportFor({ width: w!, height: h! });
  expect(viewport.width).toBeCloseTo(width, 9);
  // These screen sizes have no `densityValue`, so `dpi` falls back to the stubbed pixel ratio.
  expect(viewport).toMatchObject({ height: 1080, ultraWide, dpi: 2 });
});

/** Simulates a window, a phone screen that always reports its portrait size, and the phone's services. */
function device(window: [number, number], phone?: PhoneBridge, coarse = false): void {
  vi.stubGlobal('window', { innerWidth: window[0], innerHeight: window[1] });
  // The full and the available size differ, so a result shows which was read: 840 * 2 = 1680 in a
  // phone's browser, 800 * 2 = 1600 in the iOS app.
  vi.stubGlobal('screen', { width: 420, height: 840, availWidth: 400, availHeight: 800 });
  vi.stubGlobal('devicePixelRatio', 2);
  // Gives the same answer to every media query, whatever it asks.
  vi.stubGlobal('matchMedia', () => ({ matches: coarse }));
  // Without a phone this sets undefined, so `getPhone` falls back to the browser's services.
  vi.stubGlobal('phone', phone);
}

// The `width: 1` that the Android phone reports must lose against the measured width, while its
// `densityValue` is added to the result.
test.each<{ name: string; on: Parameters<typeof device>; size: object }>([
  { name: 'on a computer, the size of the window is used', on: [[500, 700]], size: { width: 1000, height: 1400 } },
  {
    name: "in a phone's browser, the landscape size of the screen is used",
    on: [[400, 700], undefined, true],
    size: { width: 1680, height: 840 },
  },
  {
    name: 'in the iOS app, the size of the screen is used, not that of the window',
    on: [[790, 380], { platformId: 'ios' }],
    size: { width: 1600, height: 800 },
  },
  {
    name: 'additional information from the phone is kept',
    on: [[800, 400], { platformId: 'android', screen: async () => ({ densityValue: 3, width: 1 }) }],
    size: { width: 1600, height: 800, densityValue: 3 },
  },
  { name: 'a window without a size gets the default size', on: [[0, 0]], size: { width: 1920, height: 1080 } },
])('$name', async ({ on, size }) => {
  device(...on);
  expect(await measureScreen()).toEqual(size);
});

test('if the phone fails to describe its screen, the size of the window is used', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  device([800, 400], { platformId: 'android', screen: () => Promise.reject(new Error('no service')) });
  expect(await measureScreen()).toEqual({ width: 1600, height: 800 });
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});
