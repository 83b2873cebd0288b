import { Howler } from 'howler';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PhoneBridge } from '../platform/phoneBridge.ts';
import { Ticker } from '../ticker.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { Device } from './device.ts';
import { Game } from './index.ts';
import { Location } from './location.ts';

const page = Object.assign(new EventTarget(), { hidden: false });
let log: string[] = [];

beforeEach(() => {
  log = [];
  Game.broadcast = new Broadcast();
  vi.stubGlobal('document', page);
  vi.useFakeTimers();
  for (const level of ['log', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation((...line) => void log.push(line.map(String).join('')));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

function deviceOn(phone: PhoneBridge): Device {
  vi.stubGlobal('phone', phone);
  return new Device();
}

test('hiding and showing the page publishes a pause and a resume, and resumes the audio', async () => {
  const sound = { state: 'suspended', resume: async () => void log.push('sound wakes') };
  vi.spyOn(Howler, 'ctx', 'get').mockReturnValue(sound as never);
  deviceOn({ platformId: 'android' });
  for (const event of ['application.pause', 'application.resume'] as const) Game.broadcast.subscribe(event, () => log.push(event));
  const show = (visible: boolean) => {
    page.hidden = !visible;
    page.dispatchEvent(new Event('visibilitychange'));
  };
  show(false);
  vi.advanceTimersByTime(700);
  show(true);
  sound.state = 'running';
  await vi.advanceTimersByTimeAsync(1000);
  expect(log).toEqual([
    'pause',
    'application.pause',
    'resume. idle time: 700',
    'STATE: suspended',
    'Audio is suspended. Resume.',
    'sound wakes',
    'application.resume',
    'STATE 1S: running',
  ]);
});

test('a lost or regained connection is published once, at the next check', () => {
  let online = true;
  deviceOn({ platformId: 'android', isOnline: () => online });
  const told: boolean[] = [];
  Game.broadcast.subscribe('network.state.change', (connected) => told.push(connected));
  Ticker.update(5000);
  online = false;
  Ticker.update(4999);
  expect(told).toEqual([]);
  Ticker.update(1);
  Ticker.update(5000);
  online = true;
  Ticker.update(5000);
  expect(told).toEqual([false, true]);
});

test('the safe area of an iPhone is rounded down, and 0 until it is known', async () => {
  const device = deviceOn({ platformId: 'ios', safeArea: async () => ({ top: 0, right: 44.7, bottom: 21, left: 44.7 }) });
  expect(device.getSafeAreaSize('left')).toBe(0);
  await vi.advanceTimersByTimeAsync(0);
  expect([device.getSafeAreaSize('left'), device.getSafeAreaSize()]).toEqual([44, 21]);
});

test('missing or failing services of a phone do not stop the app', async () => {
  const bare = deviceOn({ platformId: 'toaster' });
  bare.vibrate();
  bare.exit();
  await bare.enterImmersiveMode();
  expect([bare.hasConnection(), bare.getSafeAreaSize(), bare.platform, new Location().country]).toEqual([false, 0, 0, '--']);
  expect(log).toEqual([]);

  const fail = () => Promise.reject(new Error('no service'));
  const broken = deviceOn({ platformId: 'ios', safeArea: fail, enterImmersiveMode: fail, countries: fail });
  await broken.enterImmersiveMode();
  const location = new Location();
  await vi.advanceTimersByTimeAsync(0);
  expect([broken.getSafeAreaSize(), location.country]).toEqual([0, '--']);
  expect(log.map((line) => line.replace(/:.*/, '')).sort()).toEqual([
    'Error on get SafeArea',
    'Immersive Mode entry failed',
    'The phone does not report its country',
  ]);
});

test('the country is that of the network, or else of the SIM card, or else of the language', async () => {
  vi.stubGlobal('phone', { platformId: 'android', countries: async () => ({ network: '', sim: 'DE', locale: 'US' }) });
  const location = new Location();
  await vi.advanceTimersByTimeAsync(0);
  expect(location.country).toBe('de');
});
