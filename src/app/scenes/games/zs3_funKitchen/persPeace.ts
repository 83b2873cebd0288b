import { Container, Polygon } from 'pixi.js';
import { Physics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { cutting } from './config.ts';
import { cutEdges } from './cutEdges.ts';
import { type Cut, partOf, reversed, rightOf } from './cuts.ts';
import type { Food } from './food.ts';

const SHADOW = { x: 7, y: 11, tint: 0, alpha: 0.2 };
/** The side of a piece is visible below it, because the pieces are flat and seen a little from the front. */
const SIDE = { y: 9, tint: 0xb9a3ad };

/** A food, or a piece that was cut from it. Its origin is its centre of mass. */
export class PersPeace extends Container {
  /** Outline of its physics body. */
  readonly collider: Point[];
  /** Shadow on the cutting board. */
  readonly shadow: Container;
  private readonly centre: Point;

  /**
   * `region` is the part of the food's picture that the piece shows, and `outline` is the outline of its physics body. Both are relative to the
   * food's centre. Without them, the food is still whole.
   */
  constructor(
    private readonly food: Food,
    private readonly region = food.corners,
    private readonly outline = food.outline,
  ) {
    super();
    this.centre = Physics.Vertices.centre(outline);
    const fromCentre = (point: Point) => vec2.subtract(point, this.centre);
    this.collider = outline.map(fromCentre);
    this.hitArea = new Polygon(region.map(fromCentre));
    this.position.copyFrom(this.centre);
    const isWhole = region === food.corners;
    const picture = () => (isWhole ? food.picture() : food.section(region));
    const edges = () => (isWhole ? [] : cutEdges(food, region));
    this.shadow = Object.assign(picture(), SHADOW);
    const side = new Container({ ...SIDE, visible: !isWhole, children: [picture(), ...edges()] });
    this.addChild(new Container({ pivot: this.centre, children: [this.shadow, side, picture(), ...edges()] }));
  }

  /** Replaces the piece with the parts on both sides of the cut. The parts are moved a little away from the cut. */
  divide(cut: Cut): PersPeace[] {
    const middle = vec2.subtract(this.position, this.centre);
    const parts = [cut, reversed(cut)].flatMap((side) => {
      const [region, outline] = [partOf(this.region, side), partOf(this.outline, side)];
      if (!region || !outline) return [];
      const part = this.parent!.addChild(new PersPeace(this.food, region, outline));
      part.position.copyFrom(vec2.add(vec2.add(middle, part.centre), vec2.multiply(rightOf(side), cutting.gap)));
      return [part];
    });
    this.destroy({ children: true });
    return parts;
  }
}
