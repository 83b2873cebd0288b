import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { SlotContainer } from '#engine/animations/skeletonView';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { fly } from '#kit/motion/fly';
import { Loop } from '#kit/sound/loop';
import { cartWaits } from './config.ts';
import type { WeighingNodes } from './draft.ts';

/** A cart that arrives empty, waits in front of the balance, and leaves with all characters that have jumped in. */
export abstract class Cart<Nodes extends WeighingNodes = WeighingNodes> {
  protected riders: Pers[] = [];
  /** Distance to the right by which the characters jump off the pan, in pixels. */
  protected readonly aside: number = 0;
  private readonly wheels: Loop;

  constructor(
    protected readonly scope: Scope,
    protected readonly nodes: Nodes,
    sound: string,
  ) {
    this.wheels = new Loop(scope, sound);
  }

  abstract arrive(stage: number): Promise<void>;
  abstract leave(): Promise<void>;
  protected abstract seat(i: number): SlotContainer;
  protected abstract showRolling(isRolling: boolean): void;

  /** Makes all characters jump into the cart, each after its delay. In the cart, the physics engine moves them. */
  async load(perses: readonly Pers[], delays: readonly number[]): Promise<void> {
    this.riders = [];
    const seats = perses.length < 3 ? [1, 2] : [0, 1, 2, 3, 4];
    await Promise.all(perses.map((pers, i) => this.takeIn(pers, this.seat(seats[i]!), delays[i]!)));
  }

  private async takeIn(pers: Pers, seat: Container, delay: number): Promise<void> {
    const inside = this.nodes.wheelbarrowPersContainer;
    await this.scope.wait(delay);
    Utils.changeParent(pers, inside);
    Utils.changePivot(pers, pers.getCenter());
    const { x, y } = inside.toLocal(Utils.getWorldPosition(seat));
    await fly(this.scope, pers, { x, y }, { height: 200, above: 'start', over: this.aside / (x - pers.x || 1), ms: 500 });
    pers.physicsData = { friction: 1 };
    pers.enablePhysics();
    this.riders.push(pers);
  }

  /** Lets the cart roll in from the left of the screen to this x. */
  protected async rollIn(x: number): Promise<void> {
    this.nodes.wheelbarrowContainer.x = cartWaits.x;
    await this.scope.wait(cartWaits.ms);
    await this.roll(x, 2000);
  }

  /** Gives the characters time to come to rest, then turns off their physics for the ride. */
  protected async settle(): Promise<void> {
    await this.scope.wait(1000);
    for (const pers of this.riders) pers.disablePhysics();
  }

  protected async roll(x: number, ms: number): Promise<void> {
    this.showRolling(true);
    this.wheels.start(0);
    await this.scope.move(this.nodes.wheelbarrowContainer, { x }, ms);
    this.showRolling(false);
    this.wheels.stop(100);
  }
}
