import { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { Utils } from '#engine/utils/utils';
import { seat } from '#kit/cast/slots';
import { plants, type ShapeRow } from './config.ts';
import { Fruit } from './fruit.ts';

/** A plant with one fruit. It is invisible until it grows, and stays when its fruit has been picked. */
export class PersShape extends Container {
  readonly fruit: Fruit;
  /** Whether the fruit hangs on the plant, and is not held by a finger. */
  bearsFruit = true;
  private readonly body: Spine;

  constructor(row: ShapeRow) {
    super();
    this.body = this.addChild(new Spine(Game.cache.getSpine(`${row.name}_BODY`)!, false));
    this.fruit = new Fruit(row);
    seat(this.fruit, this.body.getSlot('Head'));
    Utils.resize(this, plants.size, plants.size);
    this.visible = false;
  }

  grow(): void {
    this.visible = true;
    this.play(plants.clips.grow);
  }

  giggle(): void {
    this.play(plants.clips.idle);
    this.fruit.laugh();
  }

  private play(animation: string): void {
    this.body.play(animation);
    this.fruit.getAnimation().play(animation);
  }
}
