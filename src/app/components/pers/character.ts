import { Container, type DestroyOptions } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { Scope } from '#engine/scene/scope';
import { destroyChildren } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';

/**
 * Base class of food characters and animal friends. It plays the animations of a skeleton, speaks, and can look at fingers. It is
 * destroyed together with the scene in which it was created, even if it has been moved to another parent.
 */
export abstract class Character extends Container {
  /** Owns the timers, tweens, subscriptions and sounds of this character. */
  protected readonly scope = new Scope(Game.sceneManager.active?.scope.voice);
  protected readonly animation: Spine;

  constructor(skeletonKey: string, autoUpdate = true) {
    super();
    const skeleton = Game.cache.getSpine(skeletonKey);
    if (!skeleton) throw new Error(`Can't find asset by key: ${skeletonKey}`);
    this.animation = this.addChild(new Spine(skeleton, autoUpdate));

    const scene = Game.sceneManager.active?.scope;
    if (scene && !scene.ended) this.scope.own(scene.own(() => this.destroy()));
  }

  getAnimation(): Spine {
    return this.animation;
  }

  /** Places the pivot of the figure at a bone's position in the setup pose. The figure is then positioned, rotated and scaled around this point. */
  setPivotToBone(name: string): void {
    const { x, y } = this.animation.getBoneDataPos(name);
    this.animation.pivot.set(x, -y);
  }

  /** Calls `look` with every point that a finger or the tutorial hand touches, while the character is visible. */
  protected watchFingers(look: (point: Point) => void): void {
    const see = (point: Point) => this.parent && this.visible && look(point);
    this.scope.on('input.click', see);
    this.scope.on('input.hold', see);
    this.scope.on('helperHand.position', see);
  }

  /**
   * Calls `look` with every point that a finger or the tutorial hand touches. When there has been no new point for `resetMs` milliseconds, calls
   * `look` once without a point.
   */
  protected glanceAtFingers(resetMs: number, look: (point?: Point) => void): void {
    const back = this.scope.ticker().on('end', () => look());
    this.watchFingers((point) => {
      look(point);
      back.start(resetMs);
    });
  }

  /** When the current animation or its replacement ends, lets the figure rest unless `loop` is true, and calls `onComplete`. */
  protected whenComplete(loop: boolean, onComplete?: () => void): void {
    this.animation.once('complete', () => {
      if (!loop) this.rest();
      onComplete?.();
    });
  }

  protected rest(): void {
    this.animation.stop();
  }

  override destroy(options?: DestroyOptions): void {
    if (this.scope.ended) return;
    this.scope.end();
    destroyChildren(this);
    super.destroy(options);
  }
}
