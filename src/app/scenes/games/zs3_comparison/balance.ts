import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { GREEN, RED } from '#kit/counting/digits';
import { numberKey } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { PANS } from './measures.ts';
import { Score } from './score.ts';
import { type Relation, relationOf, SIGNS } from './stages.ts';

/**
 * Compares the number of weights with the number of characters, and shows and says the result. The pans are the two cabins of a lift, which hang on
 * one rope. The heavier cabin goes down, and the other one goes up by the same distance. When the weights are gone, both stay where they are.
 */
export class Balance {
  readonly weightsPan: Container;
  readonly charactersPan: Container;
  private readonly left: Score;
  private readonly right: Score;
  private readonly sign: Score;
  private pose: Relation = 0;
  private wanted: Relation = 0;
  private characters = 0;
  private isHeld = false;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly isKOLoc: boolean,
  ) {
    this.weightsPan = upright(figure.getSlot(PANS.weights));
    this.charactersPan = upright(figure.getSlot(PANS.characters));
    this.left = new Score(scope, figure.getSlot('L_TABLO_NUMHOLDER'), 96);
    this.right = new Score(scope, figure.getSlot('R_TABLO_NUMHOLDER'), 96);
    this.sign = new Score(scope, figure.getSlot('M_TABLO_NUMHOLDER'), 164);
    figure.play('Vesi_00');
    figure.update();
  }

  /** Sets the numbers of characters and weights to 0. */
  reset(): void {
    this.carry(0);
    this.showNoWeights();
  }

  /**
   * Prepares the balance for the next characters. `wanted` tells whether it takes fewer weights than characters, as many, or more to bring their cabin
   * to the floor of their bus.
   */
  expect(wanted: Relation): void {
    this.wanted = wanted;
    this.reset();
    this.hold(true);
  }

  /** Sets and shows the number of characters. */
  carry(characters: number): void {
    this.characters = characters;
    void this.right.change(characters);
  }

  /** Moves the cabins to the floors that belong to this relation of weights to characters. If they are already there, they only swing a little. */
  tilt(relation: Relation): Promise<void> {
    const animation = `Vesi_${this.pose}${relation}`;
    if (relation !== this.pose) this.scope.play('Lift_LongMove');
    this.pose = relation;
    return act(this.scope, this.figure, animation);
  }

  /**
   * Pushes out a ledge under the characters' cabin, so that it stays where it is without weights, or pulls the ledge back. At the bottom, the cabin
   * needs none.
   */
  hold(isHeld: boolean): void {
    if (!this.pose || isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    this.figure.playTrack(4, `Ledge_${this.pose}`).reverse = !isHeld;
  }

  showNoWeights(): void {
    void this.left.change(0);
    void this.sign.change('');
  }

  /** Shows the floor to which the characters want to go, and the silhouette of a weight in the empty cabin, where the child has to put the weights. */
  invite(): void {
    this.figure.playTrack(3, `Goal_${this.wanted}`);
    this.figure.playTrack(2, 'Wish', true);
  }

  /** Compares the weights in the cabin with the characters, and reads out the result. Resolves to whether the result is the wanted one. */
  async weigh(weights: number): Promise<boolean> {
    const { scope, figure, characters } = this;
    const relation = relationOf(weights, characters);
    const isRight = relation === this.wanted;
    scope.play('Weight1');
    figure.playTrack(1, 'Weights_Jump');
    figure.playTrack(2, 'Wish_Out');
    figure.playTrack(3, 'Goal_Out');
    void this.left.change(weights);
    this.hold(false);
    await this.tilt(relation);

    void this.sign.change(SIGNS[relation], isRight ? GREEN : RED);
    void this.readOut(weights, relation, characters);
    figure.playTrack(1, isRight ? 'LightGreen' : 'LightRed');
    const holder = figure.getBone('CHARHOLDER');
    for (const size of [1.2, 1, 1.2, 1]) await scope.move(holder, { scaleX: size, scaleY: size }, 700);
    return isRight;
  }

  /** Says, for example, "Three is less than five." */
  private async readOut(weights: number, relation: Relation, characters: number): Promise<void> {
    const { scope, left, right } = this;
    left.pulse();
    if (this.isKOLoc) {
      void scope.say(relationKey(relation));
      if (weights !== characters) await scope.wait(1000);
    } else {
      await scope.say(numberKey(weights), relationKey(relation));
      void scope.sayInTurn(numberKey(characters));
    }
    right.pulse();
  }
}

const relationKey = (relation: Relation) => `greater_less_${SIGNS[relation]}`;
