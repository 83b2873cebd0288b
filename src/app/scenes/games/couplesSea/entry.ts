/*
 * Joins the seashell game's data to the shared couples scene. The class adds no behaviour of its
 * own: `CrumbixCouples` supplies all of it.
 */
import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Eight seashells on the beach hide four pairs. */
export default class CouplesSea extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
