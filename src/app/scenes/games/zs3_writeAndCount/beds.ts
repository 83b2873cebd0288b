import { Sprite } from 'pixi.js';
import { Pers } from '#components/pers/pers';
import { PersTypes } from '#components/pers/zs3PersConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { seat } from '#kit/cast/slots';
import { growth, type Level, SKELETON_SCALE } from './config';
import type { Nodes } from './draft';
import { plantsOf } from './numbers';

/** One or two beds with as many hills as the number says. Out of each grows a plant with a character on it. */
export class Beds {
  readonly perses: Pers[] = [];
  private readonly plants: readonly Spine[];

  constructor(
    private readonly scope: Scope,
    { garden, garden_2 }: Nodes,
    private readonly level: Level,
  ) {
    const { key, persType, pos } = level.plant;
    const places = plantsOf(level.number);
    garden_2.visible = places.some(({ y }) => y > 0);
    this.plants = places.map(({ x, y }, i) => {
      const plant = garden.addChild(new Spine(Game.cache.getSpine(key)!, false));
      Object.assign(plant, { x, y, scale: SKELETON_SCALE, visible: false });
      garden.addChild(new Sprite({ texture: Game.cache.getTexture('Bunch'), anchor: { x: 0.5, y: 0 }, x, y: y - 3 }));
      const pers = new Pers(PersTypes[persType], i, undefined, { lookAtCursor: true, autoUpdate: false });
      seat(pers, plant.getSlot('BOX'));
      pers.position.set(pos[0], -pos[1]);
      this.perses.push(pers);
      return plant;
    });
  }

  grow(): void {
    for (const [i, plant] of this.plants.entries())
      this.scope.after(growth.afterMs + growth.spreadMs * i * Math.random(), () => {
        this.scope.restart('eda_poyavlenie');
        plant.visible = true;
        plant.play(this.level.plant.anim);
      });
  }
}
