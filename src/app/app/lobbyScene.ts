import type { Container } from 'pixi.js';
import { SoundState } from '#engine/audioManager';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { AppService } from '#engine/game/appServices';
import type { GameMetadata } from '#engine/game/gameMetadata';
import type { GameUnit, RegistryEntry } from '#engine/game/gamesRegistry';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import { Files } from '#engine/network/files';
import { Loader } from '#engine/network/loader';
import { Scene, type SceneData } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { queueMenuSheet } from '#engine/ui/menuSheet';
import { ScreenUtils } from '#engine/utils/screenUtils';
import './events';
import { ExitMenu } from './exitMenu';
import { type CouplesConfig, fillCatalogs, type MapConfig, normaliseUnits } from './gameList';
import { ZestrelMap } from './gamesMap';
import { ON_ONE_SCREEN, ROWS } from './gamesMapGrid';
import { Overlay } from './overlay';
import { Settings } from './settings';
import { splashOver } from './splash';

const MUSIC = 'bg_music';
/** How long the lobby waits until it asks again for what it cannot do without. */
const RETRY_MS = { first: 2000, longest: 15_000 };
/** How long the map's names and menus have the network for themselves. */
const HEAD_START_MS = 1500;

interface Nodes {
  mapContainer: Container;
  exitMenuContainer: Container;
  settingsContainer: Container;
}

/** The app's home: the map of games, on the screen stack from the first frame to the last. */
export class LobbyScene extends Scene<Nodes> {
  static override readonly typeName = 'LobbyScene';

  private readonly map = new ZestrelMap();
  private settings?: Settings;
  private exitMenu?: ExitMenu;
  /** Their pictures are there. */
  private menuSheet?: Promise<boolean>;

  /** The map waits for these. It goes without a font, texts and icons that are missing. */
  private extras?: Promise<unknown>;
  /** The services around the games whose files are still to come. */
  private readonly awaited = new Set<AppService>();
  /** The games of a long list that the map does not wait for. */
  private farther: GameUnit[] = [];
  /** One round of loading after the other. */
  private loading = Promise.resolve();

  /** Only what the map itself needs holds up the map. */
  override preload(): void {
    this.extras = Promise.all([
      this.insist((loader) => this.map.preload(loader)),
      load((loader) => loader.addFont('Quib Round Bold', 'static/fonts/quib_round_bold.woff2')),
      Localization.ready(),
      this.listGames(),
    ]);
  }

  /** Loads what there is no map without, again and again until it is there. */
  private async insist(queue: (loader: Loader) => void): Promise<void> {
    for (let ms = RETRY_MS.first; !(await load(queue)); ms = Math.min(2 * ms, RETRY_MS.longest)) await this.scope.wait(ms);
  }

  override async create(): Promise<void> {
    await this.extras;
    new Overlay();
    const { input, helperHand, fanfares, parental, genericPopup, levelProgress } = Game;
    input.subscribe();
    helperHand.subscribe();
    fanfares.subscribe();
    for (const service of [helperHand, fanfares, parental, genericPopup, levelProgress]) this.awaited.add(service);
    this.subscribe();
    this.buildScreen();
    Game.broadcast.publish('ads.disable');
    await splashOver();
    Game.analytics.logEvent('app_sc_closeLogo', { value: null });
    Game.renderer.enable();
  }

  private subscribe(): void {
    const { scope } = this;
    scope.on('localization.changed', () => void loadNames(onMap()));
    scope.on('gamesMap.gameClick', (id) => this.onGameClick(id));
    scope.on('gamesMap.settingsClick', () => void this.openSettings());
    scope.on('gamesMap.exitClick', () => void this.askToExit());
    scope.on('gamesMap.backToMainMapClick', reportMainMap);
    scope.on('input.backbutton', () => Game.sceneManager.active === this && this.goBack());
  }

  private goBack(): void {
    if (this.settings?.isOpen) this.settings.conceal();
    else if (this.exitMenu?.isOpen) this.exitMenu.hide();
    else Game.broadcast.publish('gamesMap.exitClick');
  }

  private buildScreen(): void {
    const layer = (name: string): DraftNode => ({ type: DB.CONTAINER, name });
    const popup = (name: string): DraftNode => ({
      type: DB.CONTAINER,
      name,
      visible: false,
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
    });
    const { mapContainer } = this.build({
      name: 'lobbyContainer',
      children: [
        layer('metaDressingContainer'),
        layer('mapContainer'),
        layer('mapMascotContainer'),
        popup('exitMenuContainer'),
        layer('metaTimerewardContainer'),
        popup('settingsContainer'),
        popup('privacyPolicyContainer'),
      ],
    }).content;
    this.map.create(mapContainer);
  }

  /** The menus' pictures come after the map's: a menu that is asked for sooner opens as soon as they are there. */
  private async loadMenuSheet(): Promise<boolean> {
    this.menuSheet ??= loadForMap(queueMenuSheet);
    const isThere = await this.menuSheet;
    if (!isThere) this.menuSheet = undefined;
    return isThere;
  }

