import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { countAloud } from '#kit/counting/countNumber';
import { COUNT_FONT } from '#kit/files';
import { glide } from '#kit/motion/glide';
import { hintDrag } from '#kit/touch/hints';
import { pieces } from './config.ts';
import type { Nodes } from './draft.ts';

interface Ways {
  backMs: number;
  /** Factor by which a decoration is enlarged while the child carries it. */
  grow: number;
  /** Changes the look of the free places. `isOn` is true while the child carries a decoration. */
  light(isOn: boolean): void;
}

const { getWorldPosition, vec2 } = Utils;

/**
 * The decorations on the plate, and the places for them on the cake. Any decoration fits any free place. After each one, a voice says how many are on
 * the cake.
 */
export class Decorations {
  private readonly waiting = new Set<Container>();
  private readonly free = new Set<Container>();
  private readonly hand = new Hand();

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly ways: Ways,
  ) {}

  /** Resolves when the child has put all decorations on the cake. */
  async decorate(): Promise<void> {
    const { pieceHolders, platePiecesContainer } = this.nodes;
    this.ways.light(false);
    for (const holder of pieceHolders.children) {
      holder.visible = true;
      this.free.add(holder);
    }
    await Promise.all(platePiecesContainer.children.map(async (piece) => this.settle(piece, await this.offer(piece))));
  }

  /** Lets the tutorial hand show how to move a decoration to the cake. Returns false if none is left on the plate. */
  showWay(): boolean {
    const [piece, holder] = [randomOf([...this.waiting]), randomOf([...this.free])];
    if (piece && holder) hintDrag(piece, holder, pieces.hintMs);
    return !!piece;
  }

  /** Lets the child carry a decoration. Resolves with the place on the cake where the child has dropped it. */
  private async offer(piece: Container): Promise<Container> {
    const { scope, ways } = this;
    this.waiting.add(piece);
    await new Carry(scope, piece, {
      hand: this.hand,
      layer: this.nodes.dragContainer,
      grip: { x: 0, y: 0 },
      grow: ways.grow,
      back: { ms: ways.backMs },
      snaps: (at) => !!this.holderNear(at),
      onTake() {
        scope.play('nc_whoosh');
        ways.light(true);
      },
      onDrop() {
        scope.play('nc_slide');
        ways.light(false);
      },
    }).landed();
    const holder = this.holderNear(getWorldPosition(piece))!;
    this.waiting.delete(piece);
    this.free.delete(holder);
    ways.light(false);
    return holder;
  }

  private holderNear(at: Point): Container | undefined {
    const far = (holder: Container) => vec2.distance(at, getWorldPosition(holder));
    return [...this.free].filter((holder) => far(holder) < pieces.reach).sort((a, b) => far(a) - far(b))[0];
  }

  private async settle(piece: Container, holder: Container): Promise<void> {
    const { scope } = this;
    const { cakeContainer, cakePiecesContainer, pieceHolders } = this.nodes;
    const { x, y, rotation, scale } = holder;
    Utils.changeParent(piece, cakePiecesContainer);
    piece.eventMode = 'none';
    await glide(scope, piece, { x, y, rotation, scale: scale.x }, pieces.settleMs);
    holder.visible = false;

    const count = pieceHolders.children.length - this.free.size;
    const { fadeMs, far } = pieces.count;
    const outwards = far / Math.hypot(x, y);
    scope.play('nc_correct_short');
    void countAloud(scope, cakeContainer, count, {
      // On the rim of the cake. Closer to the big number, a 1 and a 9 would look like 19.
      at: { x: x * outwards, y: y * outwards },
      size: 196,
      font: COUNT_FONT.key,
      fadeMs,
    });
  }
}
