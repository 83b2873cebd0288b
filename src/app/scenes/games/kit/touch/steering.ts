import { type Container, type FederatedPointerEvent, Rectangle } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { LatestFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { clamp } from '../geometry.ts';
import { GivingWay, type Hides } from './givingWay.ts';
import { onScreen, onSurface } from './near.ts';

export enum PlayerState {
  Idle,
  Move,
  Slowdown,
}

export const SLOWDOWN_MS = 800;
/** Time limit for a flight to a goal. A vehicle that has not arrived by then stops where it is. */
const LONGEST_FLIGHT_MS = 10_000;
/** A frame that took longer moves the vehicle only as far as a frame of this duration. Otherwise, the world would jump after a slow frame. */
const LONGEST_STEP_MS = 100;
const STEEPEST_LEAN = 60;
/**
 * Hint in which the helper hand pulls the vehicle. `pulls` are distances in pixels, and the first one that fits on the screen is used. The hand holds
 * the vehicle for as long as the flight takes, but at least `leastMs` and at most `mostMs`.
 */
const HINT = { pulls: [400, 300, 200], leastMs: 400, mostMs: 3000 };

interface Helm {
  /** Returns the point on the screen from which the direction to the finger is measured. */
  origin(): Point;
  /**
   * Point at which the helper hand takes the vehicle: `y` pixels below its centre, and `x` pixels ahead of it. There, the hand covers nothing that
   * the child has to count or read.
   */
  grip: Point;
  onState(state: PlayerState, before: PlayerState): void;
  /** Called while the vehicle rests. Returns tests of movements of the world, the strictest first, as for `GivingWay`. */
  look(): readonly Hides[];
}

/**
 * Steers a vehicle towards the finger on the screen, and lets it coast to a stop when the finger is lifted. While the vehicle rests, the world moves
 * until the vehicle hides nobody. Steering is off until it is enabled.
 */
export class Steering {
  state = PlayerState.Idle;
  /** Vector from `helm.origin()` to the point towards which the vehicle flies. `direction` is the same vector with a length of 1. */
  movement: Point = { x: 0, y: 0 };
  direction: Point = { x: 0, y: 0 };
  private coefficient = 1;
  private readonly finger: LatestFinger;
  private readonly givingWay: GivingWay;

  /** `surface` is an empty container that receives the touches for steering. It has to be behind all things that can be tapped. */
  constructor(
    private readonly scope: Scope,
    private readonly surface: Container,
    private readonly helm: Helm,
  ) {
    this.finger = new LatestFinger(scope, { move: (at) => this.setDirection(at), leave: () => this.changeState(PlayerState.Slowdown) });
    this.givingWay = new GivingWay(() => helm.look());
    surface.hitArea = new Rectangle(0, 0, ScreenUtils.toX(), ScreenUtils.toY());
    surface.on('pointerdown', (event) => this.press(event));
  }

  get enabled(): boolean {
    return this.surface.eventMode === 'static';
  }
  set enabled(enabled: boolean) {
    this.surface.eventMode = enabled ? 'static' : 'none';
    if (!enabled) this.finger.letGo();
  }

  /** Tilt of the vehicle, in degrees clockwise. */
  get lean(): number {
    const degrees = (Math.asin(this.direction.x) * 180) / Math.PI;
    return clamp(degrees, -STEEPEST_LEAN, STEEPEST_LEAN);
  }

  setDirection(point: Point): void {
    this.movement = vec2.subtract(point, this.helm.origin());
    this.direction = vec2.divide(this.movement, vec2.magnitude(this.movement) || 1);
  }

  /**
   * Returns how far the vehicle flies in this frame, or undefined while nothing moves. The world has to move in the opposite direction. Full
   * speed is one pixel per millisecond. Call it once per frame.
   */
  step(dt: number): Point | undefined {
    if (this.state === PlayerState.Slowdown) this.coefficient -= dt / SLOWDOWN_MS;
    if (this.coefficient <= 0) this.changeState(PlayerState.Idle);
    const ms = Math.min(dt, LONGEST_STEP_MS);
    if (this.state === PlayerState.Idle) return this.enabled ? this.givingWay.step(ms, this.direction) : undefined;
    return vec2.multiply(this.direction, ms * this.coefficient);
  }

  /**
   * Lets the vehicle fly without a finger, in the direction given to `setDirection`, until `hasArrived` returns true. `hasArrived` is called in every
   * frame.
   */
  async fly(hasArrived: () => boolean): Promise<void> {
    this.enabled = false;
    this.changeState(PlayerState.Move);
    const flight = this.scope.ticker().on('update', () => hasArrived() && flight.stop());
    flight.once('stop', () => this.changeState(PlayerState.Idle));
    await this.scope.next(flight.start(LONGEST_FLIGHT_MS), 'stop');
  }

  /** Lets the helper hand pull the vehicle in the direction of `way`, and hold it for as long as the flight takes. */
  showHow(vehicle: Container, way: Point): void {
    const { x: ahead, y: below } = this.helm.grip;
    const course = vec2.normalize(way);
    const middle = onScreen(vehicle);
    const ends = HINT.pulls.map((far) => vec2.add(middle, vec2.multiply(course, far)));
    const to = ends.find((end) => vec2.distance(end, onSurface(end)) === 0) ?? onSurface(ends.at(-1)!);
    const ms = clamp(vec2.magnitude(way) - SLOWDOWN_MS / 2, HINT.leastMs, HINT.mostMs);
    const from = onSurface(vec2.add(middle, { x: ahead * course.x, y: below }));
    Game.broadcast.publish('helperHand.steer', from, to, ms, vehicle);
  }

  /** Starts to steer towards a finger. Called when the finger presses the surface, or another thing with which the child can steer. */
  press(event: FederatedPointerEvent): void {
    if (!this.enabled) return;
    this.finger.follow(event);
    this.setDirection(event.global);
    this.changeState(PlayerState.Move);
  }

  private changeState(state: PlayerState): void {
    const before = this.state;
    this.state = state;
    this.coefficient = 1;
    this.givingWay.forget();
    this.helm.onState(state, before);
  }
}
