import { Container, type ContainerChild, type DestroyOptions, type ObservablePoint } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Puppet } from './world.ts';

const hasBody = (object: Container): object is Puppet => !!(object as Puppet).body;

/**
 * A container that moves the bodies inside it, for example the floor, walls and load of a cart. It cannot be scaled or rotated, because the bodies
 * would not follow.
 */
export class PhysicsContainer extends Container {
  /** Display objects whose bodies move with the container. */
  readonly attachments = new Set<Puppet>();
  private puppetRotation?: number;

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    this.collect(children);
    return super.addChild(...children);
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    this.collect([child]);
    return super.addChildAt(child, index);
  }

  /** Adds all current descendants that have a body to `attachments`. */
  syncChildrenBodies(parent: Container = this): void {
    this.collect(parent.children);
    for (const child of parent.children) this.syncChildrenBodies(child);
  }

  private collect(objects: readonly Container[]): void {
    for (const object of objects) if (hasBody(object)) this.attachments.add(object);
  }

  setStatic(isStatic: boolean): void {
    for (const attachment of this.attachments) Game.physics.setStatic(attachment, isStatic);
  }

  /** Moves the container but not its bodies. */
  setPuppetPosition(x: number, y: number): void {
    this._position._x = x;
    this._position._y = y;
    super._onUpdate(this._position);
  }
  setPuppetRotation(angle: number): void {
    this.puppetRotation = angle;
    this.rotation = angle;
  }

  override _onUpdate(point?: ObservablePoint): void {
    this.rotation = this.puppetRotation ?? 0;
    this._scale._x = this._scale._y = 1;
    super._onUpdate(point);
    if (!point || point !== this._position) return;
    for (const { body, destroyed } of this.attachments) if (body && !destroyed) Game.physics.syncPosition(body);
  }

  override destroy(options: DestroyOptions = { children: true }): void {
    if (Game.physics.engine) for (const attachment of this.attachments) Game.physics.removeBody(attachment);
    this.attachments.clear();
    super.destroy(options);
  }
}
