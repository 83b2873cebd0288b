import { EventEmitter } from 'eventemitter3';
import { logRepeated } from './utils/repeatedErrors.ts';

interface TimeEvents {
  start: [];
  stop: [];
  update: [frameTime: number, updateTime: number];
}

/** The frame clock. Emits "update" once per frame. */
export class Time extends EventEmitter<TimeEvents> {
  timeScale = 1;
  /** Timestamp of the last frame, in milliseconds. */
  lastTime = 0;
  frameTime = 0;
  updateTime = 0;
  frameRate = 0;
  private running = false;
  private first = true;
  private request = 0;

  start(): void {
    cancelAnimationFrame(this.request);
    this.first = true;
    this.running = true;
    this.emit('start');
    this.request = requestAnimationFrame(this.frame);
  }

  stop(): void {
    this.running = false;
    cancelAnimationFrame(this.request);
    this.emit('stop');
  }

  destroy(): void {}

  /** Adds a listener for the next event only. The base class removes such listeners in `emit`, but `frame` calls the listeners directly. */
  override once<E extends keyof TimeEvents>(event: E, listener: (...args: TimeEvents[E]) => void): this {
    const run = (...args: TimeEvents[E]): void => {
      this.off(event, run as never);
      listener(...args);
    };
    return this.on(event, run as never);
  }

  private readonly frame = (now: number): void => {
    this.frameTime = this.first ? 0 : now - this.lastTime;
    this.first = false;
    this.updateTime = this.frameTime * this.timeScale;
    this.frameRate = Math.round(1000 / this.frameTime);
    this.lastTime = now;
    // Each listener is called separately, so that an error affects neither the others nor the next frame.
    for (const listener of this.listeners('update')) {
      try {
        listener(this.frameTime, this.updateTime);
      } catch (error) {
        logRepeated('A listener for the frame clock failed', error);
      }
    }
    if (this.running) this.request = requestAnimationFrame(this.frame);
  };

  /** Resolves after `ms` milliseconds, even if no frames are drawn. */
  static delay(ms: number): Promise<void> {
    return new Promise((done) => setTimeout(done, ms));
  }

  static timeBetween(a: number, b: number): { y: number; d: number; h: number; m: number; s: number } {
    let t = Math.abs(a - b) / 1000;
    const y = Math.floor(t / 31536000);
    t -= y * 31536000;
    const d = Math.floor(t / 86400);
    t -= d * 86400;
    return { y, d, h: Math.floor(t / 3600) % 24, m: Math.floor(t / 60) % 60, s: t % 60 };
  }
}
