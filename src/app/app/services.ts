import { Cross } from '#components/cross/cross';
import { Fanfares } from '#components/fanfares/fanfares';
import { HelperHand } from '#components/helperHand/helperHand';
import { LevelProgress } from '#components/levelProgress/levelProgress';
import type { AppServiceClasses } from '#engine/game/appServices';
import { Migration } from '../services/migration/migration';
import { Updater } from '../services/updater/updater';

/** Has nothing to show yet. */
class Idle {
  preload(): void {}
  create(): void {}
}

/** What the app adds to the engine's own services. */
export const appServices: AppServiceClasses = {
  genericPopup: Idle,
  levelProgress: LevelProgress,
  parental: Idle,
  helperHand: HelperHand,
  fanfares: Fanfares,
  migration: Migration,
  updater: Updater,
  cross: Cross,
};
