import type { Container } from 'pixi.js';
import { Unhappy } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { clamp } from '#kit/geometry';
import { fly } from '#kit/motion/fly';
import { stopNear } from '#kit/touch/arrival';
import type { Place } from './place.ts';

/** Distance from its place in the machine at which a dragged character snaps into it, in pixels. */
const REACH = 60;

const [SMALL, BIG] = [2, 4];
/**
 * What small, medium and big characters collide with. Small ones stand in front of big ones, because they would get stuck between them and seem to
 * hang in the air.
 */
const COLLISIONS = [{ category: SMALL, mask: ~BIG }, {}, { category: BIG, mask: ~SMALL }];

/** A character that stands in the basket, and never falls over, until a finger carries it close to its place in the machine. It then emits "there". */
export class Passenger extends Pers {
  constructor(
    readonly place: Place,
    drop: Container,
    stage: Container,
  ) {
    const { kind, size, box } = place.data;
    const input = { drag: { container: stage, scale: 1.2 } };
    super(
      kind,
      size,
      drop,
      { autoUpdate: false, lookAtCursor: true, input },
      { friction: 0.5, inertia: Number.POSITIVE_INFINITY, collisionFilter: COLLISIONS[size] },
    );
    Utils.resize(this, box.w, box.h);
    // Resizing has given the body a finite inertia. A new body has the given one.
    this.enablePhysics({ useOffset: false });
    this.on('drag.down', () => this.saySizeName(size));
    stopNear(this, REACH, () => this.goal);
  }

  /** Position that the character has on the screen when it stands in its place in the machine. */
  get goal(): Point {
    const { x, y } = this.place.onStage;
    return { x, y: y + this.pivot.y * Utils.getWorldScale(this).y };
  }

  /** Lets the character complain, fly back to the point from which it fell into the basket at the start, and fall from there again. */
  async flyBack(): Promise<void> {
    this.place.rest();
    this.disableDrag();
    this.disablePhysics();
    this.rotation = 0;
    this.playAnimation(Unhappy);
    const drop = { x: 0, y: 0 };
    const ms = clamp(Utils.vec2.distance(this, drop), 300, 1000);
    await fly(this.scope, this, drop, { height: 200, over: 0, ms, easing: Easing.inQuad });
    this.enablePhysics({ useOffset: false });
    this.enableDrag();
  }
}
