import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { inAWave } from '#kit/motion/wave';
import { spriteOf } from '#kit/nodes';
import { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';
import type { CookieKind } from './kinds.ts';

const CLEAR_MS = 500;
/** The pile of cookies: the number of cookies in the lower row, the distance between their middles, and the y on which they stand. */
const PILE = { below: 5, apart: 240, bottom: 162, ms: 400, everyMs: 100 };
/** Heights of the cookies that are not numbers. */
const HEIGHTS: Readonly<Record<string, number>> = {
  semicircle: 114,
  rectangle: 112,
  star: 185,
  triangle: 164,
  square: 148,
  heart: 166,
  romb: 200,
  oval: 110,
  circle: 172,
};
const heightOf = ({ type }: CookieKind): number => HEIGHTS[type] ?? 204;
const STAND_Y = 206;
/** Distance by which the guests come up, so that their paws with the cookies are in view. */
const GUESTS_UP = 60;

/**
 * When everything has been eaten, the tray and the tubes leave, and all cookies appear once more, piled up on a cake stand. So the child's work is in
 * view during the celebration.
 */
export async function showWork({ scope, nodes, variant, kinds }: Bakery, glazeOf: (kind: CookieKind) => Container): Promise<void> {
  const { tray, tubesContainer, early, cookiesContainer } = nodes;
  void scope.move(tubesContainer, { alpha: 0 }, CLEAR_MS);
  void scope.move(early, { alpha: 1 }, CLEAR_MS);
  void scope.move(nodes.guestContainer, { y: nodes.guestContainer.y - GUESTS_UP }, CLEAR_MS);
  await scope.move(tray, { x: ScreenUtils.centerX + tray.width }, CLEAR_MS, Easing.easeInOutBack);
  const stand = cookiesContainer.addChild(spriteOf(`${variant.prefix}stand`, { x: -ScreenUtils.toX(), y: STAND_Y }));
  await scope.move(stand, { x: 0 }, CLEAR_MS, Easing.outBack);
  const { below, apart, bottom, ms, everyMs } = PILE;
  const all = kinds.flatMap((kind) => Array<CookieKind>(kind.count).fill(kind));
  await inAWave(scope, [...all.entries()], everyMs, async ([i, kind]) => {
    const cookie = cookiesContainer.addChild(new Cookie(variant, kind, glazeOf(kind)));
    cookie.look('fry');
    cookie.glaze.visible = true;
    const isAbove = i >= below;
    // The upper row leaves out the first and the last column.
    const column = isAbove ? i - below + 1 : i;
    const floor = isAbove ? bottom - heightOf(all[column]!) : bottom;
    Object.assign(cookie, { x: (column - (below - 1) / 2) * apart, y: floor - heightOf(kind) / 2, scale: 0 });
    await scope.move(cookie.scale, { x: 1, y: 1 }, ms, Easing.outBack);
  });
}
