import type { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import type { SlotContainer } from '#engine/animations/skeletonView';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Companion } from '#kit/cast/companion';
import { Cart } from '../comparingBase/cart.ts';
import { cartLeaves, greetings, variant } from './config.ts';
import type { Nodes } from './draft.ts';

/** A cart that a friend pushes in and out. In between, the friend waits next to it. */
export class Handcart extends Cart<Nodes> {
  friend!: Friend;

  constructor(
    scope: Scope,
    nodes: Nodes,
    private readonly friends: readonly FriendType[],
  ) {
    super(scope, nodes, variant.sounds.wheels);
  }

  arrive(stage: number): Promise<void> {
    this.friend = new Companion(this.friends[stage]!, this.nodes.friendContainer, greetings);
    return this.rollIn(ScreenUtils.centerX);
  }

  async leave(): Promise<void> {
    await this.settle();
    for (const [i, pers] of this.riders.entries()) Utils.changeParent(pers, this.seat(i));
    await this.roll(ScreenUtils.toX() + cartLeaves.beyond, cartLeaves.ms);
    this.friend.destroy();
  }

  /**
   * Plays the animation of a rolling or a standing cart. One half of the cart's picture is behind the characters, and the other half in front of
   * them.
   */
  protected showRolling(isRolling: boolean): void {
    const state = isRolling ? 'movement' : 'idle';
    this.nodes.wheelbarrowAnimBack.play(`wheelbarrow_${state}_back`, true);
    this.nodes.wheelbarrowAnimFront.play(`wheelbarrow_${state}_front`, true);
    if (isRolling) {
      // Stops the friend's previous animation, because its end would also stop the walk.
      this.friend.getAnimation().stop(0, true);
      this.friend.play(FriendAnimation.WalkLCart, true);
    } else this.friend.stop();
  }

  protected seat(i: number): SlotContainer {
    return this.nodes.wheelbarrowAnimBack.getSlot(`pers_position_${i}`);
  }
}
