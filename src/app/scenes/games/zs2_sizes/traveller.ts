import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { stopNear } from '#kit/touch/arrival';
import type { Heli } from '../sizesBase/heli.ts';
import { Passenger } from '../sizesBase/passenger.ts';

/** A passenger that the child can carry, after holding a finger on it for a moment. The passenger then stands on the finger. */
export class Traveller extends Passenger {
  private readonly wayBack = this.scope.tween<Point>(this);

  constructor(kind: PersType, heli: Heli, stage: Container) {
    super(kind, heli, { drag: { container: stage, scale: 1.25 } });
    this.on('drag.down', () => {
      this.wayBack.stop();
      this.onLift();
    });
    stopNear(this, heli.reach, () => heli.doorFor(this));
  }

  settle({ x, y }: Point): void {
    this.position.set(x, y);
    this.on('drag.up', () => {
      this.grumble();
      this.wayBack.to({ x, y }, Utils.vec2.distance(this, { x, y })).start();
    });
  }

  /** Position to which the child has to bring the character. The character's eyes are then at the middle seat of its helicopter. */
  get goal(): Point {
    return Utils.vec2.subtract(this.heli.seats.middle, this.getEyesPosition());
  }
}
