import { FractionsGame } from '../fractionsBase/fractionsGame';
import { recipe, resources } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { serving } from './plateLayout';

/** The fractions pizza at a children's party. */
export default class ZS3Fractions extends FractionsGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;
  protected readonly serving = serving;
  protected readonly resources = resources;
  protected readonly draft = draft;
}
