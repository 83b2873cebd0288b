/*
 * Fills in the shared cookie game for three shapes and three colours. The fields hand the base
 * class this game's variant, draft, spread and glaze, and the overridden methods supply its own
 * steps. Taking a cutter says the shape's word and readies a flash on a matching outline, while
 * serving hands the cookies and the three babies to the eating stage.
 */
import type { Scope } from '#engine/scene';
import { preloadMascot, reportMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { noHint } from '#kit/touch/hints';
import { CookieStatus, pictureOf } from '../cookieBase/cookie.ts';
import { CookieBase } from '../cookieBase/cookieBase.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import { pulse } from '../cookieBase/reminders.ts';
import { ShapeEating } from '../cookieBase/shapeEating.ts';
import { preloadShapeWords, shapeKey } from '../cookieBase/shapeWords.ts';
import { byWay } from '../cookieBase/spread.ts';
import { growth, variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { babies, glazeOf } from './party.ts';

/**
 * The child bakes cookies of three shapes in three colours, for three babies. If the child holds a thing for a while, the place where it belongs
 * flashes.
 */
export default class FormsColors extends CookieBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly spread = byWay(growth);
  protected readonly glaze = glazeOf;

  override preload(): void {
    super.preload();
    preloadShapeWords(this.kinds, this.loader);
    preloadMascot(this.loader);
  }

  protected override rolledOut(): void {
    offerReward(this.content.metaRandomReward, 0.9);
    noHint();
  }

  protected cutterTaken(kind: CookieKind, held: Scope): void {
    // Looks for the first cookie of this kind that is still a dot. If none is left, the word is
    // still spoken but nothing flashes.
    const outline = this.cookies.find((cookie) => cookie.kind === kind && cookie.status === CookieStatus.Dot);
    void this.scope.say(shapeKey(kind));
    if (outline) pulse(held, outline, pictureOf(variant, 'fill', kind));
  }

  protected serve(bakery: Bakery): Promise<void> {
    // The stage is started first and awaited by the caller, so the mascot report goes out without
    // waiting for the babies to finish.
    const eaten = this.run(new ShapeEating(bakery, this.cookies, babies(bakery)));
    reportMascot('formsColors');
    return eaten;
  }
}
