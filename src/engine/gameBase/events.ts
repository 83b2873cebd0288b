import type { Container } from 'pixi.js';

/** Asks for the celebration at the end of a game. */
export interface FanfaresShowRequest {
  /** What the celebration is drawn into; without it there is none. */
  parent?: Container;
  /** The type name of the finished game. */
  sceneName: string;
  cb?: () => void;
}

/** The frame asks before every exit, next and replay ("menu"); "info" is a parent's own wish to rate the app. */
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
    /** The running game's music has arrived. */
    'gamebase.music': [];
    'fanfares.show': [request: FanfaresShowRequest];
    /** The last item has flown by. */
    'fanfares.finish': [];
    'fanfares.deactivate': [];
    'rateus.show': [request?: RateUsRequest];
    'ads.interstitial.show': [scene: string, source: InterstitialSource, answer?: AdAnswer];
  }
}
