import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { tapZone } from '#kit/touch/tapZone';
import { type Figure, figures, type PropName, props, spawnPointParam, stores, WIDE_SHIFT } from './config.ts';

/** Nodes that the game uses. */
export type Nodes = Record<Figure, Spine> &
  Record<`${PropName}TapZone` | `persSpawn${number}` | 'numbersOverlay' | 'persContainerOverlay', Container>;

const store = (key: keyof typeof stores, shift = 0): DraftNode => {
  const { pos, scale }: { pos: readonly [number, number]; scale?: number } = stores[key];
  return centred(key, pos[0] + shift, pos[1], scale);
};
const figure = (name: Figure, shift = 0): DraftNode => {
  const { key, pos, scale } = figures[name];
  return { type: DB.SPINE, name, key, scale, pos: [pos[0] + shift, pos[1]] };
};
const spot = (i: number): DraftNode => ({ type: DB.CONTAINER, name: `persSpawn${i}`, pos: spawnPointParam[i]!.pos });

/**
 * Returns the scene: a pantry with two shelves. Each hiding spot is directly behind the thing that covers it. Only the spot behind the cheese is
 * also behind the shelf, which covers the feet. The trolley is in front of the pantry.
 */
export function draft(): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const { ultraWide } = Game.config.viewport;
  const long = [ultraWide ? 1.1 : 1, 1];
  // On a narrow screen, the milk can is moved to the right, so that it is completely visible.
  const shifts: Partial<Record<PropName, number>> = { Cat: ultraWide ? WIDE_SHIFT : 0, Bidon: Math.max(0, 900 - centerX) };
  const zones = Object.entries(props).map(([name, { area }]) => {
    const [x, y, w, h] = area;
    return tapZone(name, [x + (shifts[name as PropName] ?? 0), y, w, h]);
  });
  return {
    name: 'MainGameContainer',
    pos: [centerX, centerY],
    children: [
      ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((k) => centred('DOSKA_FON_CTRL', 390 * k, 0)),
      centred('Light', 60, -130),
      centred('Lamp', 74, -440),
      centred('Floor', 0, 378, long),
      centred('Shelf', 0, 90, long),
      ...zones,
      ...[spot(6), centred('Shelf', 0, -250, long)],
      store('Jar_3'),
      ...[spot(0), store('Jar_4'), spot(2), store('Jar_1'), spot(3), store('Boxes_3')],
      ...[store('Cheese'), figure('mouseCheeze')],
      ...[store('Jar_2'), store('Boxes_2'), figure('tomatosSpine')],
      ...[store('Ladder'), figure('bidonSpine', shifts.Bidon)],
      ...[spot(1), figure('bochkaSpine')],
      ...[store('sausage_back', shifts.Cat), figure('catSpine', shifts.Cat), figure('sausageSpine', shifts.Cat)],
      ...[store('Barrel_Little'), figure('kranSpine')],
      ...[store('Basket_Back'), spot(8), spot(5)],
      ...[centred('egg', 252, 132, 0.6, 14), centred('egg', 172, 124, 0.6), centred('egg', 2, 132, 0.6, -12)],
      ...[centred('egg', 84, 128, 0.6, 4), store('Basket_Front')],
      ...[spot(4), spot(7), figure('bottleSpine')],
      figure('spiderSpine'),
      figure('trolleySpine'),
      { type: DB.CONTAINER, name: 'persContainerOverlay' },
      { type: DB.CONTAINER, name: 'numbersOverlay' },
    ],
  };
}
