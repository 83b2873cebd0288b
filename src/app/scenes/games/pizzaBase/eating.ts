import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { praise } from '#kit/sound/voices';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { type Guest, type GuestOptions, judge, Temper } from '../cookingBase/guest.ts';
import type { Slice } from '../cookingBase/slice.ts';
import { SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';
import { floor } from './floor.ts';

export interface Seated {
  guest: Guest;
  /** Point on the screen to which the child brings the slice, once the guest is at the table. */
  goal: Point;
  /** Lets the guest leave after it has eaten its slice. A guest without this function stays. */
  farewell?(sliceNumber: number): Promise<void>;
}

/** Settings for the guests. */
export interface Party {
  /** Before the guests come, the plate and the slices shrink to this scale. */
  scale: number;
  /** Height of a held slice above the finger. */
  hover: number;
  /** Scale of the small picture on a guest's bib, which shows the wanted slice. */
  bibScale: number;
  /** Creates a guest, which comes up from below the screen. `x` is its distance from the centre of the screen. */
  invite(index: number, x: number, options: Omit<GuestOptions, 'pauseMs'>): Seated;
}

const SEATS = [-450, 450];
/** Before the guests come, the plate moves up by this distance. Below it, the table ends, at this distance from the centre of the screen. */
const TABLE = { up: 150, edge: 190 };
const REACH = 150;
const HELD_SCALE = 0.75;
const LAY_MS = 400;

/**
 * The stage in which the guests eat the pizza. There is one guest on the left and one on the right. The bib of each guest shows which slice it wants.
 * When a guest has gone, another one takes its seat, until no slices are left.
 */
export class PizzaEating implements Stage {
  private readonly hand = new Hand();
  private readonly temper = new Temper();
  /** The guests at the table, by the slice that each of them wants or is eating. */
  private readonly seated = new Map<Slice, Seated>();
  private readonly unwanted: Slice[];

  constructor(
    private readonly kitchen: Kitchen,
    private readonly slices: readonly Slice[],
    private readonly party: Party,
  ) {
    this.unwanted = shuffled(slices);
  }

  async play(): Promise<void> {
    await this.layTable();
    const served = new Map(this.slices.map((slice) => [slice, this.untilServed(slice)]));
    await Promise.all(
      SEATS.map(async (x) => {
        for (let slice = this.unwanted.pop(); slice; slice = this.unwanted.pop()) await this.host(x, slice, served.get(slice)!);
      }),
    );
  }

  showHint(): void {
    if (this.hand.holds) return;
    const [slice, seated] = randomOf([...this.seated].filter(([, { guest }]) => guest.isSeated && !guest.isFull)) ?? [];
    if (slice && seated) hintDrag(slice, seated.goal, 2000);
    else noHint();
  }

  private async layTable(): Promise<void> {
    const { scope, nodes, variant } = this.kitchen;
    const { scale } = this.party;
    const screen = nodes.cuttingBoardContainer.parent!;
    const edgeY = ScreenUtils.centerY + TABLE.edge;
    const ground = floor(ScreenUtils.toX(), ScreenUtils.toY() - edgeY, variant.floor);
    ground.y = ScreenUtils.toY();
    screen.addChildAt(ground, screen.getChildIndex(nodes.cuttingBoardContainer));
    nodes.print.visible = true;
    await Promise.all([
      scope.move(ground, { y: edgeY }, LAY_MS),
      ...[nodes.plate, nodes.pizzaPieces].map((node) => scope.move(node, { y: -TABLE.up }, LAY_MS)),
      ...[nodes.plate, ...this.slices].map((node) => scope.move(node.scale, { x: scale, y: scale }, LAY_MS)),
    ]);
    for (const slice of this.slices) Utils.changePivot(slice, slice.center);
  }

  /**
   * Invites a guest who wants this slice. Resolves when the guest has eaten it. If the guest does not stay at the table, resolves when it has left.
   */
  private async host(x: number, slice: Slice, served: Promise<void>): Promise<void> {
    const { party, temper, hand, slices } = this;
    const index = slices.length - this.unwanted.length - 1;
    const seated = party.invite(index, x, { temper, isTempted: () => hand.holds?.thing === slice });
    const { guest, goal } = seated;
    const wish = Object.assign(slice.likeness(party.bibScale), { label: 'wish' });
    guest.wear(wish);
    // The picture hangs straight, but with the same side up as the slice on the plate. Both halves of a pizza would look alike otherwise. The picture is
    // upside down in the skeleton, so it turns the other way.
    wish.angle += slice.bearing - 90 * Math.round(slice.bearing / 90);
    this.seated.set(slice, seated);
    await served;
    guest.isFull = true;
    void this.vanish(slice, goal);
    void praise.say(this.kitchen.scope);
    await guest.eat();
    if (!seated.farewell) return;
    await seated.farewell(slices.indexOf(slice));
    this.seated.delete(slice);
  }

  private untilServed(slice: Slice): Promise<void> {
    const { scope, nodes } = this.kitchen;
    const { scale, hover } = this.party;
    const isAt = (at: Point, seated?: Seated) => !!seated && isNear(at, seated.goal, REACH) && seated.guest.isAtTable;
    const isWanted = (at: Point) => isAt(at, this.seated.get(slice));
    return new Carry(scope, slice, {
      hand: this.hand,
      layer: nodes.pizzaSelectedPiece,
      grow: HELD_SCALE / scale,
      growMs: 150,
      steer: ({ x, y }) => ({ x, y: y - hover }),
      onTake: () => scope.play(SOUNDS.whoosh),
      onMove: (at) => judge(slice, this.seated, (seated) => isAt(at, seated)),
      snaps: isWanted,
      fits: isWanted,
      onDrop: () => scope.play(SOUNDS.slide),
    }).landed();
  }

  private async vanish(slice: Slice, mouth: Point): Promise<void> {
    const { scope } = this.kitchen;
    const { x, y } = slice.parent!.toLocal(mouth);
    void glide(scope, slice, { scale: 0, alpha: 0 }, 100);
    await scope.move(slice, { x, y }, 150);
    slice.visible = false;
  }
}
