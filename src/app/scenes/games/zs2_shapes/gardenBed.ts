import { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { hillPlaces, plants, type Turn } from './config.ts';
import type { Nodes } from './draft.ts';
import { PersShape } from './persShape.ts';

const { add } = Utils.vec2;

/** The bed, with a hill and a plant for each fruit of the turn. */
export class GardenBed {
  plants: readonly PersShape[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {}

  /** A random plant with a fruit that can be picked. */
  get anyRipe(): PersShape | undefined {
    return randomOf(this.plants.filter(({ bearsFruit }) => bearsFruit));
  }

  sow({ row, count }: Turn): void {
    const { gardenBedHills, inputContainer2: ground } = this.nodes;
    for (const { fruit } of this.plants) fruit.destroy();
    Utils.cleanup(ground);
    Utils.cleanup(gardenBedHills);
    this.plants = hillPlaces[count - 1]!.map(([x, y]) => {
      const hill = new Sprite({ texture: Game.cache.getTexture('clumba_hill'), position: add({ x, y }, row.gardenBedOffset) });
      gardenBedHills.addChild(hill);
      const plant = ground.addChild(new PersShape(row));
      plant.position.copyFrom(add(ground.toLocal(hill.position, gardenBedHills), row.gardenBedPersOffset));
      return plant;
    });
  }

  /** Lets the plants grow, one after the other. Resolves when the last one appears. */
  async grow(): Promise<void> {
    for (const [i, plant] of this.plants.entries()) {
      await this.scope.wait(i ? plants.growEveryMs : plants.growAfterMs);
      this.scope.restart('food_showing');
      plant.grow();
    }
  }

  /** Lets a random fruit giggle now and then, until the child has picked all fruits. */
  async keepLively(): Promise<void> {
    const sown = this.plants;
    for (;;) {
      await this.scope.wait(plants.idleEveryMs);
      const plant = this.plants === sown && this.anyRipe;
      if (!plant) return;
      plant.giggle();
    }
  }
}
