import { Container, Graphics } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { spriteOf } from '#kit/nodes';

const DASH = 15;
const STEP = 30;
/** Greatest distance of the finger from a dash that it cuts, on the screen. */
const REACH = 70;
const ENOUGH = 0.9;
const HINT_MS = 2000;
const EDGE_COLOR = 0x8a4a24;

/** A dashed line to cut along. A finger cuts a dash by coming close to the point where the dash begins. The order does not matter. */
export class CutLine extends Container {
  /** For each dash, whether it has been cut. The first dash is at the start of the line. */
  readonly reached: boolean[];
  private readonly dots: Point[];
  private readonly edge: Graphics;
  private readonly rim: Graphics;
  private readonly dashes: Graphics;
  private wheel?: Container;

  constructor(from: Point, to: Point, width = 8) {
    super({ eventMode: 'none' });
    const way = vec2.subtract(to, from);
    const along = vec2.normalize(way);
    const count = Math.ceil(vec2.magnitude(way) / STEP);
    this.dots = Array.from({ length: count }, (_, i) => vec2.add(from, vec2.multiply(along, i * STEP)));
    this.reached = this.dots.map(() => false);
    const dashed = (width: number, color = 0xffffff) => {
      const lines = new Graphics();
      for (const { x, y } of this.dots) lines.moveTo(x, y).lineTo(x + along.x * DASH, y + along.y * DASH);
      return lines.stroke({ width, color, cap: 'round' });
    };
    this.edge = this.addChild(dashed(width + 5, EDGE_COLOR));
    this.rim = this.addChild(dashed(width + 12));
    this.rim.visible = false;
    this.dashes = this.addChild(dashed(width));
  }

  /** Fraction of the line that has been cut. */
  get share(): number {
    return this.reached.filter(Boolean).length / this.reached.length;
  }
  get isCut(): boolean {
    return this.share > ENOUGH;
  }

  get color(): number {
    return this.dashes.tint;
  }
  /** A line is white with a thin dark edge until the child should cut it. Then it gets a colour, and a white outline that makes it stand out on any food. */
  set color(color: number) {
    this.dashes.tint = color;
    this.edge.visible = false;
    this.rim.visible = true;
    if (this.wheel) this.wheel.visible = true;
  }

  /**
   * Adds a pizza cutter at the end of the line. It appears when the line gets its colour. When a finger cuts from this end, the pizza cutter rolls
   * ahead of the finger.
   */
  layWheel(picture: string): this {
    const [start, end] = [this.dots[0]!, this.dots.at(-1)!];
    // In the picture, the handle points to the lower right. Here it is turned so that it lies along the rim of the pizza.
    const rotation = Math.atan2(start.y - end.y, start.x - end.x) - 0.75 * Math.PI;
    this.wheel = this.addChild(spriteOf(picture, { position: end, rotation, visible: false }));
    return this;
  }

  /** Cuts the dashes near a finger at this point of the screen. Returns whether the finger is on the line, and whether it has cut a new dash. */
  touch(finger: Point): { isNear: boolean; isFurther: boolean } {
    const near = this.dots.flatMap((dot, i) => (vec2.distance(this.toGlobal(dot), finger) < REACH ? [i] : []));
    const isFurther = near.some((i) => !this.reached[i]);
    for (const i of near) this.reached[i] = true;
    const next = this.dots[this.reached.lastIndexOf(false)];
    if (next) this.wheel?.position.copyFrom(next);
    return { isNear: near.length > 0, isFurther };
  }

  /** Makes the helper hand swipe from the end of the line to its start. */
  showHint(): void {
    const [start, end] = [this.dots[0]!, this.dots.at(-1)!].map((dot) => this.toGlobal(dot));
    Game.broadcast.publish('helperHand.swipe', end!, start!, HINT_MS);
  }
}
