import { offerReward } from '#kit/cast/reward';
import { Couples } from './couplesBase.ts';

/** The pairs games of Crumbix. After every pair except the last, the child can get a reward from the mascot's wardrobe. */
export abstract class CrumbixCouples extends Couples {
  protected override matched(): void {
    offerReward(this.root, 0.9);
  }
}
