/*
 * Starts several endless animations side by side and returns without waiting for them. Some
 * figures repeat through `again` with random pauses, while the volcano and the sun rays repeat by
 * themselves. Sounds come either with the start of an animation or from events inside it.
 */
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { randomInt, randomOf } from '#engine/utils/random';
import { act } from '#kit/motion/act';
import { soundOnEvents } from '#kit/sound/effects';
import { valley } from './config.ts';
import type { Nodes } from './draft.ts';

/** Starts the animations that need no tap: the volcano smokes, a dinosaur grazes, crystals glint, bushes rustle, and the sunlight shimmers. */
export function startIdleLife(scope: Scope, nodes: Nodes): void {
  const { vulcanoSpine, dino1Spine, crystalSpine, bushCenterSpine, bush1CenterSpine, sunRays, sunRays2 } = nodes;
  const { pauses, sunRayMs } = valley;

  // Has no end of its own, so callers must not await it. Animation and pause are drawn anew in
  // each round.
  async function again(figure: Spine, animations: string[], pause: readonly [number, number], sound?: string): Promise<void> {
    for (;;) {
      if (sound) scope.restart(sound);
      await act(scope, figure, randomOf(animations)!);
      await scope.wait(randomInt(...pause));
    }
  }

  for (const puff of [0, 1, 2, 3, 4]) soundOnEvents(scope, vulcanoSpine, { [`vulkano_idle_${puff}`]: 'vulcano-idle' });
  soundOnEvents(scope, dino1Spine, { grass_eat: 'dino-eating' });
  soundOnEvents(scope, bush1CenterSpine, { bush_end: 'bush-end' });
  vulcanoSpine.play('VULKAN', true);
  // Without a pause, so one animation follows the other.
  void again(dino1Spine, ['DINO_1', 'DINO_2', 'DINO_3'], [0, 0]);
  void again(crystalSpine, ['CRISTAL_BLIKI'], pauses.crystal, 'crystal-action');
  void again(bushCenterSpine, ['EGG-2'], pauses.smallBush);
  void again(bush1CenterSpine, ['EGG-1'], pauses.bigBush, 'bush-start');
  // Each layer fades to the opposite alpha and back. The first starts at 0 in the draft and the
  // second is visible, so one appears as the other fades. Their different durations make them
  // drift apart.
  for (const [i, rays] of [sunRays, sunRays2].entries())
    scope
      .tween(rays)
      .to({ alpha: 1 - rays.alpha }, sunRayMs[i])
      .repeat(Number.POSITIVE_INFINITY)
      .yoyo()
      .start();
}
