import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

/** Wheels or stars turn clockwise by so many degrees a millisecond, until the returned function is called. */
export const keepTurning = (scope: Scope, things: readonly Container[], speed: number): (() => void) =>
  scope.listen(Game.time, 'update', (dt: number) => {
    for (const thing of things) thing.angle += speed * dt;
  });
