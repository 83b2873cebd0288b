import type { Body } from 'matter-js';
import { type Container, type DestroyOptions, type Matrix, ObservablePoint, type PointData } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Puppet } from './world.ts';

type DisplayClass = abstract new (...args: any[]) => Container;

/** A body never shrinks to nothing, or it could not grow again. */
const SMALLEST = 0.01;
/** The scale of a body whose picture has this scale. */
export const solid = (scale: number): number => Math.max(Math.abs(scale), SMALLEST);

/**
 * Ties a display object to its rigid body: moving, turning or scaling the one does the same to the other. It needs no physics
 * library itself, so things that only sometimes have a body can be built on it.
 */
export function withBody<Base extends DisplayClass>(base: Base) {
  abstract class WithBody extends base implements Puppet {
    private bodyOrNone?: Body;
    /** The scale of the picture at which the body has its present size. */
    private bodyScale = { x: 1, y: 1 };
    private leaveBody = false;

    constructor(...args: any[]) {
      super(...args);
      this._scale = new BodyScale(this, this.scale.x, this.scale.y);
    }

    get body(): Body | undefined {
      return this.bodyOrNone;
    }
    set body(body: Body | undefined) {
      this.bodyOrNone = body;
      this.bodyScale = { x: solid(this.scale.x), y: solid(this.scale.y) };
    }

    override _onUpdate(point?: ObservablePoint): void {
      super._onUpdate(point);
      if (point && point === this._position && this.bodyOrNone && !this.leaveBody) Game.physics.syncPosition(this.bodyOrNone);
    }

    override get rotation(): number {
      return super.rotation;
    }
    /** Turns the body by the angle, not to it. */
    override set rotation(angle: number) {
      super.rotation = angle;
      if (this.bodyOrNone && !this.leaveBody) Game.physics.turn(this.bodyOrNone, angle);
    }

    /** What `scale.set` does; writing the scale's x or y alone changes the picture and not the body. */
    setScale(x: number, y = x): void {
      this.scale.x = x;
      this.scale.y = y;
      const { bodyOrNone: body, bodyScale: from } = this;
      if (!body) return;
      const to = { x: solid(x), y: solid(y) };
      if (to.x !== from.x || to.y !== from.y) Game.physics.resize(body, to.x / from.x, to.y / from.y);
      this.bodyScale = to;
    }

    setPuppetPosition(x: number, y: number): void {
      this.leaveBody = true;
      this.position.set(x, y);
      this.leaveBody = false;
    }
    setPuppetRotation(angle: number): void {
      super.rotation = angle;
    }

    /** Under another parent the object stays where it was on the screen, and so does its body. */
    override setFromMatrix(matrix: Matrix): void {
      const { x, y } = this.scale;
      this.leaveBody = true;
      super.setFromMatrix(matrix);
      this.leaveBody = false;
      this.bodyScale.x *= solid(this.scale.x) / solid(x);
      this.bodyScale.y *= solid(this.scale.y) / solid(y);
    }

    override destroy(options?: DestroyOptions): void {
      if (this.destroyed) return;
      if (this.bodyOrNone && Game.physics.engine) Game.physics.removeBody(this);
      super.destroy(options);
    }
  }
  return WithBody;
}

class BodyScale extends ObservablePoint {
  constructor(
    private readonly owner: Container & { setScale(x: number, y: number): void },
    x: number,
    y: number,
  ) {
    super(owner, x, y);
  }
  override set(x = 0, y = x): this {
    this.owner.setScale(x, y);
    return this;
  }
  override copyFrom({ x, y }: PointData): this {
    return this.set(x, y);
  }
}
