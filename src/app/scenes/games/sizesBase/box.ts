import { Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import { shuffled } from '#engine/utils/random';
import { PLACES_IN_BOX } from './config.ts';
import type { Passenger } from './passenger.ts';

const picture = (key: string) => new Sprite({ texture: Game.cache.getTexture(key), anchor: 0.5, eventMode: 'none' });

/** A box with a big, a medium and a small character of one kind. They stand side by side in random order, between the box's back and front. */
export class Box extends Container {
  constructor(
    readonly passengers: readonly Passenger[],
    back: string,
    front?: string,
  ) {
    super({ visible: false });
    this.addChild(picture(back));
    const inside = this.addChild(new Container());
    if (front) this.addChild(picture(front));
    for (const [i, place] of shuffled(PLACES_IN_BOX).entries()) inside.addChild(passengers[i]!).settle(place);
  }
}
