import { type Container, type FederatedPointerEvent, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { clamp } from '../geometry';
import { LatestFinger } from './finger';
import { hintDrag } from './hints';
import { onScreen } from './near';

export enum PlayerState {
  Idle,
  Move,
  Slowdown,
}

export const SLOWDOWN_MS = 800;
/** A flight that has not arrived by then ends where it is. */
const LONGEST_FLIGHT_MS = 10_000;
/** After a longer frame the world does not leap ahead. */
const LONGEST_STEP_MS = 100;
const STEEPEST_LEAN = 60;
const HINT = { reach: 400, ms: 1500 };

interface Helm {
  /** The point from which directions are measured. */
  origin(): Point;
  onState(state: PlayerState, before: PlayerState): void;
}

/** A vehicle flies towards the finger that holds the surface, and coasts to a stop when that leaves. It is off until it is enabled. */
export class Steering {
  state = PlayerState.Idle;
  /** From the origin to where it is bound, and the same with a length of 1. */
  movement: Point = { x: 0, y: 0 };
  direction: Point = { x: 0, y: 0 };
  private coefficient = 1;
  private readonly finger: LatestFinger;

  /** The surface is an empty container behind all that can be tapped. */
  constructor(
    private readonly scope: Scope,
    private readonly surface: Container,
    private readonly helm: Helm,
  ) {
    this.finger = new LatestFinger(scope, { move: (at) => this.setDirection(at), leave: () => this.changeState(PlayerState.Slowdown) });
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

  /** Degrees clockwise. */
  get lean(): number {
    const degrees = (Math.asin(this.direction.x) * 180) / Math.PI;
    return clamp(degrees, -STEEPEST_LEAN, STEEPEST_LEAN);
  }

  setDirection(point: Point): void {
    this.movement = vec2.subtract(point, this.helm.origin());
    this.direction = vec2.divide(this.movement, vec2.magnitude(this.movement) || 1);
  }

  /** The way of this frame at a speed of one unit in a millisecond; nothing while it stands. To be asked once in each frame. */
  step(dt: number): Point | undefined {
    if (this.state === PlayerState.Slowdown) this.coefficient -= dt / SLOWDOWN_MS;
    if (this.coefficient <= 0) this.changeState(PlayerState.Idle);
    if (this.state === PlayerState.Idle) return undefined;
    return vec2.multiply(this.direction, Math.min(dt, LONGEST_STEP_MS) * this.coefficient);
  }

  /** Flies without a finger until `hasArrived`, which is asked in every frame. */
  async fly(hasArrived: () => boolean): Promise<void> {
    this.enabled = false;
    this.changeState(PlayerState.Move);
    const flight = this.scope.ticker().on('update', () => hasArrived() && flight.stop());
    flight.once('stop', () => this.changeState(PlayerState.Idle));
    await this.scope.next(flight.start(LONGEST_FLIGHT_MS), 'stop');
  }

  /** The helper hand pulls the vehicle any way. */
  showHow(vehicle: Container): void {
    const stray = () => randomBetween(-HINT.reach, HINT.reach);
    hintDrag(vehicle, onScreen(vehicle, { x: stray(), y: stray() }), HINT.ms);
  }

  private press(event: FederatedPointerEvent): void {
    this.finger.follow(event);
    this.setDirection(event.global);
    this.changeState(PlayerState.Move);
  }

  private changeState(state: PlayerState): void {
    const before = this.state;
    this.state = state;
    this.coefficient = 1;
    this.helm.onState(state, before);
  }
}
