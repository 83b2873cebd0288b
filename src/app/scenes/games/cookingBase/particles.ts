/** Flour, smoke and the like. `scenery/baking.ts` has their pictures and configurations for a game's `art.ts`. */
import { type Container, Rectangle } from 'pixi.js';
import { EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { Utils } from '#engine/utils/utils';

export interface Particles {
  picture: string;
  /** The key of the game's particle file, and the name of a configuration in it. */
  file: string;
  name: string;
}

/** No flour flies further. */
const FLOUR_REACH = 560;

/** An emitter at rest, which ends with its parent. */
export function addEmitter(parent: Container, { picture, file, name }: Particles): EmitterContainer {
  const configs = Game.cache.getJSON(file) as Record<string, ConstructorParameters<typeof EmitterContainer>[1]>;
  return parent.addChild(new EmitterContainer([Game.cache.getTexture(picture)!], configs[name]!));
}

/** Flour flies from the layer's origin, in place of any that lay there. Completes when it has settled into one still picture. */
export async function strewFlour(scope: Scope, layer: Container, flour: Particles, ms: number, maxParticles?: number): Promise<void> {
  Utils.cleanup(layer);
  const burst = addEmitter(layer, flour);
  if (maxParticles) burst.emitter.maxParticles = maxParticles;
  burst.emitter.emit = true;
  await scope.wait(ms);
  const settled = ImageUtils.bakeTextureToSprite(burst, new Rectangle(-FLOUR_REACH, -FLOUR_REACH, 2 * FLOUR_REACH, 2 * FLOUR_REACH));
  burst.destroy();
  layer.addChild(settled).anchor.set(0.5);
}

/** Smoke rises from these spots of the layer for a while; what is in the air by then fades by itself. */
export function smoke(scope: Scope, layer: Container, particles: Particles, spots: readonly Point[], ms: number): void {
  const plumes = spots.map((spot) => {
    const plume = addEmitter(layer, particles);
    plume.position.copyFrom(spot);
    plume.emitter.emit = true;
    return plume;
  });
  scope.after(ms, () => {
    for (const { emitter } of plumes) emitter.emit = false;
  });
}

/** Where a pizza smokes, from its middle. */
export const smokeSpots: readonly Point[] = [
  { x: -100, y: -280 },
  { x: 130, y: -280 },
  { x: -300, y: -150 },
  { x: -20, y: -20 },
  { x: 250, y: -60 },
  { x: -150, y: 280 },
  { x: 140, y: 280 },
];
