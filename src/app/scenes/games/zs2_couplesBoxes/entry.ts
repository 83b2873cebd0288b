import type { Spine } from '../../../../engine/animations/spine';
import { DraftBuilder, type DraftContent } from '../../../../engine/draftBuilder/draftBuilder';
import type { SceneData } from '../../../../engine/scene';
import { randomOf } from '../../../../engine/utils/random';
import { Couples } from '../couplesBase/couples';
import { danceTogether } from '../kit/dance';
import { boxes, dances } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

interface Nodes {
  /** The roller shutter before the cupboard. */
  fgAnim: Spine;
  danceAnimation: Spine;
}

/** Eight boxes in a cupboard hide four pairs. When all have met, they dance. */
export default class ZS2CouplesBoxes extends Couples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private dance = randomOf(dances)!;

  constructor(name: string, data: SceneData) {
    super(name, data, boxes);
  }

  override preload(): void {
    super.preload();
    this.dance = randomOf(dances)!;
    this.loader.addSound(this.dance.key, this.dance.path);
  }

  protected override buildScreen(): DraftContent {
    const { content } = DraftBuilder.build<Nodes>(
      draft((i) => void this.onItemClick(i)),
      this.root,
    );
    content.fgAnim.once('audio_curtains', () => this.scope.play('couples_curtains'));
    content.fgAnim.play('ZHALYUZI2');
    return content as unknown as DraftContent;
  }

  protected override async allMatched(): Promise<void> {
    await danceTogether(this.scope, {
      stage: this.content.get<Spine>('danceAnimation')!,
      dancers: Object.fromEntries(this.covers.map(({ pers }, i) => [`Cube_${i + 1}`, pers])),
      tune: this.dance.key,
      music: this.music,
    });
    this.finish();
  }
}
