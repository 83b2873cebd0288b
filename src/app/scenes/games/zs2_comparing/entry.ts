/*
 * Fills the gaps that `ComparingBase` leaves open: the variant, the scene, the cart, the friend's
 * reaction and the hint. The friends are chosen during `preload` and handed to the cart later.
 */
import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { castFriends } from '#kit/cast/friends';
import { ComparingBase } from '../comparingBase/comparingBase.ts';
import { STAGES } from '../comparingBase/config.ts';
import { friends, HINT_MS, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Handcart } from './handcart.ts';

/**
 * The balance game in a hall. In each turn, a different friend brings the cart. The friend looks happy after a correct answer, and unhappy after a
 * wrong one.
 */
export default class Comparing extends ComparingBase<Handcart, Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  /**
   * Set in `preload` and not in the constructor, hence the `!`. `makeCart` reads it, so it must
   * run after `preload`.
   */
  private friends!: readonly FriendType[];

  override preload(): void {
    super.preload();
    // The argument `friends` is the full selection from `config.ts`; the field keeps only those
    // cast for this game.
    this.friends = castFriends(this.loader, STAGES, friends);
  }

  protected async makeCart(): Promise<Handcart> {
    return new Handcart(this.scope, this.content, this.friends);
  }

  protected override onWeighed(isLevel: boolean): void {
    this.cart.friend.play(isLevel ? FriendAnimation.Happy : FriendAnimation.NotHappy);
  }

  protected showCarrying(from: Point, to: Point, group: Container): void {
    // The hand's swipe is requested by a broadcast, so this class needs no reference to whatever
    // draws it.
    Game.broadcast.publish('helperHand.swipe', from, to, HINT_MS, group);
  }
}
