/*
 * Puts one sign at each floor of the station and switches it between a lit and an unlit look. A
 * relation doubles as the index of its floor, counted from the bottom, so `light(2, true)` lights
 * the sign at the top floor, y = 510.
 */
import { type Container, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { glide } from '#kit/motion/glide';
import { floorSign } from './config.ts';
import { FLOORS, STATION } from './measures.ts';
import type { Relation } from './stages.ts';

/** Each floor of the station has a sign that tells what it takes to get there. */
export class FloorSigns {
  private readonly signs: readonly Sprite[];

  constructor(
    private readonly scope: Scope,
    station: Container,
  ) {
    this.signs = FLOORS.map((y, i) => {
      const place = { x: STATION.signs, y: y + floorSign.y };
      return station.addChild(new Sprite({ texture: Game.cache.getTexture(`Sign_${i}`), anchor: 0.5, ...place, ...floorSign.unlit }));
    });
  }

  light(floor: Relation, isLit: boolean): void {
    const sign = this.signs[floor]!;
    const { alpha, scale } = isLit ? floorSign.lit : floorSign.unlit;
    // Fading and growing run side by side with their own durations, and the caller waits for
    // neither.
    void this.scope.move(sign, { alpha }, floorSign.fadeMs);
    void glide(this.scope, sign, { scale }, floorSign.growMs, Easing.outBack);
  }
}
