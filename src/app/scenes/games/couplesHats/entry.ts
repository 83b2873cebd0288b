import { CrumbixCouples } from '../couplesBase/crumbixCouples.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** On a magician's stage, eight hats hide four pairs. */
export default class CouplesHats extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
