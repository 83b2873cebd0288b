import type { Container } from 'pixi.js';
import { noHint } from '#kit/touch/hints';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { Tubes } from '../cookingBase/tubes.ts';
import type { Squeeze } from './config.ts';
import type { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';
import { Feeding, type Seat } from './feeding.ts';
import { Glazing, Tube } from './glazing.ts';
import type { CookieKind } from './kinds.ts';
import { phraseOf } from './shapeWords.ts';

/** Tubes and guests of a game with shapes and colours. */
export interface Party {
  /** Returns the two parts of a tube that lies on its side with its nozzle at the origin: the drop that comes out, and the tube itself. */
  tube(kind: CookieKind): [drop: Container, body: Container];
  /** Creates a guest and lets it come up to the table. */
  invite(index: number, kind: CookieKind, isTempted: () => boolean): Seat;
  /** Kinds that the guests want, in the order of the guests. */
  wishes: readonly CookieKind[];
}

const RACK = { x: -300, gap: 180 };
const GRIP = { x: 182, y: 24 };
// biome-ignore format: a row for each
const SQUEEZE: Squeeze = {
  nozzle: [70, 0],
  drop: [[40, 0], [-70, 0]],
  scales: [[0.9, 1.1, 200], [1.1, 0.9, 250], [1, 1, 200]],
};

/**
 * Three tubes and three guests arrive together. Glazed cookies can be served at once. When the child picks one up, its colour and shape are spoken.
 */
export class ShapeEating implements Stage {
  private readonly row: Tubes;
  private readonly glazing: Glazing;
  private readonly feeding: Feeding;

  constructor(
    bakery: Bakery,
    cookies: readonly Cookie[],
    private readonly party: Party,
  ) {
    const { scope, nodes, kinds } = bakery;
    const tubes = kinds.map((kind, i) => {
      const tube = nodes.tubesContainer.addChild(new Tube(kind, ...party.tube(kind)));
      return Object.assign(tube, { x: RACK.x, y: RACK.gap * i });
    });
    this.row = new Tubes(scope, tubes);
    this.feeding = new Feeding(bakery, cookies, { onTake: (kind) => void scope.say(...phraseOf(kind)) });
    this.glazing = new Glazing(bakery, cookies, tubes, {
      squeeze: SQUEEZE,
      grip: GRIP,
      onGlazed: (cookie) => this.feeding.offer(cookie),
    });
  }

  async play(): Promise<void> {
    const { feeding, party } = this;
    noHint();
    this.row.slideIn();
    for (const [index, kind] of party.wishes.entries()) {
      const seat = party.invite(index, kind, () => feeding.held === kind);
      feeding.seats.set(kind, seat);
    }
    await feeding.allEaten;
    this.glazing.close();
  }

  showHint(): void {
    const { glazing, feeding } = this;
    if (!this.row.areReady || glazing.isHeld || feeding.held) noHint();
    else (glazing.bare.length ? glazing : feeding).showHint();
  }
}
