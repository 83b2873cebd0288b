import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import type { Point } from '#engine/utils/busEvents';
import { emblem } from '#kit/cast/figures';
import { seat } from '#kit/cast/slots';
import { LABEL_SIZE, seats } from './config.ts';

/** A flying saucer that shows on its label whom it wants, and has a seat for each of them. */
export class Saucer {
  readonly cabin: Container;
  private readonly freeSeats = [...seats];

  constructor(
    readonly skeleton: Spine,
    readonly kind: PersType,
  ) {
    this.cabin = skeleton.getSlot('BODY_mesh');
    skeleton.eventMode = 'none';
    seat(emblem(kind, LABEL_SIZE), skeleton.getSlot('ETIKETKA'));
  }

  /** The next one, for somebody who sets off now. */
  reserveSeat(): Point {
    return this.freeSeats.shift()!;
  }
}
