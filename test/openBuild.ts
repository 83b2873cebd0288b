/** Serves `dist/` as plain files under a path and opens it with the real clock. Fails unless the map and a game appear without errors. */
import assert from 'node:assert/strict';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { isBrowsersOwn, launchOptions } from './browser.ts';

const GAME = 'zs2_sizes';
const PATIENCE = { timeout: 120_000, polling: 200 };

const server = await preview({ configFile: false, appType: 'mpa', base: '/some/path/', logLevel: 'warn', preview: { port: 0 } });
const browser = await chromium.launch(launchOptions);
const complaints: string[] = [];
try {
  const page = await browser.newPage({ viewport: { width: 960, height: 540 }, hasTouch: true });
  page.on('pageerror', (error) => complaints.push(error.stack ?? error.message));
  page.on('response', (response) => response.ok() || complaints.push(`${response.status()} ${response.url()}`));
  page.on('console', (line) => ['error', 'warning'].includes(line.type()) && !isBrowsersOwn(line.text()) && complaints.push(line.text()));

  await page.goto(server.resolvedUrls!.local[0]!);
  await page.waitForFunction(isShown, 'lobby', PATIENCE);
  const { x, y } = await page.evaluate(placeOnPage, `game${GAME}ButtonAnimation`);
  await page.touchscreen.tap(x, y);
  await page.waitForFunction(isShown, `game_${GAME}`, PATIENCE);
} finally {
  await browser.close();
  await server.close();
  assert.deepEqual(complaints, []);
}
console.log(`dist/ shows the map and opens ${GAME}.`);

/** Runs in the page. */
function isShown(name: string): boolean {
  const RUNNING = 2;
  const scene = window.game?.sceneManager?.active;
  const isCovered = document.getElementById('splash') || window.game?.stage.overlay.children.some(({ visible }) => visible);
  return scene?.state === RUNNING && scene.name.includes(name) && !isCovered;
}

/** Runs in the page. */
function placeOnPage(name: string): { x: number; y: number } {
  const { stage, renderer } = window.game;
  const { x, y } = stage.getChildByLabel(name, true)!.getGlobalPosition();
  const { left, top, height } = renderer.canvas.getBoundingClientRect();
  const scale = height / renderer.canvas.height;
  return { x: left + x * scale, y: top + y * scale };
}
