import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';

const lastWords = new WeakMap<Scope, { key: string; id: number }>();

/** Says a word and cuts off the last one said this way. Completes when it is over, cut off or cannot be heard. */
export function sayAlone(scope: Scope, key: string): Promise<void> {
  const last = lastWords.get(scope);
  if (last && last.id >= 0) Game.audio.stop(last.key, last.id);
  const id = scope.play(key, false, { soundState: SoundState.ForceRestart });
  lastWords.set(scope, { key, id });
  return new Promise((done) => void Game.audio.played(key, id).then(() => scope.ended || done()));
}

/** Several ways to say one thing. */
export class Voices {
  private readonly keys: string[];

  /** The first `count` recordings of the kind. */
  constructor(
    private readonly kind: 'correct' | 'wrong',
    count: number,
  ) {
    this.keys = Array.from({ length: count }, (_, i) => `${kind}_${i}`);
  }

  preload(loader: Loader): void {
    const folder = `static/audio/shared/${this.kind}/${Localization.getAudioPrefix()}/`;
    loader.addPack(`${folder}${this.kind}.pack`);
    for (const key of this.keys) loader.addSound(key, `${folder}${key}.mp3`);
  }

  /** Any one of them. */
  say(scope: Scope): Promise<void> {
    return sayAlone(scope, randomOf(this.keys)!);
  }
}

export const praise = new Voices('correct', 10);
export const tryAgain = new Voices('wrong', 8);
