import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { sayNumber } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { sayAlone } from '#kit/sound/voices';
import { FACE_MS } from './config';
import { PANS } from './measures';
import { Score } from './score';
import { type Relation, relationOf, SIGNS } from './stages';

/**
 * Weighs weights against characters, and shows and says how they compare. Its pans are the two cabins of a lift, which hang on one
 * rope: the heavier goes down, and the other as far up. Empty ones stay where they are.
 */
export class Balance {
  readonly weightsPan: Container;
  readonly charactersPan: Container;
  private readonly left: Score;
  private readonly right: Score;
  private readonly sign: Score;
  private pose: Relation = 0;
  private characters = 0;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly isKOLoc: boolean,
  ) {
    this.weightsPan = upright(figure.getSlot(PANS.weights));
    this.charactersPan = upright(figure.getSlot(PANS.characters));
    this.left = new Score(scope, figure.getSlot('L_TABLO_NUMHOLDER'), 108);
    this.right = new Score(scope, figure.getSlot('R_TABLO_NUMHOLDER'), 108);
    this.sign = new Score(scope, figure.getSlot('M_TABLO_NUMHOLDER'), 190);
    figure.play('Vesi_00');
    figure.playTrack(2, 'Blink', true);
    figure.update();
  }

  /** Both cabins are empty. */
  reset(): void {
    this.carry(0);
    this.showNoWeights();
  }

  /** So many characters stand on it, and no weights. */
  carry(characters: number): void {
    this.characters = characters;
    void this.right.change(characters);
  }

  /** The cabins go to the floors of the relation, unless they are there already. */
  tilt(relation: Relation): Promise<void> {
    const animation = `Vesi_${this.pose}${relation}`;
    if (relation !== this.pose) this.scope.play('Lift_LongMove');
    this.pose = relation;
    return act(this.scope, this.figure, animation);
  }

  /** No weights lie on it: the characters sink, and pull up the empty cabin. */
  async sink(): Promise<void> {
    this.showNoWeights();
    if (this.pose) await this.tilt(0);
  }

  /** The weights have landed. Tells at the end whether they stand to the characters as is wanted. */
  async weigh(weights: number, wanted: Relation): Promise<boolean> {
    const { scope, figure, characters } = this;
    const relation = relationOf(weights, characters);
    const isRight = relation === wanted;
    scope.play('Weight1');
    figure.playTrack(1, 'Weights_Jump');
    void this.left.change(weights);
    await this.tilt(relation);

    this.smile(false);
    void this.sign.change(SIGNS[relation], isRight ? 'green' : 'red');
    void this.readOut(weights, relation, characters);
    figure.playTrack(1, isRight ? 'LightGreen' : 'LightRed');
    const holder = figure.getBone('CHARHOLDER');
    for (const size of [1.2, 1, 1.2, 1]) await scope.move(holder, { scaleX: size, scaleY: size }, 700);
    return isRight;
  }

  private showNoWeights(): void {
    void this.left.change(0);
    void this.sign.change('').then(() => this.smile(true));
  }

  /** The lift's face is where the sign comes. */
  private smile(isShown: boolean): void {
    const size = isShown ? 1 : 0;
    void this.scope.move(this.figure.getBone('face'), { scaleX: size, scaleY: size }, FACE_MS);
  }

  /** "Three is less than five." */
  private async readOut(weights: number, relation: Relation, characters: number): Promise<void> {
    const { scope, left, right } = this;
    const word = `greater_less_${SIGNS[relation]}`;
    left.pulse();
    if (this.isKOLoc) {
      void sayAlone(scope, word);
      if (weights !== characters) await scope.wait(1000);
    } else {
      await sayNumber(scope, weights);
      await sayAlone(scope, word);
      void sayNumber(scope, characters);
    }
    right.pulse();
  }
}
