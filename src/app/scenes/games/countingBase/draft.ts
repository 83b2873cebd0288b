/** Nodes that every counting game has. */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { RichText } from '#engine/ui/richText';
import { digitStyle, RED } from '#kit/counting/digits';
import { COUNT_FONT } from '#kit/files';
import { SHELVES } from './config.ts';

/** Each plate also has the nodes `box<i>Container`, `boxLoad<i>` and `coverAnim<i>Input`, which are looked up by name. */
export interface CountingNodes {
  door: Spine;
  number: Container;
  pieceText: RichText;
}

/** Returns the plates, one above the other. `scale` is the scale of their picture. */
export const plates = (x: number, scale: number | number[] = 1): DraftNode => ({
  type: DB.CONTAINER,
  name: 'boxContainer',
  children: SHELVES.map((y, i) => ({
    type: DB.CONTAINER,
    name: `box${i}Container`,
    pos: [x, y - 20],
    children: [
      { type: DB.SPRITE, name: `boxSprite${i}`, key: 'plate', anchor: 0.5, scale },
      { type: DB.CONTAINER, name: `boxLoad${i}` },
      {
        type: DB.RECT,
        name: `coverAnim${i}Input`,
        rect: { x: -275, y: -150, w: 550, h: 200 },
        beginFill: { color: 0xff0000, alpha: 0.001 },
      },
    ],
  })),
});

export const bigNumber = (onTap: () => void): DraftNode => ({
  type: DB.CONTAINER,
  name: 'number',
  visible: false,
  children: [
    {
      type: DB.RICH_TEXT,
      name: 'pieceText',
      // The centre of a digit is a little below the centre of its line.
      anchor: [0.5, 0.52],
      text: '',
      style: digitStyle(400, RED, COUNT_FONT.key),
      interactive: true,
      events: { click: onTap },
    },
  ],
});
