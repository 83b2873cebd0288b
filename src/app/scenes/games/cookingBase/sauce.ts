import type { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

const SPREAD_MS = 1000;

/** The sauce of that picture spreads from the middle of the dough. */
export function spreadSauce(scope: Scope, sauce: Sprite, picture: string): Promise<void> {
  sauce.texture = Game.cache.getTexture(picture)!;
  sauce.scale.set(0);
  sauce.visible = true;
  return scope.move(sauce.scale, { x: 1, y: 1 }, SPREAD_MS);
}
