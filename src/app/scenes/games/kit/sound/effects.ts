import type { Spine } from '#engine/animations/spine';
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

/** Plays a sound from its start and fades it in. */
export function swell(scope: Scope, key: string, ms = 300, volume = 1): void {
  const id = scope.play(key, false, { volume: 0, soundState: SoundState.ForceRestart });
  if (id >= 0) Game.audio.fade(key, id, volume, ms);
}

/** Plays sounds at the events of a skeleton. `sounds` maps the name of each event to the key of its sound. */
export function soundOnEvents(scope: Scope, figure: Spine, sounds: Readonly<Record<string, string>>): void {
  for (const [event, key] of Object.entries(sounds)) scope.listen(figure, event, () => scope.restart(key));
}
