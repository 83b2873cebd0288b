import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Eight baskets on a picnic blanket hide four pairs. */
export default class CouplesPicnic extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
