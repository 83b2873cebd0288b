/*
 * Fits the shared counting game with this kitchen: preloading casts the animals, each round takes
 * one, and arrival and feeding switch the zone where taps count.
 */
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import { castFriends } from '#kit/cast/friends';
import { ROUNDS } from '../countingBase/config.ts';
import { CountingBase } from '../countingBase/countingBase.ts';
import { Animal } from './animal.ts';
import { variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** Three animals come to a fridge one after the other, and the child feeds them. */
export default class ZS2Counting extends CountingBase<Animal, Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  /**
   * The guest is looked up at the tap, so the handler names whichever animal is present then.
   */
  protected readonly draft = (onNumber: () => void) => draft(onNumber, () => this.guest.sayName());
  private friends!: readonly FriendType[];

  /**
   * Has to run before `guestOf`, which indexes this list by round, from 0 to `ROUNDS` - 1.
   */
  override preload(): void {
    super.preload();
    this.friends = castFriends(this.loader, ROUNDS, Object.values(FriendTypes).map(FriendHelper.closeUp));
  }

  protected guestOf(round: number): Animal {
    return new Animal(this.friends[round]!, this.content.friendContainer);
  }

  /**
   * The draft hides the zone, so an animal can't be tapped while it is still walking in.
   */
  protected onArrived(): void {
    this.content.friendClickZone.visible = true;
  }

  protected onFed(): void {
    this.content.friendClickZone.visible = false;
  }
}
