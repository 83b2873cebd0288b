import type { Spine } from '../../../../engine/animations/spine';
import { Game } from '../../../../engine/game';
import type { Scope } from '../../../../engine/scene';
import { ScreenUtils } from '../../../../engine/utils/screenUtils';
import type { Pers } from '../../../components/pers/pers';
import { act } from '../kit/act';
import { seat } from '../kit/seat';
import type { Bag } from './robot';

const WHEELS = 'zs2_aquarium_wheelbarrow_loop';
const ACTION = 'zs2_aquarium_wheelbarrow_action';

/** Waits out of sight, comes for a full bag and drives away with it. */
export class Cart {
  private readonly home: number;
  private riders: Pers[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
  ) {
    this.home = figure.x;
  }

  /** Stops below the robot. */
  async come(): Promise<void> {
    await this.roll('wheelbarrow_idle', 430, 1000);
    this.scope.play(ACTION);
    await act(this.scope, this.figure, 'wheelbarrow_stop');
  }

  load({ guests, picture }: Bag): void {
    this.riders = [...guests, picture];
    this.figure.play('wheelbarrow_waiting');
    for (const [i, guest] of guests.entries()) seat(guest, this.figure.getSlot(`wheelbarrow_pers_${i}`));
    seat(picture, this.figure.getSlot('wheelbarrow_label_pers'));
  }

  async leave(): Promise<void> {
    this.scope.play(ACTION);
    await act(this.scope, this.figure, 'wheelbarrow_start');
    await this.roll('wheelbarrow_out', ScreenUtils.toX() + 400, 2000);
    this.figure.stop();
    this.figure.x = this.home;
    for (const rider of this.riders) rider.destroy();
  }

  private async roll(animation: string, x: number, ms: number): Promise<void> {
    this.figure.play(animation, true);
    const sound = this.scope.play(WHEELS, true);
    await this.scope.move(this.figure, { x }, ms);
    Game.audio.stop(WHEELS, sound);
  }
}
