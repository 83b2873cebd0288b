import type { Spine } from '#engine/animations/spine';
import { CrumbixCouples } from '../couplesBase/crumbixCouples.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { fitHat } from './fitHat.ts';
import { metadata, typeName } from './game.ts';

/** On a magician's stage, eight hats hide four pairs. Characters that have been found wear their hats. */
export default class CouplesHats extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    this.covers.forEach(({ pers }, i) => fitHat(this.hat(i), pers));
  }

  private hat(i: number): Spine {
    return this.content.get<Spine>(`coverAnim${i}`)!;
  }
}
