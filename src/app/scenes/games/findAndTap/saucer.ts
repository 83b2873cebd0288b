import type { Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import type { Point } from '#engine/utils/busEvents';
import { emblem, fitted } from '#kit/cast/figures';
import { embossed, paintShadows } from '#kit/cast/shadow';
import { seat } from '#kit/cast/slots';
import { upright } from '#kit/motion/leap';
import { emptySeat, LABEL_SIZE, SEAT_SIZE, seats } from './config.ts';

interface Seat {
  at: Point;
  /** Silhouette on the seat, which is visible until a character sits there. */
  shadow: Sprite;
}

/** A flying saucer. Its label shows which kind it wants, and the silhouettes on its seats show how many characters are still missing. */
export class Saucer {
  readonly cabin: Container;
  /** Scale of a character in the cabin. */
  readonly scaleInside: number;
  private readonly seats: readonly Seat[];
  private reserved = 0;

  constructor(
    readonly skeleton: Spine,
    readonly kind: PersType,
    skin: string,
  ) {
    skeleton.setSkin(skin);
    this.cabin = skeleton.getSlot('BODY_mesh');
    skeleton.eventMode = 'none';
    seat(emblem(kind, LABEL_SIZE), skeleton.getSlot('ETIKETKA'));

    const model = fitted(kind, SEAT_SIZE, { isWatchful: false });
    const eyes = model.getEyesPosition();
    this.scaleInside = model.scale.x;
    model.destroy();
    const row = upright(skeleton.getSlot('seats'));
    this.seats = paintShadows({ kind, box: SEAT_SIZE }, seats.length, embossed).map((shadow, i) => {
      const at = seats[i]!;
      row.addChild(Object.assign(shadow, emptySeat, { x: at.x - eyes.x, y: -at.y - eyes.y }));
      return { at, shadow };
    });
  }

  /** Returns the next free seat, and reserves it for a character that is about to fly there. */
  reserveSeat(): Seat {
    return this.seats[this.reserved++]!;
  }
}
