import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { inAWave } from '#kit/motion/wave';
import { Cookie } from './cookie.ts';
import type { Bakery } from './draft.ts';
import type { CookieKind } from './kinds.ts';

const CLEAR_MS = 500;
/** The cookies share the `width`. `room` is the space that a cookie needs at scale 1. */
const SHOWN = { width: 1100, widest: 330, room: 175, largest: 1.5, ms: 400, apartMs: 150 };

/**
 * When everything has been eaten, the tray and the tubes leave, and a large cookie of each kind appears on the mat. So the child's work is in view
 * during the celebration.
 */
export async function showWork({ scope, nodes, variant, kinds }: Bakery, glazeOf: (kind: CookieKind) => Container): Promise<void> {
  const { tray, tubesContainer, mat, early, cookiesContainer } = nodes;
  void scope.move(tubesContainer, { alpha: 0 }, CLEAR_MS);
  for (const thing of [mat, early]) void scope.move(thing, { alpha: 1 }, CLEAR_MS);
  await scope.move(tray, { x: ScreenUtils.centerX + tray.width }, CLEAR_MS, Easing.easeInOutBack);
  const step = Math.min(SHOWN.widest, SHOWN.width / kinds.length);
  const scale = Math.min(SHOWN.largest, step / SHOWN.room);
  await inAWave(scope, kinds, SHOWN.apartMs, async (kind, i) => {
    const cookie = cookiesContainer.addChild(new Cookie(variant, kind, glazeOf(kind)));
    cookie.look('fry');
    cookie.glaze.visible = true;
    Object.assign(cookie, { x: step * (i - (kinds.length - 1) / 2), y: mat.y, scale: 0 });
    await scope.move(cookie.scale, { x: scale, y: scale }, SHOWN.ms, Easing.outBack);
  });
}
