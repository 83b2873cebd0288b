/** Functions that create common nodes of a draft, which describes the contents of a scene. */

import { type Container, Sprite, type SpriteOptions } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { DraftNodes } from '#engine/draftBuilder/draftNode';
import { pictureOf } from '#engine/utils/pictureOf';
import { ScreenUtils } from '#engine/utils/screenUtils';

export const layer = (name: string, keys: DraftNodes[DB.CONTAINER] = {}): DraftNode => ({ type: DB.CONTAINER, name, ...keys });

/** Value for the `events` of a layer. It keeps touches from reaching the layer's children. */
export const untouched = { create: (node: Container) => (node.interactiveChildren = false) };

/** A picture that is centred on its position. */
export const picture = (key: string, keys: Omit<DraftNodes[DB.SPRITE], 'key'> = {}): DraftNode => ({
  type: DB.SPRITE,
  key,
  anchor: 0.5,
  ...keys,
});

/** A piece of scenery with its centre at (x, y). */
export const centred = (key: string, x: number, y: number, scale: number | number[] = 1, angle = 0): DraftNode =>
  picture(key, { pos: [x, y], scale, angle });

/** A picture with the middle of its lower edge at (x, y). */
export const standing = (key: string, x: number, y: number, scale: number | number[] = 1): DraftNode =>
  picture(key, { anchor: [0.5, 1], pos: [x, y], scale });

/** A picture that is repeated over the whole width of the screen. */
export const band = (key: string, top: number, height: number): DraftNode => ({
  type: DB.TILING_SPRITE,
  key,
  size: [ScreenUtils.toX(), height],
  pos: [0, top],
});

let loops = 0;

/**
 * A skeleton that plays one animation in a loop. The animation starts on the `create` event, which only named nodes receive. Therefore each skeleton
 * gets a name of its own.
 */
export const looping = (key: string, animation: string, x: number, y: number): DraftNode => ({
  type: DB.SPINE,
  name: `${key} ${++loops}`,
  key,
  pos: [x, y],
  events: { create: (figure) => figure.play(animation, true) },
});

/** Returns a sprite that is centred on its position. Use it for things that are created during play, and `picture` for those in a draft. */
export const spriteOf = (key: string, options: Partial<SpriteOptions> = {}): Sprite =>
  new Sprite({ texture: pictureOf(key), anchor: 0.5, ...options });
