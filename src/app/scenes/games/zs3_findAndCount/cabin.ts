import type { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { inWindow } from '#kit/cast/porthole';
import type { CountedGroup } from '#kit/counting/countedGroup';
import { digitStyle, digits } from '#kit/counting/digits';
import { sayNumber } from '#kit/counting/numbers';
import { glide, progress, throb } from '#kit/motion/glide';
import { leapInto, upright } from '#kit/motion/leap';
import { onScreen } from '#kit/touch/near';
import { EFFECT_VOLUME, JUMP, maxPersCount, shipWindows, WINDOW_POP_MS } from './config.ts';

/** The saucer's windows. They open, characters jump into them, and windows that stay empty show an alarm. */
export class Cabin {
  /** The open windows. A light goes on in each window that a character has reached. */
  windows: readonly Container[] = [];
  private readonly all: readonly Container[];
  private alarms: Spine[] = [];

  /** `air` is the parent of the characters while they jump. */
  constructor(
    private readonly scope: Scope,
    private readonly saucer: Spine,
    private readonly air: Container,
  ) {
    this.all = Array.from({ length: maxPersCount }, (_, i) => upright(saucer.getSlot(`Pers_${i}`)));
    this.close();
  }

  /** Opens the windows one by one with their numbers and says the last number. Then the numbers bounce and disappear. */
  async open(count: number): Promise<void> {
    const { scope } = this;
    const { scale, places } = shipWindows[count - 1]!;
    this.close();
    this.windows = this.all.slice(0, count);
    const labels = this.windows.map((window, i) => window.addChild(digits(i + 1, digitStyle(150, 'white'))));
    for (const [i, [x, y]] of places.entries()) {
      const grow = (share: number) => this.pose(i, { x, y, scaleX: scale * share, scaleY: scale * share });
      await progress(scope, WINDOW_POP_MS, grow, Easing.outBack);
      this.sound('show_number');
    }
    void sayNumber(scope, count);
    await Promise.all(labels.map((label, i) => this.bounce(label, i % 2 ? [1.5, 0.5] : [0.5, 1.5])));
  }

  /**
   * Lets one character jump into each window. If there are too few characters, the empty windows show an alarm. If there are too many, the remaining
   * ones stay on the planet.
   */
  async board(group: CountedGroup): Promise<void> {
    const { scope, air } = this;
    const turns = this.turns(group, this.isRightOf(group));
    const jumps = this.windows.map(async (window, i) => {
      const pers = group.perses[i];
      await scope.wait(pers ? JUMP.apartMs * turns[i]! : JUMP.apartMs * i + JUMP.ms);
      if (!pers) return this.alarm(window);
      this.sound('jump_pers');
      await leapInto(scope, pers, window, { ...JUMP, ...inWindow(pers), layer: air });
      void glide(scope, this.light(i), { alpha: 1 }, 200);
    });
    await Promise.all(jumps);
  }

  async sendBack(group: CountedGroup): Promise<void> {
    const { scope, air } = this;
    for (const alarm of this.alarms) alarm.destroy({ children: true });
    this.alarms = [];
    const jumps = this.turns(group, !this.isRightOf(group)).map(async (turn, i) => {
      const pers = group.perses[i]!;
      await scope.wait(JUMP.apartMs * turn);
      this.sound('jump_pers');
      this.light(i).alpha = 0;
      await leapInto(scope, pers, group, { ...JUMP, at: group.places[i], scale: group.size, layer: air });
    });
    await Promise.all(jumps);
    for (const [i, pers] of group.perses.entries()) group.setChildIndex(pers, i);
  }

  private isRightOf(group: CountedGroup): boolean {
    return onScreen(this.saucer).x > onScreen(group).x;
  }

  /** Returns when each character jumps, from 0 for the first one. Those in front jump first, so that the others do not catch up with them in the air. */
  private turns({ perses }: CountedGroup, isRightward: boolean): number[] {
    const turns = [...perses.slice(0, this.windows.length).keys()];
    return isRightward ? turns.reverse() : turns;
  }

  private close(): void {
    for (const i of this.all.keys()) {
      this.pose(i, { scaleX: 0, scaleY: 0 });
      this.light(i).alpha = 0;
    }
    this.saucer.update();
  }

  private light(i: number): Container {
    return this.saucer.getSlot(`LIGHT_${i}`);
  }

  /** Sets the position and scale of a window. Also changes them in the resting pose, to which the saucer returns whenever it stops an animation. */
  private pose(i: number, pose: { x?: number; y?: number; scaleX: number; scaleY: number }): void {
    const bone = this.saucer.getBone(`WINDOW_CONTROL_${i}`);
    Object.assign(bone, pose);
    Object.assign(bone.data, pose);
  }

  private async bounce(label: Container, [from, to]: readonly [number, number]): Promise<void> {
    label.scale.set(from);
    await throb(this.scope, label, [to, from, to], 200);
    await glide(this.scope, label, { scale: 1 }, 100);
    label.destroy({ children: true });
  }

  private alarm(window: Container): void {
    const alarm = window.addChild(new Spine(Game.cache.getSpine('alarm')!));
    alarm.play('VZ_In');
    alarm.addTrack(0, 'VZ_Bounce', true);
    this.alarms.push(alarm);
    this.sound('exclamation_sign');
  }

  private sound(key: string): void {
    this.scope.restart(key, EFFECT_VOLUME);
  }
}
