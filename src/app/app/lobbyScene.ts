import type { Container } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { GameMetadata } from '#engine/game/gameMetadata';
import { Localization } from '#engine/localization';
import { Scene, type SceneData } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { ScreenUtils } from '#engine/utils/screenUtils';
import './events.ts';
import { ZestrelMap } from './gamesMap.ts';
import { Latecomers } from './latecomers.ts';
import { ListedGames, listed } from './listedGames.ts';
import { load, needFiles, readSettings } from './lobbyFiles.ts';
import { ON_ONE_SCREEN } from './mapLayout.ts';
import { loadNames, MAP_MUSIC, sayName, startMusic } from './mapSounds.ts';
import { type MenuNodes, Menus } from './menus.ts';
import { Overlay } from './overlay.ts';
import { splashOver } from './splash.ts';

interface Nodes extends MenuNodes {
  mapContainer: Container;
}

/** The map of games. It is the first scene, and stays open below each game. */
export class LobbyScene extends Scene<Nodes> {
  static override readonly typeName = 'LobbyScene';

  /** Late games often arrive together, so the map waits a little to add them in the right order. */
  private readonly games = new ListedGames(() => this.scope.after(500, () => this.latecomers.addGames()));
  private readonly map = new ZestrelMap(() => this.games.stillToCome);
  private menus!: Menus;
  private latecomers!: Latecomers;

  /** Resolves when the map can be built. If a font, texts or icons could not be loaded, the map is shown without them. */
  private extras?: Promise<unknown>;

  /** Loads only the files without which the map cannot be shown. */
  override preload(): void {
    this.extras = Promise.all([
      needFiles((loader) => this.map.preload(loader)),
      load((loader) => loader.addFont('Quib Round Bold', 'static/fonts/quib_round_bold.woff2')),
      Localization.ready(),
      this.listGames(),
    ]);
  }

  override async create(): Promise<void> {
    await this.extras;
    new Overlay();
    const { input, helperHand, fanfares } = Game;
    input.subscribe();
    helperHand.subscribe();
    fanfares.subscribe();
    this.subscribe();
    this.buildScreen();
    Game.broadcast.publish('ads.disable');
    await splashOver();
    Game.analytics.logEvent('app_sc_closeLogo', { value: null });
    Game.renderer.enable();
  }

  private subscribe(): void {
    const { scope } = this;
    scope.on('localization.changed', () => void loadNames(listed()));
    scope.on('gamesMap.gameClick', (id) => this.menus.isMapFree && this.onGameClick(id));
    scope.on('gamesMap.settingsClick', () => void this.menus.openSettings());
    scope.on('gamesMap.exitClick', () => void this.menus.askToExit());
    scope.on('gamesMap.backToMainMapClick', reportMainMap);
    scope.on('input.backbutton', () => this.root.visible && this.goBack());
  }

  private goBack(): void {
    if (!this.menus.close()) Game.broadcast.publish('gamesMap.exitClick');
  }

  private buildScreen(): void {
    const layer = (name: string): DraftNode => ({ type: DB.CONTAINER, name });
    const popup = (name: string): DraftNode => ({
      type: DB.CONTAINER,
      name,
      visible: false,
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
    });
    const { content } = this.build({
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
    });
    this.map.create(content.mapContainer);
    this.menus = new Menus(content, () => this.root.visible);
    this.latecomers = new Latecomers(this, this.games, this.map, this.menus);
  }

  private async listGames(): Promise<void> {
    await readSettings();
    await this.games.read();
    await this.games.register(ON_ONE_SCREEN);
  }

  override show(data: SceneData = {}): void {
    super.show();
    startMusic();
    this.menus.show();
    const { broadcast, gamesRegistry } = Game;
    this.games.useNewer();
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
    void this.latecomers.load();
  }

  override hide(): void {
    super.hide();
    this.menus.hide();
    Game.audio.stop(MAP_MUSIC);
    Game.broadcast.publish('gamesMap.hide');
  }

  private onGameClick(id: string): void {
    const { audio, memory, gamesRegistry, sceneManager } = Game;
    audio.play(CLICK_SOUND);
    const metadata = gamesRegistry.getMeta(id);
    if (!metadata) throw new Error(`Invalid game name: ${id}`);
    memory.setString('minigame.source', memory.getString('meta.game.click') ? 'metaGame' : 'gameMenu');
    memory.setString('meta.game.click', '');
    sceneManager.switch((metadata as GameMetadata).sceneName, {}, true, true);
    sayName(id, metadata);
  }
}

const reportMainMap = (): void => Game.broadcast.publish('analytics.logEvent', { name: 'app_sc_menu', params: { category: 'all' } });
