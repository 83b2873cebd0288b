import { offerReward } from '#kit/cast/reward';
import { Couples } from './couplesBase.ts';

/** The pairs games of Crumbix. They offer a reward after every pair except the last. */
export abstract class CrumbixCouples extends Couples {
  protected override matched(): void {
    offerReward(this.root, 0.9);
  }
}
