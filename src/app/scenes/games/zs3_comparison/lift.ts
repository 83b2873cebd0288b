import { Container, Rectangle } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Carry, type CarryOptions } from '#engine/touch/carry';
import { randomInt } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import { leapInto } from '#kit/motion/leap';
import { ONTO_PAN, pile, sizeOnPan, weights } from './config.ts';
import { FLOORS, SHELVES, WEIGHT } from './measures.ts';

/** A conveyor that brings a stack of weights. The child carries the stack as a whole. */
export class Lift {
  readonly stack: Container;
  readonly carry: Carry;
  private readonly conveyor = new Spine(Game.cache.getSpine('comparison_transporterLine')!, false);
  private weights: Spine[] = [];

  /** `index` is 0 for the conveyor at the top. */
  constructor(
    private readonly scope: Scope,
    private readonly index: number,
    tower: Container,
    private readonly options: CarryOptions & { layer: Container },
  ) {
    const position = { x: SHELVES.x, y: FLOORS[2 - index]! };
    const hitArea = new Rectangle(-SHELVES.w / 2 + 10, -205, SHELVES.w - 20, 245);
    this.stack = new Container({ label: `transporterLineContainer_${index}`, position, hitArea, interactiveChildren: false });
    this.conveyor.position.copyFrom(position);
    tower.addChild(this.conveyor, this.stack);
    this.carry = new Carry(scope, this.stack, options);
    this.carry.enabled = false;
  }

  get count(): number {
    return this.weights.length;
  }

  load(count: number): void {
    const data = Game.cache.getSpine('comparison_weight')!;
    this.weights = Array.from({ length: count }, () => this.stack.addChildAt(new Spine(data, false), 0));
    void this.deliver();
  }

  flyTo(pan: Container): Promise<void> {
    return leapInto(this.scope, this.stack, pan, { ...ONTO_PAN, scale: sizeOnPan(this.count) });
  }

  /** Lets the weights fall off the screen. Then the conveyor brings the same weights again, but the promise does not wait for this. */
  async fall(): Promise<void> {
    const { scope } = this;
    Utils.changeParent(this.stack, this.options.layer);
    scope.play('Weight_Fall_Down');
    await Promise.all(
      this.weights.map((weight) => {
        weight.angle = randomInt(-40, 40);
        return scope.move(weight, { y: 1000 }, 1000);
      }),
    );
    this.carry.goHome({ ms: 0 });
    void this.deliver();
  }

  /** Removes the stack at the end of a stage. The conveyor takes it away if it is still there. A stack on the balance shrinks until it is gone. */
  async withdraw(): Promise<void> {
    this.carry.enabled = false;
    if (this.carry.isHome) return this.runConveyor(true);
    await this.scope.wait(300);
    await this.scope.move(this.stack.scale, { x: 0, y: 0 }, 200);
  }

  unload(): void {
    Utils.cleanup(this.stack);
    this.weights = [];
    this.carry.goHome({ ms: 0 });
  }

  private async deliver(): Promise<void> {
    const { size, above } = weights;
    const places = pile(this.count, WEIGHT.w * size, above);
    for (const [i, weight] of this.weights.entries()) Object.assign(weight, { position: places[i], scale: size, angle: 0, visible: false });
    await this.runConveyor(false);
    this.carry.enabled = true;
  }

  private async runConveyor(backwards: boolean): Promise<void> {
    const { scope, conveyor } = this;
    await scope.wait(100 + 100 * this.index);
    const hum = scope.play('conveyor');
    conveyor.play('Conveer', true).reverse = backwards;
    const rides = this.weights.map((weight) => {
      const ride = act(scope, weight, 'Gruz');
      weight.spine.state.getCurrent(0)!.reverse = backwards;
      weight.update();
      weight.visible = true;
      return ride;
    });
    await Promise.all(rides);
    Game.audio.stop('conveyor', hum);
    conveyor.stop();
  }
}
