import type { Pers } from '#components/pers/pers';
import type { TrackEntry } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Seats } from '#kit/cast/seats';
import { FLIGHT } from './config.ts';
import { SKINS } from './skins.ts';
import type { Size, Variant } from './variant.ts';

/** A helicopter that hovers until its three seats are taken. The helicopter with index 0 is the biggest. */
export class Heli {
  readonly seats: Seats;
  readonly size: Size;
  private hovering?: TrackEntry;

  constructor(
    private readonly scope: Scope,
    readonly figure: Spine,
    readonly index: number,
    private readonly variant: Variant,
  ) {
    this.seats = new Seats(scope, figure, variant.heli.seats);
    this.size = variant.sizes[index]!;
  }

  async arrive(): Promise<void> {
    const { figure } = this;
    const { brake } = this.variant.heli;
    figure.play('propeller', true);
    figure.setSkin(SKINS[this.index]!);
    const flight = figure.playTrack(1, 'move', true);
    await this.scope.move(figure, { x: ScreenUtils.centerX + this.size.x }, FLIGHT.ms, Easing.outCubic);
    flight.loop = false;
    if (brake) figure.playTrack(2, brake);
    this.hovering = brake ? figure.addTrack(2, 'stay', true) : figure.playTrack(2, 'stay', true);
  }

  /**
   * Returns the position at which the character gets in, with its eyes above the middle seat. It stays at its present height if its eyes are between
   * this seat and the centre of the helicopter.
   */
  doorFor(guest: Pers): Point {
    const eyes = guest.getEyesPosition();
    const { x, y } = this.seats.middle;
    const top = Utils.getWorldPosition(this.figure.getSlot('hull')).y;
    const height = Utils.getWorldPosition(guest).y + eyes.y;
    return Utils.vec2.subtract({ x, y: Math.min(y, Math.max(top, height)) }, eyes);
  }
  get reach(): number {
    return this.variant.heli.reach;
  }

  /** Lets a character get in. Returns whether the helicopter is full. */
  async take(guest: Pers): Promise<boolean> {
    const isFull = await this.seats.take(guest);
    this.scope.restart(isFull ? 'System_correct_long' : this.variant.sounds.seated);
    return isFull;
  }

  async leave(): Promise<void> {
    this.hovering!.loop = false;
    this.figure.playTrack(1, 'move', true);
    await this.scope.move(this.figure, { x: FLIGHT.out }, FLIGHT.ms, Easing.inCubic);
    this.figure.visible = false;
  }
}
