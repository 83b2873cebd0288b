/*
 * Checks the event bus with listeners that record what they hear. Each case creates its own bus,
 * so listeners and IDs do not carry over, and console methods are replaced where a message is
 * expected. The delayed event is driven by `Ticker.update` and not by real time.
 */
import { expect, test, vi } from 'vitest';
import { Ticker } from '../ticker.ts';
import { Broadcast } from './broadcast.ts';

test('changes of the listeners during an event take effect at the next event', () => {
  const bus = new Broadcast();
  const seen: string[] = [];
  bus.subscribe('overlay.hide', () => {
    seen.push('first');
    // `second` is assigned further down, which is in time because this listener first runs when
    // the event is published.
    bus.unsubscribe(second);
    bus.subscribe('overlay.hide', () => seen.push('new'));
  });
  const second = bus.subscribe('overlay.hide', () => seen.push('second'));
  bus.publish('overlay.hide');
  expect(seen.splice(0)).toEqual(['first', 'second']);
  const quiet = vi.spyOn(console, 'warn').mockImplementation(() => {});
  bus.publish('overlay.hide');
  expect(seen).toEqual(['first', 'new']);
  // The first listener ran again and tried to remove the same subscription, which was already
  // gone.
  expect(quiet).toHaveBeenCalledWith(`Broadcast event already unsubscribed: ${second}`);
  quiet.mockClear();
  bus.unsubscribe(0);
  expect(quiet).not.toHaveBeenCalled();
  quiet.mockRestore();
});

test('an error in a listener ends this event, but affects neither the publisher nor the next event', () => {
  const bus = new Broadcast();
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const seen: string[] = [];
  let broken = true;
  bus.subscribe('overlay.hide', () => seen.push('before'));
  bus.subscribe('overlay.hide', () => {
    if (broken) throw new Error('broken');
  });
  bus.subscribe('overlay.hide', () => seen.push('after'));
  bus.publish('overlay.hide');
  broken = false;
  bus.publish('overlay.hide');
  // The first event ends at the error, so it adds only "before". The second one reaches all three
  // listeners.
  expect(seen).toEqual(['before', 'before', 'after']);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('a question is answered by its listener, or at once if there is none', () => {
  const bus = new Broadcast();
  const log = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const answered = vi.fn();
  const ask = () => bus.ask('overlay.show', (covered) => [covered], answered);
  ask();
  expect(answered).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('overlay.show'));
  let answer = () => {};
  // Keeps the reply function instead of calling it, so the second question stays open until the
  // test answers.
  bus.subscribe('overlay.show', (covered) => (answer = covered));
  ask();
  expect(answered).toHaveBeenCalledTimes(1);
  answer();
  expect(answered).toHaveBeenCalledTimes(2);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('a delayed event is published after frame time, and a `once` listener is called once', () => {
  const bus = new Broadcast();
  const heard = vi.fn();
  bus.once('network.state.change', heard);
  bus.publishDelayed('network.state.change', 100, true);
  Ticker.update(100);
  expect(heard).not.toHaveBeenCalled();
  Ticker.update(1);
  bus.publish('network.state.change', false);
  // The listener removed itself when it heard true, so the later event with false does not reach
  // it.
  expect(heard.mock.calls).toEqual([[true]]);
  expect(bus.getCount()).toBe(0);
});
