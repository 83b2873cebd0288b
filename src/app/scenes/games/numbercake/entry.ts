import type { Container } from 'pixi.js';
import { FilterName, FilterUtils } from '#engine/filter';
import { offerReward } from '#kit/cast/reward';
import { CakeBase } from '../cakeBase/cakeBase.ts';
import { Hollow } from '../cakeBase/hollow.ts';
import { holders, variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

const hollow = new Hollow(holders.alpha);

/** The child decorates a chocolate cake with vanilla icing. A hollow with a pale picture marks the place of each decoration. */
export default class NumberCake extends CakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  protected override async writeNumber(): Promise<void> {
    await super.writeNumber();
    offerReward(this.root, 0.9);
  }

  protected lightHolders(all: Container, isLit: boolean): void {
    const { tint, alpha, lit } = holders;
    all.tint = tint;
    FilterUtils.removeAll(all);
    if (isLit) {
      FilterUtils.add(all, FilterName.HUE, lit.hue, false);
      FilterUtils.add(all, FilterName.BRIGHTNESS, lit.brightness, false);
    }
    hollow.fill = isLit ? lit.alpha : alpha;
    all.filters = [...all.filters!, hollow];
  }
}
