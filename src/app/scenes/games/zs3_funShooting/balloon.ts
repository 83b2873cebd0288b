import { Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Crowd } from '#components/pers/crowd';
import { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import { seat } from '#kit/cast/slots';
import { act } from '#kit/motion/act';
import { balloonScale, skyObject } from './config.ts';
import { BALLOON_COLORS, balloonOptions, RIDER_DY } from './flyers.ts';
import { SkyObject } from './skyObject.ts';
import type { Way } from './ways.ts';

const GRIP = { x: 54, y: 14 };

/** A balloon with a number on it and a character on a swing below. */
export class Balloon extends SkyObject {
  number = 0;
  protected override readonly size = balloonScale;
  /** Point on the screen at which the helper hand taps the balloon. It is chosen so that the hand hides neither the number nor the rider. */
  readonly grip = { x: 0, y: 0 };
  private rider?: Pers;
  private readonly sign = this.getSlot('Number').addChild(new Sprite({ anchor: 0.5, scale: { x: 1, y: -1 } }));

  constructor(
    scope: Scope,
    private readonly crowd: Crowd,
  ) {
    super(scope, balloonOptions);
  }

  /**
   * Lets the balloon cross the sky once, with this number and a rider of this kind. Until it is shot at, it is drawn in front of everything else, so
   * that nothing hides the number.
   */
  async carry(number: number, kind: PersType, way: Way): Promise<void> {
    this.number = number;
    this.setSkin(randomOf(Object.keys(BALLOON_COLORS))!);
    this.sign.texture = Game.cache.getTexture(`${number}_YELLOW`)!;
    this.sign.alpha = 1;
    this.rider = new Pers(kind, 0, undefined, { autoUpdate: false });
    seat(this.rider, this.getSlot('PERS'));
    this.rider.y = RIDER_DY;
    this.crowd.add(this.rider);
    this.zIndex = 1;
    await this.cross(way);
    this.dismissRider();
  }

  override drift(dt: number): void {
    super.drift(dt);
    Object.assign(this.grip, vec2.add(this, GRIP));
  }

  /** Also puts the balloon behind all others, because it may rise past them. */
  override expectBall(): void {
    this.halt();
    this.zIndex = 0;
  }

  /** Bursts the balloon after a correct hit. `fall` is called with its rider, which is destroyed afterwards. */
  async pop(fall: (rider: Pers) => void): Promise<void> {
    fall(this.rider!);
    this.dismissRider();
    void this.scope.move(this.sign, { alpha: 0 }, 500);
    await this.goAway(0);
  }

  /** Lets a balloon with a wrong number rise out of view after a hit, together with its frightened rider. */
  async escape(): Promise<void> {
    this.rider!.playAnimation(PersAnimation.Scared);
    await this.goAway(1);
  }

  /** Balloons are never mirrored, because their numbers have to be readable. */
  protected override get facing(): number {
    return 1;
  }

  private async goAway(how: number): Promise<void> {
    const { scope, options } = this;
    scope.play(options.hitSounds[how]!, false, { volume: skyObject.volume });
    await act(scope, this, options.hitAnims[how]!);
    await scope.wait(100);
    this.leave();
  }

  private dismissRider(): void {
    if (!this.rider) return;
    this.crowd.remove(this.rider);
    this.rider.destroy();
    this.rider = undefined;
  }
}
