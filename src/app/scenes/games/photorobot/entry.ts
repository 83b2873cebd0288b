/*
 * Connects the shared strip puzzle to the laboratory, the progress bar and the reward. The base
 * class works with the variant and the draft given here. Each completed character comes back
 * through `persCompleted`, which reports a stage to the bar that `create` activated and `destroy`
 * deactivates.
 */
import { Game } from '#engine/game';
import { offerReward } from '#kit/cast/reward';
import { GAMEPLAY_ELS_COUNT } from '../photorobotBase/config.ts';
import { REWARD } from '../photorobotBase/crumbix.ts';
import { PhotorobotBase } from '../photorobotBase/photorobotBase.ts';
import { variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { runLaboratory } from './laboratory.ts';

/** The child swipes the mixed-up parts of three characters until they fit. The characters are in flasks in a laboratory, and each earns a star. */
export default class Photorobot extends PhotorobotBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    const { category } = metadata;
    Game.broadcast.publish('levelProgress.activate', { minigame: typeName, category, type: 'stars', stages: GAMEPLAY_ELS_COUNT });
    // Happenings marked `atOnce` are looked up in `this.content` during this call, so it waits for
    // `super.create()`.
    runLaboratory(this.scope, this.content);
  }

  protected override persCompleted(count: number): void {
    Game.broadcast.publish('levelProgress.stageComplete');
    // The test for equality makes the offer at a count of 2 alone. A count of 1 or 3 only reports
    // a stage.
    if (count === REWARD.after) offerReward(this.content.metaRandomReward, REWARD.y);
  }

  override destroy(): void {
    Game.broadcast.publish('levelProgress.deactivate');
    super.destroy();
  }
}
