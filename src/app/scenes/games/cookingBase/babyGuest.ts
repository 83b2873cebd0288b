import { type Container, Graphics, type Sprite } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Baby, BabyAnimation } from '#kit/cast/mascot';
import { type Deed, Guest, type GuestOptions, type GuestPlace } from './guest.ts';
import { enlarged } from './smoothed.ts';

const ACTING: Record<Deed, readonly string[]> = {
  greet: [BabyAnimation.Happy],
  idle: Baby.PASTIMES,
  lick: [BabyAnimation.Lick],
  eat: [BabyAnimation.Bite],
  refuse: [BabyAnimation.Unhappy],
};

const INK = 0x33404a;
/** Colours of the babies' party hats. Hats, glasses and a flower tell the babies apart. */
const HATS = [0xff6f9c, 0xffc83a, 0x4fb2f7];

/** Returns a paper hat with two stripes and a bobble, at twice its size. Its lower edge is at the origin, and y points up. */
function partyHat(color: number): Sprite {
  const rim = { width: 8, color: INK, join: 'round' } as const;
  const hat = new Graphics().moveTo(-66, -4).quadraticCurveTo(0, -30, 66, -4).lineTo(0, 150).closePath().fill(color).stroke(rim);
  for (const [y, half] of [
    [28, 44],
    [76, 24],
  ] as const)
    hat
      .moveTo(-half, y)
      .quadraticCurveTo(0, y - 16, half, y)
      .stroke({ width: 13, color: 0xffffff });
  return enlarged(hat.circle(0, 150, 22).fill(0xffffff).stroke(rim));
}

/** Round glasses, at twice their size. The origin is between the eyes. */
function glasses(): Sprite {
  const frame = new Graphics();
  for (const [width, color] of [
    [22, INK],
    [11, 0xf0505a],
  ] as const) {
    for (const x of [-74, 74]) frame.circle(x, 0, 66).stroke({ width, color });
    frame.moveTo(-10, -6).lineTo(10, -6).stroke({ width, color, cap: 'round' });
  }
  return enlarged(frame);
}

/** A large flower, at twice its size. */
function flower(): Sprite {
  const bloom = new Graphics();
  const petals = Array.from({ length: 6 }, (_, i) => [36 * Math.cos((i * Math.PI) / 3), 36 * Math.sin((i * Math.PI) / 3)] as const);
  for (const [x, y] of petals) bloom.circle(x, y, 25).fill(0xff8fc0).stroke({ width: 8, color: INK });
  for (const [x, y] of petals) bloom.circle(x, y, 22).fill(0xff8fc0);
  return enlarged(bloom.circle(0, 0, 20).fill(0xffd83d).stroke({ width: 7, color: INK }));
}

/** What a baby wears on its face, and where, relative to its right eye. y points up. Unlike the mouth, the eye never changes its size. */
const WORN = [undefined, { draw: glasses, x: -72, y: 1 }, { draw: flower, x: 56, y: 85 }];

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
  baby.getSlot('sprout').addChild(partyHat(HATS[index % HATS.length]!)).scale = 0.85 / 2;
  const worn = WORN[index % WORN.length];
  if (worn) Object.assign(baby.getSlot('eye_R').addChild(worn.draw()), { x: worn.x, y: worn.y, scale: 0.5 });
  return new BabyGuest(scope, baby, options);
}
