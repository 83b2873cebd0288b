import type { Container, TilingSprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BOX, POOL_TOP } from './measures';

/** The nodes with which the game works. */
export interface Nodes {
  friendHolder: Container;
  belt: TilingSprite;
  conveyor: Spine;
  conveyor_2: Spine;
  hand_manipulator: Spine;
  boards: Container;
  persWaterHolder: Container;
  waterContainer: Container;
  front: Container;
}

const zoom = () => (Game.config.viewport.ultraWide ? 1.1 : 1);

/** How far one sees to either side of the middle. */
export const halfWidth = (): number => ScreenUtils.centerX / zoom();

const hanging = (key: string, x: number, y: number): DraftNode => ({ type: DB.SPRITE, key, anchor: [0.5, 0], pos: [x, y] });

/** A hall with a conveyor belt, behind which a friend stands at a lever; before it runs a channel of water. */
export const draft = (): DraftRoot => {
  const half = halfWidth();
  const band = (key: string, y: number, height: number) =>
    ({ type: DB.TILING_SPRITE, key, pos: [-half, y], size: [2 * half, height] }) as const;
  const box = [BOX.x, BOX.y];
  const hall: DraftNode[] = [
    band('WallTile', 0, POOL_TOP + 4),
    hanging('Window', 560, 170),
    hanging('Pipe_1', -900, 0),
    hanging('Pipe_1', 940, 0),
    { type: DB.CONTAINER, name: 'friendHolder', pos: [190, 385], scale: [-0.5, 0.5] },
    { type: DB.SPINE, name: 'conveyor_2', key: 'conveyor_2', pos: box },
    { ...band('BeltTile', BOX.y - 4, 60), name: 'belt' },
    { type: DB.SPINE, name: 'conveyor', key: 'conveyor', pos: box },
    { type: DB.SPINE, name: 'hand_manipulator', key: 'hand_manipulator', pos: box },
    { type: DB.CONTAINER, name: 'boards' },
    band('water_tile', POOL_TOP, 1080 - POOL_TOP),
    { type: DB.CONTAINER, name: 'persWaterHolder' },
    { type: DB.CONTAINER, name: 'waterContainer', pos: [-half, 0] },
    { type: DB.CONTAINER, name: 'front' },
  ];
  return {
    name: 'moreAndLess',
    children: [{ type: DB.CONTAINER, scale: zoom(), pos: [ScreenUtils.centerX, ScreenUtils.toY(1 - zoom())], children: hall }],
  };
};
