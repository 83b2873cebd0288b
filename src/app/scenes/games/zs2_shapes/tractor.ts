import { type Container, Sprite } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Driver } from '#kit/cast/driver';
import { POP_UP, showCount } from '#kit/counting/countNumber';
import { numberKey } from '#kit/counting/numbers';
import { COUNT_FONT } from '#kit/files';
import { actUntil } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import { Voices } from '#kit/sound/voices';
import { isNear } from '#kit/touch/near';
import { carrying, type Turn, tractor } from './config.ts';
import type { Fruit } from './fruit.ts';

const { add, multiply } = Utils.vec2;

export const wellDone = new Voices('correct', [2, 3, 7]);

/** A tractor that comes with a silhouette for each fruit, counts the fruits that it gets, and takes them away. */
export class Tractor {
  private readonly drivers: readonly Driver[];
  private readonly moving: Loop;
  private readonly waiting: Loop;
  private driver!: Driver;
  private masks: readonly Sprite[] = [];
  /** Fruits that have been released at the tractor, in the order of their places. */
  private fruits: Fruit[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly car: Spine,
    friends: readonly FriendType[],
  ) {
    this.drivers = friends.map((friend) => new Driver(friend, car, {}));
    for (const driver of this.drivers) driver.changePartsVisibility(['OSNOVA'], true);
    this.moving = new Loop(scope, 'car_moving');
    this.waiting = new Loop(scope, 'car_waiting');
  }

  /** Position of the next free place, in screen coordinates. */
  get nextPlace(): Point | undefined {
    const mask = this.masks[this.fruits.length];
    return mask && Utils.getWorldPosition(mask);
  }

  /** Drives in with a silhouette for each fruit of this turn. Resolves when the tractor has stopped. */
  async arrive(index: number, { row, count }: Turn): Promise<void> {
    const { scope, car } = this;
    this.driver = this.drivers[index]!;
    for (const driver of this.drivers) driver.visible = driver === this.driver;
    for (const slot of ['SLEEVE', 'HAND2']) Utils.cleanup(car.getSlot(slot));
    this.driver.wear('SLEEVE', 'RUKAV_R');
    this.driver.holdWheel(1);
    for (const slot of tractor.trailerSlots) car.getSlot(slot).renderable = count > 3;
    for (const mask of this.masks) mask.destroy();
    const look = { texture: Game.cache.getTexture(`${row.name}_MASK`), anchor: { x: 0.5, y: 1 }, tint: tractor.mask.waiting };
    const scale = { x: tractor.maskScale, y: -tractor.maskScale };
    this.masks = Array.from({ length: count }, (_, i) => car.getSlot(`${count}_FOOD_${i + 1}`).addChild(new Sprite({ ...look, scale })));
    this.fruits = [];

    car.x = tractor.startX;
    car.play('MASHINA_EDET', true);
    this.moving.start(1500);
    await scope.move(car, { x: ScreenUtils.centerX + tractor.stopX }, tractor.driveMs);
    this.driver.startIdle();
    this.moving.stop(250);
    scope.play('car_stop');
    await actUntil(scope, car, 'MASHINA_STOP', 'MASHINA_STOP_END');
    car.play('MASHINA_STOIT', true);
    this.waiting.start(0);
  }

  /** Colours the next free silhouette red, or gives it back its usual colour. It is red until a picked fruit covers it. */
  showRedMask(isOn: boolean): void {
    for (const [i, mask] of this.masks.slice(this.fruits.length).entries()) mask.tint = tractor.mask[isOn && i === 0 ? 'lit' : 'waiting'];
  }

  isNear(fruit: Fruit): boolean {
    return !!this.nextPlace && isNear(fruit, this.goalOf(fruit), carrying.distToCar);
  }

  /** Moves the fruit into the next free place and counts it. Resolves when its number has faded. */
  async putFood(fruit: Fruit): Promise<void> {
    const { scope } = this;
    const goal = fruit.parent!.toLocal(this.goalOf(fruit));
    const count = this.fruits.push(fruit);
    const mask = this.masks[count - 1]!;
    void scope.move(fruit.scale, { ...multiply(fruit.scale, carrying.shrink) }, carrying.snapMs);
    await scope.move(fruit, { x: goal.x, y: goal.y }, carrying.snapMs);
    mask.visible = false;
    Utils.changeParent(fruit, mask.parent!);
    const road: Container = this.car.parent!;
    const at = add(road.toLocal(Utils.getWorldPosition(mask)), { x: 0, y: -tractor.numberAbove });
    // The number waits for its turn, because it would otherwise interrupt the name of the shape if the child is quick.
    void scope.sayInTurn(numberKey(count));
    await showCount(scope, road, count, { ...POP_UP, at, size: 140, font: COUNT_FONT.key });
  }

  async cheer(): Promise<void> {
    void wellDone.sayInTurn(this.scope);
    await Promise.race(this.fruits.map((fruit) => fruit.rejoice()));
  }

  async leave(): Promise<void> {
    const { scope, car } = this;
    this.driver.stopIdle();
    this.waiting.stop(250);
    scope.play('car_start');
    void actUntil(scope, car, 'MASHINA_START', 'MASHINA_START_END').then(() => {
      car.play('MASHINA_EDET', true);
      this.moving.start(0).stop(1500);
    });
    await scope.move(car, { x: ScreenUtils.toX() + tractor.goneX }, tractor.driveMs);
    car.stop();
  }

  /** Returns the position for the origin of a carried fruit, so that the fruit stands in the next place. */
  private goalOf(fruit: Fruit): Point {
    return add(this.nextPlace!, multiply(fruit.row.bottomPoint, fruit.scale.x * carrying.shrink));
  }
}
