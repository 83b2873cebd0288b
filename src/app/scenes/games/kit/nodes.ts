/** Short ways to write the nodes of a draft. */

import { type Container, Sprite, type SpriteOptions } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { DraftNodes } from '#engine/draftBuilder/draftNode';
import { pictureOf } from '#engine/utils/pictureOf';
import { ScreenUtils } from '#engine/utils/screenUtils';

export const layer = (name: string, keys: DraftNodes[DB.CONTAINER] = {}): DraftNode => ({ type: DB.CONTAINER, name, ...keys });

/** The `events` of a layer in which nothing takes touches. */
export const untouched = { create: (node: Container) => (node.interactiveChildren = false) };

/** A picture around its position. */
export const picture = (key: string, keys: Omit<DraftNodes[DB.SPRITE], 'key'> = {}): DraftNode => ({
  type: DB.SPRITE,
  key,
  anchor: 0.5,
  ...keys,
});

/** The same for a piece of scenery, with its middle at (x, y). */
export const centred = (key: string, x: number, y: number, scale: number | number[] = 1, angle = 0): DraftNode =>
  picture(key, { pos: [x, y], scale, angle });

/** A picture that stands on (x, y) with the middle of its lower edge. */
export const standing = (key: string, x: number, y: number, scale: number | number[] = 1): DraftNode =>
  picture(key, { anchor: [0.5, 1], pos: [x, y], scale });

/** A picture that repeats from the screen's left edge to its right one. */
export const band = (key: string, top: number, height: number): DraftNode => ({
  type: DB.TILING_SPRITE,
  key,
  size: [ScreenUtils.toX(), height],
  pos: [0, top],
});

let loops = 0;

/** A skeleton that plays one animation for ever. It has a name of its own, as only named nodes are told that they were created. */
export const looping = (key: string, animation: string, x: number, y: number): DraftNode => ({
  type: DB.SPINE,
  name: `${key} ${++loops}`,
  key,
  pos: [x, y],
  events: { create: (figure) => figure.play(animation, true) },
});

/** The same as `picture`, for what is made during play. */
export const spriteOf = (key: string, options: Partial<SpriteOptions> = {}): Sprite =>
  new Sprite({ texture: pictureOf(key), anchor: 0.5, ...options });
