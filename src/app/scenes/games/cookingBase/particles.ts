/** Effects with flour and smoke. A game's `art.ts` gets their pictures and configurations from `scenery/baking.ts`. */

import { type Container, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { Utils } from '#engine/utils/utils';
import { addEmitter, emitFor, type Particles } from '#kit/motion/particles';

/** Largest distance that flour flies. */
const FLOUR_REACH = 560;
/** Pixels per unit of the picture of settled flour. Flour is so soft that it needs no more. */
const DENSITY = 0.7;

/** Scatters flour from the layer's origin, and removes any earlier flour. Resolves after `ms`, when a still picture replaces the particles. */
export async function strewFlour(scope: Scope, layer: Container, flour: Particles, ms: number, maxParticles?: number): Promise<void> {
  Utils.cleanup(layer);
  const burst = addEmitter(layer, flour);
  if (maxParticles) burst.emitter.maxParticles = maxParticles;
  burst.emitter.emit = true;
  await scope.wait(ms);
  const reach = DENSITY * FLOUR_REACH;
  burst.scale = DENSITY;
  const settled = ImageUtils.bakeTextureToSprite(layer, new Rectangle(-reach, -reach, 2 * reach, 2 * reach));
  burst.destroy();
  Object.assign(layer.addChild(settled), { anchor: 0.5, scale: 1 / DENSITY });
}

/** Lets smoke rise from these points of the layer for a while. */
export function smoke(scope: Scope, layer: Container, particles: Particles, spots: readonly Point[], ms: number): void {
  const plumes = spots.map((spot) => addEmitter(layer, particles, spot));
  emitFor(scope, plumes, ms);
}

/** Points at which a pizza smokes, relative to its centre. */
export const smokeSpots: readonly Point[] = [
  { x: -100, y: -280 },
  { x: 130, y: -280 },
  { x: -300, y: -150 },
  { x: -20, y: -20 },
  { x: 250, y: -60 },
  { x: -150, y: 280 },
  { x: 140, y: 280 },
];
