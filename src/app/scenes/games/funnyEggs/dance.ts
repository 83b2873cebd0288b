import { EveningLight } from '#engine/gameBase/eveningLight';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { act } from '#kit/motion/act';
import { glide } from '#kit/motion/glide';
import { Loop } from '#kit/sound/loop';
import { bucketsCount, finale } from './config.ts';
import type { Nodes } from './draft.ts';

/**
 * Lets evening fall over the valley while the full buckets grow and dance to one of their tunes. They go on dancing in the celebration, and the evening
 * stays.
 */
export async function letBucketsDance(scope: Scope, { bucketsAllMain, valley }: Nodes): Promise<void> {
  const light = new EveningLight();
  valley.filters = [light];
  const dance = randomOf(finale.dances)!;
  const tune = new Loop(scope, dance).start(1000);
  void scope.move(light, { fall: 1 }, finale.dimMs);
  void glide(scope, bucketsAllMain, finale.closeUp, finale.dimMs);
  await act(scope, bucketsAllMain, dance, { track: bucketsCount });
  bucketsAllMain.playTrack(bucketsCount, dance, true);
  tune.stop();
}
