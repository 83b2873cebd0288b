import type { Container } from 'pixi.js';
import { Localization } from '#engine/localization';
import type { Scope } from '#engine/scene';
import { GREEN, RED } from '#kit/counting/digits';
import { numberKey, sayNumber } from '#kit/counting/numbers';
import { Board } from './board.ts';
import { boards, pauses, SIGNS, type Sign } from './config.ts';
import type { Turn } from './turns.ts';

/**
 * Three boards that form a comparison like "3 < 5": the number of characters in the box, a sign, and the wanted number. Each board says its text when
 * it is tapped.
 */
export class Comparison {
  readonly box: Board;
  readonly sign: Board;
  readonly conveyor: Board;
  private told!: { box: number; sign: Sign; conveyor: number };
  /** Resolves when the board for the box shows the new number of characters. At this moment, the number is also spoken. */
  private counting = Promise.resolve();

  constructor(
    private readonly scope: Scope,
    private readonly layer: Container,
  ) {
    this.sign = new Board(scope, 'TABLO1', boards.sign, () => scope.say(...this.relation));
    this.conveyor = new Board(scope, 'TABLO2', boards.conveyor, () => sayNumber(scope, this.told.conveyor));
    this.box = new Board(scope, 'TABLO2', boards.box, () => sayNumber(scope, this.told.box));
    layer.addChild(this.sign, this.conveyor, this.box);
  }

  showWanted(turn: Turn): Promise<void> {
    const { given, phase, wanted } = turn;
    this.told = { box: given, sign: phase, conveyor: wanted };
    void sayNumber(this.scope, wanted);
    return this.conveyor.showNumber(wanted, GREEN);
  }

  async showGiven(): Promise<void> {
    await this.layer.addChild(this.box).showNumber(this.told.box, RED);
    await this.sign.showSign(SIGNS[this.told.sign], RED);
  }

  /** Keys of the spoken words for the sign, for example "less", or "equals" and "five". In Korean, one word is enough for "equals five". */
  private get relation(): string[] {
    const { sign, conveyor } = this.told;
    return sign === 'equal' && Localization.getAudioPrefix() !== 'ko' ? [sign, numberKey(conveyor)] : [sign];
  }

  showCount(count: number): void {
    this.told.box = count;
    const change = this.box.changeText(count, count === this.told.conveyor ? GREEN : RED);
    this.counting = change.then(() => void sayNumber(this.scope, count));
  }

  /** Shows and says that both numbers are equal. */
  async showEqual(): Promise<void> {
    this.told.sign = 'equal';
    const isCounted = Promise.all([this.sign.changeText(SIGNS.equal, GREEN), this.counting]);
    void isCounted.then(() => this.scope.sayInTurn(...this.relation));
    await this.scope.wait(pauses.equalMs);
  }

  /** Hides the sign and the wanted number. The board with the number of characters stays on the box, as its label. */
  hide(): void {
    void this.conveyor.hide();
    void this.sign.hide();
  }
}
