import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import { Carry } from '#kit/touch/carry';
import { hintDrag } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import type { Board } from './board';
import { boards, HINT_MS, peace } from './config';
import { roomBelow } from './cuts';
import type { Dish } from './dish';
import type { Food } from './food';
import type { PersPeace } from './persPeace';

/** A dish and the recipe above it. */
export interface DishTarget {
  dish: Dish;
  board: Board;
}

interface SharingOptions {
  /** From left to right. */
  targets: readonly DishTarget[];
  /** How large a piece is in a dish. */
  size: number;
  /** A piece is near a dish that has enough of its food. */
  onRefuse(): void;
}

/** Where a piece lies on the board: what holds it there, and its outline. */
interface Place {
  holder: Container;
  outline: Point[];
  sunk: number;
}

const bodyOf = ({ outline, sunk }: Place) => outline.map(({ x, y }) => ({ x, y: y + sunk }));
const bottomOf = (place: Place) => Math.max(...bodyOf(place).map(({ y }) => y));

/** The child shares out the pieces of a food. A dish whose recipe still wants one takes it as soon as the finger comes near. */
export class Sharing {
  private food?: Food;
  private readonly left = new Map<PersPeace, Place>();
  private floor = 0;

  constructor(
    private readonly scope: Scope,
    private readonly options: SharingOptions,
  ) {}

  /** From the left, each recipe comes down and its dish jumps in. */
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

  /** Completes when the last piece has landed. */
  async share(food: Food, pieces: readonly PersPeace[]): Promise<void> {
    this.food = food;
    this.floor = Math.max(...pieces.flatMap(({ collider, y }) => collider.map((point) => y + point.y)));
    await Promise.all(pieces.map((piece) => this.offer(food, piece)));
  }

  /** The hand carries any piece, to the bowl first; tells whether there is one. */
  showHint(): boolean {
    const piece = randomOf([...this.left.keys()]);
    const target = piece && this.options.targets.filter(({ board }) => board.wants(this.food!)).at(-1);
    if (target) hintDrag(piece, target.dish.middle, HINT_MS);
    return !!target;
  }

  private async offer(food: Food, piece: PersPeace): Promise<void> {
    const { scope, options } = this;
    let near: DishTarget | undefined;
    const isWanted = (finger: Point) => {
      near = options.targets.find(({ dish }) => isNear(dish.middle, finger, peace.distanceToDishes));
      if (near && !near.board.wants(food)) options.onRefuse();
      return !!near?.board.wants(food);
    };
    const layer = piece.parent!;
    const holder = layer.addChild(new Container({ children: [piece] }));
    this.left.set(piece, { holder, outline: piece.collider.map((point) => vec2.add(point, piece)), sunk: 0 });
    const whoosh = () => scope.restart('show_board');
    const carry = new Carry(scope, piece, {
      layer,
      back: { ms: peace.backMs, easing: Easing.linear },
      snaps: (_, finger) => isWanted(finger),
      onTake: () => scope.restart('tap_on_peace', 0.7),
      onDrop: whoosh,
    });
    // Also for a finger that has not carried it.
    piece.on('pointerup', () => carry.isHome && whoosh());
    await carry.placed();
    this.left.delete(piece);
    this.settle();
    void near!.board.completePeace(food, onScreen(piece));
    await near!.dish.take(piece, options.size);
  }

  /** Pieces that have lost what they lay on sink, the lowest first. */
  private settle(): void {
    const places = [...this.left.values()].sort((a, b) => bottomOf(b) - bottomOf(a));
    for (const place of places) {
      place.sunk += roomBelow(bodyOf(place), places.filter((other) => other !== place).map(bodyOf), this.floor);
      void this.scope.move(place.holder, { y: place.sunk }, peace.sinkMs, Easing.inQuad);
    }
  }
}
