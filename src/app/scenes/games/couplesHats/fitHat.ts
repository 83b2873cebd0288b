import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { CHARACTER_SIZE } from '../couplesBase/coverItem.ts';

/** Makes the hat end on the character's head, and stay there while the character hops. */
export function fitHat(scope: Scope, hat: Spine, pers: Pers): void {
  const figure = pers.getAnimation();
  // Skeletons made by hand may not have these bones.
  if (!hat.hasBone('stature') || !figure.hasBone('top')) return;
  const stature = hat.getBone('stature');
  stature.scaleY = pers.height / CHARACTER_SIZE.h;
  hat.getBone('upright').scaleY = 1 / stature.scaleY;
  const top = figure.getBone('top');
  const restingY = figure.getBoneDataPos('top').y;
  scope.listen(Game.time, 'update', () => {
    // `worldY` points down.
    stature.y = (-top.worldY - restingY) * Math.abs(pers.scale.x);
  });
}
