import { DOMAdapter } from 'pixi.js';
import { beforeAll, expect, test, vi } from 'vitest';
import { LobbyScene } from '../src/app/app/lobbyScene.ts';
import { appServices } from '../src/app/app/services.ts';
import { byId } from '../src/app/scenes/games/byId.ts';
import type { AppService } from '../src/engine/game/appServices.ts';
import { Game } from '../src/engine/game/index.ts';
import { Localization } from '../src/engine/localization.ts';
import { Cache } from '../src/engine/network/cache.ts';
import { Loader } from '../src/engine/network/loader.ts';
import { Scene } from '../src/engine/scene/index.ts';
import { Broadcast } from '../src/engine/utils/broadcast.ts';
import { Catalogue } from '../tools/assets/making/catalogue.ts';

/** Games draw their characters at random: after so many plays hardly one has not come. */
const PLAYS = 40;
const QUEUES = ['addJSON', 'addText', 'addBinary', 'addTexture', 'addSpriteSheet', 'addSpine', 'addSound', 'addFont', 'addPack'] as const;

const shippedGames = byId(
  import.meta.glob('./*/game.ts', { base: '../src/app/scenes/games', eager: true }),
  import.meta.glob('./*/entry.ts', { base: '../src/app/scenes/games', import: 'default' }) as never,
);
const queued = new Set<string>();
/** Of several files for one key only the first is fetched. */
const fetched = new Map<string, string[]>();
let catalogue: Catalogue;

beforeAll(async () => {
  catalogue = await Catalogue.read();
  // Loaders only note what they are asked for.
  for (const queue of QUEUES)
    vi.spyOn(Loader.prototype, queue).mockImplementation(function (this: Loader, ...args: unknown[]) {
      const urls = args.flat().flatMap((it) => (String(it).startsWith('static/') ? [this.baseUrl + it] : []));
      for (const url of urls) queued.add(url);
      const item = `${queue} ${args[0]}`;
      if (!fetched.has(item)) fetched.set(item, urls);
    });
  vi.spyOn(Loader.prototype, 'start').mockImplementation(() => {});
  vi.spyOn(Scene.prototype, 'start').mockImplementation(() => {});
  // A scene may bring a filter, which asks a canvas what the graphics card can do.
  DOMAdapter.set({ ...DOMAdapter.get(), createCanvas: () => ({ getContext: () => null }) as never });
  Object.assign(Game, {
    gameName: 'ZS2',
    broadcast: new Broadcast(),
    cache: new Cache(),
    config: { scene: { x: 0, y: 0, width: 1920, height: 1080 }, viewport: { width: 1920, height: 1080, ultraWide: false } },
    renderer: { width: 1920, height: 1080 },
  });
  Game.loader = new Loader(Game.cache);
  // The map has brought the menus' pictures.
  Game.cache.addSpriteSheet('zs2map_spritesheet', {} as never);
}, 60_000);

/** One missing file sends a child back to the map. */
function expectAllMade(): void {
  expect(queued.size).toBeGreaterThan(0);
  expect(catalogue.missing(queued)).toEqual([]);
  queued.clear();
}

function inEveryLanguage(queue: () => void): void {
  for (const language of Localization.getLanguages()) {
    Localization.lang = language;
    queue();
  }
}

test('every file that the map and the services around the games ask for is made', () => {
  inEveryLanguage(() => {
    new LobbyScene('lobby').preload();
    for (const Service of Object.values<new () => Partial<AppService>>(appServices as never))
      if ('preload' in Service.prototype) new Service().preload!(Game.loader);
    for (const { metadata } of shippedGames.values()) {
      const { spine, nameSound, animSound } = metadata.icon ?? {};
      if (spine) Game.loader.addSpine('', spine.imgPath, spine.jsonPath, spine.atlasPath);
      if (nameSound) Game.loader.addSound('', nameSound.replace('<lang>', Localization.getAudioPrefix()));
      if (animSound) Game.loader.addSound('', animSound);
    }
  });
  expectAllMade();
});

test("the map's packs, which every child waits for, hold nothing of games that are not on it", () => {
  const packed = ['start.pack', 'audio/zs2/map/en.pack'].flatMap((pack) => catalogue.packs.get(pack)!.map((file) => `static/${file}`));
  const theirs = [...shippedGames].flatMap(([id, { metadata }]) => {
    const { spine, nameSound, animSound } = metadata.icon ?? {};
    return id.startsWith('zs2_') ? [] : [spine?.jsonPath, nameSound?.replace('<lang>', 'en'), animSound];
  });
  expect(packed.filter((file) => theirs.includes(file))).toEqual([]);
});

/** `npm run check -- <game>` names the one game that it is about. */
const checkedGames = [...shippedGames].filter(([id]) => [undefined, id].includes(process.env.GAME));

/** On a phone each request takes as long as many small files together. */
const FEW = 4;

test.for(checkedGames)('all but a few of the files with which %s opens come in packs', async ([id, game]) => {
  const GameScene = await game.load();
  Localization.lang = 'en-us';
  for (let play = 0; play < PLAYS; play++) {
    fetched.clear();
    const scene = new GameScene(`game_${id}`, {});
    scene.start();
    scene.preload();
    const urls = [...fetched.values()].flat();
    const packs = urls.filter((url) => url.endsWith('.pack'));
    const packed = packs.flatMap((url) => catalogue.packs.get(url.replace('static/', ''))!.map((file) => `static/${file}`));
    const alone = urls.filter((url) => !packs.includes(url) && !packed.includes(url));
    expect(alone.length, alone.join()).toBeLessThanOrEqual(FEW);
  }
  queued.clear();
});

test.for(checkedGames)('every file that %s can ask for is made, whoever plays in it', async ([id, game]) => {
  const GameScene = await game.load();
  inEveryLanguage(() => {
    for (let play = 0; play < PLAYS; play++) {
      const scene = new GameScene(`game_${id}`, {});
      scene.start();
      scene.preload();
    }
  });
  expectAllMade();
});
