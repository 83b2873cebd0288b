import { expect, test } from 'vitest';
import { openApp } from '../test/openApp.ts';

test('the map has taken the place of the splash picture, and sounds play at half the usual rate', async () => {
  const { page } = await openApp();
  const start = await page.evaluate(() => ({
    splash: !!document.getElementById('splash'),
    canvas: getComputedStyle(window.game.renderer.canvas).visibility,
    rate: new AudioContext().sampleRate,
  }));
  expect(start).toEqual({ splash: false, canvas: 'visible', rate: 22_050 });
});
