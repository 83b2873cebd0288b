import { FractionsBase } from '../fractionsBase/fractionsBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** A fractions game at a children's party. Its rules are in `FractionsBase`: the child bakes a pizza, cuts it into equal slices and serves them. */
export default class ZS3Fractions extends FractionsBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
