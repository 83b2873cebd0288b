import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Mover } from '#kit/motion/glide';
import { type Side, SLIDE, SLIDE_MS, STRIPS } from './config.ts';

/** Direction in which a strip moves: 1 is to the right, and -1 to the left. */
export type Direction = 1 | -1;

interface StripNodes {
  zone: Container;
  /** The characters of the strip. Each has a parent container of its own, which slides. */
  perses: readonly Pers[];
}

/** A carousel of the upper or lower parts of three characters, one of which is visible. The correct one is visible at first. */
export class Strip {
  readonly zone: Container;
  readonly perses: readonly Pers[];
  private index: number;
  private readonly slides: ReadonlyMap<Container, Mover>;

  constructor(
    scope: Scope,
    readonly side: Side,
    { zone, perses }: StripNodes,
    private readonly rightPosition: number,
  ) {
    this.zone = zone;
    this.perses = perses;
    this.slides = new Map(perses.map(({ parent }) => [parent!, new Mover(scope, parent!)]));
    this.index = rightPosition;
    this.park();
  }

  get isRight(): boolean {
    return this.index === this.rightPosition;
  }
  /** Horizontal distance of the visible item from its place. */
  get offset(): number {
    return this.item(0).x;
  }

  /** Point on the screen at which the helper hand takes the visible item: the centre of its visible part. */
  get grip(): Point {
    const { seam } = STRIPS[this.side];
    const item = this.item(0);
    const { minY, maxY } = item.getLocalBounds();
    return item.toGlobal({ x: 0, y: (seam + (seam < 0 ? minY : maxY)) / 2 });
  }

  async spin(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) await this.step(1);
  }

  /** Moves the visible item to this distance from its place, while a finger or the helper hand drags it. The item fades on the way. */
  pullTo(x: number): void {
    const item = this.item(0);
    this.slides.get(item)!.stop();
    item.x = x;
    item.alpha = 1 - Math.min(Math.abs(x) / SLIDE, 1);
  }

  slideBack(): void {
    void this.slide(this.item(0), 0, 1);
  }

  /** Moves the visible item out in this direction, and the next item in from the other side. */
  async step(direction: Direction): Promise<void> {
    const [leaving, coming] = [this.item(0), this.item(-direction)];
    this.index = this.wrapped(-direction);
    coming.visible = true;
    void this.slide(leaving, direction * SLIDE, 0);
    await this.slide(coming, 0, 1);
    this.park();
  }

  private park(): void {
    for (const side of [-1, 1]) Object.assign(this.item(side), { x: side * SLIDE, alpha: 0, visible: false });
  }

  private slide(item: Container, x: number, alpha: number): Promise<void> {
    return this.slides.get(item)!.to({ x, alpha }, SLIDE_MS);
  }

  private item(fromShown: number): Container {
    return this.perses[this.wrapped(fromShown)]!.parent!;
  }
  private wrapped(fromShown: number): number {
    return (this.index + fromShown + this.perses.length) % this.perses.length;
  }
}
