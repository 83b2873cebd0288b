import 'pixi.js/unsafe-eval';
import { measureScreen } from '#engine/platform/screen';
import type { SceneType } from '#engine/scene';
import { run } from '../app/index.ts';

const query = new URLSearchParams(location.search);

/** `dev.html` shows a demo of the engine, `dev.html?characters` all characters, and `dev.html?game=<id>` a game without the map. */
const home = (): SceneType => {
  if (query.has('game')) return oneGame;
  return query.has('characters') ? characters : engine;
};

const engine: SceneType = { typeName: 'DevScene', load: async () => (await import('./devScene.ts')).DevScene };
const characters: SceneType = { typeName: 'CharactersScene', load: async () => (await import('./characters.ts')).CharactersScene };
const oneGame: SceneType = { typeName: 'OneGameScene', load: async () => (await import('./oneGame.ts')).OneGameScene };

void measureScreen().then((screen) => run(screen, home()));
