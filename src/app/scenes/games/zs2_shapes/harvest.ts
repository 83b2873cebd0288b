import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { Carry } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { carrying } from './config.ts';
import type { Fruit } from './fruit.ts';
import type { GardenBed } from './gardenBed.ts';
import type { PersShape } from './persShape.ts';
import type { Tractor } from './tractor.ts';

/** Lets the child pick the fruits and carry them to the tractor. */
export class Harvest {
  /** One drag handler for each fruit. The list is empty when the tractor is not waiting for fruit. */
  private carries: Carry[] = [];

  /** `layer` is the parent of a carried fruit. */
  constructor(
    private readonly scope: Scope,
    private readonly bed: GardenBed,
    private readonly tractor: Tractor,
    private readonly layer: Container,
  ) {}

  /** The hint for the helper hand: a fruit that can be picked, with the start and the end of its path. */
  get way(): { fruit: Fruit; from: Point; to: Point } | undefined {
    const fruit = this.carries.length > 0 && this.bed.anyRipe?.fruit;
    const place = this.tractor.nextPlace;
    if (!fruit || !place) return undefined;
    const { x, y, width, height } = fruit.getBounds();
    return { fruit, from: { x: x + width / 2, y: y + height / 2 }, to: { x: place.x, y: place.y - 50 } };
  }

  /** Lets the child bring all fruits to the tractor. Resolves when the last one has been counted. */
  async gather(): Promise<void> {
    await Promise.all(this.bed.plants.map((plant) => this.offer(plant)));
    this.carries = [];
  }

  private async offer(plant: PersShape): Promise<void> {
    const { scope, tractor, carries } = this;
    const { fruit } = plant;
    const light = () => tractor.showRedMask(carries.some(({ isCarried }) => isCarried));
    const carry = new Carry(scope, fruit, {
      layer: this.layer,
      holdMs: carrying.holdMs,
      grow: carrying.grow,
      back: { ms: carrying.backMs },
      snaps: () => tractor.isNear(fruit),
      onTake() {
        plant.bearsFruit = false;
        fruit.getAnimation().stop();
        scope.answer(fruit.row.soundShape);
        light();
      },
      onDrop: light,
      onHome: () => (plant.bearsFruit = true),
    });
    carries.push(carry);
    await carry.landed();
    const counted = tractor.putFood(fruit);
    light();
    await counted;
  }
}
