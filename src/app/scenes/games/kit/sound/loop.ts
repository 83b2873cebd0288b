import { Game } from '#engine/game';
import { Cache } from '#engine/network/cache';
import type { Scope } from '#engine/scene';

/**
 * A looping sound that fades in and out, such as that of a motor. Several loops can play the same file at the same time. `id` identifies the playback
 * that belongs to this loop, so that `stop` does not end the others.
 */
export class Loop {
  private id = -1;

  constructor(
    protected readonly scope: Scope,
    protected readonly key: string,
    private readonly volume = 1,
  ) {}

  start(fadeMs = 2000): this {
    const { key, volume } = this;
    if (this.id >= 0) Game.audio.stop(key, this.id);
    this.id = this.scope.play(key, true, { volume: fadeMs ? 0 : volume });
    if (fadeMs) Game.audio.fade(key, this.id, volume, fadeMs);
    return this;
  }

  stop(fadeMs = 1000): void {
    const { key, id } = this;
    const end = () => Game.audio.stop(key, id);
    if (fadeMs) Game.audio.fade(key, id, 0, fadeMs, end);
    else if (id >= 0) end();
  }
}

/** A game's music, quieter than words and effects. If its file has not been loaded yet, the music starts as soon as it has. */
export class Music extends Loop {
  private stopWaiting = () => {};

  constructor(scope: Scope, key: string, volume = 0.6) {
    super(scope, key, volume);
  }

  override start(fadeMs?: number): this {
    this.stopWaiting();
    if (Cache.local?.hasSound(this.key)) return super.start(fadeMs);
    this.stopWaiting = this.scope.on('gamebase.music', () => this.start(fadeMs));
    return this;
  }

  override stop(fadeMs?: number): void {
    this.stopWaiting();
    super.stop(fadeMs);
  }
}
