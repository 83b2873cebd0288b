import { Container, Graphics, Rectangle, type Texture } from 'pixi.js';
import { cdp, page } from 'vitest/browser';
import { Game, type Stage } from '../src/engine/game/index.ts';
import { createRenderer, Renderer } from '../src/engine/game/renderer.ts';
import { Cache } from '../src/engine/network/cache.ts';
import { measureScreen, viewportFor } from '../src/engine/platform/screen.ts';
import { Time } from '../src/engine/time.ts';
import { Broadcast } from '../src/engine/utils/broadcast.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { TweenManager } from '../src/engine/utils/tween.ts';

/** Scale at which the page shows the canvas. */
const SCALE = 0.5;

/**
 * Sets up a page for tests that do not need the whole app. It gets a canvas that receives real touches, and the parts of the engine without which
 * display objects do not work.
 */
export async function openStage(): Promise<void> {
  await page.viewport(1920 * SCALE, 1080 * SCALE);
  await cdp().send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 5 });
  const canvas = document.body.appendChild(document.createElement('canvas'));
  canvas.style.cssText = 'position: absolute; transform: translateX(-50%)';
  for (const type of ['touchstart', 'touchmove']) canvas.addEventListener(type, (event) => event.preventDefault(), { passive: false });
  const viewport = viewportFor(await measureScreen());
  Object.assign(Game, {
    config: { viewport, scene: { x: 0, y: 0, width: viewport.width, height: viewport.height } },
    broadcast: new Broadcast(),
    time: new Time(),
    tween: new TweenManager(),
    cache: new Cache(),
    stage: new Container({ label: 'stage' }) as Stage,
    renderer: new Renderer(viewport, await createRenderer(canvas, viewport)),
  });
  Game.renderer.enable();
}

/** Adds a picture with a single colour to the cache. */
export function addPicture(key: string, width: number, height: number, color = 0xff0000): Texture {
  const texture = Game.renderer.renderer.generateTexture(new Graphics().rect(0, 0, width, height).fill(color));
  Game.cache.addTexture(key, texture);
  return texture;
}

async function touch(type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...points: Point[]): Promise<void> {
  Game.renderer.render(Game.stage);
  const touchPoints = points.map(({ x, y }, id) => ({ id, x: x * SCALE, y: y * SCALE }));
  await cdp().send('Input.dispatchTouchEvent', { type, touchPoints });
}

/** Puts one finger on each point. Later calls of `move` must list the fingers in the same order. */
export const press = (...at: Point[]): Promise<void> => touch('touchStart', ...at);
export const move = (...to: Point[]): Promise<void> => touch('touchMove', ...to);
export const lift = (): Promise<void> => touch('touchEnd');
/** Cancels all touches, as the system does for an incoming call. */
export const cancel = (): Promise<void> => touch('touchCancel');

export async function tap(at: Point): Promise<void> {
  await press(at);
  await lift();
}

export async function click({ x, y }: Point): Promise<void> {
  Game.renderer.render(Game.stage);
  const at = { x: x * SCALE, y: y * SCALE, button: 'left', clickCount: 1 } as const;
  for (const type of ['mouseMoved', 'mousePressed', 'mouseReleased'] as const)
    await cdp().send('Input.dispatchMouseEvent', { type, ...at });
}

/** Returns red, green, blue and alpha of one pixel of an object. The colours are multiplied by alpha. */
export function pixelOf(target: Container, x: number, y: number): number[] {
  const { pixels } = Game.renderer.renderer.extract.pixels({ target, frame: new Rectangle(x, y, 1, 1), resolution: 1 });
  return [...pixels];
}
