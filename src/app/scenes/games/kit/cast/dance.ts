import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { act } from '../motion/act.ts';
import { swell } from '../sound/effects.ts';
import type { Music } from '../sound/loop.ts';
import { seat } from './slots.ts';

export interface Dance {
  stage: Spine;
  /** Dancers. The keys are the slots of the stage on which they stand. */
  dancers: Readonly<Record<string, Pers>>;
  /** Key of the tune, which is also the name of the stage's animation. */
  tune: string;
  /** Duration of the tune's fade-in, in milliseconds. */
  fadeMs?: number;
  /** The game's music, which stops during the dance. */
  music: Music;
}

/** Lets characters step onto a stage and dance to a tune. Resolves when the dance is over. */
export async function danceTogether(scope: Scope, { stage, dancers, tune, fadeMs = 0, music }: Dance): Promise<void> {
  for (const [slot, dancer] of Object.entries(dancers)) seat(dancer, stage.getSlot(slot));
  music.stop();
  if (fadeMs) swell(scope, tune, fadeMs);
  else scope.play(tune);
  await act(scope, stage, tune);
  music.start(1000);
}
