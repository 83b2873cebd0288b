import { Game } from '#engine/game';
import type { AppService } from '#engine/game/appServices';
import { Files } from '#engine/network/files';
import { turn } from '#engine/network/turn';
import type { Scene } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { CommonGround } from './commonGround.ts';
import type { ZestrelMap } from './gamesMap.ts';
import { type ListedGames, listed } from './listedGames.ts';
import { LONG_MAP_PACK, load, loadForMap, mapPack } from './lobbyFiles.ts';
import { MapLand } from './mapLand.ts';
import { ROWS, STRETCH } from './mapLayout.ts';
import { loadIconSounds, loadNames, MAP_MUSIC, startMusic } from './mapSounds.ts';
import type { Menus } from './menus.ts';
import { Overlay } from './overlay.ts';

/** The helper hand and other services are loaded after the map's sounds and the menus, but at the latest after this time, in milliseconds. */
const HEAD_START_MS = 1500;
/** Pause after each group of games that is added to a long map, in milliseconds. It ends early when the child comes near the end of the map. */
const LEISURE_MS = 5000;

const ON_STRETCH = ROWS * STRETCH.columns;
/** If at most this number of icons is missing, they are loaded one by one, because the pack with all icons would be a larger download. */
const FEW_ICONS = 9;

/**
 * Loads everything that the map does not need at first, while the child can already use the map or play. Files that will probably be needed soon come first.
 */
export class Latecomers {
  private readonly commonGround = new CommonGround();
  /** Resolves when everything that the first screen of games needs has been requested. */
  private near?: Promise<void>;

  constructor(
    private readonly lobby: Scene<unknown>,
    private readonly games: ListedGames,
    private readonly map: ZestrelMap,
    private readonly menus: Menus,
  ) {}

  /** Called each time that the map is shown. */
  async load(): Promise<void> {
    await (this.near ??= this.loadNear());
    // Newer versions of games have names and sounds of their own.
    await this.loadSounds();
    await this.commonGround.load();
    void this.games.fetchNewer();
  }

  private async loadNear(): Promise<void> {
    const { scope } = this.lobby;
    // Lets the app draw the map first.
    await scope.wait(100);
    void this.registerFarther();
    const pack = mapPack();
    void Files.openPack(pack);
    const games = listed();
    const soonest = Promise.all([
      loadForMap((loader) => loader.addSound(CLICK_SOUND, 'static/audio/ui/1_tap.mp3')),
      loadNames(games).then(() => Promise.all([this.loadMusic(), loadIconSounds(games)])),
      this.menus.load(),
    ]);
    await Promise.race([soonest, scope.wait(HEAD_START_MS)]);
    const aroundGames = Promise.all([this.setUpServices(), load(Overlay.preload)]);
    await soonest;
    Files.closePack(pack);
    await aroundGames;
    await load((loader) => loader.addFont('Luckiest Guy', 'static/fonts/luckiest_guy.woff2'));
  }

  /**
   * Adds the games beyond the first screen to the map, in small groups. The pause after each group ends early when the child comes near the end of
   * the map.
   */
  private async registerFarther(): Promise<void> {
    if (this.games.stillToCome) void load(MapLand.preloadSights, () => this.map.addPlates(0));
    if (this.games.stillToCome > FEW_ICONS) void Files.openPack(LONG_MAP_PACK);
    while (this.games.stillToCome) {
      await this.games.register(ON_STRETCH);
      for (let i = 0; i < ON_STRETCH; i++) {
        await turn();
        this.map.addPlates(1);
      }
      void this.near!.then(() => this.loadSounds());
      for (let ms = 0; ms < LEISURE_MS && !this.map.isNearEnd; ms += 100) await this.lobby.scope.wait(100);
    }
    Files.closePack(LONG_MAP_PACK);
  }

  /** Adds games to the map that have arrived late. */
  addGames(): void {
    this.map.addPlates();
    void this.loadSounds();
  }

  /** Loads the names and sounds that the games on the map do not have yet. */
  private async loadSounds(): Promise<void> {
    await loadNames(listed());
    await loadIconSounds(listed());
  }

  private loadMusic(): Promise<void> {
    const start = () => this.lobby.root.visible && startMusic();
    return load((loader) => loader.addSound(MAP_MUSIC, 'static/audio/zs2/zs2_bg_music.mp3', 'music'), start);
  }

  /** Sets up the services while the map's sounds are still loading, because a child who hesitates needs the helper hand. */
  private async setUpServices(): Promise<void> {
    for (const service of [Game.helperHand, Game.fanfares, Game.levelProgress]) await setUp(service);
  }
}

/** Loads the files of a service, and then creates it. */
export const setUp = (service: AppService): Promise<void> =>
  load(
    (loader) => service.preload(loader),
    () => service.create(),
  );