  private async openSettings(): Promise<void> {
    if (!(await this.loadMenuSheet())) return;
    if (!this.settings) {
      this.settings = new Settings(this.content.settingsContainer);
      this.settings.show();
    }
    this.settings.open();
  }

  private async askToExit(): Promise<void> {
    if (!(await this.loadMenuSheet())) return;
    this.exitMenu ??= new ExitMenu(this.content.exitMenuContainer);
    this.exitMenu.show();
  }

  private async listGames(): Promise<void> {
    await this.insist((loader) => loader.addJSON('remotes_default_config', 'static/config/remotes_default.json'));
    Game.remotes.setDefaults(Game.cache.getJSON('remotes_default_config'));
    if (new URLSearchParams(location.search).get('games') === 'all') {
      await this.insist((loader) => loader.addJSON('remotes_all_games', 'static/config/remotes_all_games.json'));
      Game.remotes.setDefaults(Game.cache.getJSON('remotes_all_games'));
    }
    await Game.remotes.fetchAndActivate();
    this.farther = await this.readList();
    await this.register(ON_ONE_SCREEN);
  }

  private async readList(): Promise<GameUnit[]> {
    const { remotes, prefs, broadcast } = Game;
    const base = (await remotes.getString('app_base_url')) ?? '';
    prefs.setString('boot.baseUrl', base);
    const { Units = [] } = (await remotes.getObject<MapConfig>('app_gp_MapConfig')) ?? {};
    const couples = await remotes.getObject<CouplesConfig>('app_gp_CouplesConfig');
    if (couples?.Games?.length) {
      let catalogGame = '';
      broadcast.publish('map.getCatalogGame', (name) => (catalogGame = name));
      fillCatalogs(Units, couples, catalogGame);
    }
    return normaliseUnits(Units, base);
  }

  /** Makes the next games of the list ready for the map. */
  private async register(count: number): Promise<void> {
    const { broadcast, gamesRegistry } = Game;
    await gamesRegistry.addList(this.farther.splice(0, count));
    if (!this.farther.length) {
      gamesRegistry.isComplete = true;
      console.log('game list load complete');
      broadcast.publish('lobby.gameListLoadComplete', gamesRegistry);
    }
    await this.loadIcons();
  }

  /** What lies beyond the first screen joins the map column by column. */
  private async registerFarther(): Promise<void> {
    while (this.farther.length) {
      await this.register(ROWS);
      this.map.addPlates();
    }
  }

  /** A game whose icon cannot be had is left off the map. */
  private async loadIcons(): Promise<void> {
    await Promise.all(
      onMap().map(async ([id, { metadata }]) => {
        if (Game.cache.hasSpine(`icon_${id}`)) return;
        const { baseUrl } = metadata;
        const spine = metadata.icon?.spine;
        const there = await load((loader) => {
          if (spine) loader.addSpine(`icon_${id}`, [baseUrl + spine.imgPath[0]], baseUrl + spine.jsonPath, baseUrl + spine.atlasPath);
        });
        // There is no icon yet that is only a picture.
        if (!there || (metadata.icon?.image && !spine)) metadata.available = false;
      }),
    );
  }

  /**
   * What the map can do without arrives while the child looks at it, the soonest needed first. What fails, or is only for the map and
   * the child has gone on to a game, is asked for at the next visit.
   */
  private async loadTheRest(): Promise<void> {
    const isHere = () => Game.sceneManager.active === this;
    const isMissing = (key: string) => !Game.cache.own.hasSound(key);
    // The map is drawn first.
    await this.scope.wait(100);
    const first = new Map(onMap());
    const farther = this.registerFarther();
    const pack = mapPack();
    if (isMissing(CLICK_SOUND)) void Files.openPack(pack);
    const soonest = Promise.all([
      isMissing(CLICK_SOUND) && loadForMap((loader) => loader.addSound(CLICK_SOUND, 'static/audio/ui/1_tap.mp3')),
      loadNames(onMap().filter(([id]) => isMissing(nameKey(id)))),
      this.loadMenuSheet(),
    ]);
    await Promise.race([soonest, this.scope.wait(HEAD_START_MS)]);
    const services = this.setUpServices();
    const cover = load((loader) => Overlay.preload(loader));
    await soonest;
    if (isHere()) await loadIconSounds([...first].filter(([id]) => isMissing(`sound_icon_${id}`)));
    Files.closePack(pack);
    if (isHere() && isMissing(MUSIC)) {
      await load((loader) => loader.addSound(MUSIC, 'static/audio/zs2/zs2_bg_music.mp3', 'music'));
      if (isHere()) this.startMusic();
    }
    await Promise.all([services, cover]);
    await load((loader) => loader.addFont('Luckiest Guy', 'static/fonts/luckiest_guy.woff2'));
    await farther;
    await loadNames(onMap().filter(([id]) => isMissing(nameKey(id)) && !first.has(id)));
    if (isHere()) await loadIconSounds(onMap().filter(([id]) => isMissing(`sound_icon_${id}`) && !first.has(id)));
  }

