import type { Container, FederatedPointerEvent } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Tween } from '#engine/utils/tween';

/** A small child's tap slips this far. */
const SLIP = 40;
/** After the finger has gone the map glides on, so many times the finger's last step. */
const GLIDE = { steps: 10, longest: 600, ms: 450 };

/** Lets one finger on `surface` push `content` to the left and back. */
export class Sideways {
  /** How far it can go. With 0 nothing moves. */
  length = 0;
  /** The present or the last touch has moved it, and so is no tap. */
  hasMoved = false;
  private finger?: { id: number; start: number; last: number; step: number };
  private glide?: Tween;

  constructor(
    private readonly scope: Scope,
    surface: Container,
    private readonly content: Container,
  ) {
    scope.listen(surface, 'pointerdown', (event) => this.take(event));
    scope.listen(surface, 'globalpointermove', (event) => this.follow(event));
    for (const end of ['pointerup', 'pointerupoutside']) scope.listen(surface, end, (event) => this.letGo(event));
  }

  /** The newest finger leads: one that vanished holds nothing up. */
  private take({ pointerId: id, global: { x } }: FederatedPointerEvent): void {
    this.glide?.stop();
    this.finger = { id, start: x, last: x, step: 0 };
    this.hasMoved = false;
  }

  private follow({ pointerId, global: { x } }: FederatedPointerEvent): void {
    const { finger } = this;
    if (finger?.id !== pointerId || !this.length) return;
    this.hasMoved ||= Math.abs(x - finger.start) > SLIP;
    finger.step = this.hasMoved ? x - finger.last : 0;
    finger.last = x;
    this.content.x = this.after(finger.step);
  }

  private letGo({ pointerId }: FederatedPointerEvent): void {
    if (this.finger?.id !== pointerId) return;
    const x = this.after(Math.max(-GLIDE.longest, Math.min(GLIDE.longest, this.finger.step * GLIDE.steps)));
    this.finger = undefined;
    if (this.hasMoved) this.glide = this.scope.tween(this.content).to({ x }, GLIDE.ms).easing(Easing.outSine).start();
  }

  private after(way: number): number {
    return Math.max(-this.length, Math.min(0, this.content.x + way));
  }
}
