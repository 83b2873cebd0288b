import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { GREEN, RED } from '#kit/counting/digits';
import { numberKey } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { BOARD_MS } from './config.ts';
import { BOARD, PANS } from './measures.ts';
import { Score } from './score.ts';
import { type Relation, relationOf, SIGNS, WISHES } from './stages.ts';

/**
 * Compares the number of weights with the number of characters, and shows and says the result. The pans are the two cabins of a lift, which hang on
 * one rope. The heavier cabin goes down, and the other one goes up by the same distance. While both are empty, they stay where they are.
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
    figure.getBone(BOARD).scaleX = figure.getBone(BOARD).scaleY = 0;
  }

  /** Takes the result away, so that it never stands over empty cabins. */
  hideResult(): Promise<void> {
    return this.showBoards(false);
  }

  /** Sets the numbers of characters and weights to 0. */
  reset(): void {
    this.carry(0);
    this.showNoWeights();
  }

  /**
   * Resets the balance for the next characters. `wanted` tells whether it takes fewer weights than characters, as many, or more to bring their cabin
   * to the floor of their bus.
   */
  async expect(wanted: Relation): Promise<void> {
    this.wanted = wanted;
    this.reset();
    if (this.waitsOnTop) await this.rest();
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
   * Moves the cabins to their positions without weights, with the characters' cabin at the bottom. If the bus stops at the bottom, the characters'
   * cabin is held at the top instead, so that the child still has to move it.
   */
  async rest(): Promise<void> {
    this.showNoWeights();
    const floor = this.waitsOnTop ? 2 : 0;
    if (this.pose !== floor) await this.tilt(floor);
    this.hold(this.waitsOnTop);
  }

  /** Asks the child for more weights than characters, for fewer, or for as many. */
  ask(): void {
    void this.scope.sayInTurn(WISHES[this.wanted]);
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

    void this.showBoards(true);
    void this.sign.change(SIGNS[relation], isRight ? GREEN : RED);
    void this.readOut(weights, relation, characters);
    figure.playTrack(1, isRight ? 'LightGreen' : 'LightRed');
    const holder = figure.getBone('CHARHOLDER');
    for (const size of [1.2, 1, 1.2, 1]) await scope.move(holder, { scaleX: size, scaleY: size }, 700);
    return isRight;
  }

  /**
   * Whether the characters wait on the top floor. They do if their bus stops at the bottom. Without weights, their cabin would otherwise already be
   * there, and the child would have nothing to do.
   */
  private get waitsOnTop(): boolean {
    return this.wanted === 0;
  }

  /** Pushes out a shelf that keeps the characters' cabin from sinking, or pulls the shelf back. */
  private hold(isHeld: boolean): void {
    if (isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    this.figure.playTrack(4, isHeld ? 'Shelf_In' : 'Shelf_Out');
  }

  private showNoWeights(): void {
    void this.showBoards(false);
    void this.left.change(0);
    void this.sign.change('');
  }

  /** Shows or hides the boards with the two numbers and the sign between them. They are shown only while the game reads them out. */
  private showBoards(isShown: boolean): Promise<void> {
    const size = isShown ? 1 : 0;
    return this.scope.move(this.figure.getBone(BOARD), { scaleX: size, scaleY: size }, BOARD_MS);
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
