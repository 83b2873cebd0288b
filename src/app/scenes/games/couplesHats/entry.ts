import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { CHARACTER_SIZE } from '../couplesBase/coverItem.ts';
import { CrumbixCouples } from '../couplesBase/crumbixCouples.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** On a magician's stage, eight hats hide four pairs. Characters that have been found wear their hats. */
export default class CouplesHats extends CrumbixCouples {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    this.covers.forEach(({ pers }, i) => this.fitHat(this.content.get<Spine>(`coverAnim${i}`)!, pers));
  }

  /** Makes the hat end on the character's head, and stay there while the character hops. */
  private fitHat(hat: Spine, pers: Pers): void {
    const figure = pers.getAnimation();
    // Skeletons made by hand may not have these bones.
    if (!hat.hasBone('stature') || !figure.hasBone('top')) return;
    const stature = hat.getBone('stature');
    stature.scaleY = pers.height / CHARACTER_SIZE.h;
    hat.getBone('upright').scaleY = 1 / stature.scaleY;
    const top = figure.getBone('top');
    const restingY = figure.getBoneDataPos('top').y;
    this.scope.listen(Game.time, 'update', () => {
      // `worldY` points down.
      stature.y = (-top.worldY - restingY) * Math.abs(pers.scale.x);
    });
  }
}
