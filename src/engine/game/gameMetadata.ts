import { Localization } from '../localization.ts';

/** What the map and the registry know of a game before it is opened. */
export interface GameMetadata {
  /** "game_" and the game's id. */
  sceneName: string;
  icon?: {
    spine?: { imgPath: string[]; jsonPath: string; atlasPath: string };
    image?: string;
    /** The spoken name; "<lang>" stands for the voice's language. */
    nameSound?: string;
    animSound?: string;
  };
  /** Packs that hold most of its files, "<lang>" standing for the voice's language. They come as soon as the game is chosen. */
  packs?: readonly string[];
  /** Where the game's files come from: empty for a game that ships with the app. */
  baseUrl: string;
  available?: boolean;
  /** The catalog that holds the game. */
  category?: string;
  bannerColor: number;
  bannerSceneScale: boolean;
  bannerSceneOffsetY?: number;
  bannerSceneScaleOffsetY?: number;
}

type Banner = Pick<GameMetadata, 'bannerColor' | 'bannerSceneScale' | 'bannerSceneOffsetY' | 'bannerSceneScaleOffsetY'>;

/** Where the game's packs lie in the present language. */
export const packsOf = (metadata?: GameMetadata): readonly string[] =>
  (metadata?.packs ?? []).map((pack) => metadata!.baseUrl + pack.replace('<lang>', Localization.getAudioPrefix()));

/** How a game describes itself. Its files are named from "static/img/" or "static/audio/" on and without their endings. */
interface Description extends Banner {
  /** The skeleton on the map. */
  icon?: string;
  /** The spoken name; "<lang>" stands for the voice's language. */
  name?: string;
  /** What the icon sounds like. */
  sound?: string;
  /** Named from "static/" on, as they may hold anything. */
  packs?: readonly string[];
}

/** The metadata of a game that ships with the app. */
export function describeGame(id: string, { icon, name, sound, packs = [], ...banner }: Description): GameMetadata {
  const skeleton = `static/img/${icon}`;
  return {
    sceneName: `game_${id}`,
    icon: icon
      ? {
          spine: { imgPath: [`${skeleton}.png`], jsonPath: `${skeleton}.json`, atlasPath: `${skeleton}.atlas` },
          nameSound: name && `static/audio/${name}.mp3`,
          animSound: sound && `static/audio/${sound}.mp3`,
        }
      : undefined,
    packs: packs.map((pack) => `static/${pack}.pack`),
    baseUrl: '',
    ...banner,
  };
}
