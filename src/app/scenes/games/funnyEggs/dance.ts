/*
 * Plays the closing dance as one awaited sequence: tune and darkening start together, the
 * animation sets the length, and only its end stops the tune and brings the light back.
 */
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { act } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import { bucketsCount, finale } from './config.ts';
import type { Nodes } from './draft.ts';

/** Darkens the valley while the full buckets dance to one of their tunes. */
export async function letBucketsDance(scope: Scope, { bucketsAllMain, backShadowFinal }: Nodes): Promise<void> {
  // Not awaited, so the light changes while the dance goes on.
  const shade = (alpha: number) => void scope.move(backShadowFinal, { alpha }, finale.shadowMs);
  const dance = randomOf(finale.dances)!;
  const tune = new Loop(scope, dance).start(1000);
  shade(finale.shadowAlpha);
  await act(scope, bucketsAllMain, dance, { track: bucketsCount });
  tune.stop();
  shade(0);
}
