import { Game } from '#engine/game';
import { Couples } from './couples';
import { rewardPlace } from './crumbixConfig';

/** The pairs games of Crumbix: every pair but the last is a moment for a reward. */
export abstract class CrumbixCouples extends Couples {
  protected override matched(): void {
    Game.broadcast.publish('meta.tryShowRandomReward', this.root, rewardPlace);
  }
}
