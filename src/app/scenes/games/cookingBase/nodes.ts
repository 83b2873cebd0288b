/** Short ways to write the nodes of a table seen from above. */
import { Sprite } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { DraftNodes } from '#engine/draftBuilder/draftNode';
import { Game } from '#engine/game';

/** A picture around its position. */
export const picture = (key: string, keys: Omit<DraftNodes[DB.SPRITE], 'key'> = {}): DraftNode => ({
  type: DB.SPRITE,
  key,
  anchor: 0.5,
  ...keys,
});

export const layer = (name: string, keys: DraftNodes[DB.CONTAINER] = {}): DraftNode => ({ type: DB.CONTAINER, name, ...keys });

/** Three hidden tubes under one another, named "tube_0" to "tube_2", with their nozzles at their origins. */
export const tubeRack = (pos: readonly number[], tube: (i: number) => DraftNode[]): DraftNode =>
  layer('tubesContainer', {
    pos,
    children: [-250, 0, 250].map((y, i) => layer(`tube_${i}`, { pos: [0, y], visible: false, children: tube(i) })),
  });

/** The same as `picture`, for what is made during play. */
export const spriteOf = (key: string): Sprite => new Sprite({ texture: Game.cache.getTexture(key)!, anchor: 0.5 });
