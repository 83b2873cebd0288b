/*
 * Plays the steps from raw dough to baked cookies, each awaited before the next begins. Both waves
 * start the cookies one after another and wait for the slowest, so the tray comes in only when
 * every cookie has risen, and `bake` ends only when the last one is brown.
 */
import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Tween } from '#engine/utils/tween';
import { inAWave } from '#kit/motion/wave';
import { smoke } from '../cookingBase/particles.ts';
import { BAKED_SCALE, particlesOf, SOUNDS, WAVE_MS } from './config.ts';
import type { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';

const BROWN_MS = 2000;
const SMOKE_MS = 1200;
const PLUMES = [
  ['smokeSmall', { x: -50, y: -20 }],
  ['smokeBig', { x: 0, y: 0 }],
  ['smokeSmall', { x: 50, y: -20 }],
] as const;

/** The cookies rise out of the dough, a tray slides under them, and they turn brown while smoke rises. */
export async function bake(bakery: Bakery, cookies: readonly Cookie[]): Promise<void> {
  const { scope, nodes, variant } = bakery;
  const { dough, tray } = nodes;

  let fading: Tween | undefined;
  await inAWave(scope, cookies, WAVE_MS, async (cookie) => {
    if (cookie.holes) void scope.move(cookie.holes, { alpha: 0.5 }, 600);
    await scope.move(cookie.crust, { alpha: 0.15 }, 600);
    cookie.look('raw');
    // Every cookie restarts the fade of the one shared dough. Stopping the previous tween first
    // keeps two of them from changing the same alpha, and the last cookie's tween completes the
    // fade.
    fading?.stop();
    if (variant.doughFades) fading = scope.tween(dough).to({ alpha: 0 }, 600).start();
    await scope.move(cookie.crust, { alpha: 0 }, 400);
    await scope.move(cookie.scale, { x: 1.1, y: 1.1 }, 400);
  });

  scope.play(SOUNDS.slide);
  Object.assign(tray, { visible: true, x: ScreenUtils.centerX + tray.width / 2 + 200, y: variant.trayY });
  await scope.move(tray, { x: 0 }, 500, Easing.easeInOutBack);
  // Hidden only now that the tray is in place, which also covers variants whose dough does not
  // fade.
  dough.visible = false;

  scope.play(SOUNDS.baking);
  for (const fumes of await inAWave(scope, cookies, WAVE_MS, (cookie) => brown(bakery, cookie))) fumes.destroy({ children: true });
}

/** Bakes one cookie. Returns the container with the rest of its smoke, which the caller has to destroy. */
async function brown({ scope, variant }: Bakery, cookie: Cookie): Promise<Container> {
  await scope.move(cookie.scale, { x: BAKED_SCALE, y: BAKED_SCALE }, 400);
  const fumes = cookie.addChild(new Container());
  for (const [name, spot] of PLUMES) smoke(scope, fumes, particlesOf(variant, name), [spot], SMOKE_MS);
  await scope.move(cookie.crust, { alpha: 1 }, BROWN_MS);
  // The opaque crust already shows the 'fry' picture, so handing that picture over to the cookie's
  // own image causes no visible jump.
  cookie.crust.visible = false;
  cookie.look('fry');
  return fumes;
}
