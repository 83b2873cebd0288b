/*
 * Gives one skeleton a container of its own and plays its burst. The constructor picks the
 * skeleton and skin and starts the idle track. A caller then tests touches with `checkClickOnItem`
 * and starts the burst with `showBurningAnimation`. An event of the burst track calls `spark`,
 * which puts particle emitters next to the skeleton, and `destroy` removes them together with it.
 */
import { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import type { SoundTags } from '#engine/audioManager';
import { type EmitterConfig, EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import type { FanfareParams } from './fanfaresConfig.ts';

export interface FanfareItemOptions {
  /** Key of the skeleton. */
  key: string;
  idleTrack: string | false;
  fanfaresType: FanfareParams;
  soundTags: SoundTags;
  /** Name of the skin. An empty name stands for the default skin. */
  skinName: string;
  maxClickDistance: number;
}

/** A balloon, bubble or rocket that bursts when it is touched. */
export class FanfareItem {
  private readonly container = new Container({ interactiveChildren: false });
  private readonly animation: Spine;
  /**
   * Set when the burst starts and not reset afterwards, so an item that has burst still counts as
   * burning.
   */
  private burning = false;

  constructor(
    parent: Container,
    private readonly options: FanfareItemOptions,
  ) {
    const { key, idleTrack, skinName } = options;
    parent.addChild(this.container);
    // A game may have a skeleton with the same name.
    this.animation = this.container.addChild(new Spine(Game.cache.own.getSpine(key) ?? Game.cache.getSpine(key)!));
    if (skinName) this.animation.setSkin(skinName);
    if (idleTrack) this.animation.play(idleTrack, true);
  }

  get isBurning(): boolean {
    return this.burning;
  }
  getContainer(): Container {
    return this.container;
  }
  getAnimation(): Spine {
    return this.animation;
  }

  /**
   * Compares world positions and ignores the shape of the skeleton. The limit itself is outside:
   * with 100, a touch at a distance of 99.9 hits and one at 100 doesn't.
   */
  checkClickOnItem(point: Point): boolean {
    return Utils.vec2.distance(point, Utils.getWorldPosition(this.animation)) < this.options.maxClickDistance;
  }

  showBurningAnimation(track: string, eventName: string, whenDone?: () => void): void {
    const { fanfaresType, soundTags } = this.options;
    const { explosionSound, explosionSoundsCount } = fanfaresType;
    this.burning = true;
    // The sound names end in a number that starts at 0, so a count of 4 gives the endings 0 to 3.
    Game.audio.play(`${explosionSound}${randomInt(0, explosionSoundsCount - 1)}`, false, { tags: soundTags });
    this.animation.play(track);
    this.animation.on(eventName, () => this.spark());
    this.animation.once('complete', () => {
      whenDone?.();
      this.animation.stop(0, true);
      this.animation.visible = false;
    });
  }

  private spark(): void {
    const { emitters, emitterPos } = this.options.fanfaresType;
    const { cache } = Game;
    const configs = cache.getJSON<Record<string, EmitterConfig>>('particlesConfig')!;
    // The sparks are siblings of the skeleton, so they stay visible when the skeleton is hidden at
    // the end of the burst track.
    const sparks = this.container.addChild(new Container({ position: emitterPos }));
    for (const { emitterName, textures } of emitters) {
      const pictures = textures.map((name) => cache.getTexture(name)!);
      sparks.addChild(new EmitterContainer(pictures, configs[emitterName]!)).emitter.emit = true;
    }
  }

  destroy(): void {
    this.container.destroy({ children: true });
  }
}
