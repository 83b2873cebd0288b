import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { smoke, smokeSpots } from '../cookingBase/particles.ts';
import { BAKING, LIFT, particlesOf, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';

/** Moves the pizza from the board onto the tray, bakes it, and moves it onto a plate. */
export async function bake(kitchen: Kitchen): Promise<void> {
  const { cuttingBoard, flourParticlesContainer, tray, plate } = kitchen.nodes;
  await change(kitchen, cuttingBoard, { y: -ScreenUtils.centerY - cuttingBoard.height }, Easing.outBack, tray);
  Utils.cleanup(flourParticlesContainer);
  await brown(kitchen);
  await change(kitchen, tray, { x: offRight(kitchen) }, Easing.easeInOutBack, plate);
}

const offRight = ({ nodes }: Kitchen): number => ScreenUtils.centerX + nodes.tray.width / 2 + 200;

/** Lifts the pizza and replaces the object under it. `old` moves to the position `away`, and `next` slides in from the right. */
async function change(
  kitchen: Kitchen,
  old: Container,
  away: Record<string, number>,
  easing: typeof Easing.linear,
  next: Container,
): Promise<void> {
  const { scope } = kitchen;
  await liftPizza(kitchen, LIFT.scale);
  scope.play(SOUNDS.slide);
  await scope.move(old, away, LIFT.changeMs, easing);
  old.visible = false;
  Object.assign(next, { visible: true, x: offRight(kitchen) });
  scope.play(SOUNDS.slide);
  await scope.move(next, { x: 0 }, LIFT.changeMs, Easing.easeInOutBack);
  await liftPizza(kitchen, 1);
}

function liftPizza(kitchen: Kitchen, scale: number): Promise<void> {
  kitchen.scope.play(SOUNDS.whoosh);
  return kitchen.scope.move(kitchen.nodes.pizza.scale, { x: scale, y: scale }, LIFT.ms);
}

/** Fades out the raw dough, which lies over the baked dough, and fades in the melted cheese. */
async function brown(kitchen: Kitchen): Promise<void> {
  const { scope, variant } = kitchen;
  const { dough, doughFry, meltedCheese, pizzaSmokeContainer } = kitchen.nodes;
  scope.play(SOUNDS.baking);
  smoke(scope, pizzaSmokeContainer, particlesOf(variant, 'smoke'), smokeSpots, BAKING.smokeMs);
  dough.texture = Game.cache.getTexture(`${variant.prefix}dough_4`)!;
  doughFry.visible = true;
  Object.assign(meltedCheese, { visible: true, alpha: 0 });
  await Promise.all([scope.move(doughFry, { alpha: 0 }, BAKING.ms), scope.move(meltedCheese, { alpha: 1 }, BAKING.ms)]);
  doughFry.visible = false;
}
