import { Circle, Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomBetween, randomInt } from '#engine/utils/random';
import { Find, type Place, WATCHFUL } from '../aquariumBase/find.ts';
import { BAUBLE } from './baubleSize.ts';

/** Maximum angle by which a bauble hangs askew, in degrees. */
const TILT = 8;

/** A character in a Christmas bauble. `place` is a point on the string from which it hangs. */
export class Bauble extends Find {
  constructor(
    scope: Scope,
    kind: PersType,
    readonly place: Place,
  ) {
    const scale = place.scale * (Game.config.viewport.ultraWide ? BAUBLE.growth.ultraWide : BAUBLE.growth.usual);
    const texture = Game.cache.getTexture(`Toy_${randomInt(1, BAUBLE.pictures)}`);
    const ball = new Sprite({ texture, anchor: BAUBLE.anchor });
    const pers = new Pers(kind, 0, undefined, WATCHFUL);
    const body = new Container({ children: [ball, pers], hitArea: new Circle(0, 0, BAUBLE.radius), interactiveChildren: false });
    super(scope, pers, body, { ...place, y: place.y + BAUBLE.hook * scale, scale });
    body.angle = randomBetween(-TILT, TILT);
    this.fitInto(BAUBLE.radius);
  }
}
