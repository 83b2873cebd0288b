/*
 * Runs the first stage of a cookie game, from the falling lump to the finished sheet of dough.
 * `play` lets the dough drop while the pin is still being fetched from the drawer, then waits
 * until the `spread` callback reports that the rolling is done. After that it locks the pin,
 * slides it off the screen and clears away the flour.
 */
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { hintDrag, noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { strewFlour } from '../cookingBase/particles.ts';
import { RollingPin } from '../cookingBase/rollingPin.ts';
import { HINT_MS, particlesOf, SOUNDS } from './config.ts';
import type { Bakery } from './draft.ts';
import { closeDrawer, openDrawer } from './drawer.ts';
import type { Spread } from './spread.ts';

/** Area that the rolling pin cannot leave: the y of its centre, relative to the dough's container, and half its height. */
const BAND = { y: -10, reach: 354 };

/** A lump of dough drops onto the table. The child rolls it out with the rolling pin from the drawer. */
export class Dough implements Stage {
  private readonly pin: RollingPin;
  /**
   * `play` replaces this with the resolver of its promise. The constructor therefore passes on an
   * arrow function that looks the field up when called, not the field's first value.
   */
  private onRolledOut = () => {};

  constructor(
    private readonly bakery: Bakery,
    spread: Spread,
  ) {
    const { scope, nodes } = bakery;
    // The band limits the pin's centre, so half its height is taken off. A pin 100 pixels high
    // gets a reach of 304 and may move from -314 to 294.
    const reach = BAND.reach - nodes.rollingPin.getLocalBounds().height / 2;
    this.pin = new RollingPin(scope, nodes.rollingPin, {
      band: [BAND.y - reach, BAND.y + reach],
      sound: SOUNDS.rolling,
      soundMs: 700,
      changesHands: true,
      onRoll: spread(bakery, () => this.onRolledOut()),
    });
  }

  async play(): Promise<void> {
    const { scope, nodes } = this.bakery;
    const { view } = this.pin;
    void this.drop();
    await this.fetchPin();
    await new Promise<void>((done) => (this.onRolledOut = done));
    this.pin.disable();
    scope.play(SOUNDS.slide);
    await scope.move(view, { x: ScreenUtils.toX() + view.width }, 1000, Easing.easeInOutBack);
    view.visible = nodes.flour.visible = false;
    Utils.cleanup(nodes.flourParticlesContainer);
  }

  showHint(): void {
    const { isFree, view } = this.pin;
    const from = Utils.getWorldPosition(view);
    // The hint points to the far side: up if the pin is below 40% of the screen's height,
    // otherwise down.
    const y = from.y > ScreenUtils.toY(0.4) ? 100 : ScreenUtils.toY() - view.height / 2 - 300;
    if (isFree) hintDrag(view, { x: from.x, y }, HINT_MS);
    else noHint();
  }

  private async drop(): Promise<void> {
    const { scope, nodes, variant } = this.bakery;
    const { dough } = nodes;
    const [wide, high] = variant.dough.scale;
    const squash = (share: number, ms: number) => scope.move(dough.scale, { x: wide * share, y: high * share }, ms);
    // Set before the start position is computed, because `dough.height` depends on the scale.
    // Equal factors keep the falling lump's proportions, and `squash` then brings in the separate
    // width and height.
    dough.scale.set(1.5 * high);
    Object.assign(dough, { visible: true, y: ScreenUtils.toY(-0.5) - dough.height / 2 });
    await scope.wait(200);
    void strewFlour(scope, nodes.flourParticlesContainer, particlesOf(variant, 'flour'), 350);
    await Promise.all([scope.move(dough, { y: variant.dough.y }, 300), squash(0.8, 300)]);
    scope.play(SOUNDS.land);
    await squash(1.2, 150);
    await squash(1, 100);
  }

  private async fetchPin(): Promise<void> {
    const { bakery, pin } = this;
    const { scope, nodes, variant } = bakery;
    await scope.wait(500);
    await openDrawer(bakery);
    // Out of the drawer's container, the pin stays behind when the drawer closes, and its y counts
    // from the dough, as `BAND` expects.
    Utils.changeParent(pin.view, nodes.doughContainer);
    await scope.wait(200);
    await scope.move(pin.view.scale, { x: 1, y: 1 }, 300);
    scope.play(SOUNDS.slide);
    await scope.move(pin.view, { y: variant.dough.pinY }, 500, Easing.easeInOutBack);
    pin.enable();
    void closeDrawer(bakery);
  }
}
