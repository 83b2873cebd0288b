/** The music of the map, the spoken names of the games, and the sounds of their icons. */
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Scope } from '#engine/scene';
import type { Listed } from './listedGames.ts';
import { loadForMap } from './lobbyFiles.ts';

type Metadata = Listed[1]['metadata'];

export const MAP_MUSIC = 'bg_music';
/** Volume of the icons' sounds. They are softer than the music, because the map is rarely without them. */
const ICON_VOLUME = 0.5;

/** Starts the music if it has been loaded. */
export function startMusic(): void {
  if (!Game.cache.hasSound(MAP_MUSIC)) return;
  const id = Game.audio.play(MAP_MUSIC, true, { volume: 0, soundState: SoundState.ForceRestart });
  Game.audio.fade(MAP_MUSIC, id, 0.6, 4000);
}

const nameKey = (id: string): string => `sound_game_name_${id}`;
const iconSoundKey = (id: string): string => `sound_icon_${id}`;

/** The sound that was last requested for each key. */
const wanted = new Map<string, { url: string }>();
/** Path of the sound that has been loaded for each key. */
const loaded = new Map<string, string>();

/** Loads a sound of a game. If it comes from another address than before, the old sound is kept until the new one has been loaded. */
async function loadSound(key: string, { baseUrl }: { baseUrl: string }, path?: string): Promise<void> {
  const sound = { url: baseUrl + path };
  if (!path || wanted.get(key)?.url === sound.url) return;
  wanted.set(key, sound);
  const isWanted = () => wanted.get(key) === sound;
  const arrived = new Cache(true);
  const use = () => {
    if (!isWanted()) return arrived.destroy();
    Game.cache.own.adopt(arrived);
    loaded.set(key, path);
  };
  await loadForMap((loader) => isWanted() && loader.addRareSound(key, sound.url), use, arrived);
}

/** Returns the path of the game's spoken name in the current language. */
const namePath = ({ icon }: Metadata): string | undefined => icon?.nameSound?.replace('<lang>', Localization.getAudioPrefix());

/** Loads the spoken names of the games in the current language. */
export async function loadNames(games: readonly Listed[]): Promise<void> {
  await Promise.all(games.map(([id, { metadata }]) => loadSound(nameKey(id), metadata, namePath(metadata))));
}

/** Says the name of a game if it has been loaded in the current language. */
export function sayName(id: string, metadata: Metadata): void {
  const path = namePath(metadata);
  if (path && path === loaded.get(nameKey(id))) Game.audio.play(nameKey(id));
}

export async function loadIconSounds(games: readonly Listed[]): Promise<void> {
  await Promise.all(games.map(([id, { metadata }]) => loadSound(iconSoundKey(id), metadata, metadata.icon?.animSound)));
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
