import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';
import { settled, setUpServices } from '#test/services';
import { onSettings } from '../services/settings.ts';
import { readSettings } from './lobbyFiles.ts';

test.each<[what: string, file: object, errors: string[]]>([
  ['is missing', {}, []],
  ['is invalid', { app_pu_AgeRequest: false }, [expect.stringContaining('"app_pu_AgeRequest" is not a record')]],
])("if a setting %s in the publisher's file, it is as it comes with the app", async (_what, file, errors) => {
  const logged = setUpServices();
  vi.stubGlobal('location', { search: '' });
  vi.spyOn(Loader, 'run').mockResolvedValue();
  Object.assign(Game, { cache: { getJSON: () => ({ app_gp_endAction: 'restart', ...file }) } });
  const use = vi.fn();
  onSettings('app_pu_AgeRequest', { Settings: { Shutdown: false } }, use);
  await readSettings();
  await settled();
  expect(use).toHaveBeenCalledWith({ Settings: { Shutdown: true } });
  expect(await Game.remotes.getString('app_gp_endAction')).toBe('restart');
  expect(logged).toEqual(errors);
});
