import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { inAWave } from '#kit/motion/wave';
import { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';
import type { CookieKind } from './kinds.ts';

const CLEAR_MS = 500;
/** The cookies and the gaps between them fill up to `width`. Cookies and gaps have the size `largest`, or a smaller one. */
const SHOWN = { width: 1100, gap: 50, largest: 1.5, ms: 400, apartMs: 150 };

/**
 * When everything has been eaten, the tray and the tubes leave, and a large cookie of each kind appears on the mat. So the child's work is in view
 * during the celebration.
 */
export async function showWork({ scope, nodes, variant, kinds }: Bakery, glazeOf: (kind: CookieKind) => Container): Promise<void> {
  const { tray, tubesContainer, mat, early, cookiesContainer } = nodes;
  void scope.move(tubesContainer, { alpha: 0 }, CLEAR_MS);
  for (const thing of [mat, early]) void scope.move(thing, { alpha: 1 }, CLEAR_MS);
  await scope.move(tray, { x: ScreenUtils.centerX + tray.width }, CLEAR_MS, Easing.easeInOutBack);
  const cookies = kinds.map((kind) => {
    const cookie = new Cookie(variant, kind, glazeOf(kind));
    cookie.look('fry');
    cookie.glaze.visible = true;
    return cookie;
  });
  const room = cookies.reduce((sum, { width }) => sum + width + SHOWN.gap, -SHOWN.gap);
  const scale = Math.min(SHOWN.largest, SHOWN.width / room);
  let x = (-room / 2) * scale;
  await inAWave(scope, cookies, SHOWN.apartMs, async (cookie) => {
    const { width } = cookie;
    cookiesContainer.addChild(Object.assign(cookie, { x: x + (width / 2) * scale, y: mat.y }));
    x += (width + SHOWN.gap) * scale;
    cookie.scale = 0;
    await scope.move(cookie.scale, { x: scale, y: scale }, SHOWN.ms, Easing.outBack);
  });
}
