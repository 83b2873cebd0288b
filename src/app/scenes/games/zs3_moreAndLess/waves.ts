import { clamp } from '#kit/geometry';

const IDLE = { height: 10, sway: 20, phasePerMs: 0.025 / 16.67 };
/** Difference between the wave's phases at neighbouring points, in radians. */
const STEP = 0.15;
/**
 * A finger lifts the water by up to `most` pixels. The raised part has `points` points on either side of the finger. When the finger is `limit`
 * pixels above the surface, the water falls back.
 */
const FINGER = { points: 10, most: 70, limit: 120 };
const RELAX_MS = 500;

/**
 * The surface of water as a row of points. It ripples, rises to a finger, and sinks back. The y of a point is 0 when the water is calm, and negative
 * above.
 */
export class Waves {
  readonly points: { x: number; y: number }[];
  private phase = 0;
  /** The wave under a finger. It sinks when the finger has left. */
  private raised?: { index: number; height: number; sunk?: number };

  constructor(
    private readonly length: number,
    count = 200,
  ) {
    this.points = Array.from({ length: count }, (_, i) => ({ x: (i * length) / count, y: 0 }));
  }

  /** `height` is the distance of the finger above the surface. */
  startDrag(x: number, height: number): void {
    if (height >= FINGER.limit) return;
    this.raised = { index: 0, height: 0 };
    this.dragged(x, height);
  }

  dragged(x: number, height: number): void {
    const { raised, points } = this;
    if (!raised || raised.sunk !== undefined) return;
    if (height >= FINGER.limit) {
      raised.height = FINGER.limit;
      this.stopDrag();
      return;
    }
    raised.height = clamp(height, 0, FINGER.most);
    raised.index = clamp(Math.round((x / this.length) * points.length), 0, points.length - 1);
  }

  stopDrag(): void {
    if (this.raised && this.raised.height > IDLE.height) this.raised.sunk ??= 0;
    else this.raised = undefined;
  }

  update(dt: number): void {
    const { raised, points } = this;
    if (!raised) {
      this.phase += IDLE.phasePerMs * dt;
      for (const [i, point] of points.entries()) {
        point.x = (i * this.length) / points.length + IDLE.sway * Math.cos(2 * STEP * i + this.phase);
        point.y = IDLE.height * Math.sin(STEP * i + this.phase);
      }
      return;
    }
    if (raised.sunk !== undefined) raised.sunk = Math.min(1, raised.sunk + dt / RELAX_MS);
    const { index, height, sunk = 0 } = raised;
    const crest = height - (height - IDLE.height) * sunk;
    for (const [i, point] of points.entries())
      point.y = -(Math.abs(i - index) <= FINGER.points ? crest : IDLE.height) * Math.cos(STEP * (i - index));
    if (sunk === 1) {
      this.phase = -Math.PI / 2 - STEP * index;
      this.raised = undefined;
    }
  }
}
