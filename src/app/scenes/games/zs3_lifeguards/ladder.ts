/*
 * Lets the helicopter's ladder down, brings characters up it and pulls it in again. The ladder
 * stays invisible until `drop` is called. Boarding moves characters through two containers at
 * slots of the helicopter, and `unload` later clears the second one.
 */
import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { leapInto, upright } from '#kit/motion/leap';
import { CLIMB, EFFECT_VOLUME, heliAnim } from './config.ts';

/** The helicopter's rope ladder. */
export class Ladder {
  private readonly foot: Container;
  private readonly door: Container;

  constructor(
    private readonly scope: Scope,
    private readonly helicopter: Spine,
  ) {
    this.foot = upright(helicopter.getSlot('Pers'));
    this.door = upright(helicopter.getSlot('Pers1'));
    helicopter.getSlot('LESTNICA').renderable = false;
  }

  drop(): void {
    const { helicopter } = this;
    this.sound('ladder_show');
    helicopter.getSlot('LESTNICA').renderable = true;
    // One animation serves both ways: backwards it lets the ladder down, and forwards, in `raise`,
    // it pulls it up.
    helicopter.playTrack(...heliAnim.ladder).reverse = true;
    helicopter.playTrack(...heliAnim.ladderWave, true);
  }

  raise(): void {
    this.helicopter.playTrack(...heliAnim.ladder);
    this.helicopter.stop(heliAnim.ladderWave[0]);
  }

  /** One after the other, the characters jump to the foot of the ladder, climb it, and disappear through the door. On the ladder, all are small. */
  async takeAboard(perses: readonly Pers[]): Promise<void> {
    const { scope, foot, door } = this;
    const { ms, height } = CLIMB;
    // Starts are one `ms` apart and each character has three moves, so boardings overlap: the
    // first sets off at 2 `ms`, the second at 3 `ms`, when the first begins to climb.
    const climbs = perses.map(async (pers, i) => {
      await scope.wait((2 + i) * ms);
      await leapInto(scope, pers, foot, { ms, scale: pers.scale.x, layer: foot });
      this.sound('perses_jump');
      await scope.move(pers, { y: -height }, ms);
      await leapInto(scope, pers, door, { ms, scale: pers.scale.x * CLIMB.atDoor, layer: door });
      // Hidden characters stay in `door` until `unload`.
      pers.visible = false;
    });
    await Promise.all(climbs);
  }

  /** Removes the characters that are aboard. */
  unload(): void {
    Utils.cleanup(this.door);
  }

  private sound(key: string): void {
    this.scope.restart(key, EFFECT_VOLUME);
  }
}
