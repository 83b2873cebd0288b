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

/** How long the map's names and menus have the network for themselves. */
const HEAD_START_MS = 1500;
/** Between two stretches of a long map, while the child is far from them. */
const LEISURE_MS = 5000;

const ON_STRETCH = ROWS * STRETCH.columns;
/** A few icons come one by one: that takes fewer bytes than the pack with all of them. */
const FEW_ICONS = 9;

const isMissing = (sound: string): boolean => !Game.cache.own.hasSound(sound);

/** What the map can do without: it comes while the child already looks at the map, the soonest needed first. */
export class Latecomers {
  /** The services around the games whose files are still to come. */
  private readonly awaited = new Set<AppService>([Game.helperHand, Game.fanfares, Game.levelProgress]);
  private readonly commonGround = new CommonGround();
  /** One round of loading after the other. */
  private round = Promise.resolve();
  private farther?: Promise<void>;

  constructor(
    private readonly lobby: Scene<unknown>,
    private readonly games: ListedGames,
    private readonly map: ZestrelMap,
    private readonly menus: Menus,
  ) {}

  /** At every visit: what failed, or was only for the map and the child had gone on to a game, is asked for again. */
  load(): void {
    this.inTurn(() => this.loadAll());
  }

  private inTurn(load: () => Promise<void>): void {
    this.round = this.round.then(load);
  }

  private async loadAll(): Promise<void> {
    const { scope } = this.lobby;
    // The map is drawn first.
    await scope.wait(100);
    // Nothing happens unless its texts are missing.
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

  /** What lies beyond the first screen joins the map stretch by stretch: at once when the child comes near, and else at leisure. */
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

  /** The music goes before the icons' sounds, or a child who never stops pushing the map would wait long for it. */
  private async loadSounds(games: readonly Listed[]): Promise<void> {
    await loadNames(games);
    if (this.isOnMap) await Promise.all([this.loadMusic(), loadIconSounds(games)]);
  }

  private async loadMusic(): Promise<void> {
    if (!isMissing(MAP_MUSIC)) return;
    await load((loader) => loader.addSound(MAP_MUSIC, 'static/audio/zs2/zs2_bg_music.mp3', 'music'));
    if (this.isOnMap) startMusic();
  }

  /** Beside the map's sounds: a child who hesitates needs the hand, with or without music. */
  private async setUpServices(): Promise<void> {
    for (const service of this.awaited) if (await setUp(service)) this.awaited.delete(service);
  }
}

/** False when the service cannot work yet. */
export async function setUp(service: AppService): Promise<boolean> {
  if (!(await load((loader) => service.preload(loader)))) return false;
  try {
    await service.create();
    return true;
  } catch (error) {
    console.error('A service around the games could not be set up:', error);
    return false;
  }
}
