import type { Container } from 'pixi.js';
import type { Bone } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene/scope';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';

/** Share of the eye's smaller side that limits the way of its pupil. */
const REACH = 1 / 4;
const FASTEST = 90;
const SLOWEST = 150;
/** A shorter way of a pupil is not seen. */
const UNSEEN = 0.5;

interface Eye {
  /** Where it rests in the figure, with y upwards. */
  centre: Point;
  slot: Container;
  /** Of its picture. */
  width: number;
  height: number;
}

interface Pupil {
  bone: Bone;
  /** One movement at a time: a new look replaces the last. */
  move: Tween;
  goal: Point;
}

/**
 * Turns the pupils of a skeleton towards points and back. A finger that moves asks all eyes on the screen in every frame, so
 * names are looked up once, and who looks there already stays as he is.
 */
export class Eyes {
  private readonly eyes = new Map<string, Eye>();
  private readonly pupils = new Map<string, Pupil>();

  constructor(
    private readonly figure: Spine,
    private readonly scope: Scope,
  ) {}

  /** Finds them while the screen is built, not under the first finger. */
  find(orbits: readonly string[], pupils: readonly string[]): void {
    for (const orbit of orbits) this.findEye(orbit);
    for (const pupil of pupils) this.findPupil(pupil);
  }

  /** `orbit` names the slot of the eye and the bone at its centre, `pupil` a bone in it. The point is in the figure's units. */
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

/** How far a pupil goes on one axis when it looks that far away. */
const way = (offset: number, distance: number, reach: number): number =>
  distance && (Math.min(reach, Math.abs(offset)) * offset) / distance / 2;
