import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

/** Turns wheels or stars clockwise, at `speed` degrees per millisecond, until the returned function is called. */
export const keepTurning = (scope: Scope, things: readonly Container[], speed: number): (() => void) =>
  scope.listen(Game.time, 'update', (dt: number) => {
    for (const thing of things) thing.angle += speed * dt;
  });
