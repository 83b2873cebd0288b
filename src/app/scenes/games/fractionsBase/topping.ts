import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { fly } from '#kit/motion/fly';
import { inAWave } from '#kit/motion/wave';
import { spriteOf } from '#kit/nodes';
import { hintTap } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { firstPressed } from './choice.ts';
import { ASIDE, MOVE_MS, pizzaToppings, SOUNDS, toppingsPizzaPosition, toppingsPlateAngle } from './config.ts';
import type { Kitchen } from './draft.ts';
import { pointOf } from './tables.ts';

const NEXT_PIECE_MS = 200;
const ARC = 200;

/** Each turn offers three toppings that have not been offered yet. When the child taps one, its pieces fly to free places on the pizza. */
export class Pizza2Topping implements Stage {
  private readonly plates: readonly Container[];
  private readonly names = shuffled(pizzaToppings);
  private readonly spots = shuffled(toppingsPizzaPosition.map(pointOf));
  private hasArrived = false;
  private isChosen = false;

  constructor(private readonly kitchen: Kitchen) {
    const { plate_0, plate_1, plate_2 } = kitchen.nodes;
    this.plates = [plate_0, plate_1, plate_2];
  }

  async play(): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const rack = nodes.toppingPlatesContainer;
    this.hasArrived = this.isChosen = false;
    for (const plate of this.plates) this.fill(plate);
    void this.slideIn();
    const chosen = await firstPressed(scope, this.plates);
    this.isChosen = true;
    scope.play(SOUNDS.cling);
    await inAWave(scope, [...chosen.children], NEXT_PIECE_MS, (piece) => this.toss(piece, chosen));
    scope.play(SOUNDS.slide);
    await scope.move(rack, { x: -rack.width }, MOVE_MS, Easing.outBack);
    rack.visible = false;
    for (const plate of this.plates) Utils.cleanup(plate);
  }

  showHint(): void {
    hintTap(this.hasArrived && !this.isChosen && randomOf(this.plates));
  }

  private fill(plate: Container): void {
    const { pictures, toppingScale, toppingsPlatePosition } = this.kitchen.variant;
    const name = this.names.pop()!;
    for (const [i, [x, y]] of toppingsPlatePosition.entries()) {
      Object.assign(plate.addChild(spriteOf(pictures.topping + name)), {
        label: name,
        x,
        y,
        angle: toppingsPlateAngle[i],
        scale: toppingScale,
      });
    }
    plate.eventMode = 'static';
  }

  /** Slides the plates in from the left edge of the screen, until they are next to the box. */
  private async slideIn(): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const { toppingPlatesContainer: rack, box } = nodes;
    rack.visible = true;
    rack.position.set(-rack.width, ScreenUtils.centerY);
    const x = ScreenUtils.centerX + ASIDE - box.width / 2 - rack.width / 2 + (Game.config.viewport.ultraWide ? -100 : 40);
    scope.play(SOUNDS.slide);
    await scope.move(rack, { x }, MOVE_MS, Easing.outBack);
    this.hasArrived = true;
  }

  /**
   * Throws a piece of topping onto the pizza. The piece first leaves its plate for a layer of its own, because the plate may still be sliding in.
   */
  private async toss(piece: Container, plate: Container): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const { flyingToppings: air, toppingsContainer } = nodes;
    const { angle } = piece;
    Utils.changeParent(piece, air);
    piece.angle = angle;
    const end = air.toLocal(this.spots.pop()!, toppingsContainer);
    // The x of the flight's control point is the x of the plate's centre plus half the horizontal distance of the flight. `|| 1` avoids a division by
    // zero when the piece flies straight up.
    const over = 0.5 + (Utils.getWorldPosition(plate).x - piece.x) / (end.x - piece.x || 1);
    scope.play(SOUNDS.whoosh);
    await Promise.all([
      scope.move(piece, { angle: angle + randomInt(-60, 60) }, MOVE_MS),
      fly(scope, piece, end, { over, height: ARC, above: 'both', ms: MOVE_MS }),
    ]);
    Utils.changeParent(piece, toppingsContainer);
  }
}
