import { Game } from '#engine/game';
import { offerReward } from '#kit/cast/reward';
import { GAMEPLAY_ELS_COUNT } from '../photorobotBase/config';
import { REWARD } from '../photorobotBase/crumbix';
import { PhotorobotBase } from '../photorobotBase/photorobotBase';
import { variant } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { runLaboratory } from './laboratory';

/** The strip puzzle in a laboratory: every character that is put right in its flask earns a star. */
export default class Photorobot extends PhotorobotBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    const { category } = metadata;
    Game.broadcast.publish('levelProgress.activate', { minigame: typeName, category, type: 'stars', stages: GAMEPLAY_ELS_COUNT });
    runLaboratory(this.scope, this.content);
  }

  protected override persCompleted(count: number): void {
    Game.broadcast.publish('levelProgress.stageComplete');
    if (count === REWARD.after) offerReward(this.content.metaRandomReward, REWARD.y);
  }

  override destroy(): void {
    Game.broadcast.publish('levelProgress.deactivate');
    super.destroy();
  }
}
