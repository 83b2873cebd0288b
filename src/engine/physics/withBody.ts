import type { Body } from 'matter-js';
import { type Container, type DestroyOptions, type Matrix, ObservablePoint, type PointData } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Puppet } from './world.ts';

type DisplayClass = abstract new (...args: any[]) => Container;

/** Minimum scale of a body. A body with a scale of 0 could not be enlarged again. */
const SMALLEST = 0.01;
/** Returns the scale of a body for the given scale of its display object. */
export const solid = (scale: number): number => Math.max(Math.abs(scale), SMALLEST);

/**
 * Adds a rigid body to a display object. Moving, rotating or scaling the object does the same to the body. This module does not
 * import the physics library, so classes that only sometimes have a body can use it.
 */
export function withBody<Base extends DisplayClass>(base: Base) {
  abstract class WithBody extends base implements Puppet {
    private bodyOrNone?: Body;
    /** Scale of the display object that corresponds to the current size of the body. */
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
    /** Sets the rotation of the object to this angle. Rotates the body by the same angle, but starting from its current rotation. */
    override set rotation(angle: number) {
      super.rotation = angle;
      if (this.bodyOrNone && !this.leaveBody) Game.physics.turn(this.bodyOrNone, angle);
    }

    /** Scales the object and its body. `scale.set` calls this method. Setting only `scale.x` or `scale.y` does not change the body. */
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

    /** Called when the object is moved to another parent but keeps its place on screen. The body stays where it is. */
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
