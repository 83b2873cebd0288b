import type { Container } from 'pixi.js';

/** Request for the celebration at the end of a game. */
export interface FanfaresShowRequest {
  /** Container to which the celebration is added. If there is none, no celebration is shown. */
  parent?: Container;
  /** The `typeName` of the finished game. */
  sceneName: string;
  cb?: () => void;
}

/** Request to ask parents for a rating. `type` is "menu" when the child leaves or restarts a game, and "info" when a parent wants to rate the app. */
export interface RateUsRequest {
  type: 'menu' | 'info';
  callback: () => void;
}

export type InterstitialSource = 'gameStart' | 'gameFinish' | 'gameRestart';
export type AdAnswer = (result: string, data: unknown) => void;

declare module '../utils/busEvents.ts' {
  interface BusEvents {
    'minigame.start': [];
    'gamebase.destroy': [];
    /** Published when the music of the running game has been loaded. */
    'gamebase.music': [];
    'fanfares.show': [request: FanfaresShowRequest];
    /** Published when the celebration is over, because all its balloons or other items have crossed the screen. */
    'fanfares.finish': [];
    'fanfares.deactivate': [];
    'rateus.show': [request?: RateUsRequest];
    'ads.interstitial.show': [scene: string, source: InterstitialSource, answer?: AdAnswer];
  }
}
