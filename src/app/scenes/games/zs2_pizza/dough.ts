import type { TilingSprite } from 'pixi.js';
import { strewFlour } from '../cookingBase/particles.ts';
import { PizzaDough } from '../pizzaBase/dough.ts';
import { flour, PIN_SCALE } from './config.ts';

/**
 * The stage in which the child rolls out the dough, with flour. Some flour is strewn before the dough lands, and more flies up when it lands. The
 * wood grain of the rolling pin moves as the pin rolls.
 */
export class FlouredDough extends PizzaDough {
  override async play(): Promise<void> {
    await this.kitchen.scope.wait(200);
    await this.strew(250, 6000);
    await super.play();
  }

  protected override landed(): void {
    super.landed();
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
