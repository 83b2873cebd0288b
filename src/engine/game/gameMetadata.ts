import { Localization } from '../localization.ts';

/** Data about a game that the map and the registry need before it is opened. */
export interface GameMetadata {
  /** "game_" followed by the game's id. */
  sceneName: string;
  icon?: {
    spine?: { imgPath: string[]; jsonPath: string; atlasPath: string };
    image?: string;
    /** Sound file with the spoken name. "<lang>" stands for the language of the voice. */
    nameSound?: string;
    animSound?: string;
  };
  /** Packs with most of the game's files. They are loaded at the same time as its code. "<lang>" stands for the language of the voice. */
  packs?: readonly string[];
  /** Address of the game's files. It is empty for a game that is part of the app. */
  baseUrl: string;
  available?: boolean;
  /** Name of the catalog that contains the game. A catalog is a group of games with a common icon on the map. */
  category?: string;
  bannerColor: number;
  bannerSceneScale: boolean;
  bannerSceneOffsetY?: number;
  bannerSceneScaleOffsetY?: number;
}

type Banner = Pick<GameMetadata, 'bannerColor' | 'bannerSceneScale' | 'bannerSceneOffsetY' | 'bannerSceneScaleOffsetY'>;

/** Returns the addresses of the game's packs in the current language. */
export const packsOf = (metadata?: GameMetadata): readonly string[] =>
  (metadata?.packs ?? []).map((pack) => metadata!.baseUrl + pack.replace('<lang>', Localization.getAudioPrefix()));

/** Description of a game in its `game.ts`. Paths are relative to "static/img/" or "static/audio/" and have no file ending. */
interface Description extends Banner {
  /** Skeletal animation that is the game's icon on the map. */
  icon?: string;
  /** Sound file with the spoken name. "<lang>" stands for the language of the voice. */
  name?: string;
  /** Sound file for the icon's animation. */
  sound?: string;
  /** Packs with most of the game's files. Their paths are relative to "static/", because a pack can contain pictures and sounds. */
  packs?: readonly string[];
}

/** Returns the metadata of a game that is part of the app. */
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
