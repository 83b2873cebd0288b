import { PhotorobotBase } from '../photorobotBase/photorobotBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** The strip puzzle in a painter's studio. Three canvases show characters whose strips are mixed up. */
export default class Puzzles extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
}
