import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { inAWave } from '#kit/motion/wave';
import { spriteOf } from '#kit/nodes';
import { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';
import type { CookieKind } from './kinds.ts';

const CLEAR_MS = 500;
/** The pile of cookies: the distance between their middles, the height of a row, and the y of the lower row. */
const PILE = { apart: 257, rowHeight: 204, bottom: 54, ms: 400, everyMs: 100 };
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
  const { apart, rowHeight, bottom, ms, everyMs } = PILE;
  const scale = rowHeight / variant.cookieHeight;
  const all = kinds.flatMap((kind) => Array<CookieKind>(kind.count).fill(kind));
  const below = Math.ceil((all.length + 1) / 2);
  await inAWave(scope, [...all.entries()], everyMs, async ([i, kind]) => {
    const cookie = cookiesContainer.addChild(new Cookie(variant, kind, glazeOf(kind)));
    cookie.look('fry');
    cookie.glaze.visible = true;
    const [row, column, inRow] = i < below ? [0, i, below] : [1, i - below, all.length - below];
    Object.assign(cookie, { x: (column - (inRow - 1) / 2) * apart, y: bottom - row * rowHeight, scale: 0 });
    await scope.move(cookie.scale, { x: scale, y: scale }, ms, Easing.outBack);
  });
}
