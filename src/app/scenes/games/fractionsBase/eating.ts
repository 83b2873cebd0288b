import { Carry, Hand } from '#engine/touch/carry';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import type { Slice } from '../cookingBase/slice.ts';
import { MOVE_MS, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';
import { inviteGuests, type Plate } from './guest.ts';
import { tableFor } from './seats.ts';
import { piecesScale } from './tables.ts';

const REACH = 100;
const SETTLE_MS = 200;
const LEAVE_MS = 300;
/** Factor for the sizes and positions of slices on the plates. It makes the slices smaller, so that the rim of the plate stays visible. */
const FIT = 0.8;
/** Factor by which a carried slice moves farther than the finger. It is multiplied by the scale of the table, and the result is never less than 1. */
const PACE = 1 / 0.9;

/**
 * As many guests as there are slices hold out their empty plates. Any slice can go on any of them. When all are served, the guests take their plates
 * away, one after the other.
 */
export class Pizza2Eating implements Stage {
  private readonly hand = new Hand();
  private readonly plates: readonly Plate[];
  private readonly empty: Set<Plate>;
  private readonly unserved: Set<Slice>;
  private isReady = false;

  constructor(
    private readonly kitchen: Kitchen,
    private readonly slices: readonly Slice[],
  ) {
    this.plates = inviteGuests(kitchen, slices.length);
    this.empty = new Set(this.plates);
    this.unserved = new Set(slices);
  }

  async play(): Promise<void> {
    void Promise.all(this.plates.map((plate) => this.bring(plate))).then(() => (this.isReady = true));
    await Promise.all(this.slices.map(async (slice) => this.lay(slice, await this.untilOverPlate(slice))));
    await Promise.all(shuffled(this.plates).map((plate, i) => this.takeAway(plate, 200 + 150 * i)));
  }

  showHint(): void {
    if (this.hand.holds) return;
    const [slice, plate] = [randomOf([...this.unserved]), randomOf([...this.empty])];
    if (!this.isReady || !slice || !plate) noHint();
    else hintDrag(slice, plate.view, 2000, slice.toGlobal(slice.center));
  }

  private async bring({ view, rest }: Plate): Promise<void> {
    const { scope } = this.kitchen;
    await scope.wait(randomInt(0, 500));
    await scope.move(view, { ...rest }, MOVE_MS);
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

  private async takeAway({ view, start }: Plate, delayMs: number): Promise<void> {
    const { scope } = this.kitchen;
    await scope.wait(delayMs);
    scope.play(SOUNDS.whoosh);
    await scope.move(view, { ...start }, LEAVE_MS);
    view.visible = false;
  }
}
