import { Easing } from '#engine/easing';
import { Carry, Hand } from '#engine/touch/carry';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { feastTable } from '../cookingBase/feastTable.ts';
import type { Slice } from '../cookingBase/slice.ts';
import { MOVE_MS, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';
import { cheer, type Plate } from './guest.ts';
import { groupPhoto, tableFor } from './seats.ts';
import { piecesScale } from './tables.ts';

const REACH = 100;
const SETTLE_MS = 200;
/** Factor for the sizes and positions of slices on the plates. It makes the slices smaller, so that the rim of the plate stays visible. */
const FIT = 0.8;
/** Factor by which a carried slice moves farther than the finger. It is multiplied by the scale of the table, and the result is never less than 1. */
const PACE = 1 / 0.9;

/** The height at which the top of the last table is seen. */
const TABLE_DEPTH = 34;
/** Place of the picture behind the guests at the end, relative to the centre of the screen. */
const VIEW = { y: -190, scale: 1.25 };

/** How high a guest hops with its slice, the time to rise, and the pause between two hops of the celebration. */
const HOP = { height: 40, ms: 150, pauseMs: [100, 900] } as const;

/** Any slice can go on any empty plate. When all are served, the guests hop for joy. */
export class Pizza2Eating implements Stage {
  private readonly hand = new Hand();
  private readonly empty: Set<Plate>;
  private readonly unserved: Set<Slice>;

  constructor(
    private readonly kitchen: Kitchen,
    private readonly slices: readonly Slice[],
    private readonly plates: readonly Plate[],
  ) {
    this.empty = new Set(plates);
    this.unserved = new Set(slices);
  }

  async play(): Promise<void> {
    await Promise.all(this.slices.map(async (slice) => this.lay(slice, await this.untilOverPlate(slice))));
    await Promise.all(shuffled(this.plates).map((plate, i) => this.hop(plate, 200 + 150 * i)));
  }

  showHint(): void {
    if (this.hand.holds) return;
    const [slice, plate] = [randomOf([...this.unserved]), randomOf([...this.empty])];
    if (!slice || !plate) noHint();
    else hintDrag(slice, plate.view, 2000, slice.toGlobal(slice.center));
  }

  private async untilOverPlate(slice: Slice): Promise<Plate> {
    const { scope, nodes } = this.kitchen;
    const pace = Math.max(1, PACE * tableFor(this.slices.length).scale);
    const plateUnder = () => {
      const middle = slice.toGlobal(slice.center);
      return [...this.empty].find(({ view }) => isNear(middle, view, REACH));
    };
    await new Carry(scope, slice, {
      hand: this.hand,
      layer: nodes.pizzaSelectedPiece,
      grow: 1.1,
      growMs: 150,
      steer: (way) => Utils.vec2.multiply(way, pace),
      onTake: () => scope.play(SOUNDS.cling),
      snaps: () => !!plateUnder(),
      onDrop: () => scope.play(SOUNDS.whoosh),
    }).landed();
    return plateUnder()!;
  }

  private async lay(slice: Slice, plate: Plate): Promise<void> {
    const { scope } = this.kitchen;
    const scale = FIT * piecesScale[this.slices.length]!;
    const turn = (plate.piece.angle - slice.sector.from) % 360;
    this.empty.delete(plate);
    this.unserved.delete(slice);
    slice.eventMode = 'none';
    slice.smooth();
    scope.play(SOUNDS.correct);
    Utils.changeParent(slice, plate.view);
    plate.view.setChildIndex(slice, plate.view.getChildIndex(plate.view.getChildByLabel('hands')!));
    await glide(scope, slice, { ...Utils.vec2.multiply(plate.piece.pos, FIT), angle: turn < -180 ? turn + 360 : turn, scale }, SETTLE_MS);
  }

  /** The board leaves, and the guests come together at a table. There they hold up their plates and go on hopping. */
  celebrate(): void {
    const { scope, nodes } = this.kitchen;
    void scope.move(nodes.pizzaParentContainer, { alpha: 0 }, MOVE_MS);
    const places = groupPhoto(this.plates.length, ScreenUtils.toX());
    // Two rows of guests would cover most of the view.
    if (places[0]!.y === places.at(-1)!.y) this.showView();
    this.layTable(places);
    for (const [i, { x, y, scale }] of places.entries()) {
      const plate = this.plates[i]!;
      plate.rest = { x, y };
      cheer(plate.view);
      void glide(scope, plate.view, { x, y, scale }, MOVE_MS, Easing.inOutSine).then(() => this.hopOn(plate));
    }
  }

  private showView(): void {
    const { scope, nodes, variant } = this.kitchen;
    const { scale: zoom } = tableFor(this.plates.length);
    const view = spriteOf(variant.view, { y: VIEW.y / zoom, scale: VIEW.scale / zoom, alpha: 0 });
    nodes.pizzaFinalScaleContainer.addChildAt(view, 0);
    void scope.move(view, { alpha: 1 }, MOVE_MS);
  }

  /** Puts a table in front of each row of guests. */
  private layTable(places: ReturnType<typeof groupPhoto>): void {
    const { scope, nodes, variant } = this.kitchen;
    const { scale: zoom } = tableFor(this.plates.length);
    const [width, edge] = [ScreenUtils.toX() / zoom + 20, ScreenUtils.centerY / zoom];
    for (const [i, { y, edge: top, scale }] of places.entries()) {
      if (places[i + 1]?.y === y) continue;
      const table = Object.assign(feastTable(width / scale, edge / scale, TABLE_DEPTH, variant.table), { scale, y: 2 * edge });
      nodes.platesParentContainer.addChildAt(table, nodes.platesParentContainer.getChildIndex(this.plates[i]!.view) + 1);
      void scope.move(table, { y: top }, MOVE_MS);
    }
  }

  private async hopOn(plate: Plate): Promise<void> {
    for (;;) await this.hop(plate, randomInt(...HOP.pauseMs), true);
  }

  private async hop({ view, rest }: Plate, delayMs: number, silent = false): Promise<void> {
    const { scope } = this.kitchen;
    await scope.wait(delayMs);
    if (!silent) scope.play(SOUNDS.whoosh);
    await scope.move(view, { y: rest.y - HOP.height }, HOP.ms, Easing.outQuad);
    await scope.move(view, { y: rest.y }, HOP.ms, Easing.inQuad);
  }
}
