import { CakeBase } from '../cakeBase/cakeBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/**
 * A number game with a strawberry cake on a chequered cloth. Its rules are in `CakeBase`: the child writes a number in cream, and decorates the cake.
 */
export default class NumberCake extends CakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
