import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Utils } from '#engine/utils/utils';

/** Maximum size of a character. */
export interface Room {
  w: number;
  h: number;
}

interface Standing {
  parent?: Container;
  index?: number;
  /** Whether its eyes follow fingers. The default is true. */
  isWatchful?: boolean;
}

/** Creates a character that is as large as fits into the room. Its feet are at its position. */
export function fitted(kind: PersType, { w, h }: Room, { parent, index = 0, isWatchful = true }: Standing = {}): Pers {
  const pers = new Pers(kind, index, parent, { autoUpdate: false, lookAtCursor: isWatchful });
  Utils.resize(pers, w, h);
  return pers;
}

/** Creates the picture of a character for a sign. It fits into a square of this size, centred on its position. */
export function emblem(kind: PersType, size: number, { isAlive = true } = {}): Pers {
  const picture = new Pers(kind, 0, undefined, { autoUpdate: false });
  if (!isAlive) showAlive(picture, false);
  const { x, y, width, height } = picture.getLocalBounds();
  Utils.resize(picture, size, size);
  picture.pivot.set(x + width / 2, y + height / 2);
  return picture;
}

/** Shows or hides these slots of a character. Slots that it does not have are ignored. */
export function showParts(pers: Pers, slots: readonly string[], isShown: boolean): void {
  const skeleton = pers.getAnimation();
  for (const slot of slots) if (skeleton.hasSlot(slot)) skeleton.getSlot(slot).renderable = isShown;
}

/** Slots of a character's arms and feet, despite their names. */
const LIMB_SLOTS = ['HAIR1_DOP', 'HAIR2_DOP', 'HAIR3_DOP', 'HAIR4_DOP'];

/** Shows or hides the face and limbs of a character. Without them, it is plain food, which can be shown on a sign, cut or eaten. */
export function showAlive(pers: Pers, isAlive: boolean): void {
  pers.changeFaceVisibility(isAlive);
  showParts(pers, LIMB_SLOTS, isAlive);
}
