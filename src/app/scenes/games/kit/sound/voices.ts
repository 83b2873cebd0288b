import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';

/** What a game's one voice is saying, and all that waits behind it. */
interface Line {
  word?: { key: string; id: number };
  over: Promise<void>;
  /** So much of it is still to be said to its end. */
  open: number;
}

const lines = new WeakMap<Scope, Line>();

async function speak(scope: Scope, line: Line, keys: readonly string[]): Promise<void> {
  for (const key of keys) {
    if (lines.get(scope) !== line) return;
    const id = scope.play(key, false, { soundState: SoundState.ForceRestart });
    line.word = { key, id };
    await new Promise<void>((done) => void Game.audio.played(key, id).then(() => scope.ended || done()));
  }
}

function extend(line: Line, speech: Promise<void>): Promise<void> {
  line.open++;
  return (line.over = speech.then(() => void line.open--));
}

/**
 * Says the words one after the other, and cuts off the last line said this way with all that was still to come of it. Completes when
 * they are over, cut off or cannot be heard.
 */
export function sayAlone(scope: Scope, ...keys: string[]): Promise<void> {
  const last = lines.get(scope)?.word;
  if (last && last.id >= 0) Game.audio.stop(last.key, last.id);
  const line: Line = { over: Promise.resolve(), open: 0 };
  lines.set(scope, line);
  return extend(line, speak(scope, line, keys));
}

/** Says the words when the voice has finished; not at all if it has begun another line by then. */
export function sayInTurn(scope: Scope, ...keys: string[]): Promise<void> {
  const line = lines.get(scope);
  if (!line) return sayAlone(scope, ...keys);
  return extend(
    line,
    line.over.then(() => speak(scope, line, keys)),
  );
}

/** Says a word, unless there is something else to be heard first. */
export function sayIfSilent(scope: Scope, key: string): void {
  if (!lines.get(scope)?.open) void sayAlone(scope, key);
}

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
    return sayAlone(scope, randomOf(this.keys)!);
  }

  sayInTurn(scope: Scope): Promise<void> {
    return sayInTurn(scope, randomOf(this.keys)!);
  }
}

export const praise = new Voices('correct', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
export const tryAgain = new Voices('wrong', [0, 1, 2, 3, 4, 5, 6, 7]);
/** The same with fewer ways to say it. */
export const notThisOne = new Voices('wrong', [0, 1, 2, 3, 4, 5]);
