import { FractionsBase } from '../fractionsBase/fractionsBase';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { serving } from './plateLayout';

/** The fractions pizza at a children's party. */
export default class ZS3Fractions extends FractionsBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly serving = serving;
}
