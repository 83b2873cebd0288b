/*
 * Fires bullets from the mascot's gun and lets touches burst them. A series schedules single shots
 * on one scope, and each shot plays the firing animation, moves the aim and waits for the
 * animation's `ev_shoot` event before it creates and launches a bullet. Flight, growth and aiming
 * run as tweens on the same scope. Bullets stay in a shared list from creation until `destroy`, so
 * touches can be tested against them in between.
 */
import type { Container } from 'pixi.js';
import { FanfareItem } from '#components/fanfares/fanfareItem';
import type { FanfareParams } from '#components/fanfares/fanfaresConfig';
import type { Bone } from '#engine/animations/skeletonView';
import { Spine } from '#engine/animations/spine';
import type { SoundTags } from '#engine/audioManager';
import { Easing } from '#engine/easing';
import { Scope } from '#engine/scene/scope';
import { feelFingers } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween, randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Tween } from '#engine/utils/tween';
import { Utils } from '#engine/utils/utils';
import type { CatalogueItem } from './catalogue.ts';
import type { MascotBase } from './mascotBase.ts';
import { bulletKey, MascotFanfaresConfig } from './mascotFanfaresConfig.ts';

type Shooter = MascotBase & { getGun(): { containers: Container[]; cfg?: CatalogueItem } };

const SHOTS = 10;
/**
 * Serves as the gap between shots and as the duration of aiming. With 10 shots, the last one
 * starts after 4500 ms.
 */
const SHOT_MS = 500;
const FLIGHT_MS = 500;
const RISE_MS = 1500;
/** Fraction of the arc's duration after which a bullet turns upright, from 0 to 1. */
const RIGHTING = 0.75;
const TARGET = { x: 700, lowest: 300, highest: 800 };
const { vec2 } = Utils;

/** Lets the mascot shoot balloons, bubbles or rockets. They first fly in an arc and then rise. The child can burst them. */
export class Shooting {
  private readonly scope = new Scope();
  private readonly target: Bone;
  /** Shoulder bone, around which the arm turns to aim at the target. */
  private readonly origin: Bone;
  /** Ordered from oldest to newest. */
  private readonly bullets: FanfareItem[] = [];
  private aiming?: Tween<object>;

  constructor(
    private readonly mascot: Shooter,
    private readonly soundTags: SoundTags,
  ) {
    this.target = mascot.anim.getBone('Target_Pistol');
    this.origin = mascot.anim.getBone('BoneToTARGET');
    feelFingers(this.scope, (point) => this.burstAt(point));
  }

  seriesShoot(container: Container, bullet: string, angle: number, params: FanfareParams, onComplete?: () => void): void {
    for (let i = 0; i < SHOTS; i++)
      this.scope.after(i * SHOT_MS, () => this.singleShot(container, bullet, angle, params, i === SHOTS - 1 ? onComplete : undefined));
  }

  singleShot(container: Container, bullet: string, angle: number, params: FanfareParams, onComplete?: () => void): void {
    const { mascot } = this;
    mascot.play('MASCOT_SHOOT_IK_FIRE');
    this.aimAnew();
    // `once` matters here: the idle animation that starts next loops, and a later 'complete' event
    // must not call `onComplete` again.
    mascot.anim.once('complete', () => {
      mascot.play('MASCOT_SHOOT_IK_IDLE', true);
      onComplete?.();
    });
    mascot.anim.once('ev_shoot', () => void this.launch(this.createBullet(container, bullet, params), angle, params));
  }

  /** Creates a bullet, which is hidden until it is launched. */
  createBullet(container: Container, bullet: string, params: FanfareParams): Container {
    const { idleTrackName: idleTrack, maxClickDistance } = MascotFanfaresConfig;
    const options = { key: bulletKey(bullet), idleTrack, fanfaresType: params, soundTags: this.soundTags, skinName: '', maxClickDistance };
    const item = new FanfareItem(container, options);
    this.bullets.push(item);
    return Object.assign(item.getContainer(), { x: -1000, y: -1000, visible: false });
  }

