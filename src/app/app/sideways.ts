import type { Container, FederatedPointerEvent, FederatedWheelEvent } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Tween } from '#engine/utils/tween';

/** Maximum distance that a finger can move during a tap, in pixels. It is large, because small children often slip. */
const SLIP = 40;
/** When the finger is lifted, the content glides on as far as the finger would have moved in `reachMs`, but at most by `longest` pixels. */
const GLIDE = { reachMs: 170, longest: 600, ms: 450 };
/** Number of pixels to scroll when the mouse wheel reports a movement by one pixel, one line or one page. */
const WHEEL_STEP = [1.5, 50, 1000];

/** Scrolls `content` horizontally, with a finger, the mouse or its wheel on `surface`. */
export class Sideways {
  private farthest = 0;
  private finger?: { id: number; start: number; last: number; speed: number; pushes: boolean };
  /** Fingers that have not moved the content since they came down. */
  private readonly tapping = new Set<number>();
  private glide?: Tween;
  private goal = 0;

  constructor(
    private readonly scope: Scope,
    surface: Container,
    private readonly content: Container,
  ) {
    scope.listen(surface, 'pointerdown', (event) => this.take(event));
    scope.listen(surface, 'globalpointermove', (event) => this.follow(event));
    for (const end of ['pointerup', 'pointerupoutside']) scope.listen(surface, end, (event) => this.letGo(event));
    scope.listen(surface, 'wheel', (event) => this.roll(event));
  }

  /** Maximum distance that the content can be scrolled, in pixels. If it is 0, the content does not move. */
  get length(): number {
    return this.farthest;
  }
  set length(length: number) {
    this.farthest = length;
    this.moveBy(0);
  }

  /** Whether this touch is a tap. A touch is no tap if the content was gliding when the finger came down, or has been scrolled since. */
  isTap(pointerId: number): boolean {
    return this.tapping.has(pointerId);
  }

  glideBy(way: number): void {
    this.glide?.stop();
    this.goal = this.after(way);
    const glide = this.scope.tween(this.content).to({ x: this.goal }, GLIDE.ms);
    this.glide = glide.easing(Easing.outSine).start();
  }

  /**
   * Lets this finger scroll the content, even if another finger has not been lifted. Otherwise, a finger whose release was not reported would block
   * the scrolling.
   */
  private take({ pointerId: id, global: { x } }: FederatedPointerEvent): void {
    if (this.glide && Math.abs(this.goal - this.content.x) > SLIP) this.tapping.delete(id);
    else this.tapping.add(id);
    this.halt();
    this.finger = { id, start: x, last: x, speed: 0, pushes: false };
  }

  private follow({ pointerId, global: { x } }: FederatedPointerEvent): void {
    const { finger } = this;
    if (finger?.id !== pointerId || !this.length) return;
    finger.pushes ||= Math.abs(x - finger.start) > SLIP;
    if (!finger.pushes) return;
    this.tapping.clear();
    // A browser reports a moving finger once per frame.
    finger.speed = (x - finger.last) / Math.max(1, Game.time.frameTime);
    this.moveBy(x - finger.last);
    finger.last = x;
  }

  private letGo({ pointerId }: FederatedPointerEvent): void {
    const { finger } = this;
    if (finger?.id !== pointerId) return;
    this.finger = undefined;
    if (finger.pushes) this.glideBy(Math.max(-GLIDE.longest, Math.min(GLIDE.longest, finger.speed * GLIDE.reachMs)));
  }

  private roll({ deltaX, deltaY, deltaMode }: FederatedWheelEvent): void {
    this.halt();
    this.moveBy(-(Math.abs(deltaX) > Math.abs(deltaY) ? deltaX : deltaY) * WHEEL_STEP[deltaMode]!);
  }

  private halt(): void {
    this.glide?.stop();
    this.glide = undefined;
  }

  private moveBy(way: number): void {
    this.content.x = this.after(way);
  }

  private after(way: number): number {
    return Math.max(-this.length, Math.min(0, this.content.x + way));
  }
}
