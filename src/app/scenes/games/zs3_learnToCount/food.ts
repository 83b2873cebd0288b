import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Utils } from '#engine/utils/utils';

type Box = { w: number; h: number };

/** A character that fits the box and stands on its parent's origin. */
export function food(kind: PersType, { w, h }: Box, parent: Container, lookAtCursor = true): Pers {
  const pers = new Pers(kind, 0, parent, { autoUpdate: false, lookAtCursor });
  Utils.resize(pers, w, h);
  return pers;
}

/** The same without a face, and around its parent's origin. */
export function pictureOf(kind: PersType, box: Box, parent: Container): Pers {
  const picture = food(kind, box, parent, false);
  picture.y = picture.height / 2;
  picture.changeFaceVisibility(false);
  return picture;
}
