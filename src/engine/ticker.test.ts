/*
 * Drives `Ticker` by calling its static `update` by hand, so time passes in exact frames and no
 * real clock is involved. `timer` logs the events of a ticker as strings, which the tests compare.
 * The list of running tickers is static and shared by the tests, so it has to be emptied between
 * them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Ticker } from './ticker.ts';

afterEach(() => {
  // `destroy` emits "stop" but not "end", so listeners that restart a timer at its end stay quiet.
  // The update with 0 ms then removes the empty entries that stopped timers leave.
  for (const t of started.splice(0)) Ticker.destroy(t);
  Ticker.update(0);
});

const started: Ticker[] = [];
const EVENTS = ['start', 'update', 'interval', 'stop', 'end'] as const;

function timer(): { ticker: Ticker; seen: string[] } {
  const ticker = new Ticker();
  const seen: string[] = [];
  started.push(ticker);
  for (const event of EVENTS)
    ticker.on(event as 'update', (p?: { ct: number; perc: number }) => seen.push(p ? `${event} ${p.ct} ${p.perc}` : event));
  return { ticker, seen };
}
const frames = (count: number, dt = 16) => {
  for (let i = 0; i < count; i++) Ticker.update(dt);
};

test('a timer of one second ends in the 63rd frame of 16 ms and reports exactly one second', () => {
  const { ticker, seen } = timer();
  ticker.start(1000);
  // 62 frames are 992 ms and 63 are 1008 ms. The last progress is capped at the duration.
  frames(62);
  expect(seen).not.toContain('end');
  frames(1);
  expect(seen.slice(-3)).toEqual(['update 1000 1', 'stop', 'end']);
  expect(ticker.isStarted).toBe(false);
});

test('the delay comes first, and the rest of its last frame counts for the duration', () => {
  const { ticker, seen } = timer();
  ticker.start(1000, 500);
  // 31 frames are 496 ms, still within the delay. The next one reaches 512 ms and carries 12 ms
  // over. After 93 frames 988 ms have counted, after 94 frames 1004 ms. Without the carried rest,
  // the 94th would not be enough.
  frames(31);
  expect(seen).toEqual(['start']);
  frames(62);
  expect(seen).not.toContain('end');
  frames(1);
  expect(seen.at(-1)).toBe('end');
});

test('an endless timer emits "interval" repeatedly, and a finite one also at its end', () => {
  const endless = timer();
  endless.ticker.startInterval(Ticker.ENDLESS, 100);
  const finite = timer();
  finite.ticker.startInterval(250, 100);
  frames(30, 10);
  const intervals = (seen: string[]) => seen.filter((event) => event.startsWith('interval'));
  expect(intervals(endless.seen)).toEqual(['interval 100 0', 'interval 200 0', 'interval 300 0']);
  expect(intervals(finite.seen)).toEqual(['interval 100 0.4', 'interval 200 0.8', 'interval 250 1']);
});

test('timers that stop, start or fail during an update do not affect the others', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const later = timer();
  const killer = timer();
  const victim = timer();
  const broken = timer();
  const last = timer();
  killer.ticker.on('end', () => {
    victim.ticker.stop();
    later.ticker.start(Ticker.ENDLESS);
  });
  broken.ticker.on('update', () => {
    throw new Error('broken');
  });
  killer.ticker.start(5);
  victim.ticker.start(1000);
  broken.ticker.start(1000);
  last.ticker.start(1000);
  // `killer` ends in the first frame, before the turn of `victim`, which therefore never updates.
  // `later` joins the end of the list and still advances in that frame, hence its two updates.
  frames(2);
  expect(victim.seen).toEqual(['start', 'stop']);
  expect(later.seen.filter((e) => e.startsWith('update'))).toHaveLength(2);
  expect(last.seen.filter((e) => e.startsWith('update'))).toHaveLength(2);
  expect(log).toHaveBeenCalledTimes(1);
  expect(Ticker.count).toBe(2);
  log.mockRestore();
});

test.each([
  { name: 'the same timer, after a minute without frames', ms: 5000, dt: 60_000, isSame: true },
  { name: 'a new timer, after a minute without frames', ms: 5000, dt: 60_000, isSame: false },
  { name: 'the same timer, with a duration of 0', ms: 0, dt: 16, isSame: true },
])('a frame ends even if the end of a timer starts $name', ({ ms, dt, isSame }) => {
  let ends = 0;
  const create = (): Ticker => {
    const { ticker } = timer();
    // Restarts the timer fewer than 100 times, so that an endless loop makes the test fail instead of hang.
    return ticker.on('end', () => ++ends < 100 && (isSame ? ticker : create()).start(ms));
  };
  create().start(ms);
  frames(1, dt);
  // The first end restarts the timer within the frame, and that run ends too. The third start
  // waits for the next frame, which leaves two ends and one running timer.
  expect([ends, Ticker.count]).toEqual([2, 1]);
  frames(1, dt);
  expect([ends, Ticker.count]).toEqual([4, 1]);
});
