import type { Container } from 'pixi.js';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { hintArrow, hintDrag, noHint } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { spreadSauce } from '../cookingBase/sauce.ts';
import { Tubes } from '../cookingBase/tubes.ts';
import { SOUNDS, sauceColors } from './config.ts';
import type { Kitchen } from './draft.ts';

/** A dragged tube snaps to the dough's centre within this distance. */
const REACH = 150;
/** Point at which the helper hand takes a tube, relative to its nozzle. */
const GRIP = { x: 100, y: 0 };

/**
 * Three tubes of sauce slide in. The tube that the child takes pours its sauce, even if the child drops it beside the dough. The result of the stage
 * is the colour of this sauce.
 */
export class PizzaSauce implements Stage<number> {
  private readonly tubes: Tubes;
  private readonly hand = new Hand();

  constructor(private readonly kitchen: Kitchen) {
    this.tubes = new Tubes(kitchen.scope, [...kitchen.nodes.tubesContainer.children], { sound: SOUNDS.slide });
  }

  async play(): Promise<number> {
    const { scope, nodes, variant } = this.kitchen;
    const { tubes } = this;
    const choices = tubes.all.map((tube) => this.untilLetGo(tube));
    tubes.slideIn();
    const tube = await Promise.race(choices);
    const number = tubes.all.indexOf(tube);
    const { x, y } = Utils.getRelativePosition(tube, nodes.dough);
    void scope.move(tube.scale, { x: 1, y: 1 }, 150);
    await scope.move(tube, { x, y }, this.isOverDough(Utils.getWorldPosition(tube)) ? 200 : 500);
    scope.play(SOUNDS.uncork);
    await spreadSauce(scope, nodes.sauce, `${variant.prefix}sauce_${number}`);
    scope.play(SOUNDS.slide);
    await tubes.slideOut(tube);
    noHint();
    return sauceColors[number]!;
  }

  showHint(): void {
    const tube = randomOf(this.tubes.all)!;
    if (this.hand.holds) hintArrow(this.middle);
    else if (this.tubes.areReady) hintDrag(tube, onScreen(this.middle, GRIP), 1500, onScreen(tube, GRIP));
    else noHint();
  }

  private get middle(): Point {
    return Utils.getWorldPosition(this.kitchen.nodes.dough);
  }

  private isOverDough(nozzle: Point): boolean {
    return isNear(nozzle, this.middle, REACH);
  }

  private async untilLetGo(tube: Container): Promise<Container> {
    const { scope } = this.kitchen;
    await new Carry(scope, tube, {
      hand: this.hand,
      grow: 1.1,
      growMs: 150,
      onTake: () => {
        scope.play(SOUNDS.slide);
        this.tubes.keepOnly(tube);
      },
      snaps: (nozzle) => this.isOverDough(nozzle),
      fits: () => true,
    }).landed();
    return tube;
  }
}
