import type { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

export interface HelperHandOptions {
  scale?: number;
  /** Until the first hint, in milliseconds. */
  delay?: number;
  /** A press starts the wait anew instead of ending it. */
  enabledOnMouseHold?: boolean;
  /** The hand tells where it is, in every frame in which it is seen. */
  publishPosition?: boolean;
}

/** An outline that a child traces with a finger. */
export interface TracedPath {
  getTotalLength(): number;
  /** From 0 to 1. */
  readonly currentProgress: number;
  getPointAt(progress: number): Point;
  /** The points are counted from where this stands on the screen. */
  readonly _waypointsContainer?: Container;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'helperHand.activate': [options?: HelperHandOptions];
    'helperHand.deactivate': [];
    /** The child hesitates: the game answers with one gesture, or with "helperHand.interrupt" when there is nothing to show. */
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
    /** A drag that shows how to steer: the finger pulls the vehicle that way and then holds it, all in all for so long. */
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
