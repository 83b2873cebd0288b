import { Container, Graphics, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { clamp } from '#kit/geometry';
import { spriteOf } from '#kit/nodes';
import { fader, isWide, photoPlaces } from './config.ts';
import type { Nodes } from './draft.ts';
import { carColor, carsOf, type PhotoView, photo, photoCarScale, photoViews } from './layout.ts';

/** Animation of a cheer, and the time at which the arms are up. */
const POSE = { animation: PersAnimation.Hooray, seconds: 0.5 };

/** Height of the eyes above the seat at which the car does not cover the mouth, in units of the figure. Smaller passengers sit higher. */
const EYE_LEVEL = 350;

/**
 * Darkens the park and takes two photos: one of the first passengers, and one of those further back. Resolves at the flash of the second one.
 */
export async function takePhotos(scope: Scope, nodes: Nodes, kinds: readonly PersType[]): Promise<void> {
  const { dragContainer, photosContainer: layer } = nodes;
  const { centerX, centerY } = ScreenUtils;
  dragContainer.addChild(new Graphics().rect(-centerX - 100, -centerY, 2 * centerX + 100, 2 * centerY).fill(fader));
  const side = randomInt(0, 1);
  const [one, other] = photoPlaces[side]!;
  await layer.addChild(Object.assign(new Photo('photo1', kinds, 0), one)).develop(scope);
  const second = kinds.length > 3 ? randomOf<PhotoView>(['photo2', 'photo3', 'photo4'])! : 'photo2';
  void layer.addChildAt(Object.assign(new Photo(second, kinds, clamp(kinds.length - 4, 0, 4)), other), side).develop(scope);
}

/** A souvenir of the ride: some of the cheering passengers, each in a car of its own colour. */
class Photo extends Container {
  private readonly flash: Graphics;

  /** Shows the passengers from number `first + 1` on. */
  constructor(key: PhotoView, kinds: readonly PersType[], first: number) {
    super({ label: key, scale: isWide() ? 1.2 : 1.3 });
    const { width, height } = photo;
    const white = () => new Graphics().rect(0, 0, width, height).fill(0xffffff);
    const view = new Spine(Game.cache.getSpine(key)!, false);
    view.position.copyFrom(photo);
    view.scale.set(photo.scale);
    const mask = white();
    const picture = new Container({ children: [view], mask });
    this.flash = white();
    const sky = new Sprite({ texture: Game.cache.getTexture('sky_tile'), width, height });
    this.addChild(sky, mask, picture, this.flash, spriteOf('rim', { x: width / 2, y: height / 2 }));

    const cars = carsOf(kinds.length);
    for (let i = 0; i < photoViews[key]; i++) {
      const rider = new Pers(kinds[first + i]!, first + i, view.getSlot(`pers${i + 1}`));
      rider.label = 'rider';
      rider.scale.set(-photoCarScale(i));
      const body = rider.getAnimation();
      rider.pivot.y = Math.max(0, EYE_LEVEL - body.getBoneDataPos('EYES_PIVOT').y);
      body.play(POSE.animation);
      body.update(POSE.seconds);
      body.pause();
      view.getSlot(`wagon${i + 1}`).tint = carColor(cars[first + i]!.skin);
    }
  }

  /** Fades out the flash, which reveals the photo. */
  async develop(scope: Scope): Promise<void> {
    scope.restart('making_photo');
    await scope.wait(photo.fadeInDelay);
    await scope.move(this.flash, { alpha: 0 }, photo.fadeInDuration);
  }
}
