import type { Container, FederatedPointerEvent } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { LatestFinger } from '#engine/touch/finger';

export interface PinOptions {
  /** Range of y in which the pin rolls. A move beyond it is ignored. */
  band: readonly [top: number, bottom: number];
  sound: string;
  /** Shortest time between two starts of the sound. */
  soundMs: number;
  /** Whether a second finger can take the pin from the first. */
  changesHands?: boolean;
  /** Called with the distance of each move. It is negative for a move up. */
  onRoll(way: number): void;
  onRelease?(): void;
}

/** A rolling pin that moves up and down with one finger. It is disabled at first. */
export class RollingPin {
  private readonly finger: LatestFinger;
  /** Distance from the finger down to the pin's centre. */
  private grip = 0;
  private rumble?: Ticker;

  constructor(
    private readonly scope: Scope,
    readonly view: Container,
    private readonly options: PinOptions,
  ) {
    this.finger = new LatestFinger(scope, {
      isGapless: true,
      move: ({ y }) => this.rollTo(y + this.grip),
      leave: () => options.onRelease?.(),
    });
    view.on('pointerdown', (press) => this.take(press));
  }

  get isHeld(): boolean {
    return this.finger.isDown;
  }
  /** Whether the pin can be taken and no finger holds it. */
  get isFree(): boolean {
    return this.view.eventMode === 'static' && !this.isHeld;
  }

  enable(): void {
    this.view.eventMode = 'static';
  }

  /** Stops the pin from reacting to touches, even if a finger holds it. */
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
