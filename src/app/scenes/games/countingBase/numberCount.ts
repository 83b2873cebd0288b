import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { RichText } from '#engine/ui/richText';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import type { Guest } from './variant.ts';

/** An x outside the screen. The number is drawn there first, because the game stutters when a text is drawn for the first time. */
const AWAY = -1000;

/** The number that the guest asks for. It first appears in the centre of the screen, and then stays on the guest's bib. */
export class NumberCount {
  private readonly layer: Container;

  constructor(
    private readonly scope: Scope,
    private readonly sign: Container,
    private readonly text: RichText,
    private readonly scaleOnBib: number,
  ) {
    this.layer = sign.parent!;
  }

  set(number: number): void {
    this.text.text = `${number}`;
    this.text.scale.set(1.5);
    this.sign.x = AWAY;
    this.sign.visible = true;
  }

  async show(guest: Guest): Promise<void> {
    const { scope, sign, text, scaleOnBib } = this;
    sign.position.set(ScreenUtils.centerX, ScreenUtils.centerY);
    await scope.wait(1000);
    const { x, y } = guest.bib;
    await Promise.all([scope.move(sign, { x, y }, 1000), scope.move(text.scale, { x: scaleOnBib, y: scaleOnBib }, 1000)]);
    guest.wear(sign);
    const size = 1 / Utils.getWorldScale(sign.parent!).x;
    sign.scale.set(size, -size);
  }

  hide(): void {
    this.sign.visible = false;
    this.sign.scale.set(1);
    this.sign.angle = 0;
    this.layer.addChild(this.sign);
  }
}
