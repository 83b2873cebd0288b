import { Container } from 'pixi.js';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { popIn } from '#kit/motion/glide';
import { hintDrag, noHint } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import { HINT_MS, REACH, SOUNDS, type Squeeze } from './config.ts';
import { type Cookie, CookieStatus, cookieNear } from './cookie.ts';
import type { Bakery } from './draft.ts';
import { Errand } from './errand.ts';
import type { CookieKind } from './kinds.ts';

/** A tube with the glaze for one kind of cookie. Its nozzle is at the origin. The drop of glaze is visible only while it comes out. */
export class Tube extends Container {
  constructor(
    readonly kind: CookieKind,
    readonly drop: Container,
    body: Container,
  ) {
    super({ label: `tube_${kind.color}`, children: [drop, body] });
    drop.visible = false;
  }
}

export interface GlazingOptions {
  squeeze: Squeeze;
  /** Point at which the helper hand takes a tube, relative to its nozzle. */
  grip: Point;
  onTake?(kind: CookieKind): void;
  /** Called when the glaze covers a cookie. */
  onGlazed?(cookie: Cookie): void;
  onHome?(): void;
}

/** The child brings a tube to a cookie of the same kind. The tube glazes this cookie and returns to its place. */
export class Glazing {
  private readonly hand = new Hand();
  private readonly errands: Errand<Cookie>[];
  private isClosed = false;

  constructor(
    private readonly bakery: Bakery,
    private readonly cookies: readonly Cookie[],
    private readonly tubes: readonly Tube[],
    private readonly options: GlazingOptions,
  ) {
    this.errands = tubes.map((tube) => this.errandOf(tube));
  }

  get isHeld(): boolean {
    return !!this.hand.holds;
  }
  /** Cookies that no tube has reached yet. */
  get bare(): Cookie[] {
    return this.cookies.filter(({ status }) => status === CookieStatus.Fill);
  }

  /** Keeps all tubes from reacting to touches. A tube that a finger holds returns to its place. */
  close(): void {
    this.isClosed = true;
    this.errands.find(({ isCarried }) => isCarried)?.goHome();
  }

  showHint(): void {
    const cookie = randomOf(this.bare);
    const tube = this.tubes.find(({ kind }) => kind === cookie?.kind);
    const { grip, squeeze } = this.options;
    const [x, y] = squeeze.nozzle;
    if (!cookie || tube?.eventMode !== 'static' || this.isHeld) noHint();
    else hintDrag(tube, onScreen(cookie, { x: x + grip.x, y: y + grip.y }), HINT_MS, onScreen(tube, grip));
  }

  private errandOf(tube: Tube): Errand<Cookie> {
    const { scope, nodes } = this.bakery;
    const { onTake, onGlazed, onHome } = this.options;
    const errand = new Errand<Cookie>(scope, tube, {
      hand: this.hand,
      layer: nodes.selectedTubeContainer,
      grow: 1.2,
      growMs: 150,
      mayTake: () => !this.isClosed,
      onTake: () => {
        scope.play(SOUNDS.tap);
        onTake?.(tube.kind);
      },
      goalAt: (at) => cookieNear(at, REACH.tube, this.cookies, tube.kind, CookieStatus.Fill),
      onReach: async (cookie) => {
        cookie.status = CookieStatus.Glaze;
        await this.glaze(tube, cookie);
        errand.goHome();
        onGlazed?.(cookie);
      },
      onHome,
    });
    return errand;
  }

  private async glaze(tube: Tube, cookie: Cookie): Promise<void> {
    const { scope } = this.bakery;
    const { nozzle, scales } = this.options.squeeze;
    const middle = Utils.getRelativePosition(tube, cookie);
    void scope.move(tube.scale, { x: 1, y: 1 }, 150);
    await scope.move(tube, { x: middle.x + nozzle[0], y: middle.y + nozzle[1] }, 200);
    void this.drip(tube.drop);
    for (const [x, y, ms] of scales) await scope.move(tube.scale, { x, y }, ms);
    cookie.glaze.visible = true;
    scope.play(SOUNDS.drop);
    await popIn(scope, cookie.glaze, 500);
  }

  private async drip(drop: Container): Promise<void> {
    const { scope } = this.bakery;
    const [from, [x, y]] = this.options.squeeze.drop;
    drop.position.set(...from);
    drop.visible = true;
    await scope.wait(150);
    await scope.move(drop, { x, y }, 500);
    drop.visible = false;
  }
}
