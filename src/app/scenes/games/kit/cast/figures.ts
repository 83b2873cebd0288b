import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Utils } from '#engine/utils/utils';

/** What a character has to fit into. */
export interface Room {
  w: number;
  h: number;
}

interface Standing {
  parent?: Container;
  index?: number;
  /** Its eyes follow fingers, unless this is off. */
  isWatchful?: boolean;
}

/** A character as large as fits into the room, which stands on its position. */
export function fitted(kind: PersType, { w, h }: Room, { parent, index = 0, isWatchful = true }: Standing = {}): Pers {
  const pers = new Pers(kind, index, parent, { autoUpdate: false, lookAtCursor: isWatchful });
  Utils.resize(pers, w, h);
  return pers;
}

/** The picture on a sign that tells who is wanted: it fits into a square around its position. */
export function emblem(kind: PersType, size: number, { isAlive = true } = {}): Pers {
  const picture = new Pers(kind, 0, undefined, { autoUpdate: false });
  if (!isAlive) showAlive(picture, false);
  const { x, y, width, height } = picture.getLocalBounds();
  Utils.resize(picture, size, size);
  picture.pivot.set(x + width / 2, y + height / 2);
  return picture;
}

/** Shows or hides those of the slots that the character has. */
export function showParts(pers: Pers, slots: readonly string[], isShown: boolean): void {
  const skeleton = pers.getAnimation();
  for (const slot of slots) if (skeleton.hasSlot(slot)) skeleton.getSlot(slot).renderable = isShown;
}

/** The slots of a character's arms and feet. */
const LIMB_SLOTS = ['HAIR1_DOP', 'HAIR2_DOP', 'HAIR3_DOP', 'HAIR4_DOP'];

/** A character without its face and its limbs is plain food, which can be shown on a sign, cut or eaten. */
export function showAlive(pers: Pers, isAlive: boolean): void {
  pers.changeFaceVisibility(isAlive);
  showParts(pers, LIMB_SLOTS, isAlive);
}
