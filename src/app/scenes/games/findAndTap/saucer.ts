import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { seat } from '#kit/cast/slots';
import { LABEL_SIZE, seats } from './config';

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
    const label = new Pers(kind, 0, undefined, { autoUpdate: false });
    const { x, y, width, height } = label.getLocalBounds();
    Utils.resize(label, LABEL_SIZE, LABEL_SIZE);
    label.pivot.set(x + width / 2, y + height / 2);
    seat(label, skeleton.getSlot('ETIKETKA'));
  }

  /** The next one, for somebody who sets off now. */
  reserveSeat(): Point {
    return this.freeSeats.shift()!;
  }
}
