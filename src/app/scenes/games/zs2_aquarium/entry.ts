import { AquariumBase } from '../aquariumBase/aquariumBase';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Twenty characters float in an aquarium. A robot collects them by kinds, and a lorry takes them away. */
export default class ZS2Aquarium extends AquariumBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
