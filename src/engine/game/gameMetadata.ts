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
