import { Container, type DestroyOptions } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { fitted } from '../cast/figures.ts';
import { act } from '../motion/act.ts';

export interface GroupLook {
  /** Returns the positions of `count` characters. */
  places(count: number): Point[];
  /** Space for each character, so that none hides another. */
  room: readonly [w: number, h: number];
  idle: { interval: number; randInterval: number; randDelay: number };
}

/** Characters of one kind that stand together to be counted, from the upper left to the lower right. */
export class CountedGroup extends Container {
  readonly perses: readonly Pers[];
  readonly places: readonly Point[];
  /** Scale of each character while it is in its place. */
  readonly size: number;
  private readonly crowd: Crowd;
  private isLively = false;

  constructor(
    kind: PersType,
    readonly count: number,
    private readonly look: GroupLook,
  ) {
    super({ interactiveChildren: false });
    this.places = look.places(count);
    this.perses = this.places.map((place, i) => {
      const pers = fitted(kind, { w: look.room[0], h: look.room[1] }, { parent: this, index: i, isWatchful: false });
      pers.position.copyFrom(place);
      return pers;
    });
    this.size = this.perses[0]!.scale.x;
    this.crowd = new Crowd(this.perses);
  }

  /** Turns the idle animations on or off. While they are on, one of the characters does something now and then. */
  setLively(isLively: boolean): void {
    if (isLively === this.isLively) return;
    this.isLively = isLively;
    const { interval, randInterval, randDelay } = this.look.idle;
    if (isLively) this.crowd.startIdleAnimation(interval + randInterval * Math.random(), randDelay * Math.random());
    else this.crowd.stopIdleAnimation();
  }

  /** Lets all characters play the animation, but only one of them makes the sound. */
  async playCrowdAnimation(scope: Scope, animation: string): Promise<void> {
    await Promise.all(this.perses.map((pers, i) => act(scope, pers, animation, { silent: i > 0 })));
  }

  /** Destroys the group with all its characters, including those that are in another parent at the moment. */
  override destroy(options?: DestroyOptions): void {
    this.crowd.destroy();
    super.destroy(options);
  }
}
