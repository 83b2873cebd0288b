import { PhotorobotBase } from '../photorobotBase/photorobotBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** A magician in a circus has mixed up the parts of three characters. The child swipes the parts until they fit. */
export default class PhotorobotCircus extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
