import { Utils } from '#engine/utils/utils';
import { towards } from '#kit/geometry';
import { progress } from '#kit/motion/glide';
import { noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { CutLine } from '../cookingBase/cutLine.ts';
import { Knife } from '../cookingBase/knife.ts';
import { type Slice, sliceUp } from '../cookingBase/slice.ts';
import { particlesOf } from '../pizzaBase/config.ts';
import type { Kitchen } from '../pizzaBase/draft.ts';
import { CUT, CUT_SOUND, SLICES } from './config.ts';

const QUARTER = 360 / SLICES;

/** The child cuts the pizza along both diagonals, one after the other, into a left, an upper, a right and a lower slice. */
export class PizzaCutting implements Stage<Slice[]> {
  private line?: CutLine;
  private onCut = () => {};

  constructor(private readonly kitchen: Kitchen) {}

  async play(): Promise<Slice[]> {
    const { scope, nodes, variant } = this.kitchen;
    const radius = nodes.dough.width / 2;
    const slices = this.slice(radius);
    const knife = new Knife(scope, {
      surface: nodes.pizzaBg,
      trail: { layer: nodes.pointerEmitterContainer, particles: particlesOf(variant, 'trail'), radius: nodes.plate.width / 2 },
      onTouch: (at, hasMoved) => {
        if (!this.line) return;
        if (hasMoved) scope.restart(CUT_SOUND);
        this.line.touch(at);
        if (this.line.isCut) this.onCut();
      },
    });
    await this.cut(45, radius, radius);
    const parted = this.part(slices, 45);
    await this.cut(135, radius, radius + CUT.gap / 2);
    await Promise.all([parted, this.part(slices, 135)]);
    void knife.putAway();
    return slices;
  }

  showHint(): void {
    if (this.line) this.line.showHint();
    else noHint();
  }

  private slice(radius: number): Slice[] {
    const parts = Utils.fillArray(SLICES).map((i) => {
      const bearing = (i - 1) * QUARTER;
      return { from: bearing - QUARTER / 2, to: bearing + QUARTER / 2, center: towards(bearing, (radius * Math.SQRT2) / 3) };
    });
    return sliceUp(this.kitchen.nodes, radius, parts);
  }

  /**
   * Shows a line through the pizza's centre until the child has cut along it. The line starts at the distance `from` from the centre, in the
   * direction `degrees`. It ends on the opposite side, at the distance `to`.
   */
  private async cut(degrees: number, from: number, to: number): Promise<void> {
    const { nodes, variant } = this.kitchen;
    const line = nodes.cuttingLinesContainer.addChild(new CutLine(towards(degrees, from), towards(degrees, -to)));
    line.layWheel(`${variant.prefix}wheel`);
    line.color = CUT.color;
    this.line = line;
    await new Promise<void>((done) => (this.onCut = done));
    this.line = undefined;
    line.visible = false;
  }

  /**
   * Moves the slices on both sides of a cut away from it. It adds small steps to their positions, because another cut may move them at the same time.
   */
  private async part(slices: readonly Slice[], degrees: number): Promise<void> {
    const { scope } = this.kitchen;
    let moved = 0;
    for (const slice of slices) slice.cutAlong(degrees);
    await scope.wait(CUT.delayMs);
    await progress(scope, CUT.ms, (share) => {
      const far = (share * CUT.gap) / 2;
      for (const slice of slices) {
        const side = Math.sign(towards(slice.bearing - degrees).x);
        slice.position.copyFrom(Utils.vec2.add(slice, towards(degrees + 90 * side, far - moved)));
      }
      moved = far;
    });
  }
}
