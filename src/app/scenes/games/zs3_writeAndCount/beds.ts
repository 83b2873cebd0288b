/*
 * Lays out the beds for the level's number and puts a hidden plant with a character at each place.
 * Everything is built in the constructor, and grow later reveals the plants one by one.
 */
import { Sprite } from 'pixi.js';
import { Pers } from '#components/pers/pers';
import { PersTypes } from '#components/pers/zs3PersConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { seat } from '#kit/cast/slots';
import { spriteOf } from '#kit/nodes';
import { growth, type Level } from './config.ts';
import type { Nodes } from './draft.ts';
import { bedsOf, plantScaleOf, plantsOf } from './numbers.ts';

/** One or two beds of plants. If the child writes a 3, for example, three plants grow there, with a character on each. */
export class Beds {
  /**
   * The order is that of the places, and each character gets its index as its number in that
   * order.
   */
  readonly perses: Pers[] = [];
  private readonly plants: readonly Spine[];

  constructor(
    private readonly scope: Scope,
    { garden }: Nodes,
    private readonly level: Level,
  ) {
    const { key, persType, pos } = level.plant;
    const places = plantsOf(level.number);
    const scale = plantScaleOf(level.number);
    garden.addChild(...bedsOf(level.number).map((position) => spriteOf('Klumba', { position })));
    this.plants = places.map(({ x, y }, i) => {
      const plant = garden.addChild(new Spine(Game.cache.getSpine(key)!, false));
      Object.assign(plant, { x, y, scale, visible: false });
      // The bunch is added after its plant, so it is drawn in front of the plant's foot.
      garden.addChild(new Sprite({ texture: Game.cache.getTexture('Bunch'), anchor: { x: 0.5, y: 0 }, x, y: y - 14, scale }));
      const pers = new Pers(PersTypes[persType], i, undefined, { lookAtCursor: true, autoUpdate: false });
      seat(pers, plant.getSlot('BOX'));
      // The config gives y pointing down, so it is negated for the slot: [200, 800] becomes (200,
      // -800).
      pers.position.set(pos[0], -pos[1]);
      this.perses.push(pers);
      return plant;
    });
  }

  grow(): void {
    // The first plant appears after exactly 300 ms, because its index 0 cancels the random part.
    // The plant with index 4 appears between 300 and 700 ms, so the order may vary.
    for (const [i, plant] of this.plants.entries())
      this.scope.after(growth.afterMs + growth.spreadMs * i * Math.random(), () => {
        this.scope.restart('eda_poyavlenie');
        plant.visible = true;
        plant.play(this.level.plant.anim);
      });
  }
}
