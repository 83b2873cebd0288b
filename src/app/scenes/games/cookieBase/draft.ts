import type { Container, Sprite } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { pictureOf } from '#engine/utils/pictureOf';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture, standing } from '#kit/nodes';
import { bothHalves } from '../cookingBase/draft.ts';
import { CLOSED_DRAWER, TABLE_EDGE } from './config.ts';
import type { CookieKind } from './kinds.ts';
import type { Variant } from './variant.ts';

/** Nodes that the games use. */
export interface Nodes {
  boxContainer: Container;
  rollingPin: Container;
  shapesContainer: Container;
  doughContainer: Container;
  flour: Container;
  flourParticlesContainer: Container;
  dough: Container;
  tray: Sprite;
  cookiesContainer: Container;
  tubesContainer: Container;
  guestContainer: Container;
  selectedShapeContainer: Container;
  selectedCookieContainer: Container;
  selectedTubeContainer: Container;
  metaRandomReward: Container;
}

/** Objects that every stage of a cookie game works with. */
export interface Bakery {
  scope: Scope;
  nodes: Nodes;
  variant: Variant;
  kinds: readonly CookieKind[];
}

/** Pictures, nodes and positions that differ between the games. The pictures are given by their keys. */
interface Furniture {
  floor: string;
  /** The left half of the rug in front of the table. */
  rug: string;
  table: string;
  drawer: string;
  pin: string;
  tray: string;
  flour?: string;
  dough: DraftNode;
  /** Position of the rack of tubes on the screen. */
  tubes: readonly number[];
  /** Decorations next to the dough. On a narrow screen, those that would be cut off are left out. */
  company: readonly Onlooker[];
}

/** A decoration: the key of its picture, its position, and its scale. `x` is relative to the centre of the screen. */
type Onlooker = readonly [key: string, x: number, y: number, scale: number];

const isWhole = ([key, x, , scale]: Onlooker): boolean => Math.abs(x) + (pictureOf(key).width * scale) / 2 <= ScreenUtils.centerX;

/** The y of the open drawer. */
const DRAWER_Y = 862;
/** The y of the rolling pin in the open drawer. */
const PIN_Y = 856;
const RUG_Y = 926;

/**
 * Returns the position of the rack, an invisible container for tubes that come in from the right. The tubes stop 300 pixels to the left of it: next
 * to the tray on a wide screen, and closer to the cookies on a narrow one.
 */
export function rackAtTheRight(y: number): number[] {
  const { centerX } = ScreenUtils;
  return [Math.max(centerX + 770, Math.min(centerX + 920, ScreenUtils.toX())), y];
}

/** A table seen from above, with the floor in front of it and a drawer under it. */
export function cookieDraft({ boxDy }: Variant, own: Furniture): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const middle = [centerX, ScreenUtils.toY(0.35)];
  const out = TABLE_EDGE + boxDy;
  const floorY = TABLE_EDGE - 40;
  return {
    name: 'cookiesScreen',
    children: [
      { type: DB.TILING_SPRITE, key: own.floor, pos: [0, floorY], size: [width, height - floorY] },
      layer('rug', { pos: [centerX, RUG_Y], children: bothHalves(own.rug) }),
      layer('boxContainer', {
        pos: [centerX, CLOSED_DRAWER],
        children: [
          picture(own.drawer, { pos: [0, DRAWER_Y - out] }),
          layer('rollingPin', { pos: [0, PIN_Y - out], scale: 0.8, children: [picture(own.pin)] }),
          layer('shapesContainer'),
        ],
      }),
      { type: DB.TILING_SPRITE, key: own.table, size: [width, TABLE_EDGE] },
      ...own.company.filter(isWhole).map(([key, x, y, scale]) => standing(key, centerX + x, y, scale)),
      layer('doughContainer', {
        pos: middle,
        children: [
          layer('flour', { children: [...(own.flour ? [picture(own.flour)] : []), layer('flourParticlesContainer')] }),
          own.dough,
          picture(own.tray, { name: 'tray', visible: false }),
          layer('cookiesContainer'),
        ],
      }),
      layer('tubesContainer', { pos: own.tubes }),
      layer('guestContainer', { pos: [centerX, centerY] }),
      ...['Shape', 'Cookie', 'Tube'].map((thing) => layer(`selected${thing}Container`, { pos: middle })),
      layer('metaRandomReward'),
    ],
  };
}
