import type { Container } from 'pixi.js';
import { DB } from '#engine/draftBuilder/draftBuilder';
import { ColorFilter } from '#engine/filters/colorFilter';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Setting } from '../cakeBase/draft';
import { Hollow } from '../cakeBase/hollow';
import { NumberCakeBase } from '../cakeBase/numberCake';
import { holders, variant } from './config';
import { metadata, typeName } from './game';

const silhouette = new ColorFilter();
const hollow = new Hollow(holders.waiting.fill);

/** A strawberry cake on a chequered cloth. The places of its decorations are brown hollows in the icing. */
export default class NumberCake extends NumberCakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;

  protected setting(): Setting {
    const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
    const scale = width / height < 1.4 ? 0.9 : 1;
    return {
      scale,
      cloth: { type: DB.TILING_SPRITE, key: 'Back_Tile', anchor: 0.5, pos: [-0.2 * width, 0], size: [2 * width, 1.2 * height] },
      tubesAt: [Math.min(760, width / 2 / scale - 185), 0],
    };
  }

  protected lightHolders(all: Container, isLit: boolean): void {
    const { color, fill } = holders[isLit ? 'lit' : 'waiting'];
    silhouette.color = color;
    hollow.fill = fill;
    all.filters = [silhouette, hollow];
  }
}
