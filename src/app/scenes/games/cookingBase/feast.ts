import type { Container } from 'pixi.js';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { feastTable, type TableColors } from '../cookingBase/feastTable.ts';
import type { Kitchen } from './draft.ts';

interface Seating {
  table: TableColors;
  /** Scale of the guests, who are smaller on a narrow screen, and their y relative to the centre of the screen. */
  scale: number;
  y: number;
  /** The largest distance between two guests. */
  apart: number;
}

/** Distance of the table's edge from the centre of the screen. */
const EDGE = 400;
const MS = 400;
/** Time in which everybody can be seen in the light of day. */
const PAUSE_MS = 200;

/** When everybody has eaten, the plate leaves, and all guests come together at a table. */
export async function feast({ scope, nodes }: Kitchen, guests: readonly Container[], { table, scale, y, apart }: Seating): Promise<void> {
  const { plate, pizzaGuestContainer } = nodes;
  const cloth = pizzaGuestContainer.addChild(feastTable(ScreenUtils.toX(), ScreenUtils.centerY - EDGE, table));
  cloth.position.set(0, ScreenUtils.centerY);
  const gap = Math.min(apart, (0.95 * ScreenUtils.toX()) / guests.length);
  const size = (scale * gap) / apart;
  await Promise.all([
    scope.move(plate, { y: -ScreenUtils.toY() }, MS),
    scope.move(cloth, { y: EDGE }, MS),
    ...guests.flatMap((guest, i) => {
      const x = (i - (guests.length - 1) / 2) * gap;
      if (!guest.visible) guest.x = x;
      guest.visible = true;
      return [scope.move(guest, { x, y }, MS), scope.move(guest.scale, { x: size, y: size }, MS)];
    }),
  ]);
  await scope.wait(PAUSE_MS);
}
