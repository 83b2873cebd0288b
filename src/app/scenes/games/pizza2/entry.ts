import { offerReward } from '#kit/cast/reward';
import { FractionsGame } from '../fractionsBase/fractionsGame';
import { recipe, resources } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { serving } from './seats';

/** The fractions pizza for the mascot's family. */
export default class Pizza2 extends FractionsGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;
  protected readonly serving = serving;
  protected readonly resources = resources;
  protected readonly draft = draft;

  protected override stepDone(): void {
    offerReward(this.root, 1);
  }
}
