import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { unloadPictures } from '#engine/utils/unloadPictures';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import type { Guest } from '../countingBase/variant.ts';
import { ANIMAL } from './config.ts';

const { LookAround, Laugh, Surprised, Agree, Sniff } = FriendAnimation;
const IDLE = [LookAround, Laugh, Surprised, Agree, Sniff];
const IDLE_MS = 8000;

/**
 * The animation `EngGame02` starts this far to the left of the animal's position, in the animal's own units. `leave` first moves the animal to the
 * right by the same distance. Otherwise, the animal would suddenly appear in another place.
 */
const EXIT = 1063.98;

/** An animal that comes with a bib, is fed, and leaves. */
export class Animal extends Friend implements Guest {
  private readonly idle = this.scope.ticker().on('interval', () => this.play(randomOf(IDLE)!));

  constructor(type: FriendType, parent: Container) {
    super(type, 0, parent, { lookAtCursor: true });
    this.visible = false;
    Utils.resize(this, ANIMAL.size, ANIMAL.size);
    this.position.set(ScreenUtils.toX() - ANIMAL.fromRight, ANIMAL.y);
    this.wear(new Sprite({ texture: Game.cache.getTexture('bib')!, anchor: 0.5, scale: { x: 1, y: -1 } }));
  }

  get bib(): Point {
    return Utils.getWorldPosition(this.animation.getSlot('BIB'));
  }
  get mouth(): Point {
    return Utils.getWorldPosition(this.animation.getSlot('ROT'));
  }

  enter(): Promise<void> {
    this.visible = true;
    return this.act(FriendAnimation.EngGame01);
  }

  wear(sign: Container): void {
    this.animation.getSlot('BIB').addChild(sign).position.set(0, 0);
  }

  notice(isRight: boolean): void {
    if (isRight) void this.act(FriendAnimation.Lick);
  }

  grumble(): Promise<void> {
    return this.act(FriendAnimation.NotHappy);
  }

  async eat(): Promise<void> {
    await this.act(FriendAnimation.Eat);
    await this.act(FriendAnimation.Excited01);
  }

  async leave(): Promise<void> {
    this.x += EXIT * this.scale.x;
    await this.act(FriendAnimation.EngGame02);
    unloadPictures(this);
  }

  /** Plays an animation. Afterwards, the animal plays a random idle animation now and then. */
  private async act(animation: number): Promise<void> {
    this.idle.stop();
    await act(this.scope, this, animation);
    this.idle.startInterval(Ticker.ENDLESS, IDLE_MS);
  }
}
