import '#engine/utils/busEvents';

export interface LevelProgressOptions {
  /** What reports call the game, and the catalog that holds it. */
  minigame: string;
  category?: string;
  /** "stars" shows them; with anything else the stages are only counted. */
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
