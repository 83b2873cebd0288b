/*
 * Brings the cart in and out, with the mascot pushing alongside if one was passed in. The base
 * class does the timing and moving: its roll switches the wheel animation through showRolling, and
 * its load asks seat where each character lands.
 */
import type { SlotContainer } from '#engine/animations/skeletonView';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { GameMascot } from '#kit/cast/mascot';
import { Cart } from '../comparingBase/cart.ts';
import { BRAKE_MS, trolleyWay, variant } from './config.ts';
import type { Nodes } from './draft.ts';

/** A duck on wheels. The mascot pushes it if it takes part in the game. Otherwise, the duck drives by itself. */
export class Trolley extends Cart<Nodes> {
  constructor(
    scope: Scope,
    nodes: Nodes,
    private readonly mascot?: GameMascot,
  ) {
    super(scope, nodes, variant.sounds.wheels);
  }

  arrive(): Promise<void> {
    // Not awaited, so the push runs alongside the roll.
    this.mascot?.pushCartIn('LOW', BRAKE_MS);
    const { stop, least, stopWithMascot } = trolleyWay;
    // Without a mascot, the stop never lies left of `least`, however narrow the screen is.
    return this.rollIn(this.mascot ? ScreenUtils.toX(stopWithMascot) : Math.max(least, ScreenUtils.toX(stop)));
  }

  async leave(): Promise<void> {
    // Physics must be off before the cart moves, or the riders would still be simulated during the
    // ride.
    await this.settle();
    this.mascot?.pushCartOut('LOW');
    await this.roll(ScreenUtils.toX() + trolleyWay.beyond, trolleyWay.leaveMs);
  }

  protected showRolling(isRolling: boolean): void {
    if (isRolling) this.nodes.wheelbarrowAnim.play(trolleyWay.animation, true);
    else this.nodes.wheelbarrowAnim.stop();
  }

  protected seat(i: number): SlotContainer {
    return this.nodes.wheelbarrowAnim.getSlot(`pers_position_${i}`);
  }
}
