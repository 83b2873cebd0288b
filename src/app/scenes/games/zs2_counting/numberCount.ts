import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { RichText } from '#engine/ui/richText';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import type { Animal } from './animal';

/** Out of sight, and yet drawn: a text that is first drawn when it has to appear would stop the picture for a moment. */
const AWAY = -1000;

/** The big number: it shows itself in the middle of the screen and then stays on the animal's bib. */
export class NumberCount {
  private readonly layer: Container;

  constructor(
    private readonly scope: Scope,
    private readonly sign: Container,
    private readonly text: RichText,
  ) {
    this.layer = sign.parent!;
  }

  set(number: number): void {
    this.text.text = `${number}`;
    this.text.scale.set(1.5);
    this.sign.x = AWAY;
    this.sign.visible = true;
  }

  async show({ bib }: Animal): Promise<void> {
    const { scope, sign, text } = this;
    sign.position.set(ScreenUtils.centerX, ScreenUtils.centerY);
    await scope.wait(1000);
    const { x, y } = Utils.getWorldPosition(bib);
    await Promise.all([scope.move(sign, { x, y }, 1000), scope.move(text.scale, { x: 0.5, y: 0.5 }, 1000)]);
    bib.addChild(sign);
    sign.position.set(0, 0);
    const size = 1 / Utils.getWorldScale(bib).x;
    sign.scale.set(size, -size);
  }

  hide(): void {
    this.sign.visible = false;
    this.sign.scale.set(1);
    this.layer.addChild(this.sign);
  }
}
