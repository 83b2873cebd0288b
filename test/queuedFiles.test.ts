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

/** Number of times that each game is started. Games choose their characters at random, and this number is high enough to see nearly all of them. */
const PLAYS = 40;
const QUEUES = ['addJSON', 'addText', 'addBinary', 'addTexture', 'addSpriteSheet', 'addSpine', 'addSound', 'addFont', 'addPack'] as const;

const shippedGames = byId(
  import.meta.glob('./*/game.ts', { base: '../src/app/scenes/games', eager: true }),
  import.meta.glob('./*/entry.ts', { base: '../src/app/scenes/games', import: 'default' }) as never,
);
const queued = new Set<string>();
/** URLs that a game would load, by queue method and file key, such as "addSound music". If files have the same key, only the first one is loaded. */
const fetched = new Map<string, string[]>();
let catalogue: Catalogue;

beforeAll(async () => {
  catalogue = await Catalogue.read();
  // Replaces the methods that queue files. They now record the URLs and load nothing.
  for (const queue of QUEUES)
    vi.spyOn(Loader.prototype, queue).mockImplementation(function (this: Loader, ...args: unknown[]) {
      const urls = args.flat().flatMap((it) => (String(it).startsWith('static/') ? [this.baseUrl + it] : []));
      for (const url of urls) queued.add(url);
      const item = `${queue} ${args[0]}`;
      if (!fetched.has(item)) fetched.set(item, urls);
    });
  vi.spyOn(Loader.prototype, 'start').mockImplementation(() => {});
  vi.spyOn(Scene.prototype, 'start').mockImplementation(() => {});
  // Some scenes create a filter, which asks a canvas for the features of the graphics card. Node has no canvas, so the scenes get this fake one.
  DOMAdapter.set({ ...DOMAdapter.get(), createCanvas: () => ({ getContext: () => null }) as never });
  Object.assign(Game, {
    gameName: 'ZS2',
    broadcast: new Broadcast(),
    cache: new Cache(),
    config: { scene: { x: 0, y: 0, width: 1920, height: 1080 }, viewport: { width: 1920, height: 1080, ultraWide: false } },
    renderer: { width: 1920, height: 1080 },
  });
  Game.loader = new Loader(Game.cache);
  // In the app, the map loads the pictures of the menus before any game starts. This test has no map, so it adds an empty sprite sheet.
  Game.cache.addSpriteSheet('zs2map_spritesheet', {} as never);
}, 60_000);

/** Expects that each queued file is generated or handmade. In the app, a single missing file ends the game and returns the child to the map. */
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

test('all files that the map and the services load are generated', () => {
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

test("the map's packs contain no files of games that are not on the map by default", () => {
  const packed = ['start.pack', 'audio/zs2/map/en.pack'].flatMap((pack) => catalogue.packs.get(pack)!.map((file) => `static/${file}`));
  const theirs = [...shippedGames].flatMap(([id, { metadata }]) => {
    const { spine, nameSound, animSound } = metadata.icon ?? {};
    return id.startsWith('zs2_') ? [] : [spine?.jsonPath, nameSound?.replace('<lang>', 'en'), animSound];
  });
  expect(packed.filter((file) => theirs.includes(file))).toEqual([]);
});

/** `npm run check -- <game>` sets the environment variable `GAMES`. Then only these games are tested. */
const checkedGames = [...shippedGames].filter(([id]) => process.env.GAMES?.split(',').includes(id) ?? true);

/** Maximum number of files that a game may load one by one instead of in a pack. Each of them needs its own request, which is slow on a phone. */
const FEW = 4;

test.for(checkedGames)('all but a few of the files that %s loads at the start are in packs', async ([id, game]) => {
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

test.for(checkedGames)('all files that %s loads are generated, whichever characters it chooses', async ([id, game]) => {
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
