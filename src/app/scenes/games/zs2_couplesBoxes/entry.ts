/*
 * Adds the parts special to the boxes to the shared couples game: its variant, its scene and a
 * closing dance. One dance is drawn at the start, and its key then names both the tune to load and
 * the dance to play.
 */
import { randomOf } from '#engine/utils/random';
import { danceTogether } from '#kit/cast/dance';
import type { Tune } from '#kit/sound/tunes';
import { Couples } from '../couplesBase/couplesBase.ts';
import { dances, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** Eight boxes in a cupboard hide four pairs. When all pairs have been found, the characters dance. */
export default class ZS2CouplesBoxes extends Couples<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private tune!: Tune;

  override start(): void {
    // Chosen before the base class starts, because `preload` reads the tune.
    this.tune = randomOf(dances)!;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.loader.addSound(this.tune.key, this.tune.path);
  }

  protected override async allMatched(): Promise<void> {
    // Cover 0 dances as `Cube_1`, cover 1 as `Cube_2` and so on; the game finishes only after the
    // dance.
    await danceTogether(this.scope, {
      stage: this.content.danceAnimation,
      dancers: Object.fromEntries(this.covers.map(({ pers }, i) => [`Cube_${i + 1}`, pers])),
      tune: this.tune.key,
      music: this.music,
    });
    this.finish();
  }
}
