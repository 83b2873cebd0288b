import type { Container } from 'pixi.js';
import type { SlotContainer } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { seat } from '#kit/cast/slots';
import { Loop } from '#kit/sound/loop';
import { config, sounds } from './config.ts';

const VOLUME = 0.5;
const MOTOR = { volume: 0.6, inMs: 1000, outMs: 50 };

/**
 * A vehicle that brings a pattern and takes it away. A pulsing question mark fills the gap in the pattern. The animations of its skeleton
 * move the vehicle across the screen.
 */
export abstract class Vehicle {
  isInCenter = false;
  private readonly driving: Loop;
  private readonly standing: Loop;

  constructor(
    protected readonly scope: Scope,
    protected readonly figure: Spine,
    private readonly marker: Container,
    private readonly skins: readonly string[],
  ) {
    this.driving = new Loop(scope, sounds.driving, MOTOR.volume);
    this.standing = new Loop(scope, sounds.standing, VOLUME);
    const { swollen, ms } = config.marker;
    scope.tween(marker.scale).to({ x: swollen, y: -swollen }, ms).yoyo().repeat(Number.POSITIVE_INFINITY).start();
  }

  protected abstract driveIn(): Promise<unknown>;
  protected abstract brake(): Promise<unknown>;
  /** Starts the animation that plays while the vehicle stands still. It has to use track 1, because `leave` stops this track. */
  protected abstract stand(): void;
  protected abstract driveOut(): Promise<unknown>;

  /** Position of the question mark on the screen. */
  get gap(): Point {
    return Utils.getWorldPosition(this.marker);
  }

  place(index: number): SlotContainer {
    return this.figure.getSlot(`persSlot${index}`);
  }

  /**
   * Puts the riders into their places. Places that stay empty show luggage instead of a cabin, so that a child does not mistake them for the place
   * with the question mark. Some skeletons have no cabins or no luggage.
   */
  load(riders: readonly (Container | undefined)[], gap: number): void {
    for (const [index, rider] of riders.entries()) {
      if (rider) seat(rider, this.place(index));
      const isTaken = !!rider || index === gap;
      this.showPart(`cabin${index}`, isTaken);
      this.showPart(`luggage${index}`, !isTaken);
    }
    seat(this.marker, this.place(gap));
    this.marker.visible = true;
  }

  private showPart(slot: string, isShown: boolean): void {
    if (this.figure.hasSlot(slot)) this.figure.getSlot(slot).children[0]!.visible = isShown;
  }

  hideMarker(): void {
    this.marker.visible = false;
  }

  /** Drives in, brakes, and resolves when the vehicle stands still. */
  async enter(): Promise<void> {
    this.figure.setSkin(randomOf(this.skins)!);
    this.driving.start(MOTOR.inMs);
    await this.driveIn();
    this.stopMotor();
    const squeal = this.scope.play(sounds.brakes, false, { volume: VOLUME });
    await this.brake();
    if (squeal >= 0) Game.audio.stop(sounds.brakes, squeal);
    this.standing.start(0);
    this.stand();
    this.isInCenter = true;
  }

  /** Drives out, and resolves when the vehicle has left the screen. The sound of the motor continues until `stopMotor` is called. */
  async leave(): Promise<void> {
    this.standing.stop(MOTOR.outMs);
    this.scope.play(sounds.starts, false, { volume: VOLUME });
    this.driving.start(MOTOR.inMs);
    this.isInCenter = false;
    this.figure.stop(1);
    await this.driveOut();
  }

  stopMotor(): void {
    this.driving.stop(MOTOR.outMs);
  }
}