  destroy(): void {
    // The scope ends first, so that no timer or tween touches a destroyed bullet. `splice(0)` also
    // empties the list.
    this.scope.end();
    for (const bullet of this.bullets.splice(0)) bullet.destroy();
  }

  /** Angle of the arm above the horizontal, in degrees. */
  private get elevation(): number {
    return vec2.angleDeg({ x: 100, y: 0 }, vec2.subtract(this.target, this.origin));
  }

  private get muzzle(): Point {
    const { containers, cfg } = this.mascot.getGun();
    const gun = containers[0]!.children.find((child) => child instanceof Spine)!;
    return gun.getSlot(cfg!.extraData!.bulletBone).getGlobalPosition();
  }

  /** Moves the target to a random height. The arm follows it. */
  private aimAnew(): void {
    // Without this, a shot that starts before the previous movement has ended would leave two
    // tweens pulling at the same target.
    this.aiming?.stop();
    this.target.x = TARGET.x;
    this.aiming = this.scope
      .tween<object>(this.target)
      .to({ y: randomInt(TARGET.lowest, TARGET.highest) }, SHOT_MS)
      .onUpdate(() => (this.origin.rotation = this.elevation))
      .start();
  }

  private async launch(bullet: Container, angle: number, { scale }: FanfareParams): Promise<void> {
    bullet.visible = true;
    bullet.position.copyFrom(bullet.parent!.toLocal(this.muzzle));
    bullet.scale.set(0.1);
    bullet.angle = 90 - this.elevation;
    // Growth runs alongside the flight and isn't awaited. It takes 1750 ms and so ends before the
    // 2000 ms of flight and rise are over.
    void this.grow(bullet, randomBetween(scale.min, scale.max));
    await this.fly(bullet, angle);
    await this.scope.move(bullet, { y: ScreenUtils.toY(0) - 500 }, RISE_MS);
  }

  private async grow({ scale }: Container, size: number): Promise<void> {
    await this.scope.move(scale, { x: 0.5, y: 0.5 }, 250);
    await this.scope.move(scale, { x: size, y: size }, RISE_MS);
  }

  private fly(bullet: Container, angle: number): Promise<unknown> {
    const start = bullet.position.clone();
    const far = ScreenUtils.toX(randomBetween(0.35, 0.55));
    const high = (far / 2) * Math.tan((this.elevation * Math.PI) / 180);
    // The control point lies on the line of aim, so the curve leaves the gun in that direction. At
    // 45 degrees and with `far` at 400, it is 200 to the right and 200 up, and the end is 50 to
    // 150 up.
    const control = { x: start.x + far / 2, y: start.y - high };
    const end = { x: start.x + far, y: start.y - high * randomBetween(0.25, 0.75) };
    const flight = { t: 0 };
    let isRighting = false;
    const follow = () => {
      const point = Utils.bezier(start, control, end, Easing.outQuad(flight.t));
      // Needs the old position, so it must be computed before the bullet moves to the new point.
      const heading = vec2.angleDeg({ x: 0, y: -100 }, vec2.subtract(point, bullet));
      bullet.position.copyFrom(point);
      // `isRighting` still holds the value of the previous frame, so the turn to upright starts
      // just once, after about 375 ms. It lasts 500 ms and thus continues into the rise.
      if (flight.t <= RIGHTING) bullet.angle = heading + angle;
      else if (!isRighting) void this.scope.move(bullet, { angle: 0 }, FLIGHT_MS);
      isRighting = flight.t > RIGHTING;
    };
    return this.scope.next(this.scope.tween(flight).to({ t: 1 }, FLIGHT_MS).onUpdate(follow).start(), 'complete');
  }

  private burstAt(point: Point): void {
    const { burningTrackName, particlesEventName } = MascotFanfaresConfig;
    // The copy is reversed so that the newest bullet under the finger wins, while the list itself
    // keeps its order. Burning ones are passed over, so one behind them can be hit.
    const touched = [...this.bullets].reverse().find((bullet) => !bullet.isBurning && bullet.checkClickOnItem(point));
    touched?.showBurningAnimation(burningTrackName, particlesEventName);
  }
}
