import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { passTime } from '#kit/cast/pastimes';
import { act } from '#kit/motion/act';
import { friends } from './config.ts';

/** The cook or the guest. It looks at fingers, says its name when it is tapped, and plays a random animation now and then. */
export class KitchenFriend {
  readonly figure: Friend;
  private idling?: Ticker;

  constructor(
    private readonly scope: Scope,
    type: FriendType,
    parent: Container,
    { x, y, scale }: Point & { scale: number },
  ) {
    this.figure = new Friend(type, 0, parent, { lookAtCursor: true, sayNameOnTap: true });
    this.figure.position.set(x, y);
    this.figure.scale.set(scale);
  }

  dressAsCook(): void {
    for (const { slot, picture, scale, x, y } of friends.clothes) {
      const garment = new Sprite({ texture: Game.cache.getTexture(picture)!, anchor: 0.5, x, y, scale: { x: scale, y: -scale } });
      this.figure.getAnimation().getSlot(slot).addChild(garment);
    }
  }

  /** Puts a fork into one paw. */
  takeFork(): void {
    const fork = new Sprite({ texture: Game.cache.getTexture('Fork')!, anchor: 0.5, ...friends.fork });
    this.figure.getAnimation().getSlot('HAND_L').addChild(fork);
  }

  /** Plays the animation, even if this interrupts another one. Afterwards, the friend plays a random animation now and then. */
  async perform(animation: number): Promise<void> {
    const { animations, ...pause } = friends.idle;
    this.idling?.stop();
    await act(this.scope, this.figure, animation);
    this.idling?.stop();
    this.idling = passTime(this.scope, this.figure, animations, pause);
  }

  /** Plays the animation, unless another one is still playing. */
  react(animation: number): void {
    if (!this.figure.getAnimation().isPlaying()) void this.perform(animation);
  }
}
