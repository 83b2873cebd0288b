import { Graphics } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Point } from '../utils/busEvents.ts';
import { withBody } from './withBody.ts';
import { type BodyOptions, Physics } from './world.ts';

export interface Fill {
  color: number;
  alpha?: number;
}

/** A filled rectangle with its origin in the centre, and with a body of the same size. */
export class PhysicsBlock extends withBody(Graphics) {
  constructor({ x, y }: Point, fill: Fill, options?: BodyOptions) {
    super();
    this.rect(-x / 2, -y / 2, x, y).fill(fill);
    Game.physics.addBody(
      this,
      Physics.make((given) => Physics.Bodies.rectangle(0, 0, x, y, given), options),
    );
  }
}

/** A filled circle with its origin in the centre, and with a body of the same size. */
export class PhysicsCircle extends withBody(Graphics) {
  constructor(radius: number, fill: Fill, options?: BodyOptions) {
    super();
    this.circle(0, 0, radius).fill(fill);
    Game.physics.addBody(
      this,
      Physics.make((given) => Physics.Bodies.circle(0, 0, radius, given), options),
    );
  }
}
