import { Container, Graphics, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { towards } from '#kit/geometry';
import { fly } from '#kit/motion/fly';
import { spriteOf } from '#kit/nodes';
import { type BoardLayout, boards } from './config';
import type { Food } from './food';

const INK = 0x4b2a3f;
const { radius, color } = boards.mark;
/** A mark around its middle, with its tip at the top. */
const WEDGE = [{ x: 0, y: 0 }, ...[150, 165, 180, 195, 210].map((degrees) => towards(degrees, radius))].map(({ x, y }) => ({
  x,
  y: y - radius * 0.6,
}));

/** A recipe above a dish: for each food a row with as many grey wedges as pieces of it belong in the dish. */
export class Board extends Container {
  private readonly rows: Container[] = [];
  /** For each food the marks that no piece has claimed yet. */
  private readonly open = new Map<Food, Container[]>();

  constructor(
    private readonly scope: Scope,
    private readonly layout: BoardLayout,
    foods: readonly Food[],
    counts: readonly number[],
  ) {
    super({ x: layout.x, y: layout.y - boards.away });
    const { angle, bow, line } = layout;
    const paper = spriteOf('Board_1', { angle });
    this.addChild(paper, spriteOf('Bow', bow), spriteOf('line_1', { x: line.x, y: line.y, angle: 90, scale: { x: line.length, y: 1 } }));
    const { x, y, width, height } = this.getLocalBounds();
    this.hitArea = new Rectangle(x, y, width, height);
    foods.forEach((food, i) => this.addRow(food, counts[i]!, layout.rowY + i * layout.rowStep));
    this.on('pointertap', () => void this.swing());
  }

  /** It comes down, and its rows appear one after the other. */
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

  /** A star flies from that point of the screen to the food's next mark and fills it. */
  async completePeace(food: Food, from: Point): Promise<void> {
    const { scope } = this;
    const mark = this.open.get(food)!.shift()!;
    const star = this.addChild(spriteOf('ZAPECH_ZVEZDA', { scale: boards.star.scale, position: this.toLocal(from) }));
    const [start, end] = [star.position.clone(), this.toLocal(mark.position, mark.parent!)];
    const middle = vec2.multiply(vec2.add(start, end), 0.5);
    scope.restart('show_star');
    await this.swoop(star, start, middle);
    await this.swoop(star, middle, end);

    // The mark shows the food's middle at half its size.
    const section = food.section(WEDGE.map((point) => vec2.multiply(point, 2)));
    section.scale.set(0.5);
    mark.addChild(new Graphics().poly(WEDGE).fill(food.kind.flesh), section);
    mark.addChild(new Graphics().poly(WEDGE).stroke({ width: 4, color: INK, join: 'round' }));
    const flash = mark.addChild(new Graphics().circle(0, 0, 10).fill(0xffffff));
    await Promise.all([
      scope.move(flash.scale, { x: 4, y: 4 / 1.4 }, boards.star.flashMs),
      scope.move(flash, { alpha: 0.3 }, boards.star.flashMs),
    ]);
    flash.destroy();
    star.destroy();
  }

  private addRow(food: Food, count: number, y: number): void {
    const { foodX, marksX, markStep: step } = this.layout;
    const row = this.addChild(new Container({ y: y - boards.foodSize / 2, alpha: 0 }));
    row.addChild(food.portrait(boards.foodSize)).x = foodX;
    const signs = row.addChild(new Graphics());
    const marks = Array.from({ length: count }, (_, i) => {
      const x = marksX + i * step;
      if (i > 0)
        signs
          .roundRect(x - step / 2 - 11, -24, 22, 5, 2)
          .roundRect(x - step / 2 - 2.5, -32.5, 5, 22, 2)
          .fill(INK);
      return row.addChild(new Container({ x, y: 8, children: [new Graphics().poly(WEDGE).fill(color)] }));
    });
    this.rows.push(row);
    this.open.set(food, marks);
  }

  private swoop(star: Container, from: Point, to: Point): Promise<void> {
    const { offset, ms } = boards.star;
    const back = vec2.normalize(vec2.subtract(from, to));
    const bend = vec2.add(vec2.multiply(vec2.add(from, to), 0.5), { x: back.y * offset, y: -back.x * offset });
    return fly(this.scope, star, to, { over: bend.x, height: to.y - bend.y, ms });
  }

  /** By its pivot, so that it can be taken away meanwhile. */
  private async swing(): Promise<void> {
    const { dy, ms } = boards.swing;
    this.eventMode = 'none';
    for (const y of [-dy, dy, 0]) await this.scope.move(this.pivot, { y }, ms);
    this.eventMode = 'static';
  }
}
