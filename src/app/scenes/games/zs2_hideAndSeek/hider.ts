import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry, type CarryOptions } from '#engine/touch/carry';
import { randomInt } from '#engine/utils/random';
import { wriggle } from '#kit/touch/held';
import { PERS_MIN_MOVE_DELAY, peek, type Spot } from './config.ts';
import type { Pantry } from './pantry.ts';

/** A character that hides behind something and peeks out for a moment, in which it can be caught. Its origin is between its eyes. */
export class Hider extends Pers {
  declare protected carry: Carry;
  private isRested = true;
  /** Scope of the time for which the character is out. */
  private looking?: Scope;

  /** `rules` decide when the character can be taken, where it is accepted, and what happens then. */
  constructor(
    kind: PersType,
    private readonly spot: Spot,
    parent: Container,
    private readonly pantry: Pantry,
    private readonly rules: CarryOptions,
  ) {
    super(kind, 0, parent, { lookAtCursor: true, autoUpdate: false });
    this.setPivotToBone('EYES_PIVOT');
    this.carry = new Carry(this.scope, this, {
      ...rules,
      grip: { x: 0, y: 0 },
      back: { ms: (distance) => Math.max(PERS_MIN_MOVE_DELAY, distance), easing: Easing.easeInOutBack },
      onTake: (held) => this.onCaught(held),
      onHome: () => this.scope.after(peek.stayAfterReturnMs, () => void this.hide()),
    });
    this.scale.set(0);
    this.visible = false;
    this.eventMode = 'none';
  }

  get canPeek(): boolean {
    return !this.visible && this.isRested;
  }

  /** Lets the character come out of its hiding place. Resolves when it is out. It then sways, so that the child notices it, until `hideLater`. */
  async peek(): Promise<void> {
    const { out, angle, tapZones } = this.spot;
    const ms = randomInt(...peek.riseMs);
    this.visible = true;
    this.angle = angle;
    this.isRested = false;
    this.scope.after(peek.persCanShowDelay, () => (this.isRested = true));
    this.pantry.allowTaps(tapZones, false);
    await Promise.all([
      this.scope.move(this, out, ms, Easing.easeInOutBack),
      this.scope.move(this.scale, { x: peek.scale, y: peek.scale }, ms),
    ]);
    this.carry.setHome();
    this.eventMode = 'static';
    this.looking = this.scope.inner();
    void this.sway(this.looking);
  }

  /** Lets the character hide again after a moment, unless the child catches it first. */
  hideLater(): void {
    this.looking!.after(randomInt(...peek.stayMs), () => void this.hide());
  }

  /** Makes the character slip away from the finger that carries it, as if the child had released it. */
  escape(): void {
    if (this.dragInProgress) this.carry.goHome();
  }

  private async sway(looking: Scope): Promise<void> {
    const { degrees, ms } = peek.sway;
    for (let way: number = degrees; ; way = -way) await looking.move(this, { angle: this.spot.angle + way }, ms, Easing.inOutSine);
  }

  private async hide(): Promise<void> {
    const ms = randomInt(...peek.fallMs);
    this.looking?.end();
    this.eventMode = 'none';
    void this.scope.move(this, { x: 0, y: 0 }, ms - 100, Easing.easeInOutBack);
    await this.scope.move(this.scale, { x: 0, y: 0 }, ms);
    this.visible = false;
    this.pantry.allowTaps(this.spot.tapZones, true);
  }

  private onCaught(held: Scope): void {
    this.looking?.end();
    this.pantry.allowTaps(this.spot.tapZones, true);
    this.rotation = 0;
    wriggle(held, this);
    held.own(() => (this.eventMode = 'none'));
    this.rules.onTake?.(held);
  }
}
