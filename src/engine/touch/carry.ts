import type { Container, FederatedPointerEvent } from 'pixi.js';
import { Easing, type EasingFunction } from '../easing.ts';
import type { Scope } from '../scene/index.ts';
import type { Point } from '../utils/busEvents.ts';
import { Utils } from '../utils/utils.ts';
import { followFinger } from './finger.ts';

export interface WayBack {
  /** How long it takes, or how long for a distance. With 0 the thing is at home at once. */
  ms: number | ((distance: number) => number);
  easing?: EasingFunction;
  /** Makes it a hop, on a curve that is drawn towards so far above home. */
  height?: number;
  /** It has its usual size again after so long; without it, when it arrives. */
  shrinkMs?: number;
}

/** `at` is where the thing's origin is on the stage, `finger` where the finger is. */
type Told<T> = (at: Point, finger: Point) => T;

export interface CarryOptions {
  /** What the finger presses, if not the thing itself. */
  handle?: Container;
  /** The thing is in here from being taken until it is home again. */
  layer?: Container;
  /** Of the things that share a hand only one is carried at a time. */
  hand?: Hand;
  /** From the finger to the thing's origin; without it the thing is held where it was pressed. */
  grip?: Point;
  /** So many times as large while it is carried. */
  grow?: number;
  /** So long it takes to grow; without it, it is that large at once. */
  growMs?: number;
  /** Turns the finger's way since the press into the thing's, for a thing that hovers above the finger or runs ahead of it. */
  steer?(way: Point): Point;
  /** With `false` it stays where it is let go: it is at home wherever it lies. */
  back?: WayBack | false;
  /** A finger has to stay so long before it takes the thing: a shorter touch is a tap. */
  holdMs?: number;
  /** It cannot be caught on its way back. */
  fromHomeOnly?: boolean;
  mayTake?(): boolean;
  /** Asked at every move: does the thing leave the finger here? */
  snaps?: Told<boolean>;
  /** Asked when the finger lets go: does the thing stay here? */
  fits?: Told<boolean>;
  /** `held` ends when it leaves the finger, for whatever reason. */
  onTake?(held: Scope): void;
  onMove?: Told<void>;
  /** It has snapped or fits. It lies where it was carried to, and cannot be taken until `enabled` is set again. */
  onPlace?(): void;
  /** It was let go where it does not fit, and is about to go home. */
  onDrop?: Told<void>;
  onHome?(): void;
}

/** What several things share so that the child carries one of them at a time. */
export class Hand {
  holds?: Carry;
}

const BACK: WayBack = { ms: 300, easing: Easing.outQuad };

const homeOf = (thing: Container) => ({
  parent: thing.parent!,
  index: thing.parent!.getChildIndex(thing),
  pose: { position: thing.position.clone(), scale: thing.scale.clone(), skew: thing.skew.clone(), rotation: thing.rotation },
});

/** Lets one finger carry a thing to where it belongs. Let go anywhere else, it returns home: to where and how it is when this is made. */
export class Carry<T extends Container = Container> {
  /** Whether it can be taken; a finger that has it already keeps it. */
  enabled = true;
  private home!: ReturnType<typeof homeOf>;
  /** Its usual size in the layer, while it is away from home. */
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

  /** Completes when it next snaps or fits. */
  landed(): Promise<void> {
    return new Promise((done) => this.whenLanded.push(done));
  }

  /** From now on its home is where and how it is now. */
  setHome(): void {
    this.home = homeOf(this.thing);
    this.size = undefined;
  }

  /** Gives the thing to the finger of a "pointerdown", also of one on something else; tells whether that could be. */
  take(press: FederatedPointerEvent): boolean {
    return this.isOffered && this.hold(press, press.global);
  }

  private get isOffered(): boolean {
    const { fromHomeOnly, mayTake } = this.options;
    return this.enabled && !this.isCarried && (this.isHome || !fromHomeOnly) && mayTake?.() !== false;
  }

  /** The finger may have moved on since it pressed. */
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
    options.onTake?.(held);
    return true;
  }

  /** Takes it from the finger as if that had let go. */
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

  /** Takes it from the finger, or ends its return, and leaves it where it is. Nobody is told. */
  stop(): void {
    const { hand } = this.options;
    if (hand?.holds === this) hand.holds = undefined;
    this.waiting?.end();
    this.held?.end();
    this.stopReturn?.();
    this.held = this.stopReturn = undefined;
  }

  /** Sends it home from wherever it is, even out of a finger. Home may move meanwhile. */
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

  /** Of several fingers the first counts. */
  private takeAfter(ms: number, { pointerId, currentTarget, global }: FederatedPointerEvent): void {
    if (this.waiting || !this.isOffered) return;
    // The renderer uses its events again.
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
