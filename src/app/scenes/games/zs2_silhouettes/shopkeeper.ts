import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { passTime } from '#kit/cast/pastimes';
import { pastimes } from './config.ts';

/** Distance of each paw from the middle of the shopkeeper, and its size. */
const PAW = { x: 118, scale: 0.62 };
/** Animations for which the left and the right paw leave the counter. */
const LIFTS: readonly (readonly number[])[] = [[FriendAnimation.Hi, FriendAnimation.Excited02], [FriendAnimation.Excited02]];
/** The counter would hide all of the tail except its tip. */
const TAIL = ['TAIL'];

/** An animal friend with an apron and a cap, who lays its paws on the counter. It plays a random animation now and then, and reacts to a tap. */
export class Shopkeeper extends Friend {
  private readonly pastime: Ticker;

  constructor(
    type: FriendType,
    place: Container,
    private readonly paws: Container,
  ) {
    super(type, 0, place, { autoUpdate: false, lookAtCursor: true });
    this.wear('apron', 'BIB');
    this.wear('cap', 'HAT_SLOT');
    this.changePartsVisibility(TAIL, false);
    const texture = Game.cache.getTexture(`${type.name}_hand`);
    for (const side of [-1, 1])
      paws.addChild(new Sprite({ texture, anchor: 0.5, x: side * PAW.x, scale: { x: side * PAW.scale, y: PAW.scale } }));
    this.eventMode = 'static';
    this.on('click', () => this.greet());
    this.pastime = passTime(this.scope, this, pastimes);
  }

  /** Stops the idle animations, so that the shopkeeper calmly watches the dance at the end of the game. */
  watch(): void {
    this.pastime.stop();
  }

  override play(...how: Parameters<Friend['play']>): void {
    this.paws.children.forEach((paw, i) => (paw.visible = !LIFTS[i]!.includes(how[0])));
    super.play(...how);
  }

  protected override rest(): void {
    super.rest();
    for (const paw of this.paws.children) paw.visible = true;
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
