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

/** A handcart. An animal friend pushes it on to the screen and off again, and waits next to it in between. */
export class Handcart extends Cart<Nodes> {
  friend!: Friend;
  /** The characters jump in an arc around the star. */
  protected override readonly aside = 160;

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

  /** Plays the animation of the rolling or the standing cart. The cart has two pictures: one behind the characters, and one in front of them. */
  protected showRolling(isRolling: boolean): void {
    const state = isRolling ? 'movement' : 'idle';
    this.nodes.wheelbarrowAnimBack.play(`wheelbarrow_${state}_back`, true);
    this.nodes.wheelbarrowAnimFront.play(`wheelbarrow_${state}_front`, true);
    if (isRolling) {
      // Stops the friend's previous animation. Otherwise, the walk would stop when that animation ends.
      this.friend.getAnimation().stop(0, true);
      this.friend.play(FriendAnimation.WalkLCart, true);
    } else this.friend.stop();
  }

  protected seat(i: number): SlotContainer {
    return this.nodes.wheelbarrowAnimBack.getSlot(`pers_position_${i}`);
  }
}
