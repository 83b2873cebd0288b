import { SoundState } from '../../../../engine/audioManager';
import { Game } from '../../../../engine/game';
import type { Scope } from '../../../../engine/scene';

const VOLUME = 0.6;

/** A game's music, which comes softly. It is faded by its play: another scene may be playing the same file by then. */
export class Music {
  private id = -1;

  constructor(
    private readonly scope: Scope,
    private readonly key: string,
  ) {}

  start(fadeMs = 2000): this {
    this.id = this.scope.play(this.key, true, { volume: 0, soundState: SoundState.ForceRestart });
    Game.audio.fade(this.key, this.id, VOLUME, fadeMs);
    return this;
  }

  stop(fadeMs = 1000): void {
    const { key, id } = this;
    Game.audio.fade(key, id, 0, fadeMs, () => Game.audio.stop(key, id));
  }
}
