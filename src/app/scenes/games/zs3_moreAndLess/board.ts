import { Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { RichText } from '#engine/ui/richText';
import { digitFill, digitStyle, digits, PURPLE } from '#kit/counting/digits';
import { glide } from '#kit/motion/glide';
import { boards } from './config.ts';

interface Place {
  x: number;
  y: number;
  scale: number;
}

/** A board with a number or a sign. It appears, moves to its place, and shrinks for a moment to change its text. */
export class Board extends Container {
  private readonly shown: RichText;
  /** Resolves when the current change of the text is over. The next change waits for it. */
  private busy = Promise.resolve();

  constructor(
    private readonly scope: Scope,
    frame: string,
    private readonly place: Place,
    onTap: () => void,
  ) {
    super({ visible: false, eventMode: 'static' });
    this.shown = digits('', digitStyle(220, PURPLE));
    this.addChild(new Sprite({ texture: Game.cache.getTexture(frame), anchor: 0.5 }), this.shown);
    this.on('pointerdown', onTap);
  }

  async showNumber(number: number, color: number): Promise<void> {
    this.appear(number, color, { ...boards.held, scale: 0 });
    await this.scope.wait(300);
    await this.goTo(boards.held, 300);
    await this.scope.wait(1000);
    await this.goTo(this.place, 300);
  }

  async showSign(sign: string, color: number): Promise<void> {
    this.appear(sign, color, { ...this.place, scale: 0 });
    await this.scope.wait(500);
    await this.goTo(this.place, 300);
  }

  /** Replaces the text on the board, after any earlier change. Resolves when the new text is visible. */
  changeText(text: string | number, color: number): Promise<void> {
    return (this.busy = this.busy.then(async () => {
      await this.hide();
      this.scope.restart('boards_switch');
      this.write(text, color);
      await this.goTo(this.place, 250);
    }));
  }

  hide(): Promise<void> {
    this.scope.restart('boards_switch');
    return this.goTo({ ...this.place, scale: 0 }, 250);
  }

  async stickOnBox(): Promise<void> {
    await this.busy;
    await this.goTo(boards.onBox, 250);
  }

  private appear(text: string | number, color: number, place: Place): void {
    this.write(text, color);
    Object.assign(this, place, { rotation: 0, skew: { x: 0, y: 0 }, visible: true });
  }

  private write(text: string | number, color: number): void {
    this.shown.text = `${text}`;
    this.shown.style.fill = digitFill(color);
  }

  private goTo(place: Place, ms: number): Promise<void> {
    return glide(this.scope, this, place, ms);
  }
}
