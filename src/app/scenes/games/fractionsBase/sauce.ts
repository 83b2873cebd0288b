/*
 * Lets the child pick one of the tubes and covers the dough with its sauce. The constructor
 * prepares the tubes out of sight, and `play` takes the chosen one through opening, pouring and
 * leaving. Its promise resolves when the tube is gone, so the next stage can follow.
 */
import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { hintTap } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { spreadSauce } from '../cookingBase/sauce.ts';
import { Tubes } from '../cookingBase/tubes.ts';
import { firstPressed } from './choice.ts';
import { MOVE_MS, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';

/** Three tubes slide in. The tube that the child taps swings over the dough and pours its sauce. */
export class Pizza2Sauce implements Stage {
  private readonly tubes: Tubes;

  constructor(private readonly kitchen: Kitchen) {
    const { x, children } = kitchen.nodes.tubesContainer;
    // The distance is at least 300. With a `toX()` of 1440, a container at 1000 gives 490, but one
    // at 1200 would give 290 and gets 300.
    const hiddenX = Math.max(300, ScreenUtils.toX() - x + 50);
    this.tubes = new Tubes(kitchen.scope, [...children], { sound: SOUNDS.slide, delayMs: 200, hiddenX });
  }

  async play(): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const { tubes } = this;
    tubes.slideIn();
    const tube = await firstPressed(scope, tubes.all);
    // This index selects both the cap and the sauce picture, so the order of the tubes must match
    // their numbers.
    const number = tubes.all.indexOf(tube);
    scope.play(SOUNDS.whoosh);
    tubes.keepOnly(tube);
    await this.open(tube.getChildByLabel(`krishkatube_${number}`));
    const { x, y } = Utils.getRelativePosition(tube, nodes.dough);
    await scope.move(tube, { x, y, angle: -45 }, MOVE_MS);
    scope.play(SOUNDS.sauce);
    await spreadSauce(scope, nodes.sauce, `pizza2_sauce_${number}`);
    scope.play(SOUNDS.slide);
    await scope.move(tube, { y: -ScreenUtils.centerY - 100 }, MOVE_MS, Easing.outBack);
    tube.visible = false;
  }

  showHint(): void {
    // While the tubes are not ready, `hintTap` gets false and no tube is picked.
    hintTap(this.tubes.areReady && onScreen(randomOf(this.tubes.all)!, { x: 100, y: -20 }));
  }

  /** Pulls the cap off a tube, if it has one. */
  private async open(cap: Container | null): Promise<void> {
    // The lookup by label gives null for a tube without a cap, which then pours without this
    // delay.
    if (!cap) return;
    await this.kitchen.scope.move(cap, { x: cap.x - 50 }, MOVE_MS);
    cap.visible = false;
  }
}
