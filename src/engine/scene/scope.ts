import type { EventEmitter } from 'eventemitter3';
import { type PlayOptions, SoundState } from '../audioManager.ts';
import type { EasingFunction } from '../easing.ts';
import { Game } from '../game/index.ts';
import { Ticker } from '../ticker.ts';
import type { BusEvents } from '../utils/busEvents.ts';
import { Tween, type TweenValues } from '../utils/tween.ts';
import { type CryOptions, Voice, type Word } from './voice.ts';

/** Whatever emits events, whichever it names. */
interface Emitter {
  on(event: any, listener: (...args: any[]) => void): unknown;
  off(event: any, listener: (...args: any[]) => void): unknown;
}

/**
 * All that one play of a scene has started: its tweens, timers, subscriptions and sounds end with it. What waits on a scope
 * that has ended waits for ever, so a story told with `await` simply stops where it is.
 */
export class Scope {
  /** Sounds played for this scope: play id to sound key. */
  readonly soundTags: Record<string, string> = {};
  private releases = new Set<() => void>();
  private isEnded = false;

  /** All scopes of one play speak with one voice. */
  constructor(readonly voice = new Voice()) {}

  get ended(): boolean {
    return this.isEnded;
  }

  /** Runs `release` when the scope ends, or earlier when the returned function is called. */
  own(release: () => void): () => void {
    if (this.isEnded) {
      release();
      return () => {};
    }
    const entry = () => release();
    this.releases.add(entry);
    return () => this.releases.delete(entry) && release();
  }

  /** A scope for a part of the play, such as one level: it ends with this one, unless it has ended before. */
  inner(): Scope {
    const inner = new Scope(this.voice);
    inner.own(this.own(() => inner.end()));
    return inner;
  }

  /** A tween that stops with the scope; the caller sets it up and starts it. */
  tween<T extends object>(target: T): Tween<T> {
    return this.tied(new Tween(target), 'complete');
  }

  /** A timer that stops with the scope; the caller starts it. */
  ticker(): Ticker {
    return this.tied(new Ticker(), 'end');
  }

  /** Whenever it is started it is the scope's, until it ends; after the scope's end it does not start any more. */
  private tied<S extends Tween<any> | Ticker>(thing: S, ending: string): S {
    const start = thing.start.bind(thing) as (...args: unknown[]) => S;
    const release = () => thing.stop();
    thing.start = ((...args: unknown[]) => {
      if (this.isEnded) return thing;
      this.releases.add(release);
      return start(...args);
    }) as S['start'];
    const over = () => this.releases.delete(release);
    (thing as EventEmitter).on(ending, over).on('stop', over);
    return thing;
  }

  /** Resolves with the promise, but never after the scope has ended, not even if both happen in the same frame. */
  whileOpen<T>(promise: Promise<T>): Promise<T> {
    return new Promise((done) => void promise.then((value) => this.isEnded || done(value)));
  }

  /** Moves values of the target and completes when they have arrived. */
  move(target: object, values: TweenValues, ms: number, easing?: EasingFunction): Promise<void> {
    const tween = this.tween(target).to(values, ms);
    if (easing) tween.easing(easing);
    return this.whileOpen(new Promise((done) => tween.once('complete', done).start()));
  }

  /** Runs once that much frame time has passed. */
  after(ms: number, run: () => void): Ticker {
    return this.ticker().once('end', run).start(ms);
  }

  /** Runs at every interval of frame time. */
  every(ms: number, run: () => void): Ticker {
    return this.ticker().on('interval', run).startInterval(Ticker.ENDLESS, ms);
  }

  wait(ms: number): Promise<void> {
    return this.whileOpen(new Promise((done) => this.after(ms, done)));
  }

  /** Plays a sound that stops with the scope; gives the play's id. */
  play(key: string, loop = false, options: PlayOptions = {}): number {
    return this.isEnded ? -1 : Game.audio.play(key, loop, { tags: this.soundTags, ...options });
  }

  /** Plays a sound from its start, even where it is still heard. */
  restart(key: string, volume?: number): void {
    this.play(key, false, { volume, soundState: SoundState.ForceRestart });
  }

  /**
   * Says the words one after the other, a number being a pause in milliseconds, and cuts off whatever is being said with all that was
   * still to come of it. Completes when they are over, cut off or cannot be heard.
   */
  say(...words: Word[]): Promise<void> {
    return this.voice.say(this, words);
  }

  /** Says the words when the voice has finished; not at all if it has begun another line by then. */
  sayInTurn(...words: string[]): Promise<void> {
    return this.voice.sayInTurn(this, words);
  }

  /** Says the words, unless there is something else to be heard first. */
  sayIfSilent(...words: string[]): void {
    this.voice.sayIfSilent(this, words);
  }

  /**
   * What somebody says who has been touched. It cuts off only other answers, and waits until the game has finished; of several that
   * wait only the last is said.
   */
  answer(...words: string[]): void {
    void this.voice.answer(this, words);
  }

  /**
   * Plays a character's cry, such as a giggle. Cries are left out while somebody speaks and within two seconds of another cry, so never
   * wait for one.
   */
  cry(key: string, options: CryOptions = {}): void {
    this.voice.cry(this, key, options);
  }

  /** Listens to the bus. The returned function stops it earlier. */
  on<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): () => void {
    if (this.isEnded) return () => {};
    const id = Game.broadcast.subscribe(event, listener);
    return this.own(() => Game.broadcast.unsubscribe(id));
  }

  /** Listens to an object that outlives the scope, such as the frame clock. The returned function stops it earlier. */
  listen(emitter: Emitter, event: string, listener: (...args: any[]) => void): () => void {
    if (this.isEnded) return () => {};
    // An emitter still calls those who were listening when it began, though an earlier listener may have ended the scope.
    const hear = (...args: unknown[]) => this.isEnded || listener(...args);
    emitter.on(event, hear);
    return this.own(() => emitter.off(event, hear));
  }

  /** The next time that the object emits the event. */
  next(emitter: Emitter, event: string): Promise<unknown> {
    const once = new Promise((done) => {
      const stop = this.listen(emitter, event, (value: unknown) => {
        stop();
        done(value);
      });
    });
    return this.whileOpen(once);
  }

  end(): void {
    if (this.isEnded) return;
    this.isEnded = true;
    for (const release of this.releases) {
      try {
        release();
      } catch (error) {
        console.error('Something of a scene could not be released:', error);
      }
    }
    this.releases.clear();
    Game.audio?.clearTags(this.soundTags);
  }
}
