import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Baby, BabyAnimation } from '#kit/cast/mascot';
import { type Deed, Guest, type GuestOptions, type GuestPlace } from './guest.ts';

const ACTING: Record<Deed, readonly string[]> = {
  greet: [BabyAnimation.Happy],
  idle: Baby.PASTIMES,
  lick: [BabyAnimation.Lick],
  eat: [BabyAnimation.Bite],
  refuse: [BabyAnimation.Unhappy],
};

/** The mascot's baby at the table. */
class BabyGuest extends Guest<Baby> {
  get mouth(): Point {
    return this.figure.mouth;
  }

  wear(picture: Container): void {
    this.figure.wear(picture);
  }

  protected perform(deed: Deed): Promise<void> {
    this.figure.stop();
    return this.figure.act(randomOf(ACTING[deed])!);
  }
}

/** Creates a baby that waits at this position, below the edge of the table. */
export function inviteBaby(
  scope: Scope,
  parent: Container,
  { index, x, y, scale }: GuestPlace & { y: number },
  options: GuestOptions,
): BabyGuest {
  const baby = Object.assign(parent.addChild(new Baby(scope)), { label: `guest_${index}`, scale, x, y });
  return new BabyGuest(scope, baby, options);
}
