import { Circle, type Container } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { passTime } from '#kit/cast/pastimes';
import { Mover } from '#kit/motion/glide';
import { upright } from '#kit/motion/leap';
import { swell } from '#kit/sound/effects';
import { PlayerState, SLOWDOWN_MS, Steering } from '#kit/touch/steering';
import { Cabin } from './cabin.ts';
import { EFFECT_VOLUME, friendIdleAnimations, LEAN_SHARE, PLANET_BELOW_SHIP, PLANET_REACH, ship, shipAnim } from './config.ts';
import type { Nodes } from './draft.ts';
import { isAnyBehind } from './lattice.ts';
import type { PlanetController } from './planetController.ts';

/** The flying saucer with its pilot. It stays near its home position and leans towards the finger, while the world moves. */
export class Saucer {
  readonly figure: Spine;
  readonly steering: Steering;
  readonly cabin: Cabin;
  readonly home: Point = { x: ScreenUtils.centerX, y: ScreenUtils.centerY + ship.below };
  private readonly seat: Container;
  private pilot?: Friend;
  /**
   * Pose of the saucer when it started to fly. From there, it gradually changes to its pose in flight. `share` is the completed fraction of this
   * change.
   */
  private setOff = { x: 0, y: 0, angle: 0, share: 0 };
  private readonly gliding: Mover;

  constructor(
    private readonly scope: Scope,
    nodes: Nodes,
    planets: PlanetController,
  ) {
    const figure = (this.figure = nodes.playerContainer.addChild(new Spine(Game.cache.getSpine('player')!)));
    Object.assign(figure, this.home, { scale: ship.scale });
    this.gliding = new Mover(scope, figure);
    figure.playTrack(...shipAnim.light, true);
    figure.playTrack(...shipAnim.idle, true);
    this.seat = upright(figure.getSlot('Pilot'));
    this.cabin = new Cabin(scope, figure, nodes.jumpContainer);
    this.steering = new Steering(scope, nodes.hitArea, {
      origin: () => this.home,
      grip: ship.grip,
      onState: (state) => this.answer(state),
      look: () => [(way) => isAnyBehind(planets.active, vec2.add(this.home, way), ScreenUtils.toX())],
    });
  }

  addFriend(type: FriendType): void {
    this.pilot?.destroy();
    this.pilot = new Friend(type, 0, this.seat, { autoUpdate: false, lookAtCursor: true });
    // Only the pilot's head is visible, so only the head can be tapped.
    Object.assign(this.pilot, { eventMode: 'static', hitArea: new Circle(0, -170, 300) });
    this.pilot.on('pointertap', () => this.pilot!.sayName());
    passTime(this.scope, this.pilot, friendIdleAnimations);
  }

  update(dt: number): void {
    const { figure, home, setOff } = this;
    const { state, movement, direction, lean } = this.steering;
    if (state !== PlayerState.Move) return;
    setOff.share = Math.min(1, setOff.share + dt / ship.duration);
    const eased = (from: number, to: number) => from + (to - from) * setOff.share;
    for (const axis of ['x', 'y'] as const)
      figure[axis] = eased(setOff[axis], home[axis] + Math.min(ship.distance, Math.abs(movement[axis])) * direction[axis]);
    figure.angle = eased(setOff.angle, lean * LEAN_SHARE);
  }

  /** Flies to a planet. Resolves when the saucer stands upright next to the planet, on the side from which it came. */
  async flyTo(planet: Container): Promise<void> {
    const { steering, home } = this;
    const beside = (ship.halfWidth + PLANET_REACH * planet.scale.x) * (planet.x < home.x ? 1 : -1);
    const goal = () => ({ x: planet.x + beside, y: planet.y - PLANET_BELOW_SHIP });
    steering.setDirection(goal());
    const { x, y } = steering.direction;
    await steering.fly(() => (goal().x - home.x) * x + (goal().y - home.y) * y <= 0);
    await this.scope.wait(ship.duration);
  }

  /** Flies away upwards. Resolves when the saucer has left the screen. */
  async takeOff(): Promise<void> {
    const { scope, figure } = this;
    figure.playTrack(...shipAnim.out);
    await scope.next(figure, 'sound');
    swell(scope, 'ufo_start', 500, EFFECT_VOLUME);
    await scope.next(figure, 'lvl_end');
  }

  /** Moves the saucer from below the screen to its home position. */
  rise(): Promise<void> {
    const { figure, home } = this;
    figure.stop(shipAnim.out[0]);
    figure.position.set(home.x, home.y + ship.depth);
    return this.scope.move(figure, { y: home.y }, ship.duration, Easing.easeInOutBack);
  }

  private answer(state: PlayerState): void {
    const { figure, home } = this;
    const { idle, start, start2, move } = shipAnim;
    this.gliding.stop();
    if (state === PlayerState.Slowdown) void this.gliding.to({ ...home }, SLOWDOWN_MS);
    else if (state === PlayerState.Idle) {
      for (const [track] of [start, start2, move]) figure.stop(track);
      figure.playTrack(...idle, true);
      void this.gliding.to({ ...home, angle: 0 }, ship.duration);
    } else {
      this.setOff = { x: figure.x, y: figure.y, angle: figure.angle, share: 0 };
      for (const [track] of [idle, move]) figure.stop(track);
      figure.playTrack(...start);
      figure.addTrack(...move, true, figure.playTrack(...start2).animation.duration);
    }
  }
}
