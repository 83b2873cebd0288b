import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import type { Pers } from '#components/pers/pers';
import type { SlotContainer } from '#engine/animations/skeletonView';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { fly } from '#kit/fly';
import { Loop } from '#kit/loop';
import { cartWay, greetings, sounds } from './config';
import type { Nodes } from './draft';

/** A friend pushes it in, waits beside it, and pushes it away with all who have jumped in. */
export class Cart {
  friend!: Friend;
  private riders: Pers[] = [];
  private readonly wheels: Loop;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    this.wheels = new Loop(scope, sounds.wheels);
  }

  async arrive(friend: FriendType): Promise<void> {
    const options = { autoUpdate: false, lookAtCursor: true, sayNameOnTap: true, idleAnimations: greetings };
    this.friend = new Friend(friend, 0, this.nodes.friendContainer, options);
    this.nodes.wheelbarrowContainer.x = cartWay.start;
    await this.scope.wait(500);
    await this.roll(ScreenUtils.centerX);
  }

  /** All jump in, each in its own time, and tumble about. */
  async load(perses: readonly Pers[]): Promise<void> {
    this.riders = [];
    const seats = perses.length < 3 ? [1, 2] : [0, 1, 2, 3, 4];
    await Promise.all(perses.map((pers, i) => this.takeIn(pers, this.seat(seats[i]!), 100 * (i + 1))));
  }

  private async takeIn(pers: Pers, seat: SlotContainer, latest: number): Promise<void> {
    const inside = this.nodes.wheelbarrowPersContainer;
    await this.scope.wait(Math.random() * latest);
    Utils.changeParent(pers, inside);
    Utils.changePivot(pers, pers.getCenter());
    const { x, y } = inside.toLocal(Utils.getWorldPosition(seat));
    await fly(this.scope, pers, { x, y }, { height: 200 + y - pers.y, ms: 500 });
    pers.physicsData = { friction: 1 };
    pers.enablePhysics();
    this.riders.push(pers);
  }

  /** Once they have settled, they are carried as they lie. */
  async leave(): Promise<void> {
    await this.scope.wait(1000);
    for (const [i, pers] of this.riders.entries()) {
      pers.disablePhysics();
      Utils.changeParent(pers, this.seat(i));
    }
    await this.roll(ScreenUtils.toX() + cartWay.beyond);
    this.friend.destroy();
  }

  private async roll(x: number): Promise<void> {
    // Whatever the friend was doing, its end must not stop the walk.
    this.friend.getAnimation().stop(0, true);
    this.friend.play(FriendAnimation.WalkLCart, true);
    this.look('movement');
    this.wheels.start(0);
    await this.scope.move(this.nodes.wheelbarrowContainer, { x }, cartWay.ms);
    this.look('idle');
    this.wheels.stop(100);
    this.friend.stop();
  }

  /** One half of the picture is behind the characters, the other before them. */
  private look(state: 'idle' | 'movement'): void {
    this.nodes.wheelbarrowAnimBack.play(`wheelbarrow_${state}_back`, true);
    this.nodes.wheelbarrowAnimFront.play(`wheelbarrow_${state}_front`, true);
  }

  private seat(i: number): SlotContainer {
    return this.nodes.wheelbarrowAnimBack.getSlot(`pers_position_${i}`);
  }
}
