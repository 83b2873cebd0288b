/*
 * Shows a text in a slot of the balance and swaps it at half size, between shrinking and growing
 * back.
 */
import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { RichText } from '#engine/ui/richText';
import { digitFill, digitStyle, digits, PURPLE } from '#kit/counting/digits';
import { glide } from '#kit/motion/glide';
import { squash, upright } from '#kit/motion/leap';

/** A number or a sign on one of the balance's boards. */
export class Score extends Container {
  private readonly shown: RichText;

  constructor(
    private readonly scope: Scope,
    slot: Container,
    size: number,
  ) {
    super();
    this.shown = this.addChild(digits('', digitStyle(size, PURPLE)));
    upright(slot).addChild(this);
  }

  async change(text: string | number, fill?: number): Promise<void> {
    const { scope, shown } = this;
    await glide(scope, shown, { scale: 0.5 }, 150);
    shown.text = `${text}`;
    // Without a fill, the previous colour stays.
    if (fill) shown.style.fill = digitFill(fill);
    await glide(scope, shown, { scale: 1 }, 150);
  }

  /**
   * Does not wait for the end. It scales the container, whereas `change` scales the text inside,
   * so the two can overlap without overwriting each other's scale.
   */
  pulse(): void {
    void squash(
      this.scope,
      this,
      [
        [1.5, 1.5, 400],
        [1, 1, 400],
      ],
      Easing.linear,
    );
  }
}
