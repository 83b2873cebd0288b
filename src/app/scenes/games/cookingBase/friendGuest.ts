import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import { type Deed, Guest, type GuestOptions, type GuestPlace } from './guest.ts';

const { Hi, Blink, Laugh, LookAround, Surprised, Lick, Eat, NotHappy } = FriendAnimation;
const ACTING: Record<Deed, number[]> = {
  greet: [Hi],
  idle: [Blink, Laugh, LookAround, Surprised],
  lick: [Lick],
  eat: [Eat],
  refuse: [NotHappy],
};

/** Scale and y of the bib, and offset of the picture on it. The bib is as wide as the shoulders, so that the picture is easy to see. */
const BIB = { scale: 1.25, y: -36, middle: -24 };

/** An animal friend who is a guest at the table. The game must load the sheet "animal_parts" for the bib. */
class FriendGuest extends Guest<Friend> {
  get mouth(): Point {
    return Utils.getWorldPosition(this.figure.getAnimation().getSlot('ROT'));
  }

  wear(picture: Container): void {
    const bib = new Sprite({ texture: Game.cache.getTexture('bib')!, anchor: 0.5, y: BIB.y, scale: { x: BIB.scale, y: -BIB.scale } });
    picture.position.set(0, BIB.y + BIB.middle);
    picture.scale.y = -Math.abs(picture.scale.y);
    this.figure.getAnimation().getSlot('BIB').addChild(bib, picture);
  }

  protected perform(deed: Deed): Promise<void> {
    const { figure } = this;
    figure.stop();
    // Keeps the interrupted animation from playing its sound.
    figure.getAnimation().removeAllListeners('PlaySound');
    return act(this.scope, figure, randomOf(ACTING[deed])!);
  }
}

interface Invitation extends GuestPlace {
  type: FriendType;
  /** When the friend is tapped, it plays one of these animations, chosen at random. */
  onTap?: readonly number[];
}

/** Creates an animal that waits just below the screen. The parent's origin must be the centre of the screen. */
export function inviteFriend(scope: Scope, parent: Container, { type, index, x, scale, onTap }: Invitation, options: GuestOptions) {
  const friend = new Friend(type, index, parent, { lookAtCursor: true, sayNameOnTap: true, idleAnimations: onTap });
  Object.assign(friend, { label: `guest_${index}`, scale });
  const { height } = friend;
  friend.position.set(x, ScreenUtils.centerY + height);
  return { guest: new FriendGuest(scope, friend, options), height };
}
