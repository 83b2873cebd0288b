/*
 * Moves the engine and its wagons in and out, with timings from the two configs. `show` slides the
 * whole container while its updates watch the distance to the stop. Once near, it calls `onBrake`
 * and starts the stop animation, whose events then set off the wheels, the wagons and the standing
 * animation. `hide` shifts the engine and the wagons back one after another, then drives the
 * container away.
 */
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { GameMascot } from '#kit/cast/mascot';
import { inAWave } from '#kit/motion/wave';
import { config } from '../washingBase/config.ts';
import type { TractorHead, WashNodes } from '../washingBase/variant.ts';
import { train } from './config.ts';

/**
 * The engine that pulls the wagons. When it arrives, it rolls a little past its stop and then back. Before it leaves, it backs up a little. The
 * mascot drives if there is one. Otherwise, the engine drives by itself.
 */
export class ToyEngine implements TractorHead {
  constructor(
    private readonly scope: Scope,
    private readonly nodes: WashNodes,
    private readonly wagons: readonly Spine[],
    private readonly mascot?: GameMascot,
  ) {
    mascot?.sitAt({ x: 15, y: -30, scale: 0.35 });
  }

  show(onBrake: () => void): Promise<void> {
    const { scope } = this;
    const { tractorContainer: whole, tractor_head: head } = this.nodes;
    const x = ScreenUtils.centerX + config.train.fromMiddle;
    head.play(train.wheels.roll, true);
    this.mascot?.appear(train.mascot);
    let isBraking = false;
    const way = scope.tween(whole).to({ x }, config.train.driveMs).easing(Easing.outBack);
    way.onUpdate(() => {
      // The train comes from the right, so the distance shrinks, and `outBack` carries it below
      // zero before it returns. Without the flag, each later update would brake again.
      if (isBraking || whole.x - x >= train.near) return;
      isBraking = true;
      onBrake();
      this.brake();
    });
    // Resolves when the container stands still. It does not wait for the wagons to finish rocking.
    return new Promise((done) => way.once('complete', done).start());
  }

  /**
   * The listeners are set before the animation starts. Body movements go on track 1, apart from
   * the wheel animations started with `play`.
   */
  private brake(): void {
    const head = this.nodes.tractor_head;
    head.once('moveback', () => head.play(train.wheels.rollBack));
    head.once('run_stop_vagons', () => {
      void inAWave(this.scope, this.wagons, train.braking.apartMs, (wagon) => this.rock(wagon));
    });
    head.once('movestop', () => head.playTrack(1, train.stands, true));
    head.playTrack(1, train.stops);
  }

  /**
   * Reads x before the first move, so that the wagon returns to exactly where it stood.
   */
  private async rock(wagon: Spine): Promise<void> {
    const { x } = wagon;
    wagon.play(train.stops);
    await this.scope.move(wagon, { x: x - train.rock }, train.braking.ms);
    await this.scope.move(wagon, { x }, train.braking.ms);
  }

  async hide(): Promise<void> {
    const { scope } = this;
    const { tractorContainer: whole, tractor_head: head } = this.nodes;
    // Nothing undoes this shift, so engine and wagons leave with it.
    const backUp = (figure: Spine) => scope.move(figure, { x: figure.x + train.rock }, train.starting.ms);
    head.play(train.wheels.spin);
    head.playTrack(1, train.starts);
    void backUp(head);
    await inAWave(scope, this.wagons, train.starting.apartMs, backUp);
    head.play(train.wheels.roll, true);
    await scope.move(whole, { x: config.train.goneX }, config.train.driveMs);
  }
}
