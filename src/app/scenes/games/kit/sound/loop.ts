import { Game } from '#engine/game';
import { Cache } from '#engine/network/cache';
import type { Scope } from '#engine/scene';

/**
 * A sound that goes on and on, such as a motor's, and comes and goes softly. It is started and faded by its play: another vehicle or
 * another scene may be playing the same file.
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

/** A game's music, behind all that speaks and sounds. When it has not arrived yet, it begins as soon as it is there. */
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
