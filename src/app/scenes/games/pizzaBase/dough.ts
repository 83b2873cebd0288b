import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { hintDrag, noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { spreadDough } from '../cookingBase/growth.ts';
import { RollingPin } from '../cookingBase/rollingPin.ts';
import { growthOf, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';

/**
 * Minimum distance between the rolling pin and the edges of the screen. If the pin is released within this distance of its lowest position, it
 * returns to the middle.
 */
const EDGE = 50;
/** Minimum length of the movement that the helper hand shows. A child would not understand a shorter one. */
const SHORTEST_HINT = 200;

/** A ball of dough drops onto the board. The child spreads it by rolling the pin up and down. */
export class PizzaDough implements Stage {
  private readonly pin: RollingPin;
  /** Distance that the rolling pin can move up or down from the middle of the screen. */
  private readonly reach: number;
  private way = 0;
  private onRolledOut = () => {};

  constructor(protected readonly kitchen: Kitchen) {
    const { scope, nodes } = kitchen;
    this.reach = ScreenUtils.centerY - nodes.rollingPin.height / 2 - EDGE;
    this.pin = new RollingPin(scope, nodes.rollingPin, {
      band: [-this.reach, this.reach],
      sound: SOUNDS.rolling,
      soundMs: 800,
      onRoll: (way) => this.roll(way),
      onRelease: () => void this.keepInReach(),
    });
  }

  async play(): Promise<void> {
    await this.drop();
    await this.bringPin();
    await new Promise<void>((done) => (this.onRolledOut = done));
    await this.takePinAway();
    await this.shape();
  }

  showHint(): void {
    const { isFree, view } = this.pin;
    const from = Utils.getWorldPosition(view);
    const low = this.reach - EDGE;
    const y = ScreenUtils.centerY + (low - view.y < SHORTEST_HINT ? -low : low);
    if (isFree) hintDrag(view, { x: from.x, y }, 1500);
    else noHint();
  }

  protected landed(): void {
    this.kitchen.scope.play(SOUNDS.land);
  }

  protected roll(way: number): void {
    const { nodes, variant } = this.kitchen;
    this.way += Math.abs(way);
    if (spreadDough(nodes.dough, this.way, growthOf(variant))) return;
    this.pin.disable();
    this.onRolledOut();
  }

  private async drop(): Promise<void> {
    const { scope, nodes, variant } = this.kitchen;
    const { dough } = nodes;
    Object.assign(dough, { visible: true, y: -ScreenUtils.centerY - dough.height, scale: 0.6 });
    await glide(scope, dough, { y: 0, scale: variant.doughBounce }, 400);
    this.landed();
    await scope.move(dough.scale, { x: 1, y: 1 }, 500, Easing.outBounce);
  }

  private async bringPin(): Promise<void> {
    const { view } = this.pin;
    Object.assign(view, { visible: true, y: -ScreenUtils.centerY - view.height / 2 });
    await this.kitchen.scope.move(view, { y: 0 }, 700, Easing.easeInOutBack);
    this.pin.enable();
  }

  private async keepInReach(): Promise<void> {
    const { pin } = this;
    if (pin.view.y <= this.reach - EDGE) return;
    pin.disable();
    await this.kitchen.scope.move(pin.view, { y: 0 }, 300);
    pin.enable();
  }

  private async takePinAway(): Promise<void> {
    const { scope } = this.kitchen;
    const { view } = this.pin;
    scope.play(SOUNDS.slide);
    await scope.move(view, { x: ScreenUtils.toX() + view.width / 2 }, 800);
    view.visible = false;
  }

  /** Shrinks the flat dough a little, and turns it into a base with a rim. */
  private async shape(): Promise<void> {
    const { scope, nodes, variant } = this.kitchen;
    scope.play(SOUNDS.whoosh);
    await scope.move(nodes.dough.scale, { x: 0.9, y: 0.9 }, 500);
    nodes.dough.texture = Game.cache.getTexture(`${variant.prefix}dough_3`)!;
    nodes.dough.scale.set(1);
  }
}
