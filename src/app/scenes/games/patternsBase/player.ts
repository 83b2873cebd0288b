import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { randomOf } from '#engine/utils/random';
import type { Variant } from './variant.ts';

/** A character of a pattern game. Its origin is between its eyes, so that the eyes of tall and small characters are at the same height. */
export class Player extends Pers {
  constructor(
    kind: PersType,
    parent: Container,
    protected readonly variant: Variant,
  ) {
    super(kind, 0, parent, { autoUpdate: false, lookAtCursor: true });
    this.setPivotToBone('EYES_PIVOT');
  }

  playIdle(): void {
    this.playAnimation(randomOf(this.variant.animations.idle)!);
  }
  playHappy(): void {
    this.playAnimation(randomOf(this.variant.animations.happy)!);
  }
}
