import type { FriendType } from '#components/friend/friendTable';
import type { Pers } from '#components/pers/pers';
import type { TrackEntry } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Seats } from '#kit/seats';
import { Pilot } from './pilot';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    /** A full helicopter has left the screen. */
    'heli.out': [];
  }
}

const FLIGHT_MS = 2000;

/** A helicopter with an animal friend in it, which waits in the air until its three seats are taken. */
export class Heli {
  readonly seats: Seats;
  private hovering?: TrackEntry;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    pilot: FriendType,
  ) {
    new Pilot(pilot, figure);
    this.seats = new Seats(scope, figure, ['food_1', 'food_2', 'food_3']);
  }

  async arrive(x: number): Promise<void> {
    const { figure } = this;
    figure.play('propeller', true);
    const flight = figure.playTrack(1, 'move', true);
    await this.scope.move(figure, { x }, FLIGHT_MS, Easing.outCubic);
    flight.loop = false;
    figure.playTrack(2, 'stop');
    this.hovering = figure.addTrack(2, 'stay', true);
  }

  /** Lets somebody get in. Tells whether the helicopter is full. */
  async take(guest: Pers): Promise<boolean> {
    const isFull = await this.seats.take(guest);
    this.scope.restart(isFull ? 'System_correct_long' : 'system_correct_short');
    return isFull;
  }

  async leave(): Promise<void> {
    this.hovering!.loop = false;
    this.figure.playTrack(1, 'move', true);
    await this.scope.move(this.figure, { x: -2000 }, FLIGHT_MS, Easing.inCubic);
    this.figure.visible = false;
    Game.broadcast.publish('heli.out');
  }
}
