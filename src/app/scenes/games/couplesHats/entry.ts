import type { SceneData } from '#engine/scene';
import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { hats } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** On a magician's stage eight hats hide four pairs. */
export default class CouplesHats extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, hats, draft);
  }
}
