import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import { towards } from '#kit/geometry';
import { Loop } from '#kit/sound/loop';
import { noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { CutLine } from '../cookingBase/cutLine.ts';
import { Knife } from '../cookingBase/knife.ts';
import { LinePulse } from '../cookingBase/linePulse.ts';
import { type Sector, type Slice, sliceUp } from '../cookingBase/slice.ts';
import { CUT, fractionWord, MARK, particlesOf, SOUNDS, textColors } from './config.ts';
import type { Kitchen } from './draft.ts';
import { showFraction } from './fraction.ts';
import { cuttingPieceMask, pointOf } from './tables.ts';

/**
 * The child cuts from the rim to the centre, line by line and clockwise. Each slice that comes loose moves out, and its fraction is shown
 * and spoken.
 */
export class Pizza2Cutting implements Stage<Slice[]> {
  private readonly radius: number;
  private readonly slices: Slice[];
  /** Each line runs along the first edge of the slice with the same index. */
  private readonly lines: CutLine[];
  /** All fractions have the same colour, because they are equal. */
  private readonly textColor = randomOf(textColors)!;
  private current?: { line: CutLine; pulse?: LinePulse; onCut(): void };
  private noise?: Loop;

  constructor(
    private readonly kitchen: Kitchen,
    private readonly count: number,
  ) {
    this.radius = kitchen.nodes.doughFry.width / 2;
    this.slices = this.slice();
    this.lines = this.drawLines();
  }

  async play(): Promise<Slice[]> {
    const { scope, nodes, variant } = this.kitchen;
    const { slices, lines, count, radius } = this;
    const knife = new Knife(scope, {
      surface: nodes.pizzaBg,
      trail: { layer: nodes.pointerEmitterContainer, particles: particlesOf(variant, 'trail'), radius },
      onTouch: (at) => this.touch(at),
      onLift: () => this.rest(),
    });
    const cuts = count === 2 ? 1 : count;
    for (let i = 0; i < cuts; i++) {
      await this.cut(i);
      if (i > 0 && i < count - 1) void this.loosen(slices[i - 1]!);
    }
    for (const line of lines) line.visible = false;
    await Promise.all([this.loosen(slices.at(-2)!), this.loosen(slices.at(-1)!, CUT.lastMs)]);
    void knife.putAway();
    return slices;
  }

  showHint(): void {
    if (this.current) this.current.line.showHint();
    else noHint();
  }

  /** Replaces the pizza with slices of equal size. Their edges are at whole degrees, so the last slice may be a little wider. */
  private slice(): Slice[] {
    const { count, radius } = this;
    const step = Math.round(360 / count);
    const parts = Array.from({ length: count }, (_, i) => {
      const sector = { from: i * step, to: i === count - 1 ? 360 : (i + 1) * step };
      return { ...sector, center: middleOf(sector, radius) };
    });
    return sliceUp(this.kitchen.nodes, radius, parts);
  }

  private drawLines(): CutLine[] {
    const { cuttingLinesContainer } = this.kitchen.nodes;
    const ends = this.slices.map(({ sector }) => towards(sector.from, this.radius - CUT.inset));
    return ends.map((end) => cuttingLinesContainer.addChild(new CutLine({ x: 0, y: 0 }, end).layWheel('pizza2_wheel')));
  }

  private async cut(i: number): Promise<void> {
    const { scope, variant } = this.kitchen;
    const line = this.lines[i]!;
    line.color = CUT.color;
    const pulse = variant.pulses ? new LinePulse(scope, line) : undefined;
    await new Promise<void>((onCut) => (this.current = { line, pulse, onCut }));
    this.rest();
    this.current = undefined;
    line.visible = false;
    const [before, after] = [this.slices.at(i - 1)!, this.slices[i]!];
    before.cutAlong(after.sector.from, pointOf(cuttingPieceMask[before.sector.from]!.second));
    after.cutAlong(after.sector.from, pointOf(cuttingPieceMask[after.sector.from]!.first));
  }

  private touch(at: Point): void {
    if (!this.current) return;
    const { line, pulse, onCut } = this.current;
    if (line.touch(at).isFurther) {
      this.noise ??= new Loop(this.kitchen.scope, SOUNDS.cut).start(0);
      pulse?.stop();
    } else pulse?.start();
    if (line.isCut) onCut();
  }

  private rest(): void {
    this.noise?.stop(0);
    this.noise = undefined;
    this.current?.pulse?.stop();
  }

  private async loosen(slice: Slice, delayMs = 0): Promise<void> {
    const { kitchen, count } = this;
    const { scope } = kitchen;
    await scope.wait(CUT.delayMs + delayMs);
    await scope.move(slice, { ...towards(slice.bearing, CUT.out) }, CUT.ms);
    kitchen.nodes.markingLinesContainer.addChild(markOf(slice));
    void scope.sayInTurn(fractionWord(count));
    await showFraction(kitchen, count, this.textColor, roomIn(slice, this.radius), slice.sector.from);
  }
}

/** Returns a pale picture of the slice, which the slice leaves in the box. */
function markOf(slice: Slice): Slice {
  const mark = slice.likeness(MARK.scale);
  return Object.assign(mark, { position: vec2.add(vec2.add(slice, slice.tip), mark.pivot), alpha: MARK.alpha });
}

/** Returns a point of the slice at which a written fraction touches neither edge. It is closer to the rim for narrower slices. */
function roomIn({ sector, bearing }: Slice, radius: number): Point {
  const half = ((sector.to - sector.from) * Math.PI) / 360;
  return towards(bearing, (0.75 * radius * Math.sin(half)) / half);
}

/** Returns the mean of the slice's corners. For slices of more than 90 degrees, it includes additional points on the rim. */
function middleOf({ from, to }: Sector, radius: number): Point {
  const between = Math.ceil((to - from) / 45) - 1;
  const further = to - from > 90 ? Array.from({ length: between }, (_, i) => from + ((to - from) * (i + 1)) / (between + 1)) : [];
  const corners = [from, to, ...further].map((degrees) => towards(degrees, radius));
  return vec2.divide(corners.reduce(vec2.add), corners.length + 1);
}
