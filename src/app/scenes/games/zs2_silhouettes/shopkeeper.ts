import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { passTime } from '#kit/cast/pastimes';
import { pastimes } from './config.ts';

/** An animal friend with an apron and a cap. It plays a random animation now and then, and reacts to a tap. */
export class Shopkeeper extends Friend {
  private readonly pastime: Ticker;

  constructor(type: FriendType, place: Container) {
    super(type, 0, place, { autoUpdate: false, lookAtCursor: true });
    this.wear('apron', 'BIB');
    this.wear('cap', 'HAT_SLOT');
    this.eventMode = 'static';
    this.on('click', () => this.greet());
    this.pastime = passTime(this.scope, this, pastimes);
  }

  /** Stops the idle animations, so that the shopkeeper calmly watches the dance at the end of the game. */
  watch(): void {
    this.pastime.stop();
  }

  /** Puts an apron or a cap on the shopkeeper. The picture is enlarged to twice its size, and turned upside down, because y points up in a slot. */
  private wear(picture: string, slot: string): void {
    this.animation.getSlot(slot).addChild(new Sprite({ texture: Game.cache.getTexture(picture), anchor: 0.5, scale: -2 }));
  }

  private greet(): void {
    if (this.animation.isPlaying()) return;
    this.sayName();
    this.play(FriendAnimation.LookAround, false, () => this.play(randomOf(pastimes)!));
  }
}
