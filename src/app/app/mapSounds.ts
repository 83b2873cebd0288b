/** The music of the map, the spoken names of the games, and the sounds of their icons. */
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Scope } from '#engine/scene';
import type { Listed } from './listedGames.ts';
import { loadForMap } from './lobbyFiles.ts';

export const MAP_MUSIC = 'bg_music';
/** Volume of the icons' sounds. They are softer than the music, because the map is rarely without them. */
const ICON_VOLUME = 0.5;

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
  const isThere = await loadForMap((loader) => loader.addRareSound(nameKey(id), url), arrived);
  if (!isThere || url !== inCurrentLanguage()) return arrived.destroy();
  Game.cache.own.adopt(arrived);
  namesFrom.set(id, url);
}

/** Key of the icon sound that was played last. */
let lastIconSound = '';

/** Plays the sound of an icon if it has been loaded and no other icon is heard. */
export function playIconSound(scope: Scope, id: string): void {
  const { audio, cache } = Game;
  const key = iconSoundKey(id);
  if (!cache.hasSound(key) || audio.get(lastIconSound)?.playing()) return;
  lastIconSound = key;
  scope.play(key, false, { volume: ICON_VOLUME });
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
