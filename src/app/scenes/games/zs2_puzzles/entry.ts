import { PhotorobotBase } from '../photorobotBase/photorobotBase';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** The strip puzzle in a painter's studio: the characters on three canvases are mixed up. */
export default class Puzzles extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
