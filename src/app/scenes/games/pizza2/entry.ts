import { offerReward } from '#kit/cast/reward';
import { FractionsBase } from '../fractionsBase/fractionsBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** The child cuts a pizza into slices, hears which fraction each slice is, and serves them to small visitors from space. */
export default class Pizza2 extends FractionsBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  protected override stepDone(): void {
    offerReward(this.root, 1);
  }
}
