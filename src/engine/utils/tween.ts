import { EventEmitter } from 'eventemitter3';
import { Easing, type EasingFunction } from '../easing.ts';
import { Game } from '../game/index.ts';
import { Interpolation, type InterpolationFunction } from './interpolation.ts';

/** The end value of a property. A number is absolute, a string with a sign ("+90") is relative, and a list is a path of values. */
export type TweenValue = number | string | readonly number[];
export type TweenValues = Record<string, TweenValue>;

interface TweenEvents {
  start: [];
  complete: [];
  stop: [];
}

type Numbers = Record<string, number>;

const isRelative = (value: TweenValue): value is string => typeof value === 'string' && /^[+-]/.test(value);

/** Changes numeric properties of an object over time, for example `x` of a display object. */
export class Tween<T extends object = object> extends EventEmitter<TweenEvents> {
  static readonly Interpolation = Interpolation;
  private static lastId = -1;

  private readonly id = Tween.nextId();
  private readonly group = Game.tween;
  private values: TweenValues = {};
  /** End values of the current run. A list of values begins with the start value. With `yoyo`, start and end are swapped after each run. */
  private ends: TweenValues = {};
  private from: Record<string, number> = {};
  private repeatFrom: Record<string, number | string> = {};
  private duration = 1000;
  private delayTime = 0;
  private repeats = 0;
  private repeatDelayTime?: number;
  private isYoyo = false;
  private ease: EasingFunction = Easing.linear;
  private interpolate: InterpolationFunction = Interpolation.Linear;
  private chained: Tween[] = [];
  private updated?(target: T): void;
  private startTime = 0;
  private playing = false;
  private begun = false;

  constructor(readonly target: T) {
    super();
  }

  to(values: TweenValues, ms?: number): this {
    this.values = { ...values };
    if (ms !== undefined) this.duration = ms;
    return this;
  }
  delay(ms: number): this {
    this.delayTime = ms;
    return this;
  }
  /** Sets how often the tween is repeated after its first run. `Infinity` repeats it forever. */
  repeat(count: number): this {
    this.repeats = count;
    return this;
  }
  repeatDelay(ms: number): this {
    this.repeatDelayTime = ms;
    return this;
  }
  yoyo(on = true): this {
    this.isYoyo = on;
    return this;
  }
  easing(ease: EasingFunction): this {
    this.ease = ease;
    return this;
  }
  interpolation(interpolate: InterpolationFunction): this {
    this.interpolate = interpolate;
    return this;
  }
  chain(...tweens: Tween[]): this {
    this.chained = tweens;
    return this;
  }
  onUpdate(run: (target: T) => void): this {
    this.updated = run;
    return this;
  }

  isPlaying(): boolean {
    return this.playing;
  }
  getId(): number {
    return this.id;
  }

  /** Starts the tween. If `time` is a number, it is the timestamp at which to start. If it is a string, it is a delay in milliseconds. */
  start(time?: number | string): this {
    this.group.add(this);
    this.playing = true;
    this.begun = false;
    this.startTime = (typeof time === 'number' ? time : Tween.now() + Number(time ?? 0)) + this.delayTime;
    const target = this.target as Numbers;
    this.ends = {};
    this.from = {};
    for (const [key, end] of Object.entries(this.values)) {
      if (target[key] === undefined || (typeof end === 'object' && end.length === 0)) continue;
      this.ends[key] = typeof end === 'object' ? [target[key], ...end] : end;
      this.from[key] = Number(target[key]);
      this.repeatFrom[key] = this.from[key] || 0;
    }
    return this;
  }

  stop(): this {
    if (!this.playing) return this;
    this.group.remove(this);
    this.playing = false;
    this.emit('stop');
    this.stopChainedTweens();
    return this;
  }

  /** Sets the end values, and emits "complete" in the last run. Unless the tween is stopped, the next frame continues from where it was. */
  end(): this {
    this.update(this.startTime + this.duration);
    return this;
  }

  stopChainedTweens(): void {
    for (const tween of this.chained) tween.stop();
  }

