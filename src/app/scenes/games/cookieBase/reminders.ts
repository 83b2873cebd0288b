/** Effects that show the child where the thing that it carries belongs. They last until the child releases the thing, which ends the scope `held`. */

import { ColorMatrixFilter, type Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { progress } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { flash } from '#kit/touch/held';

const PULSE = { color: 0x0000ff, alpha: 0.3, ms: 600 };
const BLINK = { afterMs: 4000, ms: 500 };

/** Every few seconds, the picture with this key flashes twice on top of `thing`, in blue. It is invisible in between. */
export function pulse(held: Scope, thing: Container, key: string): void {
  flash(held, Object.assign(thing.addChild(spriteOf(key)), { label: 'pulse', tint: PULSE.color }), PULSE);
}

/** After a while, the thing begins to change back and forth between colour and grey. */
export async function blink(held: Scope, thing: Container): Promise<void> {
  await held.wait(BLINK.afterMs);
  const filter = new ColorMatrixFilter({ resolution: 'inherit' });
  thing.filters = [filter];
  held.own(() => {
    if (!thing.destroyed) thing.filters = [];
    filter.destroy();
  });
  for (let from = 1; ; from = -from)
    await progress(held, BLINK.ms, (share) => filter.saturate(from * (1 - 2 * share), false), Easing.outExpo);
}
