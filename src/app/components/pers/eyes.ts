import type { Spine } from '../../../engine/animations/spine';
import type { Scope } from '../../../engine/scene/scope';
import type { Point } from '../../../engine/utils/busEvents';
import type { Tween } from '../../../engine/utils/tween';

/** Share of the eye's smaller side that limits the way of its pupil. */
const REACH = 1 / 4;
const FASTEST = 90;
const SLOWEST = 150;

/** Turns the pupils of a skeleton towards points and back. */
export class Eyes {
  /** One movement for each pupil: a new look replaces the last. */
  private readonly moves = new Map<string, Tween>();

  constructor(
    private readonly figure: Spine,
    private readonly scope: Scope,
  ) {}

  /** `orbit` names the slot of the eye and the bone at its centre, `pupil` a bone in it. */
  lookAt(orbit: string, pupil: string, onStage: Point): void {
    const { figure } = this;
    if (!figure.hasSlot(orbit) || !figure.hasBone(pupil)) return;
    const point = figure.spine.toLocal(onStage);
    const centre = figure.getBoneDataPos(orbit);
    const x = point.x - centre.x;
    const y = point.y + centre.y;
    const distance = Math.hypot(x, y);
    if (Number.isNaN(distance)) return;
    const { width, height } = figure.getSlot(orbit);
    const reach = Math.round(Math.min(width, height) * REACH);
    const way = (offset: number) => distance && (Math.min(reach, Math.abs(offset)) * offset) / distance / 2;
    this.move(pupil, way(x), -way(y));
  }

  rest(pupil: string): void {
    if (this.figure.hasBone(pupil)) this.move(pupil, 0, 0);
  }

  private move(pupil: string, x: number, y: number): void {
    let move = this.moves.get(pupil);
    if (!move) {
      move = this.scope.tween(this.figure.getBone(pupil)).onUpdate(() => {
        if (!this.figure.spine.autoUpdate) this.figure.update();
      });
      this.moves.set(pupil, move);
    }
    move.to({ x, y }, FASTEST + Math.random() * (SLOWEST - FASTEST)).start();
  }
}
