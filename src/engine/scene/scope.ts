import type { EventEmitter } from 'eventemitter3';
import { type PlayOptions, SoundState } from '../audioManager.ts';
import type { EasingFunction } from '../easing.ts';
import { Game } from '../game/index.ts';
import { Ticker } from '../ticker.ts';
import type { BusEvents } from '../utils/busEvents.ts';
import { Tween, type TweenValues } from '../utils/tween.ts';
import { Voice, type Word } from './voice.ts';

/** Any object that emits events, whatever their names are. */
interface Emitter {
  on(event: any, listener: (...args: any[]) => void): unknown;
  off(event: any, listener: (...args: any[]) => void): unknown;
}

/**
 * Everything that one play of a scene has started. Its tweens, timers, subscriptions and sounds end with it. The promises of a scope that
 * has ended never resolve, so an `async` function that awaits one of them simply stops there.
 */
export class Scope {
  /** Keys of the sounds that were played for this scope, by play id. */
  readonly soundTags: Record<string, string> = {};
  private releases = new Set<() => void>();
  private isEnded = false;

  /** All scopes that belong to the same play of a scene share a voice. */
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

  /** Creates a scope for a part of the play, such as one level. It ends with this scope at the latest. */
  inner(): Scope {
    const inner = new Scope(this.voice);
    inner.own(this.own(() => inner.end()));
    return inner;
  }

  /** Creates a tween that stops when the scope ends. The caller configures and starts it. */
  tween<T extends object>(target: T): Tween<T> {
    return this.tied(new Tween(target), 'complete');
  }

  /** Creates a timer that stops when the scope ends. The caller starts it. */
  ticker(): Ticker {
    return this.tied(new Ticker(), 'end');
  }

  /** Makes a tween or timer stop when the scope ends. It can be started several times before that, but not afterwards. */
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

  /** Returns a promise that resolves like the given one, but never after the scope has ended, not even if both happen in the same frame. */
  whileOpen<T>(promise: Promise<T>): Promise<T> {
    return new Promise((done) => void promise.then((value) => this.isEnded || done(value)));
  }

  /** Animates properties of the target. Resolves when they have reached their new values. */
  move(target: object, values: TweenValues, ms: number, easing?: EasingFunction): Promise<void> {
    const tween = this.tween(target).to(values, ms);
    if (easing) tween.easing(easing);
    return this.whileOpen(new Promise((done) => tween.once('complete', done).start()));
  }

  /** Calls `run` once after `ms` milliseconds. Time during which the app is paused does not count. */
  after(ms: number, run: () => void): Ticker {
    return this.ticker().once('end', run).start(ms);
  }

  /** Calls `run` every `ms` milliseconds. Time during which the app is paused does not count. */
  every(ms: number, run: () => void): Ticker {
    return this.ticker().on('interval', run).startInterval(Ticker.ENDLESS, ms);
  }

  wait(ms: number): Promise<void> {
    return this.whileOpen(new Promise((done) => this.after(ms, done)));
  }

  /** Plays a sound that stops when the scope ends. Returns the play id, or -1 if the sound is not played. */
  play(key: string, loop = false, options: PlayOptions = {}): number {
    const isUnseen = this.voice.isOfHiddenGame && Game.audio.get(key)?.group !== 'music';
    return this.isEnded || isUnseen ? -1 : Game.audio.play(key, loop, { tags: this.soundTags, ...options });
  }

  /** Plays a sound from its start, even if it is already playing. */
  restart(key: string, volume?: number): void {
    this.play(key, false, { volume, soundState: SoundState.ForceRestart });
  }

  /**
   * Says the words one after the other. A number is a pause in milliseconds. Interrupts the current words and drops all that were waiting.
   * Resolves when the words are over, have been interrupted or cannot be heard.
   */
  say(...words: Word[]): Promise<void> {
    return this.voice.say(this, words);
  }

  /** Says the words after the current ones. If `say` is called while they are waiting, they are dropped. */
  sayInTurn(...words: string[]): Promise<void> {
    return this.voice.sayInTurn(this, words);
  }

  /** Says the words only if no others are being said or are waiting. */
  sayIfSilent(...words: string[]): void {
    this.voice.sayIfSilent(this, words);
  }

  /**
   * Says a character's answer to a touch. An answer interrupts only other answers. Otherwise, it waits until the game has finished speaking. If
   * several answers are waiting, only the last one is said.
   */
  answer(...words: string[]): void {
    void this.voice.answer(this, words);
  }

  /** Subscribes to an event of the bus until the scope ends. The returned function unsubscribes earlier. */
  on<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): () => void {
    if (this.isEnded) return () => {};
    const id = Game.broadcast.subscribe(event, listener);
    return this.own(() => Game.broadcast.unsubscribe(id));
  }

  /** Listens to an event until the scope ends or the returned function is called. For objects that outlive the scope, such as the frame clock. */
  listen(emitter: Emitter, event: string, listener: (...args: any[]) => void): () => void {
    if (this.isEnded) return () => {};
    // An emitter calls all listeners that were registered when the event began, even if one of them has ended the scope.
    const hear = (...args: unknown[]) => this.isEnded || listener(...args);
    emitter.on(event, hear);
    return this.own(() => emitter.off(event, hear));
  }

  /** Resolves when the object emits the event the next time. */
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
        console.error('A resource of a scene could not be released:', error);
      }
    }
    this.releases.clear();
    Game.audio?.clearTags(this.soundTags);
  }
}
