import { PhotorobotBase } from '../photorobotBase/photorobotBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** The strip puzzle in a circus. A magician has mixed up the characters in three booths. */
export default class PhotorobotCircus extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
