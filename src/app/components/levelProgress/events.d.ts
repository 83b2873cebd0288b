import '#engine/utils/busEvents';

export interface LevelProgressOptions {
  /** Names of the game and its category in analytics events. */
  minigame: string;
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
