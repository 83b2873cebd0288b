import type { SceneData } from '#engine/scene';
import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { picnic } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Eight baskets on a picnic blanket hide four pairs. */
export default class CouplesPicnic extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, picnic, draft);
  }
}
