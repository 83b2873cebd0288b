import { Sprite } from 'pixi.js';
import { Game } from '../game/index.ts';
import { withBody } from './withBody.ts';
import { type BodyOptions, Physics } from './world.ts';

/** A sprite with a circular body, for example a drop of water. */
export class PhysicsSprite extends withBody(Sprite) {
  constructor(textureKey: string, radius: number, options?: BodyOptions) {
    super({ texture: Game.cache.getTexture(textureKey), anchor: 0.5 });
    Game.physics.addBody(
      this,
      Physics.make((given) => Physics.Bodies.circle(0, 0, radius, given), options),
    );
  }
}
