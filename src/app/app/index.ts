import { Game } from '#engine/game';
import '#engine/game/create';
import { createRenderer } from '#engine/game/renderer';
import { Localization } from '#engine/localization';
import { type ScreenSize, viewportFor } from '#engine/platform/screen';
import type { SceneType } from '#engine/scene';
import { shippedGames } from '../scenes/games/index.ts';
import { LobbyScene } from './lobbyScene.ts';
import { appServices } from './services.ts';
import { useSplashPicture } from './splash.ts';
import { createStage } from './stage.ts';

/** Starts the app on a screen of this size. Development pages start with another scene than the lobby. */
export async function run(screenSize: ScreenSize, home: SceneType = LobbyScene): Promise<void> {
  const viewport = viewportFor(screenSize);
  const { width, height } = viewport;
  const canvas = document.getElementById('game-renderer') as HTMLCanvasElement;
  const renderer = await createRenderer(canvas, viewport);
  Game.create('ZS2', { viewport, scene: { x: 0, y: 0, width, height } }, { renderer, services: appServices, games: shippedGames });
  Game.stage = createStage();
  Localization.init();
  Game.broadcast.subscribe('remotes.activate', showConsoleIfAsked);
  void useSplashPicture();

  Game.sceneManager.push('lobby', home);
  Game.sceneManager.switch('lobby');
  await Game.start();
}

async function showConsoleIfAsked(): Promise<void> {
  if (!(await Game.remotes.getBoolean('app_debugger'))) return;
  const { showDebugConsole } = await import('./debugConsole.ts');
  showDebugConsole();
}
