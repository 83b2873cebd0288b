/*
 * Fills the shared cookie game with this variant's config, scene, layout and glaze. The base class
 * runs the game and calls the hooks below: one names the shape of a cutter, the other starts the
 * meal of the animals.
 */
import { FriendHelper } from '#components/friend/friendHelper';
import { CookieBase } from '../cookieBase/cookieBase.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import { ShapeEating } from '../cookieBase/shapeEating.ts';
import { preloadShapeWords, shapeKey } from '../cookieBase/shapeWords.ts';
import { inSteps } from '../cookieBase/spread.ts';
import { tintedGlaze } from '../cookieBase/tinted.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { animals, FRIENDS } from './party.ts';

/** The child bakes cookies of three shapes in three colours, for a tiger, a dog and a monkey. */
export default class ShapesAndColors extends CookieBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly spread = inSteps;
  protected readonly glaze = tintedGlaze;

  /**
   * The shape words and the guests are added to what the base class loads, because `cutterTaken`
   * and `serve` need them later.
   */
  override preload(): void {
    super.preload();
    preloadShapeWords(this.kinds, this.loader);
    FriendHelper.preloadMany(FRIENDS, this.loader);
  }

  /**
   * Does not wait for the word, so the child can go on while it is spoken.
   */
  protected cutterTaken(kind: CookieKind): void {
    void this.scope.say(shapeKey(kind));
  }

  /**
   * The returned promise lets the caller wait for the meal.
   */
  protected serve(bakery: Bakery): Promise<void> {
    return this.run(new ShapeEating(bakery, this.cookies, animals(bakery)));
  }
}
