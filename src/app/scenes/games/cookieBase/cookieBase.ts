import type { Container } from 'pixi.js';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Scope } from '#engine/scene';
import { shuffled } from '#engine/utils/random';
import { withSheets } from '#kit/files';
import { Music } from '#kit/sound/loop';
import { answerHints } from '#kit/touch/hints';
import { Cooking } from '../cookingBase/cookingBase.ts';
import { bake } from './baking.ts';
import { Cookie } from './cookie.ts';
import { Cutting } from './cutting.ts';
import { Dough } from './dough.ts';
import type { Bakery, Nodes } from './draft.ts';
import { type CookieKind, drawKinds } from './kinds.ts';
import type { Spread } from './spread.ts';
import type { Variant } from './variant.ts';

/** The child bakes eight cookies: rolls out the dough, cuts each cookie with the cutter of its shape, glazes the baked cookies, and serves them. */
export abstract class CookieBase extends Cooking<Nodes> {
  protected abstract override readonly variant: Variant;
  protected abstract readonly spread: Spread;
  protected kinds!: readonly CookieKind[];
  protected cookies!: readonly Cookie[];

  protected abstract glaze(kind: CookieKind): Container;
  /** Called when the child picks up a cutter. The scope `held` ends when the child releases it. */
  protected abstract cutterTaken(kind: CookieKind, held: Scope): void;
  /** Runs the part of the game after the baking, until the last cookie has been eaten. */
  protected abstract serve(bakery: Bakery): Promise<void>;
  protected rolledOut(): void {}

  protected override get resources(): ResourceManifest {
    const { resources, folder } = this.variant;
    const forms = this.kinds.map(({ type }) => `cookies_${type}`);
    return withSheets(resources, folder, forms);
  }

  override start(): void {
    this.kinds = drawKinds(this.variant);
    super.start();
  }

  override show(): void {
    const { scope, variant, kinds } = this;
    super.show();
    new Music(scope, variant.music).start();
    answerHints(scope, () => this.showHint());
    void this.cook({ scope, nodes: this.content, variant, kinds });
  }

  private async cook(bakery: Bakery): Promise<void> {
    await this.run(new Dough(bakery, this.spread));
    this.cookies = this.deal();
    this.rolledOut();
    await this.run(new Cutting(bakery, this.cookies, (kind, held) => this.cutterTaken(kind, held)));
    await bake(bakery, this.cookies);
    await this.serve(bakery);
    this.finish();
  }

  /** Creates the cookies at random places. They are invisible at first, because their scale is 0. */
  private deal(): Cookie[] {
    const spots = shuffled(this.variant.cookiesPosition);
    const each = this.kinds.flatMap((kind) => Array<CookieKind>(kind.count).fill(kind));
    return each.map((kind, i) => {
      const [x, y] = spots[i]!;
      const cookie = this.content.cookiesContainer.addChild(new Cookie(this.variant, kind, this.glaze(kind)));
      return Object.assign(cookie, { label: `cookie_${i}`, x, y, scale: 0 });
    });
  }
}
