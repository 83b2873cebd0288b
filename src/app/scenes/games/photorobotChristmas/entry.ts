/*
 * Adds snow, a delayed hint and a reward to the shared strip puzzle. The snowfall is made in
 * `create` and started in `show`, so `create` must have finished first.
 */
import type { EmitterConfig } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import { Snowfall } from '#kit/backdrop/snowfall';
import { offerReward } from '#kit/cast/reward';
import { REWARD } from '../photorobotBase/crumbix.ts';
import { PhotorobotBase } from '../photorobotBase/photorobotBase.ts';
import { HELPER_DELAY_MS, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** The child swipes the mixed-up parts of three characters until they fit. The characters are in wreaths, and snow falls behind them. */
export default class PhotorobotChristmas extends PhotorobotBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private snowfall!: Snowfall;

  /**
   * The base class goes first, because the snowfall needs the container in `content` and the
   * settings that `config.ts` lists under the key `particleShow`.
   */
  override async create(): Promise<void> {
    await super.create();
    const { snow } = Game.cache.getJSON('particleShow') as { snow: EmitterConfig };
    this.snowfall = new Snowfall(this.content.robotChristmasParticle, ['snow'], snow);
  }

  override show(): void {
    super.show();
    this.snowfall.start();
  }

  protected override offerHints(): void {
    this.scope.after(HELPER_DELAY_MS, () => super.offerHints());
  }

  /**
   * The test is for equality, so a higher count doesn't offer the reward again.
   */
  protected override persCompleted(count: number): void {
    if (count === REWARD.after) offerReward(this.root, REWARD.y);
  }
}
