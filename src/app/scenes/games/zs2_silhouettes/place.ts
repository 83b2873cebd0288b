import type { Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs2PersConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { paintShadow } from '#kit/shadow';
import type { Passenger } from './passenger';

const DARK = 0x000000;
const GLOW = 0x008607;
const GLOW_MS = 2000;

/** Who stands there, and where it is in the machine. */
export interface PlaceData {
  kind: PersType;
  /** 0 is small, 1 medium and 2 big. */
  size: number;
  /** Into what a character of that size fits. */
  box: { w: number; h: number };
  at: Point;
}

/** The machine's layers, one upon the other. */
export interface Layers {
  shadows: Container;
  guests: Container;
}

/** Where one character belongs in the machine: its dark shape, until it stands there itself. */
export class Place {
  private readonly shadow: Sprite;
  private endGlow = () => {};

  constructor(
    private readonly scope: Scope,
    private readonly layers: Layers,
    readonly data: PlaceData,
  ) {
    this.shadow = layers.shadows.addChild(paintShadow(data));
    this.shadow.position.copyFrom(data.at);
    this.shadow.tint = DARK;
    this.shadow.alpha = 0.42;
    void this.popUp();
  }

  private async popUp(): Promise<void> {
    const { scale } = this.shadow;
    scale.set(0);
    await this.scope.wait(500 + Math.random() * 1000);
    this.scope.play('system_single_click');
    await this.scope.move(scale, { x: 1, y: 1 }, 100, Easing.inOutSine);
  }

  /** Where its guest stands, seen from the stage. */
  get onStage(): Point {
    return this.layers.guests.toGlobal(this.data.at);
  }

  /** The shadow pulses until it is told to rest. */
  glow(): void {
    this.rest();
    const pulse = Utils.colorYoyo(DARK, GLOW, GLOW_MS, (color) => (this.shadow.tint = color));
    this.endGlow = this.scope.own(() => pulse.stop());
  }
  rest(): void {
    this.endGlow();
  }

  /** The character steps before its shadow, and stays. */
  async take(passenger: Passenger): Promise<void> {
    const { scope, layers } = this;
    const { at } = this.data;
    this.rest();
    Utils.changePivot(passenger, { x: 0, y: 0 });
    const { x, y } = passenger.parent!.toLocal(at, layers.guests);
    await scope.move(passenger, { x, y }, 100);
    this.shadow.visible = false;
    scope.restart('system_correct_short');
    layers.guests.addChild(passenger);
    passenger.position.copyFrom(at);
    passenger.playAnimation(PersAnimation.Excited);
  }
}
