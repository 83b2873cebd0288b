import { SoundState } from '../audioManager.ts';
import { Game } from '../game/index.ts';
import type { Scope } from './scope.ts';

/** Key of a recording, or a pause in milliseconds. */
export type Word = string | number;

/** The words that are being said, and the words that are waiting to follow them. */
interface Line {
  word?: { key: string; id: number };
  over: Promise<void>;
  /** Number of speeches in this line that are not over yet. A speech consists of the words of one call. */
  open: number;
  /** Set if the line is only an answer to a touch, which any other words may interrupt. Contains the joined words of the answer. */
  answer?: string;
}

/** Says the words of a scene one at a time, because a small child cannot follow two voices at once. `Scope` describes the methods. */
export class Voice {
  /** Set when the celebration hides the game. From then on, the scopes with this voice play only words and music, and no noises. */
  isOfHiddenGame = false;
  private line: Line = { over: Promise.resolve(), open: 0 };
  private answers = 0;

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
      // Gives the game time to begin its next line, which has priority over the answer.
      await scope.wait(0);
      if (turn !== this.answers) return;
    }
    const answer = words.join();
    if (!this.line.open || this.line.answer !== answer) void this.say(scope, words, answer);
  }

  private async speak(scope: Scope, line: Line, words: readonly Word[]): Promise<void> {
    for (const word of words) {
      if (line !== this.line) return;
      if (typeof word === 'number') await this.pause(scope, word);
      else {
        const id = scope.ended ? -1 : Game.audio.play(word, false, { soundState: SoundState.ForceRestart, tags: scope.soundTags });
        line.word = { key: word, id };
        await Game.audio.played(word, id);
      }
    }
  }

  /** Resolves after `ms` milliseconds. Also resolves when the scope ends, because other scopes may be waiting for the end of the line. */
  private pause(scope: Scope, ms: number): Promise<void> {
    return new Promise((done) => {
      const end = scope.own(done);
      scope.after(ms, end);
    });
  }

  /**
   * Adds a speech to the line. The returned promise never resolves if the scope ends first, but the line still ends for all other scopes.
   */
  private extend(scope: Scope, speech: Promise<void>): Promise<void> {
    const { line } = this;
    line.open++;
    const over = (line.over = speech.then(() => void line.open--));
    return scope.whileOpen(over);
  }
}
