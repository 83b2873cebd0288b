import { expect, test } from 'vitest';
import { openApp } from '#test/openApp';

test('the map has taken the place of the splash picture, and sounds play at half the usual rate', async () => {
  const { page } = await openApp();
  const start = await page.evaluate(() => ({
    splash: !!document.getElementById('splash'),
    canvas: getComputedStyle(window.game.renderer.canvas).visibility,
    rate: new AudioContext().sampleRate,
  }));
  expect(start).toEqual({ splash: false, canvas: 'visible', rate: 22_050 });
});

test('the debugging console is there only when its setting asks for it', async () => {
  const { page } = await openApp();
  const lines = page.locator('#debug-console');
  expect(await lines.count()).toBe(0);
  await page.evaluate(() => {
    const { remotes } = window.game;
    remotes.setDefaults({ app_debugger: true });
    return remotes.activate();
  });
  await lines.waitFor();
  await page.evaluate(() => console.log('two drops', 2));
  expect(await lines.textContent()).toContain('two drops 2\n');
});
