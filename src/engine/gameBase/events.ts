import type { Container } from 'pixi.js';

/** Asks for the celebration at the end of a game. */
export interface FanfaresShowRequest {
  /** What the celebration is drawn into; without it there is none. */
  parent?: Container;
  /** The type name of the finished game. */
  sceneName: string;
  cb?: () => void;
}

declare module '../utils/busEvents' {
  interface BusEvents {
    'minigame.start': [];
    'gamebase.destroy': [];
    /** The running game's music has arrived. */
    'gamebase.music': [];
    'fanfares.show': [request: FanfaresShowRequest];
    /** The last item has flown by. */
    'fanfares.finish': [];
    'fanfares.deactivate': [];
  }
}
