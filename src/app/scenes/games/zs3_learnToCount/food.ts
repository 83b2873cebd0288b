import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { fitted, type Room, showAlive } from '#kit/cast/figures';

/** Creates a picture of a food. It is scaled to fit into the box, and centred on the parent's origin. */
export function pictureOf(kind: PersType, box: Room, parent: Container): Pers {
  const picture = fitted(kind, box, { parent, isWatchful: false });
  picture.y = picture.height / 2;
  showAlive(picture, false);
  return picture;
}
