import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, picture, standing } from '#kit/nodes';
import { CASE, PHONE_SCALE } from './measures.ts';

/** Nodes that the game uses. */
export type Nodes = Record<'clouds' | 'sails' | 'friendContainer' | 'phonePlace' | 'phone' | 'phoneShadow', Container>;

/** The case consists of four quarters, which overlap a little so that no seam is visible. */
const phoneCase: DraftNode[] = [
  { type: DB.SPRITE, key: 'KORPUS_1_L', anchor: [1, 0], pos: [1, 0] },
  { type: DB.SPRITE, key: 'KORPUS_1_L', anchor: [1, 0], pos: [-1, 0], scale: [-1, 1] },
  { type: DB.SPRITE, key: 'KORPUS_2_L', anchor: [1, 1], pos: [1, 2] },
  { type: DB.SPRITE, key: 'KORPUS_2_L', anchor: [1, 1], pos: [-1, 2], scale: [-1, 1] },
];

/** An animal on a meadow. The phone that will stand next to it is still above the screen. */
export const draft = (): DraftRoot => ({
  name: 'rememberTheNumbers',
  children: [
    { type: DB.TILING_SPRITE, key: 'Sky_Tile', size: [ScreenUtils.toX(), 949] },
    centred('SUN', ScreenUtils.centerX - 480, 152),
    { type: DB.CONTAINER, name: 'clouds' },
    { type: DB.SPRITE, key: 'Hills', anchor: [0, 1], size: [ScreenUtils.toX(1.1), 470], pos: [-20, ScreenUtils.toY()] },
    {
      type: DB.CONTAINER,
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
      children: [
        standing('MILL', -98, 330),
        picture('SAILS', { name: 'sails', pos: [-98, 203] }),
        { type: DB.CONTAINER, name: 'friendContainer', pos: [-380, 184], scale: [-0.6, 0.6] },
        {
          type: DB.CONTAINER,
          name: 'phonePlace',
          pos: [300, 90],
          children: [
            { type: DB.SPRITE, name: 'phoneShadow', key: 'SHADOW', anchor: 0.5, pos: [0, CASE.bottom * PHONE_SCALE - 20], alpha: 0 },
            { type: DB.CONTAINER, name: 'phone', pos: [0, -ScreenUtils.toY()], scale: PHONE_SCALE, children: phoneCase },
          ],
        },
      ],
    },
  ],
});
