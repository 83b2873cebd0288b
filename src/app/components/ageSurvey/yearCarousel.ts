import type { Container, Text } from 'pixi.js';
import type { SwipeEnd, SwipeMove, SwipeStart } from '#engine/draftBuilder/widgets/swipeZone';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { AgeSurveyConfig, SLOTS, type Slot } from './config.ts';

export type YearNodes = Record<`ageSurvey${Slot}Item`, Container> & Record<`ageSurvey${Slot}Text`, Text>;

/** The side from which a year moves to the centre. */
export type Side = 'Left' | 'Right';

const ALL = Object.keys(SLOTS) as Slot[];
const { itemsMaxShiftPosition, itemsMoveAnimationTime, itemsReturnAnimationTime, minYear } = AgeSurveyConfig;

/** A carousel of years that is moved by swipes and taps. The centre is empty until the first move. */
export class YearCarousel {
  private year: number;
  private isEmpty = true;
  private isMoving = false;
  private finger?: { id: number; startX: number };

  constructor(
    private readonly scope: Scope,
    private readonly nodes: YearNodes,
    private readonly years: { first: number; latest: number },
    private readonly firstTurn: { begins(): void; ends(): void },
  ) {
    // Leaves at least one year on each side, so that the first move can go in either direction.
    this.year = Math.max(minYear + 1, Math.min(Math.round(years.first), years.latest - 1));
    this.rest();
  }

  get selectedYear(): number {
    return this.year;
  }

  /** Moves the year on this side to the centre, after a tap on the year or its arrow. */
  step(side: Side): void {
    if (!this.isMoving && !this.finger && this.allows(side)) void this.turn(side);
  }

  onSwipeStart({ touchId, start }: SwipeStart): void {
    if (!this.isMoving) this.finger ??= { id: touchId, startX: start.x };
  }

  onSwipeMove({ touchId, current }: SwipeMove): void {
    if (this.finger?.id !== touchId) return;
    const shift = current.x - this.finger.startX;
    const side = shift < 0 ? 'Right' : 'Left';
    if (!this.allows(side)) return;
    this.follow(side, Math.abs(shift));
    if (Math.abs(shift) > itemsMaxShiftPosition) void this.turn(side);
  }

  async onSwipeEnd({ touchId }: SwipeEnd): Promise<void> {
    if (this.finger?.id !== touchId) return;
    this.finger = undefined;
    const away = ALL.filter((slot) => this.item(slot).x !== SLOTS[slot].x);
    if (!away.length) return;
    this.isMoving = true;
    await Promise.all(away.map((slot) => this.fly(slot, slot, itemsReturnAnimationTime)));
    this.rest();
  }

  private allows(side: Side): boolean {
    return side === 'Left' ? this.year < this.years.latest : this.year > minYear;
  }

  /** Returns which years move when the year on this side moves to the centre. Each entry contains the old and the new position of one year. */
  private ways(side: Side): [from: Slot, to: Slot][] {
    const other = side === 'Left' ? 'Right' : 'Left';
    const ring: [Slot, Slot][] = [
      [side, 'Center'],
      ['Back', side],
      ['Center', other],
      [other, 'Back'],
    ];
    return this.isEmpty ? ring.slice(0, 2) : ring;
  }

  private follow(side: Side, distance: number): void {
    this.rest();
    for (const [from, to] of this.ways(side)) {
      if (from === 'Back') continue;
      const [a, b] = [SLOTS[from], SLOTS[to]];
      const share = Math.min(1, distance / Math.abs(b.x - a.x));
      this.item(from).position.set(a.x + (b.x - a.x) * share, a.y + (b.y - a.y) * share);
    }
  }

  private async turn(side: Side): Promise<void> {
    const { isEmpty } = this;
    this.finger = undefined;
    this.isMoving = true;
    this.year = this.yearAt(side);
    this.write('Back', this.year + (side === 'Left' ? 1 : -1));
    if (isEmpty) this.firstTurn.begins();
    await Promise.all(this.ways(side).map(([from, to]) => this.fly(from, to, itemsMoveAnimationTime)));
    this.isEmpty = false;
    this.rest();
    if (isEmpty) this.firstTurn.ends();
  }

  private fly(from: Slot, to: Slot, ms: number): Promise<void> {
    const item = this.item(from);
    const { x, y, alpha, scale } = SLOTS[to];
    void this.scope.move(item, { alpha }, ms);
    void this.scope.move(item.scale, { x: scale, y: scale }, ms, Easing.outQuad);
    return this.scope.move(item, { x, y }, ms, Easing.outQuad);
  }

  /** Puts all four years in their places and updates their numbers. */
  private rest(): void {
    this.isMoving = false;
    for (const slot of ALL) {
      const { x, y, alpha, scale } = SLOTS[slot];
      const item = this.item(slot);
      item.position.set(x, y);
      item.scale.set(scale);
      item.alpha = alpha;
      this.write(slot, this.yearAt(slot));
    }
    this.item('Center').visible = !this.isEmpty;
  }

  private yearAt(slot: Slot): number {
    if (slot === 'Left') return this.year + 1;
    return slot === 'Right' && !this.isEmpty ? this.year - 1 : this.year;
  }

  private item(slot: Slot): Container {
    return this.nodes[`ageSurvey${slot}Item`];
  }

  private write(slot: Slot, year: number): void {
    this.nodes[`ageSurvey${slot}Text`].text = String(year);
  }
}
