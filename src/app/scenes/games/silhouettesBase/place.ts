import type { Container, Sprite } from 'pixi.js';
import { Excited, type PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { paintShadow } from '#kit/cast/shadow';
import { EMPTY_ALPHA } from './config.ts';
import type { Variant } from './variant.ts';

/** The character that belongs to a place, and where the place is in the machine. */
export interface PlaceData extends Pick<Variant, 'correct' | 'empty'> {
  kind: PersType;
  /** 0 is small, 1 medium and 2 big. */
  size: number;
  /** Maximum width and height of the character, which is scaled to fit. */
  box: { w: number; h: number };
  at: Point;
  /** Layers of the machine, from back to front. */
  shadows: Container;
  guests: Container;
}

/** The place of one character in the machine. It shows the character's silhouette until the character stands there. */
export abstract class Place {
  protected readonly shadow: Sprite;
  private endGlow = () => {};

  constructor(
    protected readonly scope: Scope,
    readonly data: PlaceData,
  ) {
    this.shadow = data.shadows.addChild(paintShadow(data));
    this.shadow.position.copyFrom(data.at);
    this.shadow.tint = data.empty;
    this.shadow.alpha = EMPTY_ALPHA;
  }

  /** Position of this place on the screen. */
  get onStage(): Point {
    return this.data.guests.toGlobal(this.data.at);
  }

  /** Makes the silhouette glow, as a hint, until `rest` is called. */
  glow(): void {
    this.rest();
    const glow = this.startGlow();
    this.endGlow = this.scope.own(() => glow.stop());
  }
  protected abstract startGlow(): { stop(): void };

  rest(): void {
    this.endGlow();
    this.shadow.tint = this.data.empty;
  }

  /** Moves the character in front of its silhouette, where it stays. */
  async take(guest: Pers): Promise<void> {
    const { at, guests, correct } = this.data;
    this.rest();
    Utils.changePivot(guest, { x: 0, y: 0 });
    const { x, y } = guest.parent!.toLocal(at, guests);
    await this.scope.move(guest, { x, y }, 100);
    this.shadow.visible = false;
    this.scope.restart(correct);
    guests.addChild(guest);
    guest.position.copyFrom(at);
    guest.playAnimation(Excited);
  }
}
