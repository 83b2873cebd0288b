import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Mover } from '#kit/motion/glide';
import {
  MOVE_ANIMATION_TIME,
  MOVE_ANIMATION_TARGET_POSITION as PARKED,
  type Side,
  START_MOVE_ANIMATION_POSITION as SPINNING,
  STRIPS,
} from './config.ts';

/** 1 is to the right. */
export type Direction = 1 | -1;

interface StripNodes {
  zone: Container;
  /** Each in a container of its own, which slides. */
  perses: readonly Pers[];
}

/** A carousel of three tops or three bottoms, of which one is seen. It begins with the right one. */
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
    this.park(SPINNING);
  }

  get isRight(): boolean {
    return this.index === this.rightPosition;
  }
  /** How far the shown item is from its place. */
  get offset(): number {
    return this.item(0).x;
  }

  /** Where the hand takes hold of the shown item: in the middle of its visible part. */
  get grip(): Point {
    const { seam } = STRIPS[this.side];
    const item = this.item(0);
    const { minY, maxY } = item.getLocalBounds();
    return item.toGlobal({ x: 0, y: (seam + (seam < 0 ? minY : maxY)) / 2 });
  }

  async spin(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) await this.step(1, SPINNING);
    this.park(PARKED);
  }

  /** The shown item goes with a finger, so far from its place. */
  pullTo(x: number): void {
    const item = this.item(0);
    this.slides.get(item)!.stop();
    item.x = x;
  }

  slideBack(): void {
    void this.slide(this.item(0), 0, 1);
  }

  /** The shown item leaves in that direction, and its neighbour follows it in. */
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
