import type { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

export interface HelperHandOptions {
  scale?: number;
  /** Time from "helperHand.activate" until the first hint, in milliseconds. */
  delay?: number;
  /** Whether the wait for the next hint restarts when a finger comes down. By default, it restarts when the finger is lifted. */
  enabledOnMouseHold?: boolean;
  /** Whether the hand publishes its position in every frame in which it is visible. */
  publishPosition?: boolean;
}

/** An outline that a child traces with a finger. */
export interface TracedPath {
  getTotalLength(): number;
  /** Fraction of the outline that the child has traced, from 0 to 1. */
  readonly currentProgress: number;
  getPointAt(progress: number): Point;
  /** The points of the outline are relative to the position of this container. Without a container, they are stage coordinates. */
  readonly _waypointsContainer?: Container;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'helperHand.activate': [options?: HelperHandOptions];
    'helperHand.deactivate': [];
    /** Published when the child hesitates. The game answers with one gesture, or with "helperHand.interrupt" if there is nothing to show. */
    'helperHand.ready': [];
    'helperHand.interrupt': [];

    'helperHand.tap': [at: Point];
    'helperHand.follow': [thing: Point];
    'helperHand.drag': [
      from: Point,
      to: Point,
      ms: number,
      target?: Container,
      ghostAlpha?: number,
      flipY?: boolean,
      noScale?: boolean,
      noPivot?: boolean,
      ghostPos?: Point,
    ];
    /** Shows how to steer: the hand drags the vehicle to `to` and then holds it there. `ms` is the total duration. */
    'helperHand.steer': [from: Point, to: Point, ms: number, vehicle: Container];
    'helperHand.swipe': [from: Point, to: Point, ms: number, target?: Container, ghostAlpha?: number, noScale?: boolean, noPivot?: boolean];
    'helperHand.draw': [path: TracedPath, ms?: number];
    'helperHand.arrow': [at: Point & { angle?: number }];

    'helperHand.tapStarted': [];
    'helperHand.tapCompleted': [];
    'helperHand.dragStarted': [];
    'helperHand.dragCompleted': [];
    'helperHand.swipeStarted': [];
    'helperHand.swipeCompleted': [];
    'helperHand.drawStarted': [];
    'helperHand.drawCompleted': [];
    'helperHand.position': [at: Point];
  }
}
