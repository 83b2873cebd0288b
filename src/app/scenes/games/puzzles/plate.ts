import { Circle, type Sprite } from 'pixi.js';
import { Happy, type PersType, Unhappy } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { PersHelper } from '#components/pers/persHelper';
import type { Scope } from '#engine/scene';
import type { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { GRUMBLE_VOLUME, HAPPY_AFTER_MS, NEAR } from './config.ts';
import { cut } from './cuts.ts';
import { Likeness } from './likeness.ts';
import { Piece } from './piece.ts';

/** Objects that all plates share: the spots of the pieces on the beach, and a `hand` that lets the child carry only one piece at a time. */
interface Beach {
  spots: ReadonlyMap<Piece, Point>;
  hand: Hand;
  plates: readonly Plate[];
}

/** A character on its plate, whole or in pieces. */
export class Plate {
  readonly pers: Pers;
  readonly pieces: readonly Piece[];
  /** Number of pieces that are not back on the plate yet. */
  remainPieces: number;

  constructor(
    private readonly scope: Scope,
    type: PersType,
    index: number,
    dish: Sprite,
  ) {
    const pers = (this.pers = new Pers(type, index, undefined, { lookAtCursor: true }));
    const likeness = new Likeness(scope, pers);
    pers.position.set(dish.x, dish.y - likeness.middle.y);
    const middle = Utils.vec2.add(pers, likeness.middle);
    this.pieces = cut(likeness.width, likeness.height).map((part) => new Piece(scope, likeness, part, middle));
    this.remainPieces = this.pieces.length;
    dish.parent!.addChild(pers, ...this.pieces.map(({ target }) => target));

    dish.hitArea = new Circle(0, 0, dish.texture.width / 2);
    for (const touched of [dish, pers]) {
      touched.eventMode = 'static';
      touched.on('pointerdown', () => pers.sayName());
    }
  }

  /**
   * Lets the pieces fly to free spots. Returns a promise for each piece, which resolves when the piece is back. The characters on the other plates
   * complain when such a piece is dropped near them.
   */
  fallApart({ spots, hand, plates }: Beach): Promise<void>[] {
    const annoy = (piece: Piece) => {
      for (const other of plates) if (other !== this && Utils.vec2.distance(other.pers, piece) < NEAR) other.grumble();
    };
    this.showPieces();
    return this.pieces.map(
      (piece) => new Promise((onPlaced) => piece.flyTo(spots.get(piece)!, hand, { onDrop: () => annoy(piece), onPlaced })),
    );
  }

  showPieces(): void {
    this.pers.visible = false;
    this.pers.parent!.addChild(...this.pieces);
    for (const piece of this.pieces) piece.appear();
  }

  /** Closes the cracks, replaces the pieces with the character, and lets it be happy. */
  async hidePieces(): Promise<void> {
    await Promise.all(this.pieces.map((piece) => piece.join()));
    this.pers.visible = true;
    await this.scope.wait(HAPPY_AFTER_MS);
    this.pers.playAnimation(Happy);
  }

  private grumble(): void {
    this.scope.restart(PersHelper.getRandomSoundKey(this.pers.getType(), Unhappy), GRUMBLE_VOLUME);
  }
}
