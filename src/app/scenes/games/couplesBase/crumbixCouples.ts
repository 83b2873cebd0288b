import { offerReward } from '#kit/cast/reward';
import { Couples } from './couplesBase.ts';

/** The pairs games of Crumbix: every pair but the last is a moment for a reward. */
export abstract class CrumbixCouples extends Couples {
  protected override matched(): void {
    offerReward(this.root, 0.9);
  }
}
