import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { randomInt, shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { fitted } from '#kit/cast/figures';
import { Heap } from '#kit/cast/heap';
import { boxes, drops, physicsData } from './config.ts';

/** The pieces of food that fall into the machine's compartment and pile up there. */
export class Compartment extends Heap {
  /** The x positions from which pieces of food fall into the compartment. They are used in turn. */
  private chutes: number[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly inside: Container,
    private readonly kind: PersType,
  ) {
    super();
  }

  /** Drops the two pieces of food from the lift into the compartment, and then more pieces. */
  async fill(pair: readonly Pers[]): Promise<void> {
    for (const piece of pair) {
      Utils.changeParent(piece, this.inside);
      piece.y -= piece.height / 2;
      this.letFall(piece);
    }
    const [left, right] = pair.map(({ x }) => x) as [number, number];
    this.chutes = shuffled([left, (left + right) / 2, right]);
    this.scope.play('Food_down');
    this.startIdleAnimation();
    for (let i = 0; i < drops.count; i++) {
      if (i) await this.scope.wait(drops.apartMs);
      this.drop();
    }
  }

  drop(): Pers {
    const piece = fitted(this.kind, boxes.piece, { parent: this.inside });
    const x = this.chutes.shift()!;
    this.chutes.push(x);
    piece.position.set(x, randomInt(...drops.y));
    this.letFall(piece);
    return piece;
  }

  /** Stops the animation and the physics of the pieces of food that are left in the compartment. */
  close(): void {
    this.stopIdleAnimation();
    for (const piece of this.perses) piece.disablePhysics();
  }

  private letFall(piece: Pers): void {
    piece.physicsData = physicsData;
    piece.enablePhysics();
    this.add(piece);
  }
}
