import { Container, Graphics } from 'pixi.js';
import { Scope } from '../../scene/scope.ts';
import { Time } from '../../time.ts';
import type { Point } from '../../utils/busEvents.ts';
import type { Tween } from '../../utils/tween.ts';
import type { Rect } from '../rect.ts';

export interface ScrollConfig {
  type: 'horizontal' | 'vertical';
  /** Area that receives touches. `x` and `y` are its position relative to the content's origin. It is `w` wider and `h` higher than the content. */
  rectOffset: Rect;
  /** Size of the area in which the content is scrolled. This area is in the top left corner of the screen. */
  rectFrame: { w: number; h: number };
}

const AXES = { horizontal: { at: 'x', size: 'width', frame: 'w' }, vertical: { at: 'y', size: 'height', frame: 'h' } } as const;
/** Scroll speeds in pixels per millisecond. The first two are multiplied by the distance that the finger or the wheel has moved. */
const SPEED = { perUnitDragged: 0.05, perWheelUnit: 0.01, lostInAFrame: 0.045 };
const SHORTEST_MOVE = 2;
const ROLL_BACK_MS = 100;

/** A container that can be scrolled with a finger or the mouse wheel. It slows down gradually, and emits "updatePosition" when it moves. */
export class ScrollContainer extends Container {
  private readonly area = this.addChild(new Graphics().rect(0, 0, 1, 1).fill({ color: 0x000000, alpha: 0.0001 }));
  private readonly axis;
  private readonly scope = new Scope();
  private readonly clock = new Time();
  private isPressed = false;
  private touchId?: number;
  /** Positions of the finger along the scroll axis: the latest one, and the one from which its next movement is measured. */
  private drag?: { anchor: number; last: number };
  private speed = 0;
  private direction = 0;
  private rolling?: Tween;

  constructor(
    private readonly config: ScrollConfig,
    interactive = true,
  ) {
    super();
    this.axis = AXES[config.type];
    this.area.eventMode = interactive ? 'static' : 'none';
    const { scope, clock } = this;
    this.on('pointerdown', () => (this.isPressed = true));
    scope.on('input.clickStart', (point, id) => this.take(point, id));
    scope.on('input.hold', (point, id) => id === this.touchId && this.follow(point));
    for (const end of ['input.click', 'input.clickCancel'] as const) scope.on(end, () => this.letGo());
    if (config.type === 'horizontal') {
      const roll = ({ deltaY }: WheelEvent) => this.setGoing(-Math.sign(deltaY), Math.abs(SPEED.perWheelUnit * deltaY));
      window.addEventListener('wheel', roll, { passive: true });
      scope.own(() => window.removeEventListener('wheel', roll));
    }
    clock.on('update', (frameTime) => this.coast(frameTime)).start();
    scope.own(() => clock.removeAllListeners().stop());
  }

  setPosition(x: number, y: number): void {
    this.position.set(x, y);
    this.emit('updatePosition', x, y);
  }

  /** Fits the touch area to the content. Content that is not longer than `rectFrame` cannot be scrolled. */
  resize(): void {
    const { area, axis } = this;
    const { rectOffset, rectFrame } = this.config;
    area.visible = false;
    const content = this.getLocalBounds();
    const length = this[axis.size];
    area.position.copyFrom(rectOffset);
    area.setSize(rectOffset.w + content.width, rectOffset.h + content.height);
    area.visible = true;
    if (rectFrame[axis.frame] >= length) this.eventMode = 'passive';
    else this[axis.at] = -area[axis.at];
  }

  override destroy(): void {
    this.scope.end();
    super.destroy({ children: true });
  }

  /** Returns the empty space before and after the content in `rectFrame`. Negative if the content extends beyond it. */
  private gaps(): { before: number; after: number } {
    const { at, size, frame } = this.axis;
    const before = this.area.getGlobalPosition()[at];
    return { before, after: this.config.rectFrame[frame] - before - this.area[size] };
  }

  private isAtEdge(direction: number): boolean {
    const { before, after } = this.gaps();
    return (before > 0 && direction > 0) || (after > 0 && direction < 0);
  }

  private take(point: Point, id: number): void {
    if (!this.isInteractive() || !this.isPressed || this.drag) return;
    this.rolling?.stop();
    this.touchId = id;
    this.drag = { anchor: point[this.axis.at], last: point[this.axis.at] };
  }

  private follow(point: Point): void {
    const { drag } = this;
    if (!drag) return;
    const distance = Math.abs(drag.last - drag.anchor);
    drag.last = point[this.axis.at];
    if (distance < SHORTEST_MOVE) return;
    const direction = drag.last < drag.anchor ? -1 : 1;
    drag.anchor = drag.last;
    // Prevents clicks on the content while it is dragged.
    this.interactiveChildren = false;
    this.setGoing(this.isAtEdge(direction) ? 0 : direction, SPEED.perUnitDragged * distance);
  }

  private setGoing(direction: number, speed: number): void {
    this.direction = direction;
    this.speed = speed;
  }

  private coast(frameTime: number): void {
    if (!this.speed || !this.isInteractive()) return;
    this[this.axis.at] += this.direction * this.speed * frameTime;
    this.emit('updatePosition', this.x, this.y);
    this.speed = this.isAtEdge(this.direction) ? 0 : Math.max(0, this.speed - SPEED.lostInAFrame);
    if (!this.speed && !this.drag) this.rollBack();
  }

  private letGo(): void {
    this.isPressed = false;
    this.drag = this.touchId = undefined;
    this.interactiveChildren = true;
    if (this.isInteractive()) this.rollBack();
  }

  private rollBack(): void {
    this.rolling?.stop();
    const { before, after } = this.gaps();
    if (before <= 0 && after <= 0) return;
    const { at, size, frame } = this.axis;
    const start = -this.area[at];
    const goal = before > 0 ? start : start - this.area[size] + this.config.rectFrame[frame];
    this.rolling = this.scope
      .tween(this.position)
      .to({ [at]: goal }, ROLL_BACK_MS)
      .start();
  }
}
