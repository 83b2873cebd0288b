import { FractionsBase } from '../fractionsBase/fractionsBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { serving } from './plateLayout.ts';

/** The fractions pizza at a children's party. */
export default class ZS3Fractions extends FractionsBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly serving = serving;
}
