import { Container, Graphics } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { spriteOf } from '#kit/nodes';
import { feastTable, type TableColors } from './feastTable.ts';
import { SNACK } from './guest.ts';
import { serve } from './plates.ts';

/** The room in which the guests come together at the end, and how they sit there. */
export interface Feast {
  table: TableColors;
  /** Colours of the striped wallpaper. */
  wall: readonly [number, number];
  /** Key of the picture of the window. */
  window: string;
  /** Scale of the guests. They are smaller on a narrow screen. */
  scale: number;
  /** Distance from the table's edge down to the origin of a guest, in the guest's units. */
  under: number;
  /** The largest distance between two guests. */
  apart: number;
  /** Scale of the plates. The table is as deep as they need it. */
  plates?: number;
}

/** Distance of the table's near edge from the centre of the screen, and the height at which its top is seen. */
const TABLE = { front: 495, depth: 145 };
/** Distance of the middle of the plates from the table's far edge. */
const PLATE_Y = 68;
const STRIPE = 60;
const WINDOW = { y: -190, scale: 1.25 };
const MS = 400;
/** Time in which everybody can be seen in the light of day. */
const PAUSE_MS = 200;

/**
 * When everybody has eaten, all guests come together behind a table, where the food that they have saved lies on plates. The kitchen, which is seen
 * from above, gives way to a room that is seen from the front. `layer` contains only the guests, and its origin is the centre of the screen. They sit in
 * the order of their `rank`, from left to right.
 */
export async function feast(
  scope: Scope,
  layer: Container,
  { scale, under, apart, plates: plateScale = 1, ...look }: Feast,
  rank = (guest: Container) => guest.x,
): Promise<void> {
  const guests = [...layer.children].sort((a, b) => rank(a) - rank(b));
  const behind = layer.parent!.addChildAt(room(look), layer.parent!.getChildIndex(layer));
  const depth = TABLE.depth * plateScale;
  const edge = TABLE.front - depth;
  const table = layer.addChild(feastTable(ScreenUtils.toX(), ScreenUtils.centerY - edge, depth, look.table));
  const plates = serve(
    guests.map((guest) => guest.getChildByLabel(SNACK)!),
    look.table.cloth,
  );
  Object.assign(behind, { position: layer.position, alpha: 0 });
  table.y = ScreenUtils.centerY;
  const gap = Math.min(apart, (0.95 * ScreenUtils.toX()) / guests.length);
  const size = (scale * gap) / apart;
  await Promise.all([
    scope.move(behind, { alpha: 1 }, MS),
    scope.move(table, { y: edge }, MS),
    ...guests.flatMap((guest, i) => {
      const x = (i - (guests.length - 1) / 2) * gap;
      if (!guest.visible) guest.x = x;
      guest.visible = true;
      table.addChild(Object.assign(plates[i]!, { x, y: PLATE_Y * plateScale, scale: plateScale }));
      return [scope.move(guest, { x, y: edge + under * size }, MS), scope.move(guest.scale, { x: size, y: size }, MS)];
    }),
  ]);
  await scope.wait(PAUSE_MS);
}

function room({ wall: [ground, stripe], window }: Pick<Feast, 'wall' | 'window'>): Container {
  const [left, top] = [-ScreenUtils.centerX, -ScreenUtils.centerY];
  const wall = new Graphics().rect(left, top, ScreenUtils.toX(), ScreenUtils.toY()).fill(ground);
  for (let x = left; x < -left; x += 2 * STRIPE) wall.rect(x, top, STRIPE, ScreenUtils.toY());
  return new Container({ children: [wall.fill(stripe), spriteOf(window, WINDOW)] });
}
