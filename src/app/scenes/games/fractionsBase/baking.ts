/*
 * Animates the baking between the topping and the cutting of the pizza. The box is swapped for the
 * tray during a toss, the baked pictures fade in over the raw dough, and a second toss swaps the
 * tray for the box again. Each swap is awaited, since both turn and scale the same pizza node.
 */
import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { smoke, smokeSpots } from '../cookingBase/particles.ts';
import { BAKING, MOVE_MS, particlesOf, SOUNDS, TOSS } from './config.ts';
import type { Kitchen } from './draft.ts';

/** Tosses the pizza from its box onto the tray, bakes it, and tosses it back. */
export async function bake(kitchen: Kitchen): Promise<void> {
  const { scope } = kitchen;
  const { box, tray, dough, doughFry, meltedCheese, pizzaSmokeContainer } = kitchen.nodes;
  // The pizza's parent is shifted 200 pixels to the left, so the extra 300 still leaves a centred
  // picture 100 pixels beyond the right edge.
  const beside = (thing: Container) => ScreenUtils.centerX + thing.width / 2 + 300;
  tray.x = beside(tray);
  await change(kitchen, box, -beside(box), tray);
  scope.play(SOUNDS.baking);
  smoke(scope, pizzaSmokeContainer, particlesOf(kitchen.variant, 'smoke'), smokeSpots, BAKING.smokeMs);
  const baked = [doughFry, meltedCheese].map((picture) => Object.assign(picture, { visible: true, alpha: 0 }));
  await Promise.all(baked.map((picture) => scope.move(picture, { alpha: 1 }, BAKING.ms)));
  // Hidden only after the fade, because the baked dough is see-through until then.
  dough.visible = false;
  await change(kitchen, tray, beside(tray), box);
}

/** Replaces what lies under the pizza while the pizza spins in the air. */
async function change(kitchen: Kitchen, old: Container, awayX: number, next: Container): Promise<void> {
  const { scope } = kitchen;
  const { pizza } = kitchen.nodes;
  pizza.angle = 0;
  // The spin runs beside the steps below. They take 500 + 200 + 500 + 200 = 1400 ms up to the
  // landing sound, so the spin of 1300 ms is over before the pizza comes down.
  void scope.move(pizza, { angle: -360 }, TOSS.spinMs, Easing.inOutSine);
  await scope.move(pizza.scale, { x: TOSS.scale, y: TOSS.scale }, MOVE_MS);
  scope.play(SOUNDS.slide);
  // The old support keeps its place off screen, from which it slides back in when a later swap
  // passes it as `next`.
  void scope.move(old, { x: awayX }, MOVE_MS).then(() => (old.visible = false));
  await scope.wait(TOSS.delayMs);
  next.visible = true;
  await scope.move(next, { x: 0 }, MOVE_MS);
  await scope.wait(TOSS.delayMs);
  scope.play(SOUNDS.land);
  await scope.move(pizza.scale, { x: 1, y: 1 }, MOVE_MS, Easing.outBack);
}
