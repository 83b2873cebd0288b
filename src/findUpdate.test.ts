import { afterEach, expect, test, vi } from 'vitest';
import { findUpdate } from './findUpdate';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

/** The page to which a start moves on, when the phone has all files that it is asked for but those of version "gone". */
async function startWith(stored: string | null): Promise<{ page?: string; asked: string[] }> {
  const asked: string[] = [];
  vi.stubGlobal('localStorage', { getItem: (key: string) => (key === 'boot.app_latest_version' ? stored : null) });
  vi.stubGlobal('phone', {
    platformId: 'android',
    async findFile(path: string) {
      asked.push(path);
      return path.includes('gone') ? undefined : `file:///data/${path}`;
    },
  });
  return { page: await findUpdate(), asked };
}

test.each<[stored: string | null, page: string | undefined]>([
  [null, undefined],
  ['1', undefined],
  ['3', 'file:///data/files/app/3/www/index.html'],
  ['2.10.1', 'file:///data/files/app/2.10.1/www/index.html'],
  ['gone', undefined],
])('with version %s downloaded the app moves to %s', async (stored, page) => {
  vi.spyOn(console, 'log').mockReturnValue();
  expect((await startWith(stored)).page).toBe(page);
});

test.each(['', '..', '../../shared', 'a/b', 'a\\b', '3..4', '%2e%2e', 'https://example.org'])('"%s" is no version', async (stored) => {
  expect(await startWith(stored)).toEqual({ page: undefined, asked: [] });
});

test('an update that is already on the screen starts the app', async () => {
  vi.stubEnv('VITE_APP_VERSION', '3');
  vi.resetModules();
  const { findUpdate } = await import('./findUpdate');
  vi.stubGlobal('localStorage', { getItem: () => '3' });
  vi.stubGlobal('phone', { platformId: 'android', findFile: async () => 'file:///data/files/app/3/www/index.html' });
  expect(await findUpdate()).toBeUndefined();
});

test('the app starts when the phone cannot read its files', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('localStorage', { getItem: () => '3' });
  vi.stubGlobal('phone', { platformId: 'android', findFile: () => Promise.reject(new Error('locked')) });
  expect(await findUpdate()).toBeUndefined();
  expect(error).toHaveBeenCalledOnce();
});
