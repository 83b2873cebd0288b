import type { SlotContainer, TrackEntry } from '../../../../engine/animations/skeletonView';
import type { Spine } from '../../../../engine/animations/spine';
import { SoundState } from '../../../../engine/audioManager';
import { Easing } from '../../../../engine/easing';
import type { Scope } from '../../../../engine/scene';
import type { Point } from '../../../../engine/utils/busEvents';
import { shuffled } from '../../../../engine/utils/random';
import { Utils } from '../../../../engine/utils/utils';
import type { FriendType } from '../../../components/friend/friendTable';
import type { Pers } from '../../../components/pers/pers';
import { PersAnimation } from '../../../components/pers/zs2PersConfig';
import { Driver } from '../kit/driver';
import { fly } from '../kit/fly';
import { moveInto } from '../kit/seat';

const FLIGHT_MS = 2000;

/** A helicopter with an animal friend as its pilot. It waits in the air until each of its seats is taken. */
export class Heli {
  private readonly pilot: Driver;
  private readonly seats: readonly SlotContainer[];
  private readonly guests: Pers[] = [];
  private hovering?: TrackEntry;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    pilot: FriendType,
  ) {
    this.seats = ['food_1', 'food_2', 'food_3'].map((slot) => figure.getSlot(slot));
    const clothes = { SLEEVE: 'RUKAV_L', BODY: 'OSNOVA', BOTTOM: 'TRUSI', HAND: 'HAND_L' };
    this.pilot = new Driver(pilot, figure, clothes, () => this.wave());
  }

  /** Where characters are brought to: its middle seat. */
  get middle(): Point {
    return Utils.getWorldPosition(this.seats[1]!);
  }
  get isFull(): boolean {
    return this.guests.length === this.seats.length;
  }

  private wave(): void {
    this.figure.playTrack(10, 'friend_wave');
  }

  async arrive(x: number): Promise<void> {
    const { figure } = this;
    this.pilot.startIdle(() => Math.random() < 0.4 && this.wave());
    figure.play('propeller', true);
    const flight = figure.playTrack(1, 'move', true);
    await this.scope.move(figure, { x }, FLIGHT_MS, Easing.outCubic);
    flight.loop = false;
    figure.playTrack(2, 'stop');
    this.hovering = figure.addTrack(2, 'stay', true);
  }

  /** Lets somebody jump into the next free seat. */
  async take(guest: Pers): Promise<void> {
    const seat = this.seats[this.guests.push(guest) - 1]!;
    const end = Utils.getWorldPosition(seat);
    await fly(this.scope, guest, end, { height: 200 + Math.max(0, end.y - guest.y), over: guest.x, ms: 300 });
    moveInto(seat, guest);
    if (this.isFull) this.cheer();
    else {
      guest.playAnimation(PersAnimation.Excited);
      this.scope.play('system_correct_short', false, { soundState: SoundState.ForceRestart });
    }
  }

  private cheer(): void {
    this.scope.play('System_correct_long', false, { soundState: SoundState.ForceRestart });
    for (const [i, guest] of shuffled(this.guests).entries()) this.scope.after(100 * i, () => guest.playAnimation(PersAnimation.Happy));
  }

  async leave(): Promise<void> {
    this.hovering!.loop = false;
    this.figure.playTrack(1, 'move', true);
    await this.scope.move(this.figure, { x: -2000 }, FLIGHT_MS, Easing.inCubic);
    this.figure.visible = false;
  }
}
