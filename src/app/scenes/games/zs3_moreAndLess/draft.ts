import type { Container, TilingSprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, layer, looping } from '#kit/nodes';
import { BOX, DISPLAY, FRIEND, GATE, ORDER, PANEL, POOL_TOP, TAP } from './measures.ts';

/** The nodes with which the game works. */
export interface Nodes {
  friendHolder: Container;
  belt: TilingSprite;
  /** Pairs of wheels that turn with the belt. */
  gears: Container;
  conveyor: Spine;
  conveyor_2: Spine;
  hand_manipulator: Spine;
  boards: Container;
  order: Container;
  persWaterHolder: Container;
  waterContainer: Container;
  front: Container;
}

/** A hall where fruit is washed and packed: a friend stands at a lever behind a conveyor belt, and before that runs a bath. */
export const draft = (): DraftRoot => {
  const half = ScreenUtils.centerX;
  const band = (key: string, y: number, height: number) =>
    ({ type: DB.TILING_SPRITE, key, pos: [-half, y], size: [2 * half, height] }) as const;
  const box = [BOX.x, BOX.y];
  const casing = [-1085, -840, 840, 1085];
  const pair = (x: number, y: number, turn = 0): DraftNode => ({
    type: DB.CONTAINER,
    pos: [x, y],
    angle: turn,
    scale: 0.42,
    children: [centred('Gear_8', -100, 0), centred('Gear_6', 102, 14, 1, 8)],
  });
  const hall: DraftNode[] = [
    band('WallTile', 0, POOL_TOP + 4),
    centred('Window', FRIEND.x, 280),
    looping('washer', 'wash', BOX.x, BOX.y),
    centred('Display', (PANEL.left + PANEL.right) / 2, DISPLAY.y),
    ...casing.map((x) => centred('Works', x, DISPLAY.y)),
    layer('gears', { children: [pair(BOX.x - 232, BOX.y - 196, 90), ...casing.map((x) => pair(x, DISPLAY.y))] }),
    { type: DB.CONTAINER, name: 'friendHolder', pos: [FRIEND.x, FRIEND.y], scale: [-FRIEND.scale, FRIEND.scale] },
    { type: DB.SPINE, name: 'conveyor_2', key: 'conveyor_2', pos: box },
    { ...band('BeltTile', BOX.y - 4, 60), name: 'belt' },
    { type: DB.SPINE, name: 'conveyor', key: 'conveyor', pos: box },
    { type: DB.SPINE, name: 'hand_manipulator', key: 'hand_manipulator', pos: box },
    centred('Gate_In', GATE + 240, BOX.y - 230),
    centred('Gate_Out', -GATE - 240, BOX.y - 230, [-1, 1]),
    layer('order', { pos: [ORDER.x, ORDER.y - 21 * ORDER.scale], scale: ORDER.scale }),
    { type: DB.CONTAINER, name: 'boards' },
    band('water_tile', POOL_TOP, 1080 - POOL_TOP),
    looping('bath_tap', 'pour', TAP.x, TAP.y),
    { type: DB.CONTAINER, name: 'persWaterHolder' },
    { type: DB.CONTAINER, name: 'waterContainer', pos: [-half, 0] },
    { type: DB.CONTAINER, name: 'front' },
  ];
  return {
    name: 'moreAndLess',
    children: [{ type: DB.CONTAINER, pos: [half, 0], children: hall }],
  };
};
