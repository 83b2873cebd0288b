import { Container, Graphics, Polygon } from 'pixi.js';
import { Physics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { cutting } from './config';
import { type Cut, edgesOf, partOf, reversed, rightOf } from './cuts';
import type { Food } from './food';

const INK = 0x4b2a3f;
const FLESH = 16;

/** A food, or a piece that was cut from it, with its origin at its centre of mass. */
export class PersPeace extends Container {
  /** The outline of its body. */
  readonly collider: Point[];
  private readonly centre: Point;

  /** It is what lies inside `region` of the picture and inside `outline` of the body; both are seen from the food's middle. */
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
    this.addChild(new Container({ pivot: this.centre, children: [food.section(region), this.cutFaces()] }));
  }

  /** What lies on either side of the cut takes its place, pushed a little away from the cut. */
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

  /** Where an edge runs through the food, the flesh shows and the outline closes. */
  private cutFaces(): Graphics {
    const { food, region } = this;
    const faces = new Graphics();
    const polygon = new Polygon(region);
    const trace = (depth: number, fits: (at: Point, inwards: Point) => boolean) => {
      for (const edge of edgesOf(region)) {
        const inwards = rightOf(edge);
        const way = vec2.subtract(edge.to, edge.from);
        const steps = Math.ceil(vec2.magnitude(way) / 2);
        const points = Array.from({ length: steps + 1 }, (_, i) =>
          vec2.add(vec2.add(edge.from, vec2.multiply(way, i / steps)), vec2.multiply(inwards, depth)),
        );
        const isOn = points.map((at) => fits(at, inwards));
        points.forEach(({ x, y }, i) => {
          if (!isOn[i]) return;
          if (!isOn[i - 1]) faces.moveTo(x, y);
          else if (!isOn[i + 1]) faces.lineTo(x, y);
        });
      }
      return faces;
    };
    const reach = FLESH / 2 + 4;
    const isFlesh = (at: Point, { x, y }: Point) =>
      polygon.contains(at.x + (x * FLESH) / 2, at.y + (y * FLESH) / 2) &&
      [
        { x, y },
        { x: y, y: -x },
        { x: -y, y: x },
      ].every((way) => food.covers(vec2.add(at, vec2.multiply(way, reach))));
    trace(FLESH / 2, isFlesh).stroke({ width: FLESH, color: food.kind.flesh });
    return trace(0, (at) => food.covers(at)).stroke({ width: 5, color: INK, cap: 'round' });
  }
}
