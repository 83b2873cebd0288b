import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';

/** Where the words of that kind lie that all games share, in the child's language. */
export const wordFolder = (kind: string): string => `static/audio/shared/${kind}/${Localization.getAudioPrefix()}/`;

/** Several ways to say one thing. */
export class Voices {
  private readonly keys: string[];

  /** The recordings of the kind with these numbers. */
  constructor(
    private readonly kind: 'correct' | 'wrong',
    recordings: readonly number[],
  ) {
    this.keys = recordings.map((i) => `${kind}_${i}`);
  }

  preload(loader: Loader): void {
    const folder = wordFolder(this.kind);
    loader.addPack(`${folder}${this.kind}.pack`);
    for (const key of this.keys) loader.addSound(key, `${folder}${key}.mp3`);
  }

  /** Any one of them, at once. */
  say(scope: Scope): Promise<void> {
    return scope.say(randomOf(this.keys)!);
  }

  sayInTurn(scope: Scope): Promise<void> {
    return scope.sayInTurn(randomOf(this.keys)!);
  }
}

export const praise = new Voices('correct', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
export const tryAgain = new Voices('wrong', [0, 1, 2, 3, 4, 5, 6, 7]);
/** The same with fewer ways to say it. */
export const notThisOne = new Voices('wrong', [0, 1, 2, 3, 4, 5]);
