import { Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import { shuffled } from '#engine/utils/random';
import { BOX_FLOOR } from './config.ts';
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
    // Each character gets as much room as its size needs.
    const widths = passengers.map(({ heli }) => heli.size.character);
    let x = -widths.reduce((sum, width) => sum + width) / 2;
    for (const i of shuffled([...widths.keys()])) {
      inside.addChild(passengers[i]!).settle({ x: x + widths[i]! / 2, y: BOX_FLOOR });
      x += widths[i]!;
    }
  }
}
