import type { Container } from 'pixi.js';
import type { MockAnalytics } from '../analytics/mockAnalytics.ts';
import type { AudioManager } from '../audioManager.ts';
import type { FS } from '../fs.ts';
import type { Cache } from '../network/cache.ts';
import type { Loader } from '../network/loader.ts';
import type { Physics } from '../physics/physics.ts';
import type { Memory } from '../prefs/memory.ts';
import type { Prefs } from '../prefs/prefs.ts';
import type { StaticRemotes } from '../remotes/staticRemotes.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import type { Time } from '../time.ts';
import type { Broadcast } from '../utils/broadcast.ts';
import type { TweenManager } from '../utils/tween.ts';
import type { Utils } from '../utils/utils.ts';
import type { AppServices } from './appServices.ts';
import type { GameConfig } from './config.ts';
import type { AppParts } from './create.ts';
import type { Device } from './device.ts';
import type { GamesRegistry } from './gamesRegistry.ts';
import type { Input } from './input.ts';
import type { Location } from './location.ts';
import type { Renderer } from './renderer.ts';

export enum GameState {
  NEW,
  RUNNING,
  DESTROYED,
}

/** The root of everything that is drawn, with its named layers from bottom to top. */
export type Stage = Container & Record<StageLayer, Container>;
export type StageLayer =
  | 'scenes'
  | 'hand'
  | 'screenshotHolder'
  | 'fanfares'
  | 'ui'
  | 'banner'
  | 'stickers'
  | 'ageSurvey'
  | 'rateUs'
  | 'noInternet'
  | 'parentalGate'
  | 'overlay'
  | 'onboardingSurvey'
  | 'updater';

export interface GameServices extends AppServices {
  config: GameConfig;
  gameName: string;
  broadcast: Broadcast;
  prefs: Prefs;
  memory: Memory;
  device: Device;
  location: Location;
  fs: FS;
  tween: TweenManager;
  cache: Cache;
  loader: Loader;
  renderer: Renderer;
  physics: Physics;
  gamesRegistry: GamesRegistry;
  time: Time;
  remotes: StaticRemotes;
  analytics: MockAnalytics;
  input: Input;
  sceneManager: SceneManager;
  utils: typeof Utils;
  audio: AudioManager;
  stage: Stage;
  state: GameState;
}

/** Numbers of objects that exist at this moment. They must not grow when a game is played again. */
export interface GameCounts {
  listeners: number;
  timers: number;
  tweens: number;
  assets: number;
  textures: number;
  sounds: number;
}

interface GameControl {
  State: typeof GameState;
  create(gameName: string, config: GameConfig, app: AppParts): typeof Game;
  start(): Promise<void>;
  pause(): void;
  resume(): void;
  destroy(): void;
  count(): GameCounts;
}

/**
 * Gives access to all services, which `create.ts` adds. This module imports only types. Otherwise, circular imports could make a class run before
 * its base class exists.
 */
export const Game = { State: GameState, state: GameState.NEW } as GameServices & GameControl;
