import { Container, type ContainerChild, type DestroyOptions, type ObservablePoint } from 'pixi.js';
import { Game } from '../game';
import type { Puppet } from './world';

const hasBody = (object: Container): object is Puppet => !!(object as Puppet).body;

/** A group whose bodies move with it, such as a cart with its floor, walls and load. Bodies neither grow nor turn with it, so it does neither. */
export class PhysicsContainer extends Container {
  /** The display objects whose bodies belong to the group. */
  readonly attachments = new Set<Puppet>();

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    this.collect(children);
    return super.addChild(...children);
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    this.collect([child]);
    return super.addChildAt(child, index);
  }

  /** Takes in the bodies of all that it holds by now, at any depth. */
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

  override _onUpdate(point?: ObservablePoint): void {
    this.rotation = 0;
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
