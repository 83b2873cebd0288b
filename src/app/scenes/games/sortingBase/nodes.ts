import { type Container, Rectangle } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Built } from '#engine/draftBuilder/draftNode';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { type Bar, GLASS } from './config.ts';

/** Nodes that every game with trucks has. */
export interface SortingNodes {
  tractor1: Spine;
  tractor2: Spine;
  tractor3: Spine;
  inputContainer: Container;
  dropContainer: Container;
}

/** Returns the nodes of the trucks, from back to front. `y` is relative to the centre of the screen. */
export const truckNodes = (trucks: readonly { y: number; skin: string }[], scale: number): DraftNode[] =>
  trucks.map(({ y, skin }, i) => ({
    type: DB.SPINE,
    name: `tractor${i + 1}`,
    key: 'tractor',
    scale,
    pos: [0, ScreenUtils.centerY + y],
    events: { create: (truck: Spine) => truck.setSkin(skin) },
  }));

const BAR = 100;

/** Returns the nodes of the tube: its invisible bars, and the layer of the rolling characters between its two pictures. */
export function tubeNodes(bars: readonly Bar[], picture: (key: 'tube_back' | 'tube_forward') => DraftNode): DraftNode[] {
  const pos = [ScreenUtils.centerX - 300, 500];
  const height = BAR - 2 * GLASS;
  const hidden = bars.map(([x, y, length, angle]): DraftNode => {
    const rect = { x: -length / 2, y: -height / 2, w: length, h: height };
    return { type: DB.CONTAINER, pos: [x, y], angle, children: [{ type: DB.RECT, rect }] };
  });
  // Hides the parts of rolling characters that are outside the tube. Leaves and arms do not belong to the physics body, and would stick out through
  // the glass.
  const staysInside = (rollers: Built): void => {
    const mask = rollers.content.get('outsideTube')!;
    // Pixi lets a masked object be touched only at points that the mask contains, even if the mask is inverse. With any hit area, the mask contains
    // every point.
    mask.hitArea = new Rectangle();
    rollers.setMask({ mask, inverse: true });
  };
  return [
    picture('tube_back'),
    {
      type: DB.PHYSICS_CONTAINER,
      name: 'tubeColliders',
      pos,
      visible: false,
      children: bars.map(([x, y, length, angle]) => wall([x, y], [length, BAR], angle)),
    },
    { type: DB.CONTAINER, name: 'outsideTube', pos, children: hidden },
    { type: DB.CONTAINER, name: 'inputContainer', events: { create: staysInside } },
    picture('tube_forward'),
  ];
}
