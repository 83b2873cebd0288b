import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { throb } from '#kit/motion/glide';

const SWELL_MS = 450;

/**
 * Makes a thing grow from its normal scale `usual` by the factor `swell`, and shrink again, to show the child where to tap or to bring something.
 * This is repeated until the scope ends.
 */
export async function beckon(scope: Scope, thing: Container, usual: number, swell: number): Promise<void> {
  scope.own(() => thing.destroyed || thing.scale.set(usual));
  for (;;) await throb(scope, thing, [swell * usual, usual], SWELL_MS);
}
