/** The music of the map, the spoken names of the games, and the sounds of their icons. */
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Listed } from './listedGames.ts';
import { loadForMap } from './lobbyFiles.ts';

export const MAP_MUSIC = 'bg_music';

/** Starts the music if it has been loaded. */
export function startMusic(): void {
  if (!Game.cache.hasSound(MAP_MUSIC)) return;
  const id = Game.audio.play(MAP_MUSIC, true, { volume: 0, soundState: SoundState.ForceRestart });
  Game.audio.fade(MAP_MUSIC, id, 0.6, 4000);
}

export const nameKey = (id: string): string => `sound_game_name_${id}`;
export const iconSoundKey = (id: string): string => `sound_icon_${id}`;

/** The address from which each spoken name was loaded, by the id of the game. */
const namesFrom = new Map<string, string>();

/** Loads the spoken names that are missing in the current language. An old name is kept until the new one has been loaded. */
export async function loadNames(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(([id, { metadata }]) => metadata.icon?.nameSound && loadName(id, metadata.baseUrl + metadata.icon.nameSound)),
  );
}

async function loadName(id: string, address: string): Promise<void> {
  const inCurrentLanguage = () => address.replace('<lang>', Localization.getAudioPrefix());
  const url = inCurrentLanguage();
  if (namesFrom.get(id) === url) return;
  const arrived = new Cache(true);
  await loadForMap((loader) => loader.addRareSound(nameKey(id), url), arrived);
  if (!arrived.hasSound(nameKey(id)) || url !== inCurrentLanguage()) return arrived.destroy();
  Game.cache.own.adopt(arrived);
  namesFrom.set(id, url);
}

export async function loadIconSounds(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(([id, { metadata }]) => {
      const { icon, baseUrl } = metadata;
      const key = iconSoundKey(id);
      return icon?.animSound && !Game.cache.own.hasSound(key) && loadForMap((loader) => loader.addRareSound(key, baseUrl + icon.animSound));
    }),
  );
}
