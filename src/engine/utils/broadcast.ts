import { Game } from '../game/index.ts';
import { Ticker } from '../ticker.ts';
import type { BusEvents } from './busEvents.ts';

type Listener = (...args: any[]) => void;

/** The app's event bus. Features use it to communicate without knowing each other. */
export class Broadcast {
  private readonly listeners = new Map<string, readonly Listener[]>();
  private readonly subscriptions = new Map<number, { event: string; listener: Listener }>();
  private lastId = 0;

  publish<E extends keyof BusEvents>(event: E, ...args: BusEvents[E]): void {
    const listeners = this.listeners.get(event);
    if (!listeners) return;
    try {
      for (const listener of listeners) listener(...args);
    } catch (error) {
      console.error(`A listener for "${event}" failed:`, error);
    }
  }

  /**
   * Publishes an event to which a listener must reply by calling `answer`. `question` receives `answer`, and returns the event's arguments with
   * `answer` among them. If there is no listener, `answer` is called at once.
   */
  ask<E extends keyof BusEvents>(event: E, question: (answer: () => void) => BusEvents[E], answer: () => void): void {
    if (this.listeners.has(event)) {
      this.publish(event, ...question(answer));
      return;
    }
    console.warn(`Nothing listens to "${event}", so the app continues without a reply.`);
    answer();
  }

  /** Publishes the event after `delay` milliseconds, or at once if `delay` is 0. Time during which the app is paused does not count. */
  publishDelayed<E extends keyof BusEvents>(event: E, delay: number, ...args: BusEvents[E]): void {
    if (delay > 0) new Ticker().start(delay).once('stop', () => this.publish(event, ...args));
    else this.publish(event, ...args);
  }

  /** Returns an ID for `unsubscribe`. It is never 0. */
  subscribe<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): number {
    // Creates a new list, because an event that is being published still uses the old one.
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
    this.subscriptions.set(++this.lastId, { event, listener });
    return this.lastId;
  }

  once<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): number {
    const id = this.subscribe(event, (...args: BusEvents[E]) => {
      if (this.subscriptions.has(id)) this.unsubscribe(id);
      listener(...args);
    });
    return id;
  }

  unsubscribe(id: number): void {
    if (id === 0) return;
    const subscription = this.subscriptions.get(id);
    if (!subscription) {
      console.warn(`Broadcast event already unsubscribed: ${id}`);
      return;
    }
    this.subscriptions.delete(id);
    const left = [...(this.listeners.get(subscription.event) ?? [])];
    left.splice(left.indexOf(subscription.listener), 1);
    if (left.length) this.listeners.set(subscription.event, left);
    else this.listeners.delete(subscription.event);
  }

  getCount(): number {
    return this.subscriptions.size;
  }

  static publish<E extends keyof BusEvents>(event: E, ...args: BusEvents[E]): void {
    Game.broadcast.publish(event, ...args);
  }
  static publishDelayed<E extends keyof BusEvents>(event: E, delay: number, ...args: BusEvents[E]): void {
    Game.broadcast.publishDelayed(event, delay, ...args);
  }
  static subscribe<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): number {
    return Game.broadcast.subscribe(event, listener);
  }
  static once<E extends keyof BusEvents>(event: E, listener: (...args: BusEvents[E]) => void): number {
    return Game.broadcast.once(event, listener);
  }
  static unsubscribe(id: number): void {
    Game.broadcast.unsubscribe(id);
  }
}
