import { Container, Graphics, Rectangle, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { vec2 } from '#engine/utils/vec2';
import { sayNumber } from '#kit/counting/numbers';
import { glide, type Pose, popIn, progress, throb } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { beckon } from './beckon.ts';
import { type BoardLayout, boards } from './config.ts';
import { cutsOf } from './cuts.ts';
import type { Food } from './food.ts';
import { card } from './measures.ts';
import { pictureOfPiece } from './persPeace.ts';

/** A food on a recipe. The child cuts it `cuts` times. This recipe needs `count` of the pieces, and the other recipe needs `others`. */
export interface Ingredient {
  food: Food;
  cuts: 2 | 3;
  count: number;
  others: number;
}

/** Returns the numbers of columns and rows in which `count` pieces are shown in the recipe's drawing of the dish. */
function gridOf(count: number): { columns: number; rows: number } {
  const rows = count > boards.mark.mostInRow ? 2 : 1;
  return { columns: count / rows, rows };
}

/** Height of the area above a recipe to which pieces can be brought too. */
const ABOVE = 80;

/** Look of the pieces of a food while the child is sharing out another food. */
const AWAY: Pose = { scale: 0.2, alpha: 0 };

interface Mark {
  place: Container;
  piece: Container;
}

interface Row {
  /** Pictures of the pieces that the recipe needs, in the drawing of the dish. */
  marks: Container;
  count: number;
  /** Pictures of the pieces that the child has not brought yet. */
  open: Mark[];
}

/**
 * The recipe above a dish. It shows a drawing of the dish, with the pieces of the current food that belong in it. Pieces that the child has not
 * brought yet are pale.
 */
export class Board extends Container {
  override readonly hitArea = new Rectangle(-card.width / 2, -card.height / 2 - ABOVE, card.width, card.height + ABOVE);
  private readonly rows = new Map<Food, Row>();

  constructor(
    private readonly scope: Scope,
    private readonly layout: BoardLayout,
    dish: string,
    ingredients: readonly Ingredient[],
  ) {
    super({ x: layout.x, y: layout.y - boards.away, interactiveChildren: false });
    this.addChild(spriteOf(layout.picture), spriteOf(`Drawn_${dish}`, { scale: boards.drawing.scale }));
    for (const ingredient of ingredients) this.addRow(ingredient);
    this.on('pointertap', () => void this.swing());
  }

  /** Moves the recipe down into view. */
  async show(): Promise<void> {
    const { scope } = this;
    await scope.move(this, { y: this.layout.y }, boards.moveMs);
    scope.restart('show_board');
    await scope.wait(boards.pauseMs);
    this.eventMode = 'static';
  }

  hide(): Promise<void> {
    return this.scope.move(this, { y: this.layout.y - boards.away }, boards.moveMs);
  }

  /** Shows the pieces of this food in the drawing of the dish, and hides the pieces of all other foods. */
  turnTo(food: Food): void {
    const { scope } = this;
    for (const [other, { marks }] of this.rows) void glide(scope, marks, other === food ? { scale: 1, alpha: 1 } : AWAY, boards.turnMs);
  }

  /** Clears the drawing of the dish when the child has seen that all pieces of this food are in it. */
  async clear(food: Food): Promise<void> {
    await this.scope.wait(boards.clearAfterMs);
    await glide(this.scope, this.rows.get(food)!.marks, AWAY, boards.turnMs);
  }

  /** Says how many pieces of this food the recipe needs. The recipe grows for a moment. */
  async ask(food: Food): Promise<void> {
    this.swell();
    await sayNumber(this.scope, this.rows.get(food)!.count);
  }

  swell(): void {
    const { scale, ms } = boards.ask;
    void throb(this.scope, this, [scale, 1], ms);
  }

  wants(food: Food): boolean {
    return this.rows.get(food)!.open.length > 0;
  }

  /** Whether the recipe covers this point of the screen. */
  covers(point: Point): boolean {
    const { x, y } = this.toLocal(point);
    return this.hitArea.contains(x, y);
  }

  /** Makes the next free place in the drawing of the dish pulse while the child holds a piece. */
  beckon(held: Scope, food: Food): void {
    const mark = this.rows.get(food)!.open[0];
    if (mark) void beckon(held, mark.place, 1, boards.mark.swell);
  }

  /** Counts a piece aloud. A star flies from the point `from` on the screen to the picture of the piece, which then gets its full colour. */
  completePeace(food: Food, from: Point): void {
    const { count, open } = this.rows.get(food)!;
    const isLast = open.length === 1;
    void this.fill(open.shift()!, from).then(() => isLast && this.tick(food));
    void sayNumber(this.scope, count - open.length);
  }

  private tick(food: Food): void {
    const { marks } = this.rows.get(food)!;
    void popIn(this.scope, marks.addChild(spriteOf('Done', boards.drawing.done)), boards.turnMs, Easing.outBack);
  }

  private async fill({ place, piece }: Mark, from: Point): Promise<void> {
    const { scope } = this;
    const star = this.addChild(spriteOf('ZAPECH_ZVEZDA', { scale: boards.star.scale, position: this.toLocal(from) }));
    const [start, end] = [star.position.clone(), this.toLocal(place.position, place.parent!)];
    const middle = vec2.multiply(vec2.add(start, end), 0.5);
    scope.restart('show_star');
    await this.swoop(star, start, middle);
    await this.swoop(star, middle, end);

    piece.alpha = 1;
    const flash = place.addChild(new Graphics().circle(0, 0, 10).fill(0xffffff));
    await Promise.all([
      scope.move(flash.scale, { x: 4, y: 4 / 1.4 }, boards.star.flashMs),
      scope.move(flash, { alpha: 0.3 }, boards.star.flashMs),
    ]);
    flash.destroy();
    star.destroy();
  }

  /** Adds a food to the recipe. Its pieces are drawn in the same size on both recipes, because children would otherwise sort the pieces by size. */
  private addRow({ food, cuts, count, others }: Ingredient): void {
    const { mark } = boards;
    const marks = this.addChild(new Container(AWAY));
    const texture = pictureOfPiece(food, cutsOf(food.kind.shape, cuts, food));
    const [own, other] = [gridOf(count), gridOf(others)];
    const room = mark.room.width / Math.max(own.columns, other.columns);
    const height = mark.room.height / Math.max(own.rows, other.rows);
    const scale = mark.share * Math.min(mark.widest / texture.width, room / texture.width, height / texture.height);
    const width = (scale * texture.width) / mark.share;
    const open = Array.from({ length: count }, (_, i) => {
      const [column, row] = [i % own.columns, Math.floor(i / own.columns)];
      const [x, y] = [(column - (own.columns - 1) / 2) * width, (row - (own.rows - 1) / 2) * height];
      const place = marks.addChild(new Container({ x, y }));
      const piece = place.addChild(new Sprite({ texture, anchor: 0.5, scale, alpha: mark.pale }));
      return { place, piece };
    });
    this.rows.set(food, { marks, count, open });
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
