import { afterEach, expect, test, vi } from 'vitest';
import type { PhoneBridge } from './phoneBridge.ts';
import { measureScreen, viewportFor } from './screen.ts';

afterEach(() => vi.unstubAllGlobals());

test.each([
  { screen: [1920, 1080], width: 1920, ultraWide: false },
  { screen: [2160, 1080], width: 2160, ultraWide: true },
  { screen: [2048, 1536], width: 1440, ultraWide: false },
  { screen: [1280, 1024], width: 1439.999999964, ultraWide: false },
  { screen: [3440, 1440], width: 2400, ultraWide: true },
])('a screen of $screen gets a surface $width wide', ({ screen: [w, h], width, ultraWide }) => {
  vi.stubGlobal('devicePixelRatio', 2);
  const viewport = viewportFor({ width: w!, height: h! });
  expect(viewport.width).toBeCloseTo(width, 9);
  expect(viewport).toMatchObject({ height: 1080, ultraWide, dpi: 2 });
});

/** A window, a screen that always tells its upright size, and the phone around them. */
function device(window: [number, number], phone?: PhoneBridge, coarse = false): void {
  vi.stubGlobal('window', { innerWidth: window[0], innerHeight: window[1] });
  vi.stubGlobal('screen', { width: 420, height: 840, availWidth: 400, availHeight: 800 });
  vi.stubGlobal('devicePixelRatio', 2);
  vi.stubGlobal('matchMedia', () => ({ matches: coarse }));
  vi.stubGlobal('phone', phone);
}

test.each<{ name: string; on: Parameters<typeof device>; size: object }>([
  { name: 'a browser window counts as it is', on: [[500, 700]], size: { width: 1000, height: 1400 } },
  { name: "a phone's browser will fill the screen, lying down", on: [[400, 700], undefined, true], size: { width: 1680, height: 840 } },
  { name: 'an iPhone tells its screen, not its window', on: [[790, 380], { platformId: 'ios' }], size: { width: 1600, height: 800 } },
  {
    name: 'what the phone knows of its screen stays beside the size',
    on: [[800, 400], { platformId: 'android', screen: async () => ({ densityValue: 3, width: 1 }) }],
    size: { width: 1600, height: 800, densityValue: 3 },
  },
  { name: 'a window without a size counts as the usual screen', on: [[0, 0]], size: { width: 1920, height: 1080 } },
])('$name', async ({ on, size }) => {
  device(...on);
  expect(await measureScreen()).toEqual(size);
});

test('a phone that cannot tell its screen is measured by its window', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  device([800, 400], { platformId: 'android', screen: () => Promise.reject(new Error('no service')) });
  expect(await measureScreen()).toEqual({ width: 1600, height: 800 });
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});
