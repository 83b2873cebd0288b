/*
 * Connects the shared cake game with this game's variant, scene and metadata, and adds a reward at
 * the end of writing the number.
 */
import { offerReward } from '#kit/cast/reward';
import { CakeBase } from '../cakeBase/cakeBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** The child decorates a chocolate cake with vanilla icing. */
export default class NumberCake extends CakeBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  protected override async writeNumber(): Promise<void> {
    await super.writeNumber();
    // Comes after the awaited base method, so the reward is not offered while the number is still
    // being written.
    offerReward(this.root, 0.9);
  }
}
