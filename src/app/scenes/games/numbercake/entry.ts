import type { Container } from 'pixi.js';
import { DB } from '#engine/draftBuilder/draftBuilder';
import { FilterName, FilterUtils } from '#engine/filter';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { offerReward } from '#kit/cast/reward';
import type { Setting } from '../cakeBase/draft';
import { Hollow } from '../cakeBase/hollow';
import { NumberCakeBase } from '../cakeBase/numberCake';
import { GRILLE, holders, variant } from './config';
import { metadata, typeName } from './game';

const hollow = new Hollow(holders.alpha);

/** A chocolate cake with vanilla icing, on a cooling grid. The places of its decorations are hollows with pale pictures of them. */
export default class NumberCake extends NumberCakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;

  protected setting(): Setting {
    return {
      scale: 1,
      cloth: { type: DB.TILING_SPRITE, key: 'numbercake_background', anchor: 0.5, size: [ScreenUtils.toX(2), ScreenUtils.toY()] },
      underCake: [{ type: DB.SPRITE, ...GRILLE, anchor: 0.5, angle: 45 }],
      tubesAt: [ScreenUtils.centerX - 180, 60],
    };
  }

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
