import type { Container, FederatedPointerEvent } from 'pixi.js';
import { Easing, type EasingFunction } from '../easing.ts';
import type { Scope } from '../scene/index.ts';
import { Ticker } from '../ticker.ts';
import type { Point } from '../utils/busEvents.ts';
import { Utils } from '../utils/utils.ts';
import { followFinger } from './finger.ts';

export interface WayBack {
  /** Duration in milliseconds, or a function that calculates it from the distance. With 0, the thing is home immediately. */
  ms: number | ((distance: number) => number);
  easing?: EasingFunction;
  /** If set, the thing returns in an arc. The control point of this curve is `height` pixels above home. */
  height?: number;
  /** Milliseconds in which the thing shrinks to its normal size. By default, it shrinks until it arrives. */
  shrinkMs?: number;
}

/** Callback that receives two positions on the stage: `at` is the origin of the thing, and `finger` is the position of the finger. */
type Told<T> = (at: Point, finger: Point) => T;

export interface CarryOptions {
  /** What the child presses to pick up the thing. Default: the thing itself. */
  handle?: Container;
  /** Parent of the thing while it is away from home. */
  layer?: Container;
  /** Things that share a hand can only be carried one at a time. */
  hand?: Hand;
  /** Offset from the finger to the thing's origin. By default, the thing is held where it was pressed. */
  grip?: Point;
  /** Factor by which the thing is enlarged while it is carried. */
  grow?: number;
  /** Duration of the enlargement in milliseconds. By default, it is immediate. */
  growMs?: number;
  /** Converts the finger's movement since the press into the thing's movement. Can add an offset, so that the finger does not hide the thing. */
  steer?(way: Point): Point;
  /** How the thing returns home when it is dropped where it does not fit. With `false`, it stays where it is dropped. */
  back?: WayBack | false;
  /** Milliseconds that a finger must stay down to pick up the thing. A shorter touch is a tap. */
  holdMs?: number;
  /** If true, the thing cannot be caught on its way home. */
  fromHomeOnly?: boolean;
  mayTake?(): boolean;
  /** Called at each move. Return true to place the thing here at once, before the finger is lifted. */
  snaps?: Told<boolean>;
  /** Called when the finger is lifted. Return true to place the thing here. */
  fits?: Told<boolean>;
  /** Called when the child picks up the thing. `held` ends when the finger no longer holds it, for whatever reason. */
  onTake?(held: Scope): void;
  onMove?: Told<void>;
  /** Called when the thing is placed. It stays there, and cannot be picked up until `enabled` is set again. */
  onPlace?(): void;
  /** Called when the thing is dropped where it does not fit, before it returns. */
  onDrop?: Told<void>;
  onHome?(): void;
}

/** Shared by several things, so that the child carries only one of them at a time. */
export class Hand {
  holds?: Carry;
}

const BACK: WayBack = { ms: 300, easing: Easing.outQuad };

const homeOf = (thing: Container) => ({
  parent: thing.parent!,
  index: thing.parent!.getChildIndex(thing),
  pose: { position: thing.position.clone(), scale: thing.scale.clone(), skew: thing.skew.clone(), rotation: thing.rotation },
});

/**
 * Lets the child drag a thing to where it belongs. If it is dropped elsewhere, it returns home, which is its place and pose at the
 * time when the `Carry` is created.
 */
export class Carry<T extends Container = Container> {
  /** Whether the thing can be picked up. Does not affect a finger that already holds it. */
  enabled = true;
  private home!: ReturnType<typeof homeOf>;
  /** Normal scale of the thing in `layer`. Undefined while the thing is at home. */
  private size?: Point;
  private waiting?: Scope;
  private held?: Scope;
  private finger!: Point;
  private readonly whenLanded: (() => void)[] = [];
  private stopReturn?: () => void;

  constructor(
    private readonly scope: Scope,
    readonly thing: T,
    private readonly options: CarryOptions = {},
  ) {
    const { handle = thing } = options;
    if (options.back !== false) this.setHome();
    handle.eventMode = 'static';
    handle.on('pointerdown', (press) => (options.holdMs ? this.takeAfter(options.holdMs, press) : this.take(press)));
    thing.once('destroyed', () => this.stop());
  }

  get isCarried(): boolean {
    return !!this.held;
  }
  get isHome(): boolean {
    return !this.size;
  }

  /** Resolves the next time the thing is placed. */
  landed(): Promise<void> {
    return new Promise((done) => this.whenLanded.push(done));
  }

  /** Makes the current place and pose of the thing its home. */
  setHome(): void {
    this.home = homeOf(this.thing);
    this.size = undefined;
  }

  /** Lets the finger of a "pointerdown" event pick up the thing, even if it pressed something else. Returns whether this was possible. */
  take(press: FederatedPointerEvent): boolean {
    return this.isOffered && this.hold(press, press.global);
  }

  private get isOffered(): boolean {
    const { fromHomeOnly, mayTake } = this.options;
    return this.enabled && !this.isCarried && (this.isHome || !fromHomeOnly) && mayTake?.() !== false;
  }

