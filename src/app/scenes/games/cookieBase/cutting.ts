import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { glide, popIn } from '#kit/motion/glide';
import { inAWave } from '#kit/motion/wave';
import { spriteOf } from '#kit/nodes';
import { hintDrag, noHint } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { HINT_MS, HOLD, REACH, SOUNDS, TABLE_EDGE, WAVE_MS } from './config.ts';
import { type Cookie, CookieStatus, cookieNear, pictureOf } from './cookie.ts';
import type { Bakery } from './draft.ts';
import { closeDrawer, openDrawer } from './drawer.ts';
import { Errand } from './errand.ts';
import type { CookieKind } from './kinds.ts';

/** While the drawer slides out, the child can take a cutter as soon as its centre is at most this many pixels behind the table's edge. */
const PEEK = 90;
const PRESSED = 0.9;

/** Outlines of cookies appear on the dough. The child cuts out each cookie with the cutter of the same shape. */
export class Cutting implements Stage {
  private readonly hand = new Hand();
  private readonly cutters = new Map<CookieKind, { view: Container; errand: Errand<Cookie> }>();
  private isOpen = false;
  /** Number of cookies that are still to be cut out. A cookie is counted as cut out when its cutter is back in the drawer. */
  private left: number;
  private onCut = () => {};

  constructor(
    private readonly bakery: Bakery,
    private readonly cookies: readonly Cookie[],
    /** Called when the child picks up a cutter. The scope `held` ends when the child releases it. */
    private readonly onTake: (kind: CookieKind, held: Scope) => void,
  ) {
    this.left = cookies.length;
  }

  async play(): Promise<void> {
    const { bakery, cutters } = this;
    void inAWave(bakery.scope, this.cookies, WAVE_MS, (cookie) => this.appear(cookie));
    for (const [i, kind] of bakery.kinds.entries()) this.addCutter(kind, i);
    void openDrawer(bakery).then(() => (this.isOpen = true));
    await new Promise<void>((done) => (this.onCut = done));
    const held = [...cutters.values()].find(({ errand }) => errand.isCarried);
    if (held) {
      held.errand.goHome();
      await new Promise<void>((done) => (this.onCut = done));
    }
    void closeDrawer(bakery).then(() => (bakery.nodes.boxContainer.visible = false));
  }

  showHint(): void {
    const cookie = randomOf(this.cookies.filter(({ status }) => status === CookieStatus.Dot));
    const cutter = cookie && this.cutters.get(cookie.kind)!.view;
    if (!cutter || !this.isOpen || this.hand.holds) noHint();
    else hintDrag(cutter, onScreen(cookie, HOLD), HINT_MS, onScreen(cutter, HOLD));
  }

  private async appear(cookie: Cookie): Promise<void> {
    const { scope } = this.bakery;
    scope.play(SOUNDS.appear);
    await popIn(scope, cookie, 500, Easing.outBack);
  }

  private addCutter(kind: CookieKind, index: number): void {
    const { scope, nodes, variant } = this.bakery;
    const [x, y] = variant.shapesPosition[index]!;
    const view = nodes.shapesContainer.addChild(new Container({ label: `shape_${index}`, x, y }));
    view.addChild(spriteOf(pictureOf(variant, 'shape', kind)));
    let hasCut = false;
    const errand = new Errand<Cookie>(scope, view, {
      hand: this.hand,
      layer: nodes.selectedShapeContainer,
      grow: 1.15 * variant.cutterScale,
      growMs: 100,
      mayTake: () => this.left > 0 && Utils.getWorldPosition(view).y > TABLE_EDGE - PEEK,
      onTake: (held) => {
        hasCut = false;
        scope.play(SOUNDS.tap);
        this.onTake(kind, held);
      },
      goalAt: (at) => cookieNear(at, REACH.cutter, this.cookies, kind, CookieStatus.Dot),
      onReach: (cookie) => {
        hasCut = true;
        cookie.status = CookieStatus.Fill;
        void this.press(view, cookie).then(() => errand.goHome());
      },
      onHome: () => {
        if (hasCut) this.left--;
        if (!this.left) this.onCut();
      },
    });
    this.cutters.set(kind, { view, errand });
  }

  private async press(cutter: Container, cookie: Cookie): Promise<void> {
    const { scope, variant } = this.bakery;
    await scope.move(cutter, { ...Utils.getRelativePosition(cutter, cookie) }, 200);
    scope.play(SOUNDS.tap);
    cookie.look('fill');
    void glide(scope, cookie, { scale: PRESSED }, 250, Easing.easeInOutBack);
    await glide(scope, cutter, { scale: PRESSED * variant.cutterScale }, 250, Easing.easeInOutBack);
    await glide(scope, cutter, { scale: variant.cutterScale }, 250, Easing.outQuad);
  }
}
