import { type PlayOptions, SoundState } from '../audioManager.ts';
import { Game } from '../game/index.ts';
import type { Scope } from './scope.ts';

/** The key of a recording, or a pause of so many milliseconds. */
export type Word = string | number;

/** What is being said, and all that waits behind it. */
interface Line {
  word?: { key: string; id: number };
  over: Promise<void>;
  /** So much of it is still to be said to its end. */
  open: number;
  /** The words, while they only answer a touch: these give way to anything else. */
  answer?: string;
}

export interface CryOptions extends PlayOptions {
  /** Set for a complaint about the child's mistake, which does not have to wait for other cries. */
  isComplaint?: boolean;
}

/** Minimum time between two cries. */
const CRY_INTERVAL_MS = 2000;
/** Duration of the fade-out of a cry when a word begins. */
const HUSH_MS = 100;

/** The one voice of a play: a small child follows no two at a time. Scopes speak with it; their methods tell how. */
export class Voice {
  private line: Line = { over: Promise.resolve(), open: 0 };
  private answers = 0;
  private lastCry?: { key: string; id: number; at: number; isComplaint: boolean };

  say(scope: Scope, words: readonly Word[], answer?: string): Promise<void> {
    const { word } = this.line;
    if (word && word.id >= 0) Game.audio.stop(word.key, word.id);
    const line: Line = (this.line = { over: Promise.resolve(), open: 0, answer });
    return this.extend(scope, this.speak(scope, line, words));
  }

  sayInTurn(scope: Scope, words: readonly string[]): Promise<void> {
    const { line } = this;
    if (!line.open) return this.say(scope, words);
    line.answer = undefined;
    return this.extend(
      scope,
      line.over.then(() => this.speak(scope, line, words)),
    );
  }

  sayIfSilent(scope: Scope, words: readonly string[]): void {
    if (!this.line.open) void this.say(scope, words);
  }

  async answer(scope: Scope, words: readonly string[]): Promise<void> {
    const turn = ++this.answers;
    while (this.line.open && !this.line.answer) {
      await this.line.over;
      // If the game goes on, it does so at once.
      await scope.wait(0);
      if (turn !== this.answers) return;
    }
    const answer = words.join();
    if (!this.line.open || this.line.answer !== answer) void this.say(scope, words, answer);
  }

  cry(scope: Scope, key: string, { isComplaint = false, ...options }: CryOptions): void {
    const { lastCry } = this;
    const at = Game.time.lastTime;
    const isTooSoon = lastCry && at - lastCry.at < CRY_INTERVAL_MS && !(isComplaint && !lastCry.isComplaint);
    if (this.line.open || isTooSoon) return;
    const id = scope.play(key, false, { soundState: SoundState.ForceRestart, ...options });
    this.lastCry = { key, id, at, isComplaint };
  }

  private hush(): void {
    if (!this.lastCry) return;
    const { key, id } = this.lastCry;
    Game.audio.fade(key, id, 0, HUSH_MS, () => Game.audio.stop(key, id));
  }

  private async speak(scope: Scope, line: Line, words: readonly Word[]): Promise<void> {
    for (const word of words) {
      if (line !== this.line) return;
      if (typeof word === 'number') await this.pause(scope, word);
      else {
        this.hush();
        const id = scope.play(word, false, { soundState: SoundState.ForceRestart });
        line.word = { key: word, id };
        await Game.audio.played(word, id);
      }
    }
  }

  /** Ends with the scope, too: others may be waiting for the line's end. */
  private pause(scope: Scope, ms: number): Promise<void> {
    return new Promise((done) => {
      const end = scope.own(done);
      scope.after(ms, end);
    });
  }

  /** The line is over when that speech is. Whoever has ended by then gets no answer, but holds up nobody else. */
  private extend(scope: Scope, speech: Promise<void>): Promise<void> {
    const { line } = this;
    line.open++;
    const over = (line.over = speech.then(() => void line.open--));
    return scope.whileOpen(over);
  }
}
