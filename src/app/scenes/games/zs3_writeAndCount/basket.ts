import { Container, Sprite } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { baskets, carrying } from './config.ts';

const { color, accent, blink, intervalMs } = baskets.shadow;

/** A basket for one character, with the silhouette of this character in it. */
export class Basket extends Container {
  /** `shadow` is the silhouette. It already has its final size, so only the rest of the basket is scaled by `scale`. */
  constructor(
    private readonly scope: Scope,
    private readonly shadow: Sprite,
    scale: number,
  ) {
    super({ scale, y: baskets.y });
    const half = (frame: string, y: number) => new Sprite({ texture: Game.cache.getTexture(frame), anchor: 0.5, y });
    Object.assign(shadow, { scale: 1 / scale, tint: color });
    this.addChild(half('Box_Back', -25), this.shadow, half('Box_Front', 0));
  }

  /** Lights up the silhouette while a character is carried, and makes it blink if this takes long. */
  call(held: Scope): void {
    const paint = (tint: number) => this.destroyed || (this.shadow.tint = tint);
    paint(accent);
    held.after(carrying.blinkAfterMs, () => {
      const blinking = Utils.colorYoyo(accent, blink, intervalMs, paint);
      held.own(() => blinking.stop());
    });
  }

  rest(): void {
    this.shadow.tint = color;
  }

  /** Moves a character into the basket. Resolves when the character sits in it. */
  async take(pers: Pers): Promise<void> {
    const { scope, shadow } = this;
    const { x, y } = pers.parent!.toLocal(Utils.getWorldPosition(this));
    const size = baskets.persScale * Utils.getWorldScale(this).x;
    shadow.visible = false;
    void glide(scope, pers, { scale: size }, carrying.shrinkMs);
    await scope.move(pers, { x, y }, carrying.flightMs);
    Utils.changeParent(pers, this);
    this.setChildIndex(pers, this.getChildIndex(shadow));
  }
}
