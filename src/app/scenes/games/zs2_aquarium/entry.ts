import { AquariumBase } from '../aquariumBase/aquariumBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** Characters float in an aquarium. The child finds those that a robot asks for, and a lorry takes them away. */
export default class ZS2Aquarium extends AquariumBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
