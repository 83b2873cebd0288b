import type { TilingSprite } from 'pixi.js';
import { spriteOf } from '#kit/nodes';
import { strewFlour } from '../cookingBase/particles.ts';
import { PizzaDough } from '../pizzaBase/dough.ts';
import { flour, PIN_SCALE } from './config.ts';

/**
 * The stage in which the child rolls out the dough, with flour. A heap of flour lies on the board, and flies up when the dough lands on it. The
 * wood grain of the rolling pin moves as the pin rolls.
 */
export class FlouredDough extends PizzaDough {
  private readonly heap = spriteOf('pizza_v3_flour_heap');

  override async play(): Promise<void> {
    this.kitchen.nodes.cuttingBoard.addChild(this.heap);
    await this.kitchen.scope.wait(450);
    await super.play();
  }

  protected override landed(): void {
    super.landed();
    this.heap.destroy();
    void this.strew(650, 2000);
  }

  protected override roll(way: number): void {
    const grain = this.kitchen.nodes.rollingPin.getChildByLabel('pin_wood') as TilingSprite;
    grain.tilePosition.y += way / PIN_SCALE[1] / 2;
    super.roll(way);
  }

  private strew(ms: number, maxParticles: number): Promise<void> {
    const { scope, nodes } = this.kitchen;
    return strewFlour(scope, nodes.flourParticlesContainer, flour, ms, maxParticles);
  }
}
