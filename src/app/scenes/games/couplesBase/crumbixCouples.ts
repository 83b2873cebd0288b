import { offerReward } from '#kit/cast/reward';
import { Couples } from './couplesBase.ts';

/** The pairs games of Crumbix. After every pair except the last, they let the mascot's wardrobe show a reward. */
export abstract class CrumbixCouples extends Couples {
  protected override readonly characterSize = { w: 238, h: 234 };

  protected override matched(): void {
    offerReward(this.root, 0.9);
  }
}
