import type { SoundTags } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import type { Pers } from './pers.ts';
import { PersHelper } from './persHelper.ts';

/** A group of characters that play idle animations in turn and cheer together. A character that is being dragged only joins the cheering. */
export class Crowd<Member extends Pers = Pers> {
  readonly perses: Member[];
  private idle?: Ticker;

  constructor(perses: readonly Member[] = []) {
    this.perses = [...perses];
  }

  private get free(): Member[] {
    return this.perses.filter(({ dragInProgress }) => !dragInProgress);
  }
  /** The character that is being dragged. */
  get dragInProgress(): Member | undefined {
    return this.perses.find(({ dragInProgress }) => dragInProgress);
  }
  getRandom(): Member | undefined {
    return randomOf(this.free);
  }

  add(pers: Member): void {
    if (!this.perses.includes(pers)) this.perses.push(pers);
  }
  addMany(perses: readonly Member[]): void {
    for (const pers of perses) this.add(pers);
  }
  remove(pers: Member): void {
    const place = this.perses.indexOf(pers);
    if (place >= 0) this.perses.splice(place, 1);
  }
  removeMany(perses: readonly Member[]): void {
    for (const pers of perses) this.remove(pers);
  }
  removeAll(): void {
    this.perses.length = 0;
  }

  /**
   * Waits for `delay` milliseconds. Then chooses a random character every `interval` milliseconds. This character plays an idle animation, unless it
   * is already playing an animation.
   */
  startIdleAnimation(interval = 2000, delay = 0, animations?: readonly string[]): void {
    this.stopIdleAnimation();
    const act = () => {
      const pers = this.getRandom();
      if (!pers || pers.getAnimation().getAnimationName(0)) return;
      const animation = randomOf(animations ?? pers.getType().idleAnimations);
      if (animation) pers.playAnimation(animation);
    };
    const { scope } = Game.sceneManager.active!;
    this.idle = scope.after(delay, () => {
      this.idle = scope.every(interval, act);
    });
  }
  stopIdleAnimation(): void {
    Ticker.destroy(this.idle);
  }

  animateAll(animations: readonly string[]): void {
    for (const pers of this.free) pers.playAnimation(randomOf(animations)!);
  }
  stopAnimations(): void {
    for (const pers of this.free) pers.getAnimation().stop();
  }
  playHappyCrowd(animation: string, tags: SoundTags): void {
    for (const pers of this.perses) pers.playAnimation(animation, false, undefined, false);
    PersHelper.playHappyCrowdSounds(tags);
  }

  changeDrag(enable: boolean, except?: Member): void {
    for (const pers of this.perses) {
      if (pers === except) continue;
      if (enable) pers.enableDrag();
      else pers.disableDrag();
    }
  }

  destroy(): void {
    this.stopIdleAnimation();
    for (const pers of this.perses) pers.destroy();
    this.removeAll();
  }
}
