/** What shows a child who holds a thing for long where it belongs. Each lasts as long as the scope that it is given. */
import { ColorMatrixFilter, type Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { spriteOf } from '#kit/nodes';

const PULSE = { everyMs: 3000, color: 0x0000ff, alphas: [0.3, 0, 0.3, 0], ms: 600 };
const BLINK = { afterMs: 4000, ms: 500 };

/** Now and then a blue picture of that key shines twice over the thing. */
export function pulse(held: Scope, thing: Container, key: string): void {
  const shine = Object.assign(thing.addChild(spriteOf(key)), { label: 'pulse', tint: PULSE.color, alpha: 0 });
  held.own(() => shine.destroy());
  held.every(PULSE.everyMs, async () => {
    for (const alpha of PULSE.alphas) await held.move(shine, { alpha }, PULSE.ms);
  });
}

/** After a while the thing loses its colour and gets it back, again and again. */
export async function blink(held: Scope, thing: Container): Promise<void> {
  await held.wait(BLINK.afterMs);
  const filter = new ColorMatrixFilter({ resolution: 'inherit' });
  thing.filters = [filter];
  held.own(() => {
    if (!thing.destroyed) thing.filters = [];
    filter.destroy();
  });
  for (let from = 1; ; from = -from) {
    const change = held.tween({ saturation: from }).to({ saturation: -from }, BLINK.ms).easing(Easing.outExpo);
    await held.next(change.onUpdate(({ saturation }) => filter.saturate(saturation, false)).start(), 'complete');
  }
}
