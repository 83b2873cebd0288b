/*
 * Drives the saucers as one group: the shared container carries them across the screen, while each
 * skeleton plays the same animation at the same time. The calls have to come in the order of the
 * flight: approach, fly on, brake and open, then close and start, and leave. One humming loop is
 * shared by these steps and sounds only while the saucers are under way.
 */
import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import { act } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import { saucerAnimations as animations, drive } from './config.ts';
import type { Saucer } from './saucer.ts';

/**
 * Spine track for the lamps. Body movements stay on track 0, so both can play together.
 */
const LIGHTS = 1;

/** The saucers come, open, close and leave together. */
export class Fleet {
  private readonly hum: Loop;

  constructor(
    private readonly scope: Scope,
    private readonly container: Container,
    private readonly saucers: readonly Saucer[],
  ) {
    this.hum = new Loop(scope, 'roverLoop');
  }

  /**
   * The kind has to be one of the wanted ones, since no saucer is found for another. `collect`
   * keeps to this, because it gets its characters from `swarm.missing`.
   */
  saucerFor(kind: PersType): Saucer {
    return this.saucers.find((saucer) => saucer.kind === kind)!;
  }

  /** Makes the saucers audible while they are still out of sight. */
  approach(): void {
    this.cruise();
    this.scope.play('roverMoving');
    this.hum.start(0);
  }

  /**
   * The move is relative, so the same call serves arrival and departure. With a distance of 2000,
   * x goes from -2000 to 0, and later from 0 to 2000.
   */
  flyOn(): Promise<void> {
    return this.scope.move(this.container, { x: this.container.x + drive.distance }, drive.ms);
  }

  /**
   * Only the braking is awaited. The lights and the opening glass run on after the promise
   * resolves.
   */
  async brakeAndOpen(): Promise<void> {
    await this.act(animations.brakes);
    this.scope.play('roverMoving');
    void this.act(animations.welcomeLights, LIGHTS);
    this.hum.stop(100);
    this.scope.play('roverClose');
    void this.act(animations.opens);
  }

  /**
   * Each step waits for the one before, so the glass is shut before the saucers start. The flight
   * loops are set again at the end, ready for `leave`.
   */
  async closeAndStart(): Promise<void> {
    this.scope.play('roverClose');
    await this.act(animations.closes);
    this.scope.play('roverMoving');
    await this.act(animations.farewellLights, LIGHTS);
    this.hum.start(0);
    await this.act(animations.starts);
    this.cruise();
  }

  async leave(): Promise<void> {
    await this.flyOn();
    this.hum.stop(100);
  }

  private cruise(): void {
    for (const { skeleton } of this.saucers) {
      skeleton.play(animations.flies, true);
      skeleton.playTrack(LIGHTS, animations.flightLights, true);
    }
  }

  /**
   * Resolves when the last of the saucers has finished.
   */
  private async act(animation: string, track = 0): Promise<void> {
    await Promise.all(this.saucers.map(({ skeleton }) => act(this.scope, skeleton, animation, { track })));
  }
}
