import 'pixi.js/unsafe-eval';
import { Game } from '#engine/game';
import { measureScreen } from '#engine/platform/screen';
import type { SceneType } from '#engine/scene';
import { run } from '../app/index.ts';

const query = new URLSearchParams(location.search);

/** `dev.html` shows the engine at work, `dev.html?characters` everybody who lives in it, `dev.html?game=<id>` the map with that game on it. */
async function open(): Promise<void> {
  const screen = await measureScreen();
  const game = query.get('game');
  if (!game) return run(screen, query.has('characters') ? characters : engine);
  await run(screen);
  Game.broadcast.once('lobby.gameListLoadComplete', (games) => {
    void games.addGame({ name: game, type: 'game', available: true, baseUrl: '' });
  });
}

const engine: SceneType = { typeName: 'DevScene', load: async () => (await import('./devScene.ts')).DevScene };
const characters: SceneType = { typeName: 'CharactersScene', load: async () => (await import('./characters.ts')).CharactersScene };

void open();
