import type { Container } from 'pixi.js';
import { SoundState } from '#engine/audioManager';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { AppService } from '#engine/game/appServices';
import type { GameMetadata } from '#engine/game/gameMetadata';
import { Localization } from '#engine/localization';
import { Files } from '#engine/network/files';
import { Scene, type SceneData } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { queueMenuSheet } from '#engine/ui/menuSheet';
import { ScreenUtils } from '#engine/utils/screenUtils';
import './events';
import { ExitMenu } from './exitMenu';
import { ZestrelMap } from './gamesMap';
import { ListedGames, onMap } from './listedGames';
import { insist, load, loadForMap, mapPack } from './lobbyFiles';
import { MapLand } from './mapLand';
import { ON_ONE_SCREEN, ROWS } from './mapLayout';
import { loadIconSounds, loadMissingNames, loadNames, nameKey } from './mapSounds';
import { Overlay } from './overlay';
import { Settings } from './settings';
import { splashOver } from './splash';

const MUSIC = 'bg_music';
/** How long the map's names and menus have the network for themselves. */
const HEAD_START_MS = 1500;

interface Nodes {
  mapContainer: Container;
  exitMenuContainer: Container;
  settingsContainer: Container;
  privacyPolicyContainer: Container;
}

/** The app's home: the map of games, on the screen stack from the first frame to the last. */
export class LobbyScene extends Scene<Nodes> {
  static override readonly typeName = 'LobbyScene';

  private readonly games = new ListedGames();
  private readonly map = new ZestrelMap(() => this.games.stillToCome);
  private settings?: Settings;
  private exitMenu?: ExitMenu;
  /** Their pictures are there. */
  private menuSheet?: Promise<boolean>;

  /** The map waits for these. It goes without a font, texts and icons that are missing. */
  private extras?: Promise<unknown>;
  /** The services around the games whose files are still to come. */
  private readonly awaited = new Set<AppService>();
  /** One round of loading after the other. */
  private loading = Promise.resolve();

  /** Only what the map itself needs holds up the map. */
  override preload(): void {
    this.extras = Promise.all([
      insist(this.scope, (loader) => this.map.preload(loader)),
      load((loader) => loader.addFont('Quib Round Bold', 'static/fonts/quib_round_bold.woff2')),
      Localization.ready(),
      this.listGames(),
    ]);
  }

  override async create(): Promise<void> {
    await this.extras;
    new Overlay();
    const { input, helperHand, fanfares, levelProgress } = Game;
    input.subscribe();
    helperHand.subscribe();
    fanfares.subscribe();
    for (const service of [helperHand, fanfares, levelProgress]) this.awaited.add(service);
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

  /** False when the menus' pictures cannot be had, and when something has come over the map: a question to parents, or a game. */
  private async canOpenMenu(): Promise<boolean> {
    const isThere = await this.loadMenuSheet();
    const { sceneManager, stage } = Game;
    const above = stage.children.slice(stage.getChildIndex(stage.ageSurvey)).flatMap(({ children }) => children);
    return isThere && sceneManager.active === this && ![this.content.privacyPolicyContainer, ...above].some(({ visible }) => visible);
  }

  private async openSettings(): Promise<void> {
    if (!(await this.canOpenMenu())) return;
    if (!this.settings) {
      this.settings = new Settings(this.content.settingsContainer);
      this.settings.show();
    }
    this.settings.open();
  }

  private async askToExit(): Promise<void> {
    if (!(await this.canOpenMenu())) return;
    this.exitMenu ??= new ExitMenu(this.content.exitMenuContainer);
    this.exitMenu.show();
  }

  private async listGames(): Promise<void> {
    await insist(this.scope, (loader) => loader.addJSON('remotes_default_config', 'static/config/remotes_default.json'));
    Game.remotes.setDefaults(Game.cache.getJSON('remotes_default_config'));
    if (new URLSearchParams(location.search).get('games') === 'all') {
      await insist(this.scope, (loader) => loader.addJSON('remotes_all_games', 'static/config/remotes_all_games.json'));
      Game.remotes.setDefaults(Game.cache.getJSON('remotes_all_games'));
    }
    await Game.remotes.fetchAndActivate();
    await this.games.read();
    await this.games.register(ON_ONE_SCREEN);
  }

  /** What lies beyond the first screen joins the map column by column. */
  private async registerFarther(): Promise<void> {
    if (this.games.stillToCome) void load(MapLand.preloadSights).then(() => this.map.addPlates());
    while (this.games.stillToCome) {
      await this.games.register(ROWS);
      this.map.addPlates();
    }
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
    // Nothing happens unless its texts are missing.
    Localization.setLanguage(Localization.lang);
    const first = onMap();
    const farther = this.registerFarther();
    const pack = mapPack();
    if (isMissing(CLICK_SOUND)) void Files.openPack(pack);
    const soonest = Promise.all([
      isMissing(CLICK_SOUND) && loadForMap((loader) => loader.addSound(CLICK_SOUND, 'static/audio/ui/1_tap.mp3')),
      loadMissingNames(first),
      this.loadMenuSheet(),
    ]);
    await Promise.race([soonest, this.scope.wait(HEAD_START_MS)]);
    const services = this.setUpServices();
    const cover = load((loader) => Overlay.preload(loader));
    await soonest;
    if (isHere()) await loadIconSounds(first);
    Files.closePack(pack);
    if (isHere() && isMissing(MUSIC)) {
      await load((loader) => loader.addSound(MUSIC, 'static/audio/zs2/zs2_bg_music.mp3', 'music'));
      if (isHere()) this.startMusic();
    }
    await Promise.all([services, cover]);
    await load((loader) => loader.addFont('Luckiest Guy', 'static/fonts/luckiest_guy.woff2'));
    await farther;
    const later = onMap().filter(([id]) => !first.some(([early]) => early === id));
    await loadMissingNames(later);
    if (isHere()) await loadIconSounds(later);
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
    const askToTrack = () => broadcast.publish('allowTracking.show');
    const askAge = () => broadcast.ask('agesurvey.show', (done) => [done], askToTrack);
    broadcast.ask('consent.show', (done) => [done], askAge);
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
