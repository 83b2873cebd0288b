import { Container, Rectangle } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { fitted, showParts } from '#kit/cast/figures';
import { act } from '#kit/motion/act';
import { addEmitter } from '#kit/motion/particles';
import { spriteOf } from '#kit/nodes';
import { eyes, sparks } from './config.ts';
import { figure } from './measures.ts';

/** A character on a shelf of the fridge. In the dark only its eyes are visible, until a tap uncovers it. */
export class Hider extends Container {
  /** Whether only its eyes are visible. */
  isCovered = false;
  readonly pers: Pers;
  private readonly eyes = fitted(eyes.kind, { w: figure.w * eyes.scale, h: figure.h * eyes.scale });
  /**
   * Light and stars around the uncovered character. They have their own render group, so that the moving stars do not cause a rebuild of the whole
   * screen.
   */
  private readonly halo = new Container({ visible: false, isRenderGroup: true });
  private readonly item: Container;

  constructor(
    private readonly scope: Scope,
    readonly kind: PersType,
  ) {
    super({ eventMode: 'static', hitArea: new Rectangle(...figure.area), interactiveChildren: false });
    this.pers = fitted(kind, figure);
    this.item = new Container({ children: [this.halo, this.pers] });
    this.addChild(this.item, this.eyes);

    this.halo.addChild(spriteOf('matching_light_0', { y: -figure.middle, blendMode: 'add' }), spriteOf('matching_plate'));
    addEmitter(this.halo, sparks, { x: 0, y: -120 }).emitter.emit = true;

    showParts(this.eyes, eyes.hidden, false);
    Object.assign(this.eyes, { y: eyes.y, alpha: 0 });
  }

  /** Hides everything but the eyes. Called when the light in the fridge has gone off. */
  vanish(): void {
    this.item.alpha = 0;
    this.halo.visible = true;
    this.cover();
  }

  blink(): void {
    this.eyes.playAnimation(eyes.blink, false, () => this.eyes.resetEyesPosition(), false);
  }

  async uncover(): Promise<void> {
    this.isCovered = false;
    await this.scope.move(this.eyes, { alpha: 0 }, eyes.fadeMs);
    this.pers.resetEyesPosition();
    await this.scope.move(this.item, { alpha: 1 }, figure.fadeMs);
  }

  perform(animation: string): Promise<void> {
    return act(this.scope, this.pers, animation);
  }

  fade(): Promise<void> {
    return this.scope.move(this.item, { alpha: 0 }, figure.fadeMs);
  }

  cover(): void {
    this.isCovered = true;
    void this.scope.move(this.eyes, { alpha: 1 }, eyes.fadeMs);
  }
}