  /** Marks the tween as no longer playing. The manager calls this when the tween has ended or failed. */
  finished(): void {
    this.playing = false;
  }

  /** Sets the values for this timestamp. Returns false when the tween has ended. */
  update(time: number): boolean {
    if (time < this.startTime) return true;
    if (!this.begun) {
      this.begun = true;
      this.emit('start');
    }
    const progress = this.duration === 0 ? 1 : Math.min((time - this.startTime) / this.duration, 1);
    this.apply(this.ease(progress));
    this.updated?.(this.target);
    if (progress < 1) return true;
    if (this.repeats > 0) {
      this.repeats--;
      this.rewind(time);
      return true;
    }
    this.emit('complete');
    for (const tween of this.chained) tween.start(this.startTime + this.duration);
    return false;
  }

  private apply(share: number): void {
    const target = this.target as Numbers;
    for (const key in this.from) {
      const from = this.from[key]!;
      const value = this.ends[key]!;
      if (typeof value === 'object') {
        target[key] = this.interpolate(value, share);
        continue;
      }
      const end = typeof value === 'number' ? value : isRelative(value) ? from + Number(value) : Number(value);
      target[key] = from + (end - from) * share;
    }
  }

  private rewind(time: number): void {
    for (const key in this.from) {
      const value = this.ends[key]!;
      if (isRelative(value)) this.repeatFrom[key] = Number(this.repeatFrom[key]) + Number(value);
      if (this.isYoyo) {
        const start = this.repeatFrom[key]!;
        this.repeatFrom[key] = value as number;
        this.ends[key] = start;
      }
      this.from[key] = Number(this.repeatFrom[key]);
    }
    this.startTime = time + (this.repeatDelayTime ?? this.delayTime);
  }

  static now(): number {
    return Game.time.lastTime;
  }
  static nextId(): number {
    return ++Tween.lastId;
  }
  static destroy(tween: Tween | null | undefined): void {
    if (tween?.isPlaying()) tween.stop();
  }
  static destroyMany(tweens: readonly (Tween | null | undefined)[]): void {
    for (const tween of tweens) Tween.destroy(tween);
  }
}

/** Maximum number of passes per frame over tweens that start each other. Without it, tweens with a duration of 0 could block the frame. */
const MOST_ROUNDS = 100;

/** Updates all tweens once per frame, in the order of their creation. */
export class TweenManager {
  private readonly tweens = new Set<Tween>();
  /** All tweens in the order of their creation. Undefined after a tween was added or removed, until the next update sorts them again. */
  private order?: readonly Tween[];
  private started: Tween[] = [];

  add(tween: Tween): void {
    if (!this.tweens.has(tween)) this.order = undefined;
    this.tweens.add(tween);
    this.started.push(tween);
  }
  remove(tween: Tween): void {
    if (this.tweens.delete(tween)) this.order = undefined;
  }
  getAll(): Tween[] {
    return [...this.tweens];
  }
  removeAll(): void {
    this.tweens.clear();
    this.order = undefined;
    this.started = [];
  }
  get count(): number {
    return this.tweens.size;
  }

  update(time: number, preserve = false): boolean {
    if (this.tweens.size === 0) return false;
    this.order ??= inOrder(this.getAll());
    let batch = this.order;
    for (let round = 0; batch.length && round < MOST_ROUNDS; round++) {
      if (this.started.length) this.started = [];
      for (const tween of batch) if (this.tweens.has(tween) && !this.advance(tween, time) && !preserve) this.remove(tween);
      // Tweens that were started during this pass are updated in the same frame.
      batch = this.started.length ? inOrder([...new Set(this.started)]) : this.started;
    }
    return true;
  }

  private advance(tween: Tween, time: number): boolean {
    try {
      if (tween.update(time)) return true;
    } catch (error) {
      console.error('A tween failed and was removed:', error);
    }
    tween.finished();
    return false;
  }
}

function inOrder(tweens: Tween[]): Tween[] {
  for (let i = 1; i < tweens.length; i++)
    if (tweens[i]!.getId() < tweens[i - 1]!.getId()) return tweens.sort((a, b) => a.getId() - b.getId());
  return tweens;
}
