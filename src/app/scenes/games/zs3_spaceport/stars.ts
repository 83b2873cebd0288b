/*
 * Fills a container with star sprites at random places and random sizes, then keeps them turning.
 * The turning runs until destroy, which also clears the container.
 */
import { type Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomBetween } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { keepTurning } from '#kit/backdrop/turning';
import { stars } from './config.ts';

/** Turning stars. They are so high above the airfield that only the flying saucer reaches them. */
export class StarsController {
  private readonly stop: () => void;

  constructor(
    scope: Scope,
    private readonly sky: Container,
  ) {
    const texture = Game.cache.getTexture('Star');
    for (let i = 0; i < stars.count; i++) {
      // The range of x is 500 wider on the left than on the right.
      const position = {
        x: randomBetween(-ScreenUtils.centerX - 500, ScreenUtils.centerX),
        y: ScreenUtils.toY(randomBetween(-5 / 3, -4 / 3)),
      };
      sky.addChild(new Sprite({ texture, anchor: 0.5, position, scale: randomBetween(...stars.scale) }));
    }
    // Turning is given the container's whole list of children, so the container should hold
    // nothing but stars.
    this.stop = keepTurning(scope, sky.children, stars.turning);
  }

  destroy(): void {
    // The turning ends before the sprites are cleaned up, so it cannot act on removed ones.
    this.stop();
    Utils.cleanup(this.sky);
  }
}
