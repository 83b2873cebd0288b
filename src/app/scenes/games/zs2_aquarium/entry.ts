import type { SceneData } from '#engine/scene';
import { AquariumBase } from '../aquariumBase/aquariumBase';
import { aquarium } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Twenty characters float in an aquarium. A robot collects them by kinds, and a lorry takes them away. */
export default class ZS2Aquarium extends AquariumBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, aquarium, draft);
  }
}
