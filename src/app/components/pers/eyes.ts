import type { Container } from 'pixi.js';
import type { Bone } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene/scope';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';

/** Width of the range in which a pupil moves, as a fraction of the eye's shorter side. The resting pupil is in the middle of this range. */
const REACH = 1 / 4;
/** Shortest duration of a pupil's movement, in milliseconds. */
const FASTEST = 90;
/** Longest duration of a pupil's movement, in milliseconds. */
const SLOWEST = 150;
/** A pupil does not move if both its x and its y would change by less than this, in skeleton units. Nobody would see the movement. */
const UNSEEN = 0.5;

interface Eye {
  /** Position of the eye's centre in the resting figure, with y pointing up. */
  centre: Point;
  slot: Container;
  /** Size of the eye's picture, without the scale of its slot. */
  width: number;
  height: number;
}

interface Pupil {
  bone: Bone;
  /** Reused for every movement of the pupil, so that a new movement ends the running one. */
  move: Tween;
  goal: Point;
}

/**
 * Turns the pupils of a skeleton towards points and back. While a finger moves, all eyes on the screen are updated in every frame,
 * so bones and slots are cached, and a pupil that already looks at the point is left alone.
 */
export class Eyes {
  private readonly eyes = new Map<string, Eye>();
  private readonly pupils = new Map<string, Pupil>();

  constructor(
    private readonly figure: Spine,
    private readonly scope: Scope,
  ) {}

  /** Looks up bones and slots in advance, so that the first touch is not delayed. */
  find(orbits: readonly string[], pupils: readonly string[]): void {
    for (const orbit of orbits) this.findEye(orbit);
    for (const pupil of pupils) this.findPupil(pupil);
  }

  /**
   * Turns a pupil towards a point in the figure's units. `orbit` is the name of the eye's slot and of the bone at its centre. `pupil` is the name of
   * the pupil's bone.
   */
  lookAt(orbit: string, pupil: string, point: Point): void {
    const eye = this.eyes.get(orbit) ?? this.findEye(orbit);
    if (!eye) return;
    const x = point.x - eye.centre.x;
    const y = point.y + eye.centre.y;
    const distance = Math.hypot(x, y);
    if (Number.isNaN(distance)) return;
    const { scale } = eye.slot;
    const reach = Math.round(Math.min(eye.width * Math.abs(scale.x), eye.height * Math.abs(scale.y)) * REACH);
    this.move(pupil, way(x, distance, reach), -way(y, distance, reach));
  }

  rest(pupil: string): void {
    this.move(pupil, 0, 0);
  }

  private move(name: string, x: number, y: number): void {
    const pupil = this.pupils.get(name) ?? this.findPupil(name);
    if (!pupil) return;
    const { bone, move, goal } = pupil;
    const now = move.isPlaying() ? goal : bone;
    if (Math.abs(x - now.x) < UNSEEN && Math.abs(y - now.y) < UNSEEN) return;
    goal.x = x;
    goal.y = y;
    move.to({ x, y }, FASTEST + Math.random() * (SLOWEST - FASTEST)).start();
  }

  private findEye(name: string): Eye | undefined {
    const { figure } = this;
    if (!figure.hasSlot(name)) return undefined;
    const slot = figure.getSlot(name);
    const { width, height } = slot.getLocalBounds();
    const eye = { centre: figure.getBoneDataPos(name), slot, width, height };
    this.eyes.set(name, eye);
    return eye;
  }

  private findPupil(name: string): Pupil | undefined {
    const { figure } = this;
    if (!figure.hasBone(name)) return undefined;
    const bone = figure.getBone(name);
    const pupil = { bone, move: this.scope.tween(bone).onUpdate(() => figure.refresh()), goal: { x: bone.x, y: bone.y } };
    this.pupils.set(name, pupil);
    return pupil;
  }
}

/**
 * Returns the offset of a pupil on one axis, which is at most half of `reach`. `offset` is the distance from the eye to the point along this axis,
 * and `distance` is the straight-line distance.
 */
const way = (offset: number, distance: number, reach: number): number =>
  distance && (Math.min(reach, Math.abs(offset)) * offset) / distance / 2;
