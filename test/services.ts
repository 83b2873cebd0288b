import { onTestFinished, vi } from 'vitest';
import { Game } from '../src/engine/game/index.ts';
import { Prefs } from '../src/engine/prefs/prefs.ts';
import { StaticRemotes } from '../src/engine/remotes/staticRemotes.ts';
import { Broadcast } from '../src/engine/utils/broadcast.ts';
import { type FakePhone, installFakePhone } from './fakePhone.ts';
import { memoryStore } from './memoryStore.ts';

/** Waits until all pending promises have been handled. */
export const settled = (): Promise<void> => new Promise((done) => setTimeout(done));

/**
 * Sets up the engine for services that show nothing on the screen. They then run as on `phone`, or as in a browser if `phone` is left out. Returns an
 * array that collects the logged errors.
 */
export function setUpServices(phone?: FakePhone, prefs: Record<string, unknown> = {}): string[] {
  const errors: string[] = [];
  vi.spyOn(console, 'error').mockImplementation((line) => errors.push(line));
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  onTestFinished(() => {
    vi.restoreAllMocks();
    globalThis.phone = undefined;
  });
  if (phone) installFakePhone(phone);
  const [isIOS, isAndroid] = [phone?.platformId === 'ios', phone?.platformId === 'android'];
  Object.assign(Game, {
    broadcast: new Broadcast(),
    prefs: new Prefs(memoryStore()),
    remotes: new StaticRemotes(),
    location: { country: phone?.country ?? '--' },
    device: { isIOS, isAndroid, isMobile: !!phone, hasConnection: () => !phone?.offline },
  });
  for (const [key, value] of Object.entries(prefs)) Game.prefs.setString(key, String(value));
  return errors;
}

export async function activate(remotes: Record<string, unknown>): Promise<void> {
  Game.remotes.setDefaults(remotes);
  await Game.remotes.activate();
  await settled();
}
