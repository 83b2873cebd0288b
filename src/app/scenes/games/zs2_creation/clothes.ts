import { Container, Rectangle, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Carry, type Hand } from '#engine/touch/carry';
import { Utils } from '#engine/utils/utils';
import { glide, popIn } from '#kit/motion/glide';
import { swell } from '#kit/sound/effects';
import { isNear } from '#kit/touch/near';
import { clothing, type Kind, shelves, WEARING_DISTANCE, wearingTime } from './config.ts';
import type { Mannequin } from './mannequin.ts';

/** Objects that all clothes share. */
export interface FittingRoom {
  scope: Scope;
  mannequin: Mannequin;
  hand: Hand;
  /** Parent of an item while a finger carries it. */
  layer: Container;
}

const SHOE_GAP = 5;
/** Size of the area in which a finger can take an item. All items have the same area, so that thin ones such as eyebrows are easy to take. */
const TOUCH = { w: 200, h: 124 };

/** A piece of clothing. It lies on its shelf until a finger brings it near its place on the character. */
export class Clothes extends Container {
  isWorn = false;
  private readonly carry: Carry;
  /** The two shoes that the character wears, if this item is a pair of shoes. Otherwise empty. */
  private shoes: Sprite[] = [];
  private hasShelf = true;
  private stopMoving = () => {};

  constructor(
    readonly kind: Kind,
    private readonly frame: string,
    holder: Container,
    private readonly room: FittingRoom,
  ) {
    const { scale, grow, lift } = clothing[kind];
    super({ label: frame, parent: holder, scale, y: -lift });
    if (kind === 'Footwear') {
      for (const side of [-1, 1]) {
        const shoe = this.addChild(this.picture(side));
        shoe.x = (side * (shoe.texture.width + SHOE_GAP)) / 2;
      }
    } else this.addChild(this.picture());
    this.hitArea = new Rectangle(-TOUCH.w / 2 / scale, (lift + 8 - TOUCH.h) / scale, TOUCH.w / scale, TOUCH.h / scale);

    const { scope, mannequin, hand, layer } = room;
    this.carry = new Carry(scope, this, {
      hand,
      layer,
      grow,
      back: { ms: shelves.posResetTime },
      fromHomeOnly: true,
      snaps: (at) => isNear(at, mannequin.goalOf(kind), WEARING_DISTANCE),
      onTake: () => swell(scope, 'System_whoosh', 100),
      onPlace: () => this.putOn(),
    });
  }

  get isCarried(): boolean {
    return this.carry.isCarried;
  }

  takeOff(): void {
    this.stopMoving();
    for (const shoe of this.shoes.splice(0)) shoe.destroy();
    this.isWorn = false;
    this.visible = this.carry.enabled = true;
    this.eventMode = 'static';
    Utils.changeParent(this, this.room.layer);
    if (this.hasShelf) this.carry.goHome();
    else this.vanish();
  }

  /** Lets the item grow on its shelf. It can be taken when it has its full size. */
  appear(): void {
    const { scale } = clothing[this.kind];
    this.carry.enabled = false;
    void popIn(this.room.scope, this, shelves.shelfUpTime, Easing.linear, scale).then(() => (this.carry.enabled = true));
  }

  /** Lets the item shrink and disappear, even if a finger holds it. An item that the character wears stays, and disappears when it is taken off. */
  vanish(): void {
    this.hasShelf = false;
    if (this.isWorn) return;
    const shrinking = this.room.scope.tween(this.scale).to({ y: 0 }, shelves.shelfUpTime);
    this.carry.enabled = false;
    this.stopMoving = () => shrinking.stop();
    shrinking.start().once('complete', () => {
      this.carry.stop();
      this.visible = false;
    });
  }

  private putOn(): void {
    const { scope, mannequin } = this.room;
    const places = mannequin.wear(this);
    const { holder, scale, angle = 0 } = places[0]!;
    this.stopMoving();
    this.isWorn = true;
    this.eventMode = 'none';
    swell(scope, 'star_sound', wearingTime);
    Utils.changeParent(this, holder);
    this.skew.set(0);
    const wearing = scope.inner();
    void glide(wearing, this, { x: 0, y: 0, angle, scale }, wearingTime);
    this.stopMoving = () => wearing.end();
    if (this.kind !== 'Footwear') return;
    this.visible = false;
    this.shoes = places.map((leg, i) => leg.holder.addChild(this.picture(i ? 1 : -1, leg.scale)));
  }

  private picture(side = 1, size = 1): Sprite {
    const anchor = { x: 0.5, y: clothing[this.kind].anchor };
    return new Sprite({ texture: Game.cache.getTexture(this.frame), anchor, scale: { x: side * size, y: size } });
  }
}
