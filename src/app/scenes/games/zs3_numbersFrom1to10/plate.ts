/*
 * Puts a dish and its characters into one container that can be carried as a whole. The characters
 * are also kept in a crowd, through which the plate starts their idle movements and Table later
 * stops them and has them eaten.
 */
import { Container, Rectangle, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { fitted } from '#kit/cast/figures';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { onPlate, served } from './config.ts';

/** A plate with `number` characters of one kind. */
export class Plate extends Container {
  readonly crowd = new Crowd();
  private readonly dish: Sprite;

  constructor(
    readonly number: number,
    kind: PersType,
  ) {
    // The children get no pointer events, so a press on a character takes the plate. The area is
    // as wide as the dish with its outline, 450 + 6 = 456, and reaches 30 above its upper edge.
    super({ label: `plate_of_${number}`, hitArea: new Rectangle(-228, -140, 456, 250), interactiveChildren: false });
    this.dish = this.addChild(new Sprite({ texture: Game.cache.getTexture('Plate'), anchor: 0.5 }));
    const { places, room } = onPlate(number);
    for (const [i, place] of places.entries()) {
      const pers = fitted(kind, room, { parent: this, index: i });
      pers.position.copyFrom(place);
      this.crowd.add(pers);
    }
  }

  idle(interval = 4000): void {
    this.crowd.startIdleAnimation(interval, 200, PERS_IDLE_TRACKS);
  }

  /** Shows the plate from the side, as it stands on a table. */
  flatten(scope: Scope, ms: number): void {
    void scope.move(this.dish.scale, { y: served.flat }, ms);
    // Only the dish is squashed. The characters keep their shape and just move closer to the
    // middle line: with a factor of 0.5, one at y = 40 would go to 20.
    for (const pers of this.crowd.perses) void scope.move(pers, { y: served.flat * pers.y }, ms);
  }

  wriggle(): void {
    this.crowd.startIdleAnimation(200, 0, [PersAnimation.UnderTap]);
  }
}
