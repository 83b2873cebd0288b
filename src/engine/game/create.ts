import type { WebGLRenderer } from 'pixi.js';
import { MockAnalytics } from '../analytics/mockAnalytics.ts';
import { AudioManager } from '../audioManager.ts';
import { FS } from '../fs.ts';
import { Cache } from '../network/cache.ts';
import { Loader } from '../network/loader.ts';
import { noPhysics } from '../physics/noPhysics.ts';
import { Memory } from '../prefs/memory.ts';
import { Prefs } from '../prefs/prefs.ts';
import { StaticRemotes } from '../remotes/staticRemotes.ts';
import { SceneState } from '../scene/scene.ts';
import { SceneManager } from '../scene/sceneManager.ts';
import { Ticker } from '../ticker.ts';
import { Time } from '../time.ts';
import { bakedCount } from '../utils/bakedTextures.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { logRepeated } from '../utils/repeatedErrors.ts';
import { TweenManager } from '../utils/tween.ts';
import { Utils } from '../utils/utils.ts';
import type { AppServiceClasses } from './appServices.ts';
import type { GameConfig } from './config.ts';
import { Device } from './device.ts';
import { GamesRegistry, type ShippedGames } from './gamesRegistry.ts';
import { Game, GameState } from './index.ts';
import { Input } from './input.ts';
import { Location } from './location.ts';
import { Renderer } from './renderer.ts';

/** Parts of the app that the engine needs but does not import. */
export interface AppParts {
  renderer: WebGLRenderer;
  services: AppServiceClasses;
  games: ShippedGames;
}

declare global {
  interface Window {
    game: typeof Game;
  }
}

/** Creates all services. Each service is created after those that its constructor uses. */
Game.create = (gameName: string, config: GameConfig, { renderer, services: app, games }: AppParts): typeof Game => {
  window.game = Game;
  Game.config = config;
  Game.gameName = gameName;
  Game.broadcast = new Broadcast();
  Game.prefs = new Prefs();
  Game.memory = new Memory();
  Game.device = new Device();
  Game.location = new Location();
  Game.fs = new FS();
  Game.cross = new app.cross();
  Game.tween = new TweenManager();
  Game.cache = new Cache();
  Game.loader = new Loader(Game.cache);
  Game.updater = new app.updater();
  Game.renderer = new Renderer(config.viewport, renderer);
  Game.physics ??= noPhysics;
  Game.gamesRegistry = new GamesRegistry(games);
  Game.rateUs = new app.rateUs();
  Game.genericPopup = new app.genericPopup();
  Game.migration = new app.migration();
  Game.ageSurvey = new app.ageSurvey();
  Game.levelProgress = new app.levelProgress();
  Game.parental = new app.parental();
  Game.consent = new app.consent();
  Game.privacyPolicy = new app.privacyPolicy();
  Game.allowTracking = new app.allowTracking();
  Game.time = new Time();
  Game.ads = new app.ads();
  Game.onboardingSurvey = new app.onboardingSurvey();
  Game.remotes = new StaticRemotes();
  Game.analytics = new MockAnalytics();
  Game.facebook = new app.facebook();
  Game.appsflyer = new app.appsflyer();
  Game.input = new Input();
  Game.helperHand = new app.helperHand();
  Game.fanfares = new app.fanfares();
  Game.sceneManager = new SceneManager();
  Game.utils = Utils;
  Game.state = GameState.NEW;
  Game.audio = new AudioManager(Game.cache);
  Game.time.on('update', frame);
  return Game;
};

Game.start = async () => {
  await Game.migration.migrate();
  Game.prefs.getNumberAndIncrement('game.start', 0);
  Game.state = GameState.RUNNING;
  Game.resume();
  // The start does not wait for this, because browsers allow full screen only after the first touch.
  void Game.device.enterImmersiveMode();
};

Game.pause = () => Game.time.stop();
Game.resume = () => Game.time.start();

Game.destroy = () => {
  Game.time.destroy();
  Game.physics.destroy();
  Game.renderer.destroy();
  Game.state = GameState.DESTROYED;
};

Game.count = () => {
  const caches = [Game.cache, ...Game.sceneManager.scenes.map(({ cache }) => cache)];
  return {
    listeners: Game.broadcast.getCount() + Game.time.listenerCount('update'),
    timers: Ticker.count,
    tweens: Game.tween.count,
    assets: caches.reduce((sum, { size }) => sum + size, 0),
    textures: livingTextures() + bakedCount(),
    sounds: caches.flatMap(({ sounds }) => [...sounds.values()]).filter((sound) => sound.playing()).length,
  };
};

/** Returns the number of textures on the graphics card. The renderer's list also has empty entries for destroyed textures. */
const livingTextures = (): number => Game.renderer.renderer.texture.managedTextures.filter((texture) => texture).length;

/** Runs one frame: updates everything that moves, and then the scene that was active when the frame began. */
function frame(_frameTime: number, updateTime: number): void {
  // Pauses the game while the graphics card is being reset, because nothing is visible then.
  if (Game.state !== GameState.RUNNING || Game.renderer.isLost) return;
  const scene = Game.sceneManager.active;
  if (!scene) return;
  contained('tweens', () => Game.tween.update(Game.time.lastTime));
  contained('timers', () => Ticker.update(updateTime));
  contained('helper hand', () => Game.helperHand.update());
  contained('physics', () => Game.physics.update(updateTime));
  if (scene.state === SceneState.NEW) scene.begin();
  else if (scene.state === SceneState.RUNNING) {
    contained(scene.name, () => scene.update(updateTime));
    contained('drawing', () => Game.renderer.render(Game.stage));
  }
}

/** Runs one step of the frame. If it fails, the other steps and the next frames still run. */
function contained(step: string, run: () => void): void {
  try {
    run();
  } catch (error) {
    logRepeated(`The frame's step "${step}" failed`, error);
  }
}
