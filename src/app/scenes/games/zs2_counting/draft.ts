import type { Container, FederatedPointerEvent } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { RichText } from '#engine/ui/richText';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BOXES } from './config';

/** The nodes with which the game works, besides `box<i>Container` and `boxLoad<i>` for every plate. */
export interface Nodes {
  door: Spine;
  friendClickZone: Container;
  friendContainer: Container;
  number: Container;
  pieceText: RichText;
}

const SHELVES = [350, 640, 930];

interface Touches {
  /** A finger is put on a plate. */
  onPlate(i: number, press: FederatedPointerEvent): void;
  onAnimal(): void;
  onNumber(): void;
}

const wall = (width: number): DraftNode => ({ type: DB.TILING_SPRITE, key: 'bg', size: [width, ScreenUtils.toY()] });

const plate = (i: number, onPlate: Touches['onPlate']): DraftNode => ({
  type: DB.CONTAINER,
  name: `box${i}Container`,
  pos: [465, SHELVES[i]! - 20],
  children: [
    { type: DB.SPRITE, name: `boxSprite${i}`, key: 'plate', anchor: 0.5 },
    { type: DB.CONTAINER, name: `boxLoad${i}` },
    {
      type: DB.RECT,
      name: `coverAnim${i}Input`,
      rect: { x: -275, y: -150, w: 550, h: 200 },
      beginFill: { color: 0xff0000, alpha: 0.001 },
      interactive: true,
      events: { pointerdown: (press) => onPlate(i, press) },
    },
  ],
});

/** A kitchen. On the left stands a fridge with a plate on each shelf, behind its door; there is room for an animal on the right. */
export const draft = ({ onPlate, onAnimal, onNumber }: Touches): DraftRoot => ({
  name: 'gameContainer',
  children: [
    wall(ScreenUtils.toX()),
    { type: DB.TILING_SPRITE, key: 'fridge_tile', pos: [80, 0], size: [870, ScreenUtils.toY()] },
    { type: DB.TILING_SPRITE, key: 'wall_tile', pos: [900, 0], size: [80, ScreenUtils.toY()] },
    ...SHELVES.map((y): DraftNode => ({ type: DB.SPRITE, key: 'shelf', pos: [-200, y] })),
    { type: DB.CONTAINER, name: 'boxContainer', children: Array.from({ length: BOXES }, (_, i) => plate(i, onPlate)) },
    // Empty plates leave behind it.
    wall(80),
    { type: DB.SPINE, name: 'door', key: 'door', pos: [480, 1100], scale: 0.8 },
    {
      type: DB.RECT,
      name: 'friendClickZone',
      pos: [ScreenUtils.toX() - 250, 750],
      rect: { x: -400, y: -400, w: 700, h: 1000 },
      beginFill: { color: 0x000000, alpha: 0.0001 },
      visible: false,
      interactive: true,
      events: { click: onAnimal },
    },
    { type: DB.CONTAINER, name: 'friendContainer' },
    {
      type: DB.CONTAINER,
      name: 'number',
      visible: false,
      children: [
        {
          type: DB.RICH_TEXT,
          name: 'pieceText',
          // The middle of a digit lies a little below the middle of its line.
          anchor: [0.5, 0.52],
          text: '',
          style: { align: 'center', fontFamily: 'f1999', fill: 0xff0000, fontSize: 400, stroke: { color: 'white', width: 8 } },
          interactive: true,
          events: { click: onNumber },
        },
      ],
    },
  ],
});
