import type { Container } from 'pixi.js';
import { ColorFilter } from '#engine/filters/colorFilter';
import { CakeBase } from '../cakeBase/cakeBase.ts';
import { Hollow } from '../cakeBase/hollow.ts';
import { holders, variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

const silhouette = new ColorFilter();
const hollow = new Hollow(holders.waiting.fill);

/**
 * A number game with a strawberry cake on a chequered cloth. Its rules are in `CakeBase`: the child writes a number in cream, and decorates the cake.
 * The places for the decorations are white hollows in the icing.
 */
export default class NumberCake extends CakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  protected lightHolders(all: Container, isLit: boolean): void {
    const { color, fill } = holders[isLit ? 'lit' : 'waiting'];
    silhouette.color = color;
    hollow.fill = fill;
    all.filters = [silhouette, hollow];
  }
}
