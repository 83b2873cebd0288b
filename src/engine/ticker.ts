import { EventEmitter } from 'eventemitter3';

export interface TickerProgress {
  /** Milliseconds since the start. */
  ct: number;
  /** Total duration in milliseconds. */
  ot: number;
  perc: number;
}

interface TickerEvents {
  start: [];
  update: [progress: TickerProgress & { dt: number }];
  interval: [progress: TickerProgress];
  stop: [];
  end: [];
}

/** A timer that advances only when a frame is drawn, so it pauses together with the app. */
export class Ticker extends EventEmitter<TickerEvents> {
  static readonly ENDLESS = -1;
  /** Started timers in their order of starting. A stopped timer leaves an empty entry until the end of the current update. */
  private static running: (Ticker | undefined)[] = [];
  private static holes = 0;

  isStarted = false;
  private place = -1;
  private duration = 0;
  private elapsed = 0;
  private delay = 0;
  /** Milliseconds between two "interval" events. */
  private interval = 0;
  private inInterval = false;
  private intervalElapsed = 0;

  start(duration: number, delay = 0): this {
    this.leave();
    this.duration = duration;
    this.elapsed = 0;
    this.delay = delay;
    this.inInterval = false;
    this.isStarted = true;
    this.place = Ticker.running.push(this) - 1;
    this.emit('start');
    return this;
  }

  startInterval(duration: number, interval: number): this {
    this.start(duration);
    this.inInterval = true;
    this.interval = interval;
    this.intervalElapsed = 0;
    return this;
  }

  stop(emitEnd = false): void {
    this.inInterval = false;
    this.leave();
    this.isStarted = false;
    this.emit('stop');
    if (emitEnd) this.emit('end');
  }

  private leave(): void {
    if (this.place < 0) return;
    Ticker.running[this.place] = undefined;
    Ticker.holes++;
    this.place = -1;
  }

  private advance(dt: number): void {
    this.elapsed += dt;
    if (this.elapsed < this.delay) return;
    this.elapsed -= this.delay;
    this.delay = 0;

    const endless = this.duration === Ticker.ENDLESS;
    let perc = this.elapsed / this.duration;
    if (endless) perc = this.inInterval ? this.intervalElapsed / this.interval : 0;
    if (this.inInterval) {
      this.intervalElapsed += dt;
      if (this.intervalElapsed >= this.interval) {
        this.intervalElapsed = 0;
        if (perc <= 1) this.emit('interval', { ct: this.elapsed, ot: this.duration, perc: endless ? 0 : perc });
        if (!this.isStarted) return;
      }
    }
    if (endless || this.elapsed <= this.duration) {
      // Most timers have no listener for "update". The check avoids creating an object for each of these timers in every frame.
      if (this.listenerCount('update')) this.emit('update', { ct: this.elapsed, ot: this.duration, perc, dt });
      return;
    }
    const last = { ct: this.duration, ot: this.duration, perc: 1 };
    this.emit('update', { ...last, dt });
    if (this.inInterval) this.emit('interval', last);
    if (this.isStarted) this.stop(true);
  }

  /** Advances all timers by `dt` milliseconds. The main loop calls it once per frame. */
  static update(dt: number): void {
    const known = Ticker.running.length;
    Ticker.advanceRange(0, known, dt);
    // Timers that were started during this update also advance in this frame. If they start further timers, these wait for the next frame. Otherwise,
    // a timer that restarts itself could keep a long frame from ending.
    Ticker.advanceRange(known, Ticker.running.length, dt);
    if (Ticker.holes === 0) return;
    Ticker.running = Ticker.running.filter((ticker) => ticker);
    Ticker.running.forEach((ticker, i) => {
      ticker!.place = i;
    });
    Ticker.holes = 0;
  }

  private static advanceRange(from: number, to: number, dt: number): void {
    for (let i = from; i < to; i++) {
      const ticker = Ticker.running[i];
      if (!ticker) continue;
      try {
        ticker.advance(dt);
      } catch (error) {
        console.error('A timer failed and was removed:', error);
        ticker.leave();
        ticker.isStarted = false;
      }
    }
  }

  static get count(): number {
    return Ticker.running.length - Ticker.holes;
  }

  static destroy(ticker: Ticker | null | undefined): void {
    if (ticker?.isStarted) ticker.stop();
  }

  static destroyMany(tickers: readonly (Ticker | null | undefined)[]): void {
    for (const ticker of tickers) Ticker.destroy(ticker);
  }
}
