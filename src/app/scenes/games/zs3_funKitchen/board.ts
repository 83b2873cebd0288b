import { Container, Graphics, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { vec2 } from '#engine/utils/vec2';
import { progress } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { type BoardLayout, boards } from './config.ts';
import type { Food } from './food.ts';
import { card, wedge } from './measures.ts';

/** Height of the area above a recipe to which pieces can be brought too. */
const ABOVE = 80;

const WEDGE = wedge.map(([x, y]) => ({ x, y }));

/**
 * The recipe above a dish. It has a row for each food, with a small picture of the food and a grey wedge for each of its pieces that belongs in the
 * dish. The wedges are filled one by one.
 */
export class Board extends Container {
  override readonly hitArea = new Rectangle(-card.width / 2, -card.height / 2 - ABOVE, card.width, card.height + ABOVE);
  private readonly rows: Container[] = [];
  /** The wedges of each food that are still grey. */
  private readonly open = new Map<Food, Container[]>();

  /** `counts` are the numbers of pieces that the dish needs of each food. */
  constructor(
    private readonly scope: Scope,
    private readonly layout: BoardLayout,
    foods: readonly Food[],
    counts: readonly number[],
  ) {
    super({ x: layout.x, y: layout.y - boards.away, interactiveChildren: false });
    this.addChild(spriteOf(layout.picture));
    for (const [i, food] of foods.entries()) this.addRow(food, counts[i]!, (i - (foods.length - 1) / 2) * boards.rowStep);
    this.on('pointertap', () => void this.swing());
  }

  /** Moves the recipe down into view, and then shows its rows one after the other. */
  async show(): Promise<void> {
    const { scope } = this;
    await scope.move(this, { y: this.layout.y }, boards.moveMs);
    scope.restart('show_board');
    await scope.wait(boards.pauseMs);
    for (const row of this.rows) await scope.move(row, { alpha: 1 }, boards.fadeMs);
    this.eventMode = 'static';
  }

  hide(): Promise<void> {
    return this.scope.move(this, { y: this.layout.y - boards.away }, boards.moveMs);
  }

  wants(food: Food): boolean {
    return this.open.get(food)!.length > 0;
  }

  /** Whether the recipe covers this point of the screen. */
  covers(point: Point): boolean {
    const { x, y } = this.toLocal(point);
    return this.hitArea.contains(x, y);
  }

  /** Lets a star fly from the point `from` on the screen to the food's next grey wedge, which then shows the food. */
  async completePeace(food: Food, from: Point): Promise<void> {
    const { scope } = this;
    const mark = this.open.get(food)!.shift()!;
    const star = this.addChild(spriteOf('ZAPECH_ZVEZDA', { scale: boards.star.scale, position: this.toLocal(from) }));
    const [start, end] = [star.position.clone(), this.toLocal(mark.position, mark.parent!)];
    const middle = vec2.multiply(vec2.add(start, end), 0.5);
    scope.restart('show_star');
    await this.swoop(star, start, middle);
    await this.swoop(star, middle, end);

    mark.addChild(food.peel(WEDGE, boards.mark.foodScale), spriteOf('Wedge_rim'));
    const flash = mark.addChild(new Graphics().circle(0, 0, 10).fill(0xffffff));
    await Promise.all([
      scope.move(flash.scale, { x: 4, y: 4 / 1.4 }, boards.star.flashMs),
      scope.move(flash, { alpha: 0.3 }, boards.star.flashMs),
    ]);
    flash.destroy();
    star.destroy();
  }

  private addRow(food: Food, count: number, y: number): void {
    const { picture, mark } = boards;
    const row = this.addChild(new Container({ y, alpha: 0 }));
    row.addChild(food.portrait(picture.size)).x = picture.x;
    const marks = Array.from({ length: count }, (_, i) => {
      const x = mark.x + i * mark.step;
      if (i > 0) row.addChild(spriteOf('Plus', { x: x - mark.step / 2, y: -12 }));
      return row.addChild(new Container({ x, children: [spriteOf('Wedge')] }));
    });
    this.rows.push(row);
    this.open.set(food, marks);
  }

  private swoop(star: Container, from: Point, to: Point): Promise<void> {
    const { offset, ms } = boards.star;
    const back = vec2.normalize(vec2.subtract(from, to));
    const bend = vec2.add(vec2.multiply(vec2.add(from, to), 0.5), { x: back.y * offset, y: -back.x * offset });
    return progress(this.scope, ms, (share) => star.position.copyFrom(Utils.bezier(from, bend, to, share)));
  }

  /** Makes the recipe bounce after a tap. This moves its pivot, so that `show` and `hide` can move its position at the same time. */
  private async swing(): Promise<void> {
    const { dy, ms } = boards.swing;
    this.eventMode = 'none';
    for (const y of [-dy, dy, 0]) await this.scope.move(this.pivot, { y }, ms);
    this.eventMode = 'static';
  }
}
