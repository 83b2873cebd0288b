/*
 * Moves a food on to the board and divides it, one line at a time, into the pieces that `slice`
 * returns. For each line, `slice` waits for a promise whose resolver is kept in `awaited`. The
 * knife passes touches to `stroke`, which resolves that promise once enough of the line is
 * covered, and `lift` discards what an unfinished stroke has covered. The hint reads the same
 * record. Since the marks and this record are shared, one food has to be finished before the next
 * is sliced.
 */
import { Container, Graphics, Rectangle } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';
import { Utils } from '#engine/utils/utils';
import { vec2 } from '#engine/utils/vec2';
import { CutLine } from '../cookingBase/cutLine.ts';
import { Knife } from '../cookingBase/knife.ts';
import { cutting, HINT_MS, particles } from './config.ts';
import { type Cut, cutsOf } from './cuts.ts';
import type { Nodes } from './draft.ts';
import type { Food } from './food.ts';
import { PersPeace } from './persPeace.ts';

/** Brings food on to the cutting board, and shows one dashed line after the other. Each line has to be cut with a single stroke. */
export class SlicingController {
  private readonly surface: Container;
  private readonly layer: Container;
  /** The dashed line and the trail of the finger. They are visible only where they are on the food. */
  private readonly marks: Container;
  private readonly silhouette = new Graphics();
  /**
   * Set only while a line waits for its stroke. `stroke` clears it before it calls `done`, so
   * further touches do nothing until the next line is there.
   */
  private awaited?: { cut: Cut; line: CutLine; accuracy: number; done(): void };
  /**
   * Stays true from a cut until the finger is lifted. Without it, lifting after a successful cut
   * would make the next line blink as if it had been missed.
   */
  private hasCutInStroke = false;
  private blinking?: Tween;

  constructor(
    private readonly scope: Scope,
    { persesContainer, pointerEmitterContainer }: Nodes,
  ) {
    this.layer = persesContainer;
    this.surface = persesContainer.addChild(new Container({ visible: false }));
    this.marks = pointerEmitterContainer;
    this.marks.eventMode = 'none';
    // The mask is a child of the marks, so it moves along when they are placed on the food.
    this.marks.mask = this.marks.addChild(this.silhouette);
    new Knife(scope, {
      surface: this.surface,
      trail: { layer: this.marks, particles },
      // A mere press does not count, only a finger that has moved.
      onTouch: (at, hasMoved) => hasMoved && this.stroke(at),
      onLift: () => this.lift(),
    });
  }

  /** Puts a food on the board, and lets the child cut it along `count` lines. Resolves to the pieces after the last cut. */
  async slice(food: Food, count: 2 | 3): Promise<PersPeace[]> {
    const { scope } = this;
    const { fromY, y: middleY, ms } = cutting.food;
    const middle = vec2.add(food.aside, { x: 0, y: middleY });
    const place = this.layer.addChild(new Container({ x: middle.x, y: fromY }));
    let pieces = [place.addChild(new PersPeace(food))];
    this.listenAround(food, middle);
    scope.restart('show_board');
    await scope.move(place, { y: middle.y }, ms);

    // The lines and the outline are relative to the middle of the food, so the marks are moved
    // there before the first line appears.
    this.marks.position.copyFrom(middle);
    this.silhouette.clear().poly(food.outline).fill(0xffffff);
    for (const cut of cutsOf(food.kind.shape, count, food)) {
      await this.awaitStroke(cut, food.kind.accuracy);
      scope.restart('put_or_cut');
      // Each cut is applied to all pieces so far, and the results are flattened into one list.
      pieces = pieces.flatMap((piece) => piece.divide(cut));
    }
    this.surface.visible = false;
    scope.restart('cut_correct');
    const { share, ms: spreadMs } = cutting.spread;
    // The pieces move away from the middle in proportion to their distance from it. With a share
    // of 0.2, a piece at x 50 would go to 60. Meanwhile their container returns to x 0, which
    // removes the food's sideways offset.
    await Promise.all([
      scope.move(place, { x: 0, y: middleY }, spreadMs),
      ...pieces.map((piece) => scope.move(piece, { ...vec2.multiply(piece, 1 + share) }, spreadMs)),
    ]);
    return pieces;
  }

  /** Lets the helper hand move along the current line. Returns whether there is a line. */
  cutLineHelper(): boolean {
    const cut = this.awaited?.cut;
    if (cut) Game.broadcast.publish('helperHand.drag', this.marks.toGlobal(cut.from), this.marks.toGlobal(cut.to), HINT_MS);
    return !!cut;
  }

  private listenAround({ width, height }: Food, { x, y }: Point): void {
    const { area } = cutting;
    const food = new Rectangle(x - width / 2, y - height / 2, width, height).pad(area.margin);
    // The touch area is extended to include the food and a margin around it, so a stroke can begin
    // outside the food.
    this.surface.hitArea = new Rectangle(area.x, area.y, area.width, area.height).enlarge(food);
    this.surface.visible = true;
  }

  private async awaitStroke(cut: Cut, accuracy: number): Promise<void> {
    const { width, color, delayMs, fadeMs } = cutting.line;
    const line = this.marks.addChild(new CutLine(cut.from, cut.to, width));
    line.color = color;
    line.alpha = 0;
    const fade = this.scope.tween(line).to({ alpha: 1 }, fadeMs).delay(delayMs).start();
    // The line can be cut at once, even while its fade is still delayed. Both tweens are stopped
    // before the line is destroyed, as they would go on changing it.
    await new Promise<void>((done) => (this.awaited = { cut, line, accuracy, done }));
    fade.stop();
    this.blinking?.stop();
    line.destroy({ children: true });
  }

  private stroke(finger: Point): void {
    if (!this.awaited) return;
    const { line, accuracy, done } = this.awaited;
    line.touch(finger);
    if (line.share <= accuracy) return;
    this.awaited = undefined;
    this.hasCutInStroke = true;
    done();
  }

  private lift(): void {
    const line = this.awaited?.line;
    // The touched parts are forgotten, so the next stroke has to cover the line from scratch.
    line?.reached.fill(false);
    if (line && !this.hasCutInStroke) this.blink(line);
    this.hasCutInStroke = false;
  }

  /** Makes the line bright and dark twice. */
  private blink(line: CutLine): void {
    const { color, blinkColor, blinkMs } = cutting.line;
    this.blinking?.stop();
    // The weight of the blink colour is 1, 0, 1 and 0 at passes 0, 1, 2 and 3, so the line ends in
    // its normal colour.
    this.blinking = this.scope
      .tween({ passes: 0 })
      .to({ passes: 3 }, 3 * blinkMs)
      .onUpdate(({ passes }) => (line.color = Utils.lerpColor0x(color, blinkColor, Math.abs(1 - (passes % 2)))))
      .start();
  }
}
