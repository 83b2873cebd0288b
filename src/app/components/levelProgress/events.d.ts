import '#engine/utils/busEvents';

export interface LevelProgressOptions {
  /** Name of the game in analytics events. */
  minigame: string;
  /** Name of the game's category in analytics events. */
  category?: string;
  /** Kind of display. "stars" shows a star for each stage. With any other value, the stages are only counted. */
  type: string;
  stages: number;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'levelProgress.activate': [options: LevelProgressOptions];
    'levelProgress.stageComplete': [];
    'levelProgress.deactivate': [];
  }
}
