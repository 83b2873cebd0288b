import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { bigNumber, type CountingNodes, plates } from '../countingBase/draft.ts';
import { ALIEN } from './config.ts';

export interface Nodes extends CountingNodes {
  alienContainer: Container;
}

/** Distance from the centre of the plates to the centre of the cupboard's side wall. */
const SIDE = 320;
/** Half the width of the cupboard with its side walls, and of the porthole. */
const [CUPBOARD, PORTHOLE] = [345, 388];
/** Width that the poster needs between the cupboard and the porthole. It is smaller if there is less room. */
const POSTER_ROOM = 260;
const SMALLEST_POSTER = 0.7;

const wall = (width: number): DraftNode => ({ type: DB.TILING_SPRITE, key: 'bg', size: [width, ScreenUtils.toY()] });

/** A spaceship's pantry. The cupboard with the plates is on the left. On the right, a baby sits in front of a porthole. */
export function draft(onNumber: () => void): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const x = centerX > 950 ? centerX - 535 : centerX / 2 - 60;
  const porthole = ScreenUtils.toX() + ALIEN.seat + 20;
  const [left, right] = [x + CUPBOARD, porthole - PORTHOLE];
  const poster = Math.min(1, (right - left) / POSTER_ROOM);
  return {
    name: 'gameContainer',
    children: [
      wall(ScreenUtils.toX()),
      { type: DB.SPRITE, key: 'porthole', anchor: 0.5, pos: [porthole, 500] },
      { type: DB.SPRITE, key: 'poster', anchor: 0.5, pos: [(left + right) / 2, 330], scale: poster, visible: poster > SMALLEST_POSTER },
      { type: DB.SPRITE, key: 'cupboard', anchor: 0.5, pos: [x, centerY] },
      plates(x, 1.25),
      // This wall hides the empty plates that slide away to the left of the cupboard. A narrow screen has no room for it.
      ...(x > SIDE ? [wall(x - SIDE)] : []),
      { type: DB.SPINE, name: 'door', key: 'door', pos: [x, centerY] },
      { type: DB.CONTAINER, name: 'alienContainer' },
      bigNumber(onNumber),
    ],
  };
}
