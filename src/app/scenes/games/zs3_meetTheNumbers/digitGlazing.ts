/*
 * Builds one tube for each cookie kind and leaves the glazing itself to `Glazing`. `play` lets the
 * tubes rise, waits until no cookie is bare and no tube is in use, and then sinks the whole rack.
 * It learns of returned tubes through `onHome`, a callback that `untilOneIsBack` replaces for each
 * wait.
 */
import { Easing } from '#engine/easing';
import { randomInt } from '#engine/utils/random';
import { spriteOf } from '#kit/nodes';
import { noHint } from '#kit/touch/hints';
import type { Cookie } from '../cookieBase/cookie.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import { Glazing, Tube } from '../cookieBase/glazing.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import { tintedDrop, tintedTube } from '../cookieBase/tinted.ts';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { RACK, SQUEEZE } from './config.ts';

const UPRIGHT = 90;
/** Point at which the child holds a tube. It is below the number, so that the number stays visible. */
const GRIP = { x: 36, y: 190 };

/** Five tubes with numbers rise in front of the table. The child uses each tube to glaze the cookies with its number. Then the tubes sink again. */
export class DigitGlazing implements Stage {
  private readonly tubes: Tube[];
  private readonly glazing: Glazing;
  private onHome = () => {};

  constructor(
    private readonly bakery: Bakery,
    cookies: readonly Cookie[],
    say: (kind: CookieKind) => void,
  ) {
    this.tubes = bakery.kinds.map((kind) => {
      const [drop, number] = [tintedDrop(kind), spriteOf(`label_${kind.type}`)];
      const body = tintedTube(kind, number);
      drop.angle = body.angle = UPRIGHT;
      number.angle = -UPRIGHT;
      // The colour index sets the place in the rack: a kind with colour 3 stands three gaps from
      // the start.
      return Object.assign(bakery.nodes.tubesContainer.addChild(new Tube(kind, drop, body)), { x: RACK.gap * kind.color });
    });
    this.glazing = new Glazing(bakery, cookies, this.tubes, {
      squeeze: SQUEEZE,
      grip: GRIP,
      onTake: say,
      // The arrow function reads the field at each call. Passing `this.onHome` directly would keep
      // the empty function, and `play` would never go on.
      onHome: () => this.onHome(),
    });
  }

  async play(): Promise<void> {
    const { scope, nodes } = this.bakery;
    const { glazing } = this;
    noHint();
    for (const tube of this.tubes) void this.rise(tube);
    // The cookies are checked again only when a tube comes back, so the stage does not end while
    // the last tube is still in use.
    while (glazing.bare.length) await this.untilOneIsBack();
    await scope.wait(RACK.lingerMs);
    // The child may take a tube again during the pause. In that case the rack waits for its return
    // and pauses once more before it sinks.
    const wasHeld = glazing.isHeld;
    glazing.close();
    if (wasHeld) await this.untilOneIsBack().then(() => scope.wait(RACK.lingerMs));
    await scope.move(nodes.tubesContainer, { y: RACK.goneY }, 1000, Easing.outBack);
    nodes.tubesContainer.visible = false;
    await scope.wait(500);
  }

  showHint(): void {
    this.glazing.showHint();
  }

  private untilOneIsBack(): Promise<void> {
    return new Promise((done) => (this.onHome = done));
  }

  private async rise(tube: Tube): Promise<void> {
    const { scope } = this.bakery;
    // A tube cannot be touched until it has risen. The random delay staggers the tubes: a 3 gives
    // 750 ms.
    Object.assign(tube, { y: RACK.hiddenY, eventMode: 'none' });
    await scope.wait(250 * randomInt(0, 5));
    await scope.move(tube, { y: 0 }, 500, Easing.outBack);
    tube.eventMode = 'static';
  }
}
