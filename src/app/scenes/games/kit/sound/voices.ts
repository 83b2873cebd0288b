import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';

/** Returns the folder with the recordings of a `kind`, such as "numbers" or "colors", in the current language. All games share these recordings. */
export const wordFolder = (kind: string): string => `static/audio/shared/${kind}/${Localization.getAudioPrefix()}/`;

/** A group of recordings with the same meaning. One of them is chosen at random each time, so that the voice does not repeat itself. */
export class Voices {
  private readonly keys: string[];

  /** `recordings` are the numbers of the files to use, for example 0 for "correct_0.mp3". */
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

  /** Says one of the recordings at once. This interrupts the current words. */
  say(scope: Scope): Promise<void> {
    return scope.say(randomOf(this.keys)!);
  }

  sayInTurn(scope: Scope): Promise<void> {
    return scope.sayInTurn(randomOf(this.keys)!);
  }
}

export const praise = new Voices('correct', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
export const tryAgain = new Voices('wrong', [0, 1, 2, 3, 4, 5, 6, 7]);
/** Like `tryAgain`, but without the last two recordings, "One more time!" and "Try another one!". */
export const notThisOne = new Voices('wrong', [0, 1, 2, 3, 4, 5]);
