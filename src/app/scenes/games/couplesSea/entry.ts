import type { SceneData } from '#engine/scene';
import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { sea } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Eight seashells on the beach hide four pairs. */
export default class CouplesSea extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, sea, draft);
  }
}
