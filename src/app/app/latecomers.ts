import { Game } from '#engine/game';
import type { AppService } from '#engine/game/appServices';
import { Localization } from '#engine/localization';
import { Files } from '#engine/network/files';
import { turn } from '#engine/network/turn';
import type { Scene } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { CommonGround } from './commonGround.ts';
import type { ZestrelMap } from './gamesMap.ts';
import { type Listed, type ListedGames, onMap } from './listedGames.ts';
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

const isMissing = (sound: string): boolean => !Game.cache.own.hasSound(sound);

/**
 * Loads everything that the map does not need at first, while the child can already use the map. Files that will probably be needed soon come first.
 */
export class Latecomers {
  /** Services whose files have not been loaded yet. */
  private readonly awaited = new Set<AppService>([Game.helperHand, Game.fanfares, Game.levelProgress]);
  private readonly commonGround = new CommonGround();
  /** Resolves when the previous loading tasks have ended. */
  private round = Promise.resolve();
  private farther?: Promise<void>;

  constructor(
    private readonly lobby: Scene<unknown>,
    private readonly games: ListedGames,
    private readonly map: ZestrelMap,
    private readonly menus: Menus,
  ) {}

  /**
   * Called each time that the map is shown. Loads all files that are still missing, including those that failed before or were skipped
   * because the child had opened a game.
   */
  load(): void {
    this.inTurn(() => this.loadAll());
  }

  private inTurn(load: () => Promise<void>): void {
    this.round = this.round.then(load);
  }

  private async loadAll(): Promise<void> {
    const { scope } = this.lobby;
    // Lets the app draw the map first.
    await scope.wait(100);
    // Tries again to load the texts if this has failed before.
    Localization.setLanguage(Localization.lang);
    const first = onMap();
    this.farther ??= this.registerFarther();
    const pack = mapPack();
    if (isMissing(CLICK_SOUND)) void Files.openPack(pack);
    const soonest = Promise.all([
      isMissing(CLICK_SOUND) && loadForMap((loader) => loader.addSound(CLICK_SOUND, 'static/audio/ui/1_tap.mp3')),
      this.loadSounds(first),
      this.menus.load(),
    ]);
    await Promise.race([soonest, scope.wait(HEAD_START_MS)]);
    const aroundGames = Promise.all([this.setUpServices(), load(Overlay.preload)]);
    await soonest;
    Files.closePack(pack);
    await aroundGames;
    await load((loader) => loader.addFont('Luckiest Guy', 'static/fonts/luckiest_guy.woff2'));
    await this.commonGround.load();
    await this.games.fetchLostIcons();
    void this.games.fetchNewer();
  }

  private get isOnMap(): boolean {
    return this.lobby.root.visible;
  }

  /**
   * Adds the games beyond the first screen to the map, in small groups. The pause after each group ends early when the child comes near the end of
   * the map.
   */
  private async registerFarther(): Promise<void> {
    if (this.games.stillToCome) void load(MapLand.preloadSights).then(() => this.map.addPlates(0));
    if (this.games.stillToCome > FEW_ICONS) void Files.openPack(LONG_MAP_PACK);
    while (this.games.stillToCome) {
      const known = new Set(onMap().map(([id]) => id));
      await this.games.register(ON_STRETCH);
      const stretch = onMap().filter(([id]) => !known.has(id));
      for (let i = 0; i < ON_STRETCH; i++) {
        await turn();
        this.map.addPlates(1);
      }
      this.inTurn(() => this.loadSounds(stretch));
      for (let ms = 0; ms < LEISURE_MS && !this.map.isNearEnd; ms += 100) await this.lobby.scope.wait(100);
    }
    Files.closePack(LONG_MAP_PACK);
  }

  /**
   * Loads the spoken names of the games. Then loads the music and the sounds of the icons at the same time: the music must not wait for the icons'
   * sounds, because these are delayed while a child scrolls the map.
   */
  private async loadSounds(games: readonly Listed[]): Promise<void> {
    await loadNames(games);
    if (this.isOnMap) await Promise.all([this.loadMusic(), loadIconSounds(games)]);
  }

  private async loadMusic(): Promise<void> {
    if (!isMissing(MAP_MUSIC)) return;
    await load((loader) => loader.addSound(MAP_MUSIC, 'static/audio/zs2/zs2_bg_music.mp3', 'music'));
    if (this.isOnMap) startMusic();
  }

  /** Sets up the services while the map's sounds are still loading, because a child who hesitates needs the helper hand. */
  private async setUpServices(): Promise<void> {
    for (const service of this.awaited) if (await setUp(service)) this.awaited.delete(service);
  }
}

/** Loads the files of a service and creates it. Resolves to false if this fails. */
export async function setUp(service: AppService): Promise<boolean> {
  if (!(await load((loader) => service.preload(loader)))) return false;
  try {
    await service.create();
    return true;
  } catch (error) {
    console.error('A service could not be set up:', error);
    return false;
  }
}
