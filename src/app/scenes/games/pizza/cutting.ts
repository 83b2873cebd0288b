/*
 * Lays a tilted line across the dough, follows the finger along it and turns the dough into two
 * slices that move apart. The knife passes its touches to `touch`, which drives the pulse and
 * calls `onCut` when enough of the line is done. `play` waits for that call, then shows the
 * groove, slices the pizza and returns the halves. The visibility of the line is shared state:
 * once `play` hides it, `touch` ignores the finger and `showHint` has no line to point at.
 */
import { Graphics } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { towards } from '#kit/geometry';
import { noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { CutLine } from '../cookingBase/cutLine.ts';
import { Knife } from '../cookingBase/knife.ts';
import { LinePulse } from '../cookingBase/linePulse.ts';
import { type Slice, sliceUp } from '../cookingBase/slice.ts';
import { particlesOf } from '../pizzaBase/config.ts';
import type { Kitchen } from '../pizzaBase/draft.ts';
import { CUT, GROOVE } from './config.ts';

/** The child cuts the pizza from left to right into an upper and a lower half. The line has a random angle. */
export class PizzaCutting implements Stage<Slice[]> {
  private readonly radius: number;
  /** Direction of the line's right end, in degrees clockwise from straight up. */
  private readonly degrees: number;
  private readonly ends: [right: Point, left: Point];
  private readonly line: CutLine;
  private readonly pulse: LinePulse;
  private readonly knife: Knife;
  private onCut = () => {};

  constructor(private readonly kitchen: Kitchen) {
    const { scope, nodes, variant } = kitchen;
    this.radius = nodes.dough.width / 2;
    const reach = this.radius - 5;
    // The tilt stays below 45 degrees either way, because the rise is at most `reach` over a run
    // of `reach + 100`. With a reach of 300 the limit is atan(300 / 400), about 37 degrees, so the
    // angle lies between 53 and 127 and the first end is on the right.
    this.degrees = 90 + (Math.atan2((2 * Math.random() - 1) * reach, reach + 100) * 180) / Math.PI;
    this.ends = [towards(this.degrees, reach), towards(this.degrees, -reach)];
    this.line = nodes.cuttingLinesContainer.addChild(new CutLine(...this.ends).layWheel(`${variant.prefix}wheel`));
    this.line.color = CUT.color;
    this.pulse = new LinePulse(scope, this.line);
    this.knife = new Knife(scope, {
      surface: nodes.pizzaBg,
      trail: { layer: nodes.pointerEmitterContainer, particles: particlesOf(variant, 'trail'), radius: nodes.plate.width / 2 },
      onTouch: (at) => this.touch(at),
      onLift: () => this.pulse.stop(),
    });
  }

  async play(): Promise<Slice[]> {
    const { scope } = this.kitchen;
    // Repeated calls of `onCut` are harmless, because a promise settles once.
    await new Promise<void>((done) => (this.onCut = done));
    this.line.visible = false;
    this.pulse.stop();
    await this.showGroove();
    const halves = this.halve();
    await Promise.all(halves.map((half) => scope.move(half, { y: Math.sign(half.center.y) * CUT.apart }, CUT.ms)));
    void this.knife.putAway();
    return halves;
  }

  showHint(): void {
    if (this.line.visible && !this.knife.isDown) this.line.showHint();
    else noHint();
  }

  private touch(at: Point): void {
    const { line, pulse } = this;
    if (!line.visible) return;
    if (line.touch(at).isNear) pulse.stop();
    else pulse.start();
    if (line.share > CUT.enough && (line.reached[0] || line.reached[1])) this.onCut();
  }

  private async showGroove(): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const [right, left] = this.ends;
    const groove = nodes.cuttingLinesContainer.addChild(new Graphics());
    for (const stroke of GROOVE) groove.moveTo(left.x, left.y).lineTo(right.x, right.y).stroke(stroke);
    await scope.wait(CUT.grooveMs);
    groove.destroy();
  }

  private halve(): Slice[] {
    const { radius, degrees } = this;
    // For a level line, with `degrees` at 90, the first part runs from -90 to 90 and is the upper
    // half; the second runs from 90 to 270. `play` takes the direction of each half from the sign
    // of its `center.y`.
    const parts = [degrees - 180, degrees].map((from, i) => ({ from, to: from + 180, center: { x: 0, y: i ? radius / 2 : -radius / 2 } }));
    const halves = sliceUp(this.kitchen.nodes, radius, parts);
    for (const half of halves) half.cutAlong(degrees);
    return halves;
  }
}
