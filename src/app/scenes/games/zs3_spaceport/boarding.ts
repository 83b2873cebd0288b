/*
 * Lets the child find the crowd whose size matches the number of free windows. Each crowd is
 * wrapped in a `Carry` that stays disabled until the crowd has walked in. A drop near the vehicle
 * starts `tryWindows`, which ends either with "boarded", for which `run` waits, or with
 * `sendBack`, after which the crowd can be tried again. `isAnimated` is shared by all crowds, so
 * that only one is on the move at a time.
 */
import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry } from '#engine/touch/carry';
import { Utils } from '#engine/utils/utils';
import { inWindow } from '#kit/cast/porthole';
import { sayNumber } from '#kit/counting/numbers';
import { inAWave } from '#kit/motion/wave';
import { type Hints, hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { boarding, GROUND, hint, REACH } from './config.ts';
import { layout } from './layout.ts';
import type { Party } from './party.ts';
import type { Vehicle } from './vehicle.ts';

/** Three crowds enter the station. The child carries one after the other to the vehicle, until a crowd fills the free windows exactly. */
export class Boarding extends EventEmitter<{ taken: []; boarded: [] }> {
  /**
   * Chosen once, before anyone boards. One of the crowds must have exactly as many characters as
   * there are free windows, or `run` and `showWay` have nothing to work with.
   */
  private readonly rightOne: Carry<Party>;
  private readonly carries: readonly Carry<Party>[];
  /** Whether a crowd is being carried, boards or returns. It stays true when the vehicle is full. */
  private isAnimated = false;

  constructor(
    private readonly scope: Scope,
    private readonly vehicle: Vehicle,
    readonly parties: readonly Party[],
    private readonly air: Container,
    private readonly hints: Hints,
  ) {
    super();
    this.carries = parties.map((party) => this.offer(party));
    this.rightOne = this.carries.find(({ thing }) => thing.count === vehicle.freeWindows.length)!;
  }

  /** Lets three crowds enter, and the child carry them to the vehicle. Resolves with the crowd that has taken every free window. */
  async run(): Promise<Party> {
    const { scope } = this;
    await scope.wait(boarding.enterAfterMs);
    scope.play('tube_jump');
    // The crowds are not awaited, so each can be dragged as soon as it has entered itself, even if
    // another is still on its way.
    for (const carry of this.carries) void this.letIn(carry);
    await scope.next(this, 'boarded');
    return this.rightOne.thing;
  }

  showWay(): void {
    const { thing: party, enabled } = this.rightOne;
    if (this.isAnimated || !enabled) {
      noHint();
      return;
    }
    const { grip, middle } = party;
    // The finger holds the crowd at `grip`, not at its middle. If `grip` is 20 pixels right of the
    // middle, the hint ends 20 pixels right of the windows' centre, so that the middle lands on
    // the centre.
    hintDrag(party, Utils.vec2.add(this.vehicle.centre, Utils.vec2.subtract(grip, middle)), hint.ms, grip);
  }

  private async letIn(carry: Carry<Party>): Promise<void> {
    await carry.thing.enter();
    carry.enabled = true;
    this.hints.activate();
  }

  private offer(party: Party): Carry<Party> {
    const { scope, hints } = this;
    const carry: Carry<Party> = new Carry(scope, party, {
      layer: this.air,
      mayTake: () => !this.isAnimated,
      onTake: () => {
        this.isAnimated = true;
        this.emit('taken');
        hints.deactivate();
        party.wriggle();
        void sayNumber(scope, party.count);
      },
      snaps: (at) => isNear(at, this.vehicle.centre, REACH),
      onPlace: () => this.tryWindows(carry),
      // A drop elsewhere leaves `isAnimated` set. Other crowds stay blocked until this one is
      // home.
      onDrop: () => {
        hints.activate();
        party.idle();
      },
      // Nothing else clears the flag, so a crowd that has filled the windows keeps the others
      // locked for good.
      onHome: () => (this.isAnimated = false),
    });
    carry.enabled = false;
    return carry;
  }

  /** One after the other, the characters jump into the free windows, or to the ground when no window is left. */
  private async tryWindows(carry: Carry<Party>): Promise<void> {
    const { scope, air, vehicle } = this;
    const { freeWindows } = vehicle;
    const party = carry.thing;
    const ground = layout().parking - GROUND.left;
    // With 10 characters and 4 windows, the 6 on the ground get at most 840 / 6 = 140 pixels each.
    // For an exact fit the division gives Infinity, and for a crowd that is too small a negative
    // number, but then nobody jumps to the ground and the value is not used.
    const apart = Math.min(party.room.w + boarding.gap, GROUND.width / (party.count - freeWindows.length));
    party.idle();
    party.showFrame(false);
    const seats = party.crowd.perses.map(inWindow);
    await inAWave(scope, party.crowd.perses, boarding.apartMs, async (pers, i) => {
      // Undefined once the windows run out. With 3 windows, the characters at index 3 and 4 stand
      // at `ground` and `ground + apart`.
      const window = freeWindows[i];
      if (window) {
        await party.hop(pers, window, seats[i]!.at, seats[i]!.scale);
        vehicle.lighten(window, true);
      } else await party.hop(pers, air, { x: ground + (i - freeWindows.length) * apart, y: GROUND.y });
      scope.restart('onBoardSound');
    });
    if (party.count === freeWindows.length) this.emit('boarded');
    else await this.sendBack(carry);
  }

  private async sendBack(carry: Carry<Party>): Promise<void> {
    const { vehicle } = this;
    const party = carry.thing;
    // These are the windows that stayed empty: with 5 windows and 3 characters, the last two. A
    // crowd that is too large leaves none. The list must therefore still contain the windows just
    // filled.
    for (const window of vehicle.freeWindows.slice(party.count)) void vehicle.alarm(window);
    for (const crowd of [party.crowd, vehicle.aboard]) crowd.animateAll([PersAnimation.Unhappy]);
    await this.scope.wait(boarding.sulkMs);
    this.hints.activate();
    for (const window of vehicle.freeWindows) vehicle.lighten(window, false);
    // Not awaited, so the crowd's return and the gathering of its characters run side by side for
    // the same time.
    carry.goHome({ ms: boarding.backMs, easing: Easing.outQuart });
    await party.gather(this.air, boarding.backMs);
    carry.enabled = true;
  }
}
