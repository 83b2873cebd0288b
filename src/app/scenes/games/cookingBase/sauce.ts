import type { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { popIn } from '#kit/motion/glide';

const SPREAD_MS = 1000;

/** Shows this picture of the sauce, which spreads from the middle of the dough. */
export function spreadSauce(scope: Scope, sauce: Sprite, picture: string): Promise<void> {
  sauce.texture = Game.cache.getTexture(picture)!;
  sauce.visible = true;
  return popIn(scope, sauce, SPREAD_MS);
}
