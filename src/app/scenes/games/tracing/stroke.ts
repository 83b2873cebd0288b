import { svgPathProperties } from 'svg-path-properties';
import type { Point } from '#engine/utils/busEvents';

/** An outline that a child traces. A move inside the path begins a new stroke and adds no length. */
export interface PathDrawerConfig {
  /** SVG path data, in units of its own. */
  path: string;
  /** A point of the path lies at its place times `scale`, plus `offset`. */
  scale: number;
  offset: Point;
  /** From one waypoint to the next, in the path's units. */
  waypointsInterval: number;
  /** Of how many discs the drawn outline is made, and their radius. */
  segmentsCount: number;
  outlineThickness: number;
}

export const outline = (path: string, [x, y]: readonly [number, number], outlineThickness: number, scale = 1): PathDrawerConfig => ({
  path,
  scale,
  offset: { x, y },
  waypointsInterval: 50,
  segmentsCount: 400,
  outlineThickness,
});

/** The way of the pen along an outline. Its picture, its waypoints and the hand that shows it all come from here. */
export class Stroke {
  /** In the path's own units. */
  readonly length: number;
  private readonly sampler;

  constructor(readonly config: PathDrawerConfig) {
    this.sampler = new svgPathProperties(config.path);
    this.length = this.sampler.getTotalLength();
  }

  /** From 0 at its beginning to 1 at its end. */
  at(share: number): Point {
    const { scale, offset } = this.config;
    const { x, y } = this.sampler.getPointAtLength(Math.min(Math.max(share, 0), 1) * this.length);
    return { x: x * scale + offset.x, y: y * scale + offset.y };
  }

  /** Evenly apart; the last lies on the end. */
  waypoints(): Point[] {
    const steps = this.length / this.config.waypointsInterval;
    return Array.from({ length: Math.floor(steps) + 2 }, (_, i) => this.at(i / steps));
  }
}
