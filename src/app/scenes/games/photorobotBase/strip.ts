import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { Mover } from '#kit/motion/glide';
import {
  ALPHA_ANIMATION_CALCULATED_POSITION,
  MOVE_ANIMATION_TIME,
  MOVE_ANIMATION_TARGET_POSITION as PARKED,
  PERS_MAX_SHIFT_POSITION,
  type Side,
  START_MOVE_ANIMATION_POSITION as SPINNING,
  STRIPS,
} from './config.ts';
import { type Cut, paperEdge } from './faceCut.ts';

/** Direction in which a strip moves: 1 is to the right, and -1 to the left. */
export type Direction = 1 | -1;

interface StripNodes {
  zone: Container;
  /** Hides everything outside the strip. */
  mask: Container;
  /** The characters of the strip. Each has a parent container of its own, which slides. */
  perses: readonly Pers[];
}

/** A carousel of the upper or lower parts of three characters, one of which is visible. The correct one is visible at first. */
export class Strip {
  readonly zone: Container;
  readonly perses: readonly Pers[];
  /** The y at which the strip meets the middle part of the figure. */
  seam = 0;
  private readonly mask: Container;
  private index: number;
  private readonly slides: ReadonlyMap<Container, Mover>;

  constructor(
    scope: Scope,
    readonly side: Side,
    { zone, mask, perses }: StripNodes,
    private readonly rightPosition: number,
  ) {
    this.zone = zone;
    this.mask = mask;
    this.perses = perses;
    this.slides = new Map(perses.map(({ parent }) => [parent!, new Mover(scope, parent!)]));
    this.index = rightPosition;
    this.park(SPINNING);
  }

  get isRight(): boolean {
    return this.index === this.rightPosition;
  }
  /** The character of which a part is visible. */
  get shown(): Pers {
    return this.perses[this.index]!;
  }
  /** Horizontal distance of the visible item from its place. */
  get offset(): number {
    return this.item(0).x;
  }

  /** Cuts all items at the seam. */
  cut({ seam, span }: Cut): void {
    this.seam = seam;
    this.mask.y = seam - STRIPS[this.side].seam;
    for (const { parent } of this.perses) parent!.addChild(paperEdge(seam, span));
  }

  async spin(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) await this.step(1, SPINNING);
    this.park(PARKED);
  }

  /** Moves the visible item to this distance from its place, while a finger drags it. The item fades on the way. */
  pullTo(x: number): void {
    const item = this.item(0);
    this.slides.get(item)!.stop();
    item.x = x;
    item.alpha = 1 - Math.min(Math.abs(x), PERS_MAX_SHIFT_POSITION) / ALPHA_ANIMATION_CALCULATED_POSITION;
  }

  slideBack(): void {
    void this.slide(this.item(0), 0, 1);
  }

  /** Moves the visible item out in this direction, and the next item in from the other side. */
  async step(direction: Direction, distance = PARKED): Promise<void> {
    const [leaving, coming] = [this.item(0), this.item(-direction)];
    this.index = this.wrapped(-direction);
    coming.visible = true;
    void this.slide(leaving, direction * distance, 0);
    await this.slide(coming, 0, 1);
    this.park(distance);
  }

  private park(distance: number): void {
    for (const side of [-1, 1]) Object.assign(this.item(side), { x: side * distance, alpha: 0, visible: false });
  }

  private slide(item: Container, x: number, alpha: number): Promise<void> {
    return this.slides.get(item)!.to({ x, alpha }, MOVE_ANIMATION_TIME);
  }

  private item(fromShown: number): Container {
    return this.perses[this.wrapped(fromShown)]!.parent!;
  }
  private wrapped(fromShown: number): number {
    return (this.index + fromShown + this.perses.length) % this.perses.length;
  }
}
