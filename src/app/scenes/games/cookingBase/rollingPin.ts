import type { Container, FederatedPointerEvent } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { LatestFinger } from '#engine/touch/finger';

export interface PinOptions {
  /** Between these heights of its parent it rolls; a move that would take it beyond does not count. */
  band: readonly [top: number, bottom: number];
  sound: string;
  /** The sound begins at most once in this time. */
  soundMs: number;
  /** A second finger takes it from the first. */
  changesHands?: boolean;
  /** It has rolled so far down; up is negative. */
  onRoll(way: number): void;
  onRelease?(): void;
}

/** Goes up and down with one finger. It takes none until it is enabled. */
export class RollingPin {
  private readonly finger: LatestFinger;
  /** From the finger down to its middle. */
  private grip = 0;
  private rumble?: Ticker;

  constructor(
    private readonly scope: Scope,
    readonly view: Container,
    private readonly options: PinOptions,
  ) {
    this.finger = new LatestFinger(scope, { move: ({ y }) => this.rollTo(y + this.grip), leave: () => options.onRelease?.() });
    view.on('pointerdown', (press) => this.take(press));
  }

  get isHeld(): boolean {
    return this.finger.isDown;
  }
  /** It waits for a finger. */
  get isFree(): boolean {
    return this.view.eventMode === 'static' && !this.isHeld;
  }

  enable(): void {
    this.view.eventMode = 'static';
  }

  /** Also takes it out of the finger. */
  disable(): void {
    this.view.eventMode = 'none';
    this.finger.letGo();
  }

  private take(press: FederatedPointerEvent): void {
    if (this.isHeld && !this.options.changesHands) return;
    this.grip = this.view.y - press.global.y;
    this.finger.follow(press);
  }

  private rollTo(y: number): void {
    const { scope, view, options } = this;
    const [top, bottom] = options.band;
    if (y < top || y > bottom) return;
    const way = y - view.y;
    view.y = y;
    if (!this.rumble?.isStarted) {
      scope.play(options.sound);
      this.rumble = scope.ticker().start(options.soundMs);
    }
    options.onRoll(way);
  }
}
