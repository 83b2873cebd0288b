import type { Sprite } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';

const { toX, toY } = ScreenUtils;

/** The nodes with which the game works. */
export interface Nodes {
  red: Sprite;
  yellow: Sprite;
  blue: Sprite;
}

const balloon = (name: string, x: number, y: number): DraftNode => ({
  type: DB.SPRITE,
  name,
  key: name,
  anchor: 0.5,
  pos: [toX(x), toY(y)],
  interactive: true,
});

/** Three balloons in a row over a meadow. */
export const draft = (): DraftRoot => ({
  children: [
    { type: DB.SPRITE, key: 'meadow', anchor: 0.5, pos: [toX(0.5), toY(0.5)], scale: Math.max(1, toX() / 2160) },
    balloon('red', 0.25, 0.5),
    balloon('yellow', 0.5, 0.42),
    balloon('blue', 0.75, 0.5),
  ],
});
