import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import { Carry } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { wriggle } from '#kit/touch/held';
import { config } from './config.ts';
import { Player } from './player.ts';
import type { Variant } from './variant.ts';

interface Rules {
  /** Parent of the character while it is carried. */
  layer: Container;
  mayTake(): boolean;
  /** Whether the character is accepted at this point. An accepted character leaves the finger and emits "there". */
  isWanted(finger: Point): boolean;
  onTake(): void;
  onDrop(finger: Point): void;
}

/** One of the characters that the child can carry to the question mark. When it is released elsewhere, it turns a somersault and hops back. */
export class Choice extends Player {
  declare protected carry: Carry;

  constructor(kind: PersType, home: Container, variant: Variant, rules: Rules) {
    super(kind, home, variant);
    const { normal, held } = variant.scale;
    const { leastMs, height } = config.wayBack;
    this.scale.set(normal);
    this.visible = false;
    this.carry = new Carry(this.scope, this, {
      layer: rules.layer,
      grip: { x: 0, y: 0 },
      grow: held / normal,
      growMs: config.growMs,
      back: { ms: (distance) => Math.max(leastMs, distance), easing: Easing.inQuad, height },
      mayTake: rules.mayTake,
      snaps: (_, finger) => rules.isWanted(finger),
      onTake: (held) => {
        wriggle(held, this);
        rules.onTake();
      },
      onPlace: () => this.emit('there'),
      onDrop: (_, finger) => {
        void this.scope.move(this, { angle: 360 }, config.spinMs);
        rules.onDrop(finger);
      },
      onHome: () => this.playAnimation(variant.animations.blink),
    });
    this.carry.enabled = false;
  }

  get isHome(): boolean {
    return this.carry.isHome;
  }

  override playIdle(): void {
    if (this.visible && !this.dragInProgress) super.playIdle();
  }

  /** Makes the character rise out of its crate. The child can pick it up from then on. */
  async rise(): Promise<void> {
    this.visible = true;
    this.scale.set(0);
    this.y = config.rise;
    await this.moveTo(0, this.variant.scale.normal, randomInt(250, 700));
    this.playIdle();
    this.carry.enabled = true;
  }

  async sink(): Promise<void> {
    await this.scope.wait(randomInt(200, 700));
    await this.moveTo(config.rise, 0, randomInt(200, 250));
    this.visible = false;
  }

  private moveTo(y: number, size: number, ms: number): Promise<unknown> {
    const { scope } = this;
    return Promise.all([scope.move(this, { y }, ms, Easing.easeInOutBack), scope.move(this.scale, { x: size, y: size }, ms)]);
  }
}
