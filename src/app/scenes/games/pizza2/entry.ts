import { offerReward } from '#kit/cast/reward';
import { FractionsBase } from '../fractionsBase/fractionsBase';
import { variant } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { serving } from './seats';

/** The fractions pizza for the mascot's family. */
export default class Pizza2 extends FractionsBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly serving = serving;

  protected override stepDone(): void {
    offerReward(this.root, 1);
  }
}
