/*
 * Connects the shared cookie game with the parts that are special to numbers. The fields hand the
 * variant, draft, spread and glaze to `CookieBase`, and the overridden methods add the spoken
 * numbers and the last two stages. Every spoken number goes through `say`, which relies on the
 * order of `cookieShape`.
 */
import { FriendHelper } from '#components/friend/friendHelper';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { CookieBase } from '../cookieBase/cookieBase.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import { inSteps } from '../cookieBase/spread.ts';
import { tintedGlaze } from '../cookieBase/tinted.ts';
import { cookieShape, variant } from './config.ts';
import { DigitEating, FRIENDS } from './digitEating.ts';
import { DigitGlazing } from './digitGlazing.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';

/**
 * The child bakes cookies in the shape of numbers. Each game has five of the numbers from 0 to 10. Cutters, tubes and cookies say their number when
 * they are touched.
 */
export default class ZS3_meetTheNumbers extends CookieBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly spread = inSteps;
  protected readonly glaze = tintedGlaze;

  override preload(): void {
    super.preload();
    // The keys of the array are the numbers themselves, so the voice for every possible number is
    // loaded, not only for the five in this game.
    preloadNumbers([...cookieShape.keys()], this.loader);
    FriendHelper.preloadMany(FRIENDS, this.loader);
  }

  protected override rolledOut(): void {
    // Pixi sends pointer events to a cookie only if its `eventMode` allows it.
    for (const cookie of this.cookies) cookie.on('pointerdown', () => this.say(cookie.kind)).eventMode = 'static';
  }

  protected cutterTaken(kind: CookieKind): void {
    this.say(kind);
  }

  protected async serve(bakery: Bakery): Promise<void> {
    // The guests are created only after the glazing stage is over, because `run` is awaited.
    await this.run(new DigitGlazing(bakery, this.cookies, (kind) => this.say(kind)));
    await this.run(new DigitEating(bakery, this.cookies));
  }

  private say({ type }: CookieKind): void {
    // The position of a shape in `cookieShape` is its number, so reordering that list would change
    // what is said.
    void sayNumber(this.scope, cookieShape.indexOf(type));
  }
}
