import {
  Emitter,
  type EmitterConfigV1,
  type EmitterConfigV2,
  type EmitterConfigV3,
  type Particle,
  upgradeConfig,
} from '@barvynkoa/particle-emitter';
import { Container, type DestroyOptions, type Texture } from 'pixi.js';
import { Game } from '../game/index.ts';
import { DB } from './draftNode.ts';
import { registerNodes } from './nodes.ts';

export type EmitterConfig = EmitterConfigV1 | EmitterConfigV2 | EmitterConfigV3;
type ParticleKind = new (emitter: Emitter) => Particle;

declare module './draftNode.ts' {
  interface DraftNodes {
    [DB.EMITTER]: { name?: string; particleImages: readonly Texture[]; config: EmitterConfig; particleConstructor?: ParticleKind };
  }
}

registerNodes({
  [DB.EMITTER]({ name, particleImages, config, particleConstructor }) {
    const container = new EmitterContainer(particleImages, config);
    if (particleConstructor) useKind(container.emitter, particleConstructor);
    if (name) container.label = name;
    return container;
  },
});

/**
 * A container with a particle emitter. Set `emitter.emit` to true to start the emitter. It is updated in each frame, and destroyed with the
 * container.
 */
export class EmitterContainer extends Container {
  private static readonly flying = new Set<EmitterContainer>();
  readonly emitter: Emitter;

  constructor(particleImages: readonly Texture[], config: EmitterConfig) {
    super({ interactiveChildren: false });
    this.emitter = new Emitter(this, withImages(config, particleImages));
    if (EmitterContainer.flying.size === 0) Game.time.on('update', EmitterContainer.update);
    EmitterContainer.flying.add(this);
  }

  override destroy(options?: DestroyOptions): void {
    if (this.land()) this.contained(() => this.emitter.destroy());
    super.destroy(options);
  }

  /** Stops the updates. Returns whether the emitter was being updated. */
  private land(): boolean {
    const wasFlying = EmitterContainer.flying.delete(this);
    if (wasFlying && EmitterContainer.flying.size === 0) Game.time.off('update', EmitterContainer.update);
    return wasFlying;
  }

  /** Runs a step of the emitter. If it fails, the emitter and its particles are removed, so that other emitters continue. */
  private contained(step: () => void): void {
    try {
      step();
    } catch (error) {
      console.error(`The emitter "${this.label}" failed:`, error);
      this.land();
      this.removeChildren();
    }
  }

  private static update(frameTime: number): void {
    for (const container of EmitterContainer.flying) container.contained(() => container.emitter.update(frameTime / 1000));
  }
}

/**
 * Makes the emitter use particles of the class `Kind`. An emitter takes particles from its pool, and creates plain ones only if the pool is empty. So
 * this function makes the pool supply a new particle of this class whenever it is empty.
 */
function useKind(emitter: Emitter, Kind: ParticleKind): void {
  let first: Particle | null = null;
  Object.defineProperty(emitter, '_poolFirst', { get: () => (first ??= new Kind(emitter)), set: (particle) => (first = particle) });
}

/** Converts the config to the current format, switches the emitter off, and replaces the textures. */
function withImages(config: EmitterConfig, textures: readonly Texture[]): EmitterConfigV3 {
  const { behaviors, ...rest } = upgradeConfig(config, textures);
  const others = behaviors.filter(({ type }) => !type.startsWith('texture'));
  return { ...rest, emit: false, autoUpdate: false, behaviors: [...others, { type: 'textureRandom', config: { textures } }] };
}