  /**
   * Picks up the thing, and returns whether this was possible. `finger` is the current position of the finger, which may have
   * moved since `press`.
   */
  private hold(press: FederatedPointerEvent, finger: Point): boolean {
    const { thing, options } = this;
    const { hand, grow = 1, growMs, steer = (way) => way } = options;
    if (!thing.parent || hand?.holds) return false;
    this.stopReturn?.();
    if (hand) hand.holds = this;
    if (options.layer) Utils.changeParent(thing, options.layer);
    const size = this.size ?? { x: thing.scale.x, y: thing.scale.y };
    if (options.back !== false) this.size = size;
    const grown = Utils.vec2.multiply(size, grow);
    const held = (this.held = this.scope.inner());
    if (growMs) void held.move(thing.scale, { ...grown }, growMs);
    else thing.scale.copyFrom(grown);

    const grip = options.grip ?? Utils.vec2.subtract(Utils.getWorldPosition(thing), press.global);
    const pressed = { x: press.global.x, y: press.global.y };
    const start = Utils.vec2.add(pressed, grip);
    const follow = ({ x, y }: Point) => {
      this.finger = { x, y };
      thing.position.copyFrom(thing.parent!.toLocal(Utils.vec2.add(start, steer(Utils.vec2.subtract(this.finger, pressed)))));
    };
    follow(finger);
    followFinger(held, press, {
      move: (to) => {
        follow(to);
        this.moved();
      },
      leave: () => this.drop(),
    });
    // The thing stays under a resting finger even if its parent moves.
    held
      .ticker()
      .on('update', () => follow(this.finger))
      .start(Ticker.ENDLESS);
    options.onTake?.(held);
    return true;
  }

  /** Drops the thing as if the finger had been lifted. */
  drop(): void {
    if (!this.isCarried) return;
    const { thing, finger, options } = this;
    const at = Utils.getWorldPosition(thing);
    if (options.fits?.(at, finger)) {
      this.place();
      return;
    }
    this.stop();
    options.onDrop?.(at, finger);
    if (options.back !== false && !thing.destroyed) this.goHome();
  }

  /** Ends the dragging or the way home, and leaves the thing where it is. Calls none of the callbacks. */
  stop(): void {
    const { hand } = this.options;
    if (hand?.holds === this) hand.holds = undefined;
    this.waiting?.end();
    this.held?.end();
    this.stopReturn?.();
    this.held = this.stopReturn = undefined;
  }

  /** Moves the thing home, even if a finger holds it or its home is moving. */
  goHome({ ms, easing = Easing.linear, height, shrinkMs }: WayBack = this.options.back || BACK): void {
    const { thing, home } = this;
    this.stop();
    const goal = () => thing.parent!.toLocal(home.pose.position, home.parent);
    const from = thing.position.clone();
    const time = typeof ms === 'number' ? ms : ms(Utils.vec2.distance(from, goal()));
    if (time === 0) {
      this.arrive();
      return;
    }
    const scale = thing.scale.clone();
    const size = (this.size ??= scale);
    const way = this.scope.tween({ passed: 0 }).to({ passed: 1 }, time);
    way.onUpdate(({ passed }) => {
      if (home.parent.destroyed) return this.stop();
      const share = easing(passed);
      const shrunk = shrinkMs ? Math.min(1, (passed * time) / shrinkMs) : share;
      const to = goal();
      const middle = { x: (from.x + to.x) / 2, y: height === undefined ? (from.y + to.y) / 2 : to.y - height };
      thing.position.copyFrom(Utils.bezier(from, middle, to, share));
      thing.scale.set(scale.x + (size.x - scale.x) * shrunk, scale.y + (size.y - scale.y) * shrunk);
    });
    way.once('complete', () => this.stopReturn && this.arrive()).start();
    this.stopReturn = () => way.stop();
  }

  /** Picks up the thing if the finger stays down for `ms` milliseconds. Other fingers are ignored during this time. */
  private takeAfter(ms: number, { pointerId, currentTarget, global }: FederatedPointerEvent): void {
    if (this.waiting || !this.isOffered) return;
    // Copies the event, because the renderer reuses its event objects.
    const press = { pointerId, currentTarget, global: { x: global.x, y: global.y } } as FederatedPointerEvent;
    let finger: Point = press.global;
    const waiting = (this.waiting = this.scope.inner());
    waiting.own(() => (this.waiting = undefined));
    followFinger(waiting, press, { move: ({ x, y }) => (finger = { x, y }), leave: () => waiting.end() });
    waiting.after(ms, () => {
      waiting.end();
      this.hold(press, finger);
    });
  }

  private moved(): void {
    const { finger, options } = this;
    const at = Utils.getWorldPosition(this.thing);
    options.onMove?.(at, finger);
    if (this.isCarried && options.snaps?.(at, finger)) this.place();
  }

  private place(): void {
    this.stop();
    this.enabled = false;
    this.options.onPlace?.();
    for (const done of this.whenLanded.splice(0)) done();
  }

  private arrive(): void {
    const { thing } = this;
    const { parent, index, pose } = this.home;
    if (thing.parent !== parent) parent.addChildAt(thing, Math.min(index, parent.children.length));
    Object.assign(thing, pose);
    this.size = this.stopReturn = undefined;
    this.options.onHome?.();
  }
}
