import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

/** Plays a sound from its start, and out of silence. */
export function swell(scope: Scope, key: string, ms = 300): void {
  const id = scope.play(key, false, { volume: 0, soundState: SoundState.ForceRestart });
  if (id >= 0) Game.audio.fade(key, id, 1, ms);
}
