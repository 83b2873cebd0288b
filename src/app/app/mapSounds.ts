/** What the map sounds like: its music, the spoken names of the games, and their icons. */
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Listed } from './listedGames.ts';
import { loadForMap } from './lobbyFiles.ts';

export const MAP_MUSIC = 'bg_music';

/** Silence until it has come. */
export function startMusic(): void {
  if (!Game.cache.hasSound(MAP_MUSIC)) return;
  const id = Game.audio.play(MAP_MUSIC, true, { volume: 0, soundState: SoundState.ForceRestart });
  Game.audio.fade(MAP_MUSIC, id, 0.6, 4000);
}

export const nameKey = (id: string): string => `sound_game_name_${id}`;
export const iconSoundKey = (id: string): string => `sound_icon_${id}`;

/** The spoken names in the current language. An old one stays until the new one is there. */
export async function loadNames(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(
      ([
        id,
        {
          metadata: { icon, baseUrl },
        },
      ]) => icon?.nameSound && loadVoice(nameKey(id), baseUrl + icon.nameSound),
    ),
  );
}

export const loadMissingNames = (games: readonly Listed[]): Promise<void> =>
  loadNames(games.filter(([id]) => !Game.cache.own.hasSound(nameKey(id))));

export async function loadIconSounds(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(([id, { metadata }]) => {
      const { icon, baseUrl } = metadata;
      const key = iconSoundKey(id);
      return icon?.animSound && !Game.cache.own.hasSound(key) && loadForMap((loader) => loader.addRareSound(key, baseUrl + icon.animSound));
    }),
  );
}

/** Puts a sound of the current language in the place of another's. */
async function loadVoice(key: string, url: string): Promise<void> {
  const voice = Localization.getAudioPrefix();
  const arrived = new Cache(true);
  const isThere = await loadForMap((loader) => loader.addRareSound(key, url.replace('<lang>', voice)), arrived);
  if (isThere && voice === Localization.getAudioPrefix()) Game.cache.own.adopt(arrived);
  else arrived.destroy();
}