  /** Beside the map's sounds: a child who hesitates needs the hand, with or without music. */
  private async setUpServices(): Promise<void> {
    for (const service of this.awaited) if (await setUp(service)) this.awaited.delete(service);
  }

  override show(data: SceneData = {}): void {
    super.show();
    this.startMusic();
    this.settings?.show();
    const { broadcast, gamesRegistry } = Game;
    broadcast.publish('gamesMap.show');
    broadcast.publish('consent.show', () => broadcast.publish('agesurvey.show', () => broadcast.publish('allowTracking.show', () => {})));
    const previous = String(data.previous ?? '');
    if (!previous.includes('game_')) reportMainMap();
    else {
      const catalog = gamesRegistry.getCatalogName(previous.replace('game_', ''));
      if (catalog) broadcast.publish('lobby.showCatalog', catalog);
      else broadcast.publish('lobby.backToMainMap');
    }
    this.loading = this.loading.then(() => this.loadTheRest());
  }

  override hide(): void {
    super.hide();
    this.settings?.hide();
    Game.audio.stop(MUSIC);
    Game.broadcast.publish('gamesMap.hide');
  }

  private startMusic(): void {
    if (!Game.cache.hasSound(MUSIC)) return;
    const id = Game.audio.play(MUSIC, true, { volume: 0, soundState: SoundState.ForceRestart });
    Game.audio.fade(MUSIC, id, 0.6, 4000);
  }

  private onGameClick(id: string): void {
    const { audio, cache, memory, gamesRegistry, sceneManager } = Game;
    audio.play(CLICK_SOUND);
    const metadata = gamesRegistry.getMeta(id);
    if (!metadata) throw new Error(`Invalid game name: ${id}`);
    memory.setString('minigame.source', memory.getString('meta.game.click') ? 'metaGame' : 'gameMenu');
    memory.setString('meta.game.click', '');
    sceneManager.switch((metadata as GameMetadata).sceneName, {}, true, true);
    if (cache.hasSound(nameKey(id))) audio.play(nameKey(id));
  }
}

const reportMainMap = (): void => Game.broadcast.publish('analytics.logEvent', { name: 'app_sc_menu', params: { category: 'all' } });

type Listed = [id: string, entry: RegistryEntry];

/** Every entry of the list, each catalog followed by its games. */
const listed = (): Listed[] =>
  [...Game.gamesRegistry.getList()].flatMap((pair) => ('children' in pair[1] ? [pair, ...pair[1].children] : [pair]));

const onMap = (): Listed[] => listed().filter(([, { metadata }]) => metadata.available);

const nameKey = (id: string): string => `sound_game_name_${id}`;

/** The spoken names in the current language. An old one stays until the new one is there. */
async function loadNames(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(([id, { metadata }]) => {
      const { icon, baseUrl } = metadata;
      return icon?.nameSound && loadVoice(nameKey(id), baseUrl + icon.nameSound);
    }),
  );
}

async function loadIconSounds(games: readonly Listed[]): Promise<void> {
  await Promise.all(
    games.map(([id, { metadata }]) => {
      const { icon, baseUrl } = metadata;
      return icon?.animSound && loadForMap((loader) => loader.addSound(`sound_icon_${id}`, baseUrl + icon.animSound));
    }),
  );
}

/** False when the service cannot work yet. */
async function setUp(service: AppService): Promise<boolean> {
  if (!(await load((loader) => service.preload(loader)))) return false;
  try {
    await service.create();
    return true;
  } catch (error) {
    console.error('A service around the games could not be set up:', error);
    return false;
  }
}

/** Puts a sound of the current language in the place of another's. */
async function loadVoice(key: string, url: string): Promise<void> {
  const voice = Localization.getAudioPrefix();
  const arrived = new Cache(true);
  const isThere = await loadForMap((loader) => loader.addSound(key, url.replace('<lang>', voice)), arrived);
  const sound = arrived.getSound(key);
  if (!isThere || !sound || voice !== Localization.getAudioPrefix()) return arrived.destroy();
  Game.cache.removeSound(key);
  Game.cache.addSound(key, sound);
}

/** Loads into the global cache beside whatever scene runs; false when a file is missing, which the loader has reported. */
const load = (queue: (loader: Loader) => void, cache = Game.cache.own): Promise<boolean> => Loader.run(cache, queue);

const mapPack = (): string => `static/audio/zs2/map/${Localization.getAudioPrefix()}.pack`;

/** The same for what may be in the pack that follows the map. */
const loadForMap = (queue: (loader: Loader) => void, cache?: Cache): Promise<boolean> =>
  load((loader) => {
    loader.expectIn(mapPack());
    queue(loader);
  }, cache);
