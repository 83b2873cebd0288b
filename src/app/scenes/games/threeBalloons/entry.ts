import type { Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Easing } from '#engine/easing';
import { GameBase } from '#engine/gameBase';
import { Carry } from '#engine/touch/carry';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { castFriends } from '#kit/cast/friends';
import { Music } from '#kit/sound/loop';
import { notThisOne } from '#kit/sound/voices';
import { answerHints, hintDrag } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { BUNCH, FRIEND_HEIGHT, REACH, resources } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** A friend asks for three balloons, one after the other. The child brings them, and the friend flies away with the bunch. */
export default class ThreeBalloons extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private friendType!: FriendType;
  private friend!: Friend;
  /** Balloons that the friend does not have yet. The friend asks for the first one. */
  private wanted!: Sprite[];

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    notThisOne.preload(this.loader);
    this.friendType = castFriends(this.loader, 1)[0]!;
  }

  override async create(): Promise<void> {
    await super.create();
    const { red, yellow, blue, flight, wish } = this.build(draft()).content;
    this.friend = new Friend(this.friendType, 0, flight, { lookAtCursor: true, sayNameOnTap: true });
    Utils.resize(this.friend, 0, FRIEND_HEIGHT);
    this.wanted = shuffled([red, yellow, blue]);
    for (const balloon of this.wanted) this.letCarry(balloon);
    wish.on('pointertap', () => this.scope.answer(this.wanted[0]!.label));
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'music').start();
    answerHints(this.scope, () => hintDrag(this.wanted[0], this.friend, 1200));
    this.ask();
  }

  /**
   * Lets the child drag a balloon to the friend, who takes it if it is the wanted one and refuses any other. A balloon that is not taken returns to
   * its place by itself.
   */
  private letCarry(balloon: Sprite): void {
    const isGiven = () => isNear(balloon, this.friend, REACH);
    new Carry(this.scope, balloon, {
      fits: () => isGiven() && balloon === this.wanted[0],
      onPlace: () => void this.take(balloon),
      onDrop: () => isGiven() && this.refuse(),
    });
  }

  /** Shows the wanted balloon in the friend's thought bubble, and asks for it aloud. */
  private ask(): void {
    const [balloon] = this.wanted;
    const { thought, wish } = this.content;
    thought.visible = true;
    wish.texture = balloon!.texture;
    void this.scope.say(balloon!.label);
  }

  private refuse(): void {
    this.friend.play(FriendAnimation.NotHappy);
    void notThisOne.say(this.scope);
    void this.scope.sayInTurn(this.wanted[0]!.label);
  }

  private async take(balloon: Sprite): Promise<void> {
    const { bunch, thought } = this.content;
    this.wanted.shift();
    thought.visible = false;
    this.scope.play('given');
    this.friend.play(FriendAnimation.Laugh);
    Utils.changeParent(balloon, bunch);
    await this.scope.move(balloon, BUNCH[this.wanted.length]!, 400);
    if (this.wanted.length) return this.ask();
    await this.flyAway();
    this.finish();
  }

  private flyAway(): Promise<void> {
    const { flight, shadow } = this.content;
    void this.scope.move(shadow, { alpha: 0 }, 2000);
    return this.scope.move(flight, { y: -300 }, 3000, Easing.inQuad);
  }
}
