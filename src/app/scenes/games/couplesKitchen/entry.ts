/*
 * Makes the kitchen game a scene with its own name and metadata; it adds no methods, so its
 * behaviour is that of `CrumbixCouples`.
 */
import type { SceneData } from '#engine/scene';
import { CrumbixCouples } from '../couplesBase/crumbixCouples';
import { kitchen } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Eight saucepans on the kitchen shelves hide four pairs. */
export default class CouplesKitchen extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, kitchen, draft);
  }
}
