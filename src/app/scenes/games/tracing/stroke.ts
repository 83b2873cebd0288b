import { svgPathProperties } from 'svg-path-properties';
import type { Point } from '#engine/utils/busEvents';

/** An outline that a child traces. A move command inside the path begins a new stroke and adds no length. */
export interface PathDrawerConfig {
  /** SVG path data, in its own units. */
  path: string;
  /**
   * Path data of a last piece that is drawn, but not traced, because it is shorter than a finger is wide. The water fills it by itself. It closes a
   * shape, or joins the outline with another one.
   */
  closing?: string;
  /** Converts the path to the coordinates of the game: its points are multiplied by `scale`, and then moved by `offset`. */
  scale: number;
  offset: Point;
  /** Distance between two waypoints, in the path's units. */
  waypointsInterval: number;
  /** Number of discs that make up the drawn outline. `outlineThickness` is their radius. */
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

/** Returns the outline with its closing piece. */
export const closed = ({ closing = '', ...config }: PathDrawerConfig): PathDrawerConfig => ({ ...config, path: config.path + closing });

/** Converts fractions of an outline's length to points. The picture, the waypoints and the hint all use this class. */
export class Stroke {
  /** Length of the path, in the path's own units. */
  readonly length: number;
  private readonly sampler;

  constructor(readonly config: PathDrawerConfig) {
    this.sampler = new svgPathProperties(config.path);
    this.length = this.sampler.getTotalLength();
  }

  /** Returns the point at this fraction of the length, from 0 to 1. */
  at(share: number): Point {
    const { scale, offset } = this.config;
    const { x, y } = this.sampler.getPointAtLength(Math.min(Math.max(share, 0), 1) * this.length);
    return { x: x * scale + offset.x, y: y * scale + offset.y };
  }

  /** Returns points at equal distances along the path, and one more at its end. */
  waypoints(): Point[] {
    const steps = this.length / this.config.waypointsInterval;
    return Array.from({ length: Math.floor(steps) + 2 }, (_, i) => this.at(i / steps));
  }
}
