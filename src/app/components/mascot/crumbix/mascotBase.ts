/*
 * Shows the animated skeleton of the mascot and connects its events to sounds and clicks.
 * `preload` must come first: it keeps the config that the other methods read and queues the files.
 * Once they are loaded, `create` builds the skeleton, on which the methods for playing and
 * stopping depend.
 */
import { Container, type DestroyOptions } from 'pixi.js';
import type { SkeletonEvent } from '#engine/animations/skeletonView';
import { Spine } from '#engine/animations/spine';
import { SoundState, type SoundTags } from '#engine/audioManager';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import { destroyChildren } from '#engine/utils/bakedTextures';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { MascotConfig } from './config.ts';

export function mascotSkeleton(key = 'mascot') {
  const skeleton = Game.cache.getSpine(key);
  if (!skeleton) throw new Error(`Can't find asset by key: ${key}`);
  return skeleton;
}

/** The mascot without its wardrobe. It plays animations and sounds, and emits "click" and "destroy". */
export class MascotBase extends Container {
  /**
   * Shared by all mascots, including those of subclasses, so the latest `preload` decides for all
   * of them.
   */
  static config?: MascotConfig;

  /** Skeleton of the mascot. It exists after `create` has been called. */
  anim!: Spine;
  /**
   * Passed along with each sound, so that `destroy` can clear the sounds of this mascot by the
   * same object.
   */
  protected readonly soundTags: SoundTags = {};

  /** Queues the mascot's files. The caller must start the loader. */
  static preload(config: MascotConfig, loader: Loader = Game.loader): void {
    MascotBase.config = config;
    for (const pack of config.packs ?? []) loader.addPack(pack);
    for (const { key, textures, json, atlas } of config.animations) loader.addSpine(key, textures, json, atlas);
    for (const { key, json, texture } of config.atlases) loader.addSpriteSheet(key, json, texture);
    for (const { key, path } of config.sounds) loader.addSound(key, path);
  }

  static subscribe(): void {}

  create(parent?: Container, { interactive = false }: { interactive?: boolean } = {}): void {
    const anim = new Spine(mascotSkeleton());
    anim.label = 'mascot';
    anim.scale.set(MascotBase.config?.originalScale ?? 1);
    if (interactive) anim.eventMode = 'static';
    anim.on('pointertap', (event) => this.emit('click', event));
    anim.on('event', (_entry, { data }: SkeletonEvent) => this.playSound(data.name));
    this.anim = this.addChild(anim);
    parent?.addChild(this);
  }

  show(): void {}

  play(name: string, loop = false): void {
    if (this.knows(name)) this.anim.play(name, loop);
  }

  /**
   * Checks every name before it plays anything, so one unknown name leaves the current animation
   * running. The first animation replaces the current one, and the others wait behind it on track
   * 0.
   */
  playQueue(names: readonly string[]): void {
    const [first, ...further] = names;
    if (first === undefined) console.error('Tracks must contain at least one element');
    else if (names.every((name) => this.knows(name))) {
      this.anim.play(first);
      for (const name of further) this.anim.addTrack(0, name);
    }
  }

  playShowcase(): void {
    this.position.set(ScreenUtils.toX(0.5), ScreenUtils.toY(0.8));
    this.playQueue(Object.values(MascotBase.config?.animationsMap ?? {}));
  }

  /** Plays a random sound for an event of the skeleton, if it has any. */
  playSound(eventName: string): void {
    const sounds = MascotBase.config?.soundsMap ?? {};
    // Looks only at the map's own keys, so an event named like an inherited member, such as
    // "toString", gives no sound.
    const key = Object.hasOwn(sounds, eventName) ? randomOf(sounds[eventName]!) : undefined;
    if (key && Game.cache.hasSound(key)) Game.audio.play(key, false, { soundState: SoundState.ForceRestart, tags: this.soundTags });
  }

  /** Stops all animations, and removes the listeners for taps and for the sounds of animations. */
  stop(): void {
    this.anim.stop(0, true);
    this.anim.spine.state.clearTracks();
  }

  reset(): void {
    // Removes the listeners on the mascot itself. Those on `anim` stay, so taps still emit "click"
    // for listeners added later.
    this.removeAllListeners();
    this.visible = true;
  }

  override destroy(options?: DestroyOptions): void {
    // A repeated call must not emit "destroy" again.
    if (this.destroyed) return;
    // Comes before `super.destroy`, which removes the listeners.
    this.emit('destroy');
    Game.audio.clearTags(this.soundTags);
    destroyChildren(this);
    super.destroy(options);
  }

  private knows(name: string): boolean {
    const known = this.anim.hasAnimation(name);
    if (!known) console.error(`Mascot has no animation: ${name}`);
    return known;
  }
}
