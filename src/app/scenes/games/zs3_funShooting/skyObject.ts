import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { act } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import { skyObjBorder, skyObjColors, skyObject } from './config.ts';
import type { SkyObjectOptions } from './flyers.ts';
import type { Flight, Way } from './ways.ts';

/** Something that crosses the sky and can be shot at. It is `visible` while it is in the air. */
export class SkyObject extends Spine {
  direction = 1;
  protected readonly size: number = skyObject.scale;
  private speed = 0;
  private color = 0xffffff;
  private hum?: Loop;
  /** Ends the flight that `cross` has started. */
  protected leave = () => {};

  constructor(
    protected readonly scope: Scope,
    readonly options: SkyObjectOptions,
  ) {
    super(Game.cache.getSpine(options.spine)!);
    this.drawSpeed();
    this.label = options.spine;
    this.visible = false;
  }

  drawSpeed(): void {
    this.speed = randomOf(skyObject.speed)! * this.options.haste;
  }

  /** Flies across the sky. Resolves when it has left the screen on the other side, or has been shot down. */
  async cross(way: Way): Promise<void> {
    this.direction = way.direction;
    this.position.copyFrom(way);
    this.scale.set(this.size * this.facing, this.size);
    this.visible = true;
    this.color = randomOf(skyObjColors)!;
    this.flyOn();
    await new Promise<void>((gone) => (this.leave = gone));
    this.halt();
    this.visible = false;
  }

  /** Returns the position and speed with which this thing would start on a given `Way`. Without an argument, returns its current ones. */
  flight({ x, y, direction }: Way = this): Flight {
    return { x, y, speed: this.speed * direction };
  }

  /**
   * Moves the thing by the distance that it flies in `dt` milliseconds. Its flight ends when it is off the screen, unless it is still reacting to a
   * hit.
   */
  drift(dt: number): void {
    if (!this.visible) return;
    const { left, right, beyond } = skyObjBorder;
    this.x += dt * this.speed * this.direction;
    if (this.eventMode === 'static' && (this.x < -left - beyond || this.x > ScreenUtils.toX() + right + beyond)) this.leave();
  }

  /** Ignores further taps. Called when the cannon fires at this thing. */
  expectBall(): void {
    this.eventMode = 'none';
  }

  /** Reacts to a hit. A bird tumbles, and flies on in another colour. Anything else disappears. */
  async hit(): Promise<void> {
    const { scope } = this;
    const { hitAnims, hitSounds, slots, inTurn } = this.options;
    this.color = randomOf(skyObjColors.filter((color) => color !== this.color))!;
    this.halt();
    scope.play(hitSounds[0]!, false, { volume: skyObject.volume });
    if (inTurn) for (const animation of hitAnims) await act(scope, this, animation);
    else await Promise.all(hitAnims.map((animation, track) => act(scope, this, animation, { track })));
    if (slots.length) this.flyOn();
    else this.leave();
  }

  /** Fades out the flight sound. */
  hush(ms = 100): void {
    this.hum?.stop(ms);
    this.hum = undefined;
  }

  /** Is 1 if the picture is shown as it was drawn, and -1 if it is mirrored. All pictures are drawn flying to the left. */
  protected get facing(): number {
    return -this.direction;
  }

  private flyOn(): void {
    const { idleAnim, idleSound } = this.options;
    this.halt();
    this.play(idleAnim, true);
    this.eventMode = 'static';
    if (idleSound) this.hum = new Loop(this.scope, idleSound, skyObject.volume).start(0);
  }

  /** Stops the animation and the sound, and ignores taps. Stopping the animation turns the thing white, so its colour is then set again. */
  protected halt(): void {
    this.stop(1);
    this.stop(0);
    this.eventMode = 'none';
    this.hush();
    for (const name of this.options.slots) this.getSlot(name).slot.color.setFromString(this.color.toString(16).padStart(6, '0'));
  }
}
