import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { act } from '../motion/act';
import type { Music } from '../sound/loop';
import { seat } from './slots';

export interface Dance {
  stage: Spine;
  /** By the slot of the stage that carries each. */
  dancers: Readonly<Record<string, Pers>>;
  /** The tune's key, and the name of the stage's animation. */
  tune: string;
  /** How long the tune takes to its full volume. */
  fadeMs?: number;
  /** The game's music, which is silent meanwhile. */
  music: Music;
}

/** Characters step onto a stage and dance to a tune; completes when the dance is over. */
export async function danceTogether(scope: Scope, { stage, dancers, tune, fadeMs = 0, music }: Dance): Promise<void> {
  for (const [slot, dancer] of Object.entries(dancers)) seat(dancer, stage.getSlot(slot));
  music.stop();
  const id = scope.play(tune, false, { volume: fadeMs ? 0 : 1 });
  if (fadeMs) Game.audio.fade(tune, id, 1, fadeMs);
  await act(scope, stage, tune);
  music.start(1000);
}
