import { Container, type DestroyOptions } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { Scope } from '#engine/scene/scope';
import { destroyChildren } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';

/**
 * What food characters and animal friends have in common: a skeleton that acts and speaks, and eyes for the child's finger. A
 * character ends with the scene in which it was made, wherever it stands by then.
 */
export abstract class Character extends Container {
  /** What this character has started. */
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

  /** The figure then stands, turns and grows about the place where the bone rests. */
  setPivotToBone(name: string): void {
    const { x, y } = this.animation.getBoneDataPos(name);
    this.animation.pivot.set(x, -y);
  }

  /** Calls `look` with every point that a finger or the tutorial hand touches, while the character is to be seen on the stage. */
  protected watchFingers(look: (point: Point) => void): void {
    const see = (point: Point) => this.parent && this.visible && look(point);
    this.scope.on('input.click', see);
    this.scope.on('input.hold', see);
    this.scope.on('helperHand.position', see);
  }

  /** The same; so long after the last point, `look` is called without one. */
  protected glanceAtFingers(resetMs: number, look: (point?: Point) => void): void {
    const back = this.scope.ticker().on('end', () => look());
    this.watchFingers((point) => {
      look(point);
      back.start(resetMs);
    });
  }

  /** Once the skeleton completes its next animation, whichever that is, a play that does not loop has ended and the figure rests. */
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
