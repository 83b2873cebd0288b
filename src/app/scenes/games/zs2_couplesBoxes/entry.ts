import type { SceneData } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { danceTogether } from '#kit/cast/dance';
import type { Tune } from '#kit/sound/tunes';
import { Couples } from '../couplesBase/couples';
import { boxes, dances } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';

/** Eight boxes in a cupboard hide four pairs. When all have met, they dance. */
export default class ZS2CouplesBoxes extends Couples<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private tune!: Tune;

  constructor(name: string, data: SceneData) {
    super(name, data, boxes, draft);
  }

  override start(): void {
    this.tune = randomOf(dances)!;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.loader.addSound(this.tune.key, this.tune.path);
  }

  protected override async allMatched(): Promise<void> {
    await danceTogether(this.scope, {
      stage: this.content.danceAnimation,
      dancers: Object.fromEntries(this.covers.map(({ pers }, i) => [`Cube_${i + 1}`, pers])),
      tune: this.tune.key,
      music: this.music,
    });
    this.finish();
  }
}
