import { type Container, Graphics } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Mover } from '#kit/motion/glide';
import { EDGE_ROOM, type Side, SLIDE, SLIDE_MS, STRIPS } from './config.ts';
import { type Cut, paperEdge } from './faceCut.ts';
import type { Variant } from './variant.ts';

/** Direction in which a strip moves: 1 is to the right, and -1 to the left. */
export type Direction = 1 | -1;

interface StripNodes {
  zone: Container;
  /** The characters of the strip. Each has a parent container of its own, and all of these are next to each other in one row, which slides. */
  perses: readonly Pers[];
}

/** A carousel of the upper or lower parts of three characters, one of which is in the window. The correct one is there at first. */
export class Strip {
  readonly zone: Container;
  readonly perses: readonly Pers[];
  private readonly row: Container;
  /** The y at which the strip meets the middle part of the figure. */
  seam = 0;
  private index: number;
  private readonly slide: Mover;

  constructor(
    scope: Scope,
    readonly side: Side,
    { zone, perses }: StripNodes,
    private readonly rightPosition: number,
  ) {
    this.zone = zone;
    this.perses = perses;
    this.row = perses[0]!.parent!.parent!;
    this.slide = new Mover(scope, this.row);
    this.index = rightPosition;
    this.rest();
  }

  get isRight(): boolean {
    return this.index === this.rightPosition;
  }
  /** Horizontal distance of the row from its place. */
  get offset(): number {
    return this.row.x;
  }

  /** Point on the screen at which the helper hand takes the visible item: the centre of its visible part. */
  get grip(): Point {
    const { seam } = this;
    const item = this.item(0);
    const { minY, maxY } = item.getLocalBounds();
    return item.toGlobal({ x: 0, y: (seam + (seam < 0 ? minY : maxY)) / 2 });
  }

  /** Cuts all items at the seam, and hides everything outside the window. */
  cut({ seam, span }: Cut, { reach, corner }: Variant['window']): void {
    this.seam = seam;
    for (const { parent } of this.perses) parent!.addChild(paperEdge(seam, span));
    const { edge } = STRIPS[this.side];
    const inner = seam - Math.sign(seam) * EDGE_ROOM;
    const opening = new Graphics()
      .moveTo(-reach, inner)
      .arcTo(-reach, edge, 0, edge, corner)
      .arcTo(reach, edge, reach, inner, corner)
      .lineTo(reach, inner)
      .fill(0xffffff);
    this.row.mask = this.row.parent!.addChild(opening);
  }

  async spin(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) await this.step(1);
  }

  /** Moves the row to this distance from its place, while a finger or the helper hand drags it. */
  pullTo(x: number): void {
    this.slide.stop();
    this.showAll();
    this.row.x = x;
  }

  async slideBack(): Promise<void> {
    await this.slide.to({ x: 0 }, SLIDE_MS);
    this.rest();
  }

  /** Moves the visible item out in this direction, and the next item in from the other side. */
  async step(direction: Direction): Promise<void> {
    this.showAll();
    await this.slide.to({ x: direction * SLIDE }, SLIDE_MS);
    this.index = this.wrapped(-direction);
    this.rest();
  }

  private showAll(): void {
    for (const { parent } of this.perses) parent!.visible = true;
  }

  /** Puts the current item into the middle of the window, and one item on each side of it, where they are not drawn. */
  private rest(): void {
    this.row.x = 0;
    for (const side of [-1, 0, 1]) Object.assign(this.item(side), { x: side * SLIDE, visible: !side });
  }

  private item(fromShown: number): Container {
    return this.perses[this.wrapped(fromShown)]!.parent!;
  }
  private wrapped(fromShown: number): number {
    return (this.index + fromShown + this.perses.length) % this.perses.length;
  }
}
