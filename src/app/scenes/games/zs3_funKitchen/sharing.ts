import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { hintDrag } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import type { Board } from './board.ts';
import { boards, HINT_MS, peace } from './config.ts';
import type { Dish } from './dish.ts';
import type { Food } from './food.ts';
import type { PersPeace } from './persPeace.ts';

/** A dish and the recipe above it. */
export interface DishTarget {
  dish: Dish;
  board: Board;
}

interface SharingOptions {
  /** The dishes with their recipes, from left to right. */
  targets: readonly DishTarget[];
  /** Scale of a piece in a dish. */
  size: number;
  /** Called when a piece is brought near a dish that needs no more of its food. */
  onRefuse(): void;
}

/**
 * Lets the child share out the pieces of a food. A piece can be brought to a dish or to the recipe above it. The dish takes the piece if the recipe
 * still needs it.
 */
export class Sharing {
  private food?: Food;
  private readonly left = new Set<PersPeace>();

  constructor(
    private readonly scope: Scope,
    private readonly options: SharingOptions,
  ) {}

  /** Moves the recipes down one after the other, from left to right. After each recipe, its dish jumps in. */
  async showRecipes(): Promise<void> {
    for (const [i, { board, dish }] of this.options.targets.entries()) {
      if (i > 0) await this.scope.wait(boards.pauseMs);
      await board.show();
      await dish.jumpIn();
    }
  }

  async hideRecipes(): Promise<void> {
    for (const { board } of [...this.options.targets].reverse()) {
      await this.scope.wait(boards.pauseMs);
      await board.hide();
    }
  }

  /** Lets the child share out these pieces of a food. Resolves when the last piece has landed in a dish. */
  async share(food: Food, pieces: readonly PersPeace[]): Promise<void> {
    this.food = food;
    await Promise.all(pieces.map((piece) => this.offer(food, piece)));
  }

  /** Lets the helper hand drag a piece to a dish that needs it, if possible to the bowl. Returns whether there was anything to show. */
  showHint(): boolean {
    const piece = randomOf([...this.left]);
    const target = piece && this.options.targets.filter(({ board }) => board.wants(this.food!)).at(-1);
    if (!target) return false;
    hintDrag(piece, target.dish.middle, HINT_MS);
    return true;
  }

  private async offer(food: Food, piece: PersPeace): Promise<void> {
    const { scope, options } = this;
    let near: DishTarget | undefined;
    const isWanted = (finger: Point) => {
      near = options.targets.find(({ dish, board }) => board.covers(finger) || isNear(dish.middle, finger, peace.distanceToDishes));
      if (near && !near.board.wants(food)) options.onRefuse();
      return !!near?.board.wants(food);
    };
    this.left.add(piece);
    const whoosh = () => scope.restart('show_board');
    const carry = new Carry(scope, piece, {
      layer: piece.parent!,
      back: { ms: peace.backMs, easing: Easing.linear },
      snaps: (_, finger) => isWanted(finger),
      onTake: () => scope.restart('tap_on_peace', 0.7),
      // Marks the place as filled at once, because another finger may bring a piece to the same place at the same moment.
      onPlace: () => {
        this.left.delete(piece);
        void near!.board.completePeace(food, onScreen(piece));
      },
      onDrop: whoosh,
    });
    // The sound also plays when a finger is lifted over a piece that it has not picked up.
    piece.on('pointerup', () => carry.isHome && whoosh());
    await carry.landed();
    await near!.dish.take(piece, options.size);
  }
}
