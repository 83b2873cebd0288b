import type { Container, Sprite } from 'pixi.js';
import { Excited, type PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { paintShadow } from '#kit/cast/shadow';
import { DARK } from './config.ts';
import type { Variant } from './variant.ts';

/** Who stands there, and where it is in the machine. */
export interface PlaceData extends Pick<Variant, 'shadowAlpha' | 'correct'> {
  kind: PersType;
  /** 0 is small, 1 medium and 2 big. */
  size: number;
  /** Into what a character of that size fits. */
  box: { w: number; h: number };
  at: Point;
  /** The machine's layers, one upon the other. */
  shadows: Container;
  guests: Container;
}

/** Where one character belongs in the machine: its dark shape, until it stands there itself. */
export abstract class Place {
  protected readonly shadow: Sprite;
  private endGlow = () => {};

  constructor(
    protected readonly scope: Scope,
    readonly data: PlaceData,
  ) {
    this.shadow = data.shadows.addChild(paintShadow(data));
    this.shadow.position.copyFrom(data.at);
    this.shadow.tint = DARK;
    this.shadow.alpha = data.shadowAlpha;
  }

  /** Where its guest stands, seen from the stage. */
  get onStage(): Point {
    return this.data.guests.toGlobal(this.data.at);
  }

  /** The shadow shows that it is the right one, until it is told to rest. */
  glow(): void {
    this.rest();
    const glow = this.startGlow();
    this.endGlow = this.scope.own(() => glow.stop());
  }
  protected abstract startGlow(): { stop(): void };

  rest(): void {
    this.endGlow();
    this.shadow.tint = DARK;
  }

  /** The character steps before its shadow, and stays. */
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
