import { Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import { shuffled } from '#engine/utils/random';
import type { Heli } from './heli';
import { Passenger } from './passenger';

const PLACES = [-150, 0, 150].map((x) => ({ x, y: -30 }));

/** A box with one kind of character: one for each helicopter, side by side in any order. */
export class Box extends Container {
  readonly passengers: readonly Passenger[];

  constructor(kind: PersType, helis: readonly Heli[], stage: Container) {
    super({ visible: false });
    const places = shuffled(PLACES);
    this.passengers = helis.map((heli, size) => new Passenger(kind, size, places[size]!, heli, stage));
    this.addChild(new Sprite({ texture: Game.cache.getTexture('box'), anchor: 0.5 }), ...this.passengers);
  }
}
