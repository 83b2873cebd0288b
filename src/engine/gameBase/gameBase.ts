import { Graphics, Rectangle } from 'pixi.js';
import type { AnyNodes } from '../draftBuilder/draftBuilder.ts';
import { packsOf } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { insist } from '../network/insist.ts';
import { Loader } from '../network/loader.ts';
import { queueManifest, type ResourceManifest } from '../network/manifest.ts';
import { MemoryKeys } from '../prefs/memoryKeys.ts';
import { PrefsKeys } from '../prefs/prefsKeys.ts';
import { Scene } from '../scene/scene.ts';
import { queueMenuSheet } from '../ui/menuSheet.ts';
import { destroyChildren } from '../utils/bakedTextures.ts';
import { ImageUtils } from '../utils/imageUtils.ts';
import './events.ts';
import { GameUI } from './gameUI.ts';

const DIM_MS = 500;
/** Time for which the dimmed game still moves before the celebration. For example, characters can walk off the screen in this time. */
const DARK_MS = 1000;

type Stage = 'started' | 'startFanfare' | 'finished';

/** Base class of all mini-games. It provides the buttons and the celebration after `finish`, and counts how often each game is played. */
export class GameBase<Nodes = AnyNodes> extends Scene<Nodes> {
  static override readonly typeName: string = 'GameBase';

  protected _stage: Stage = 'started';
  protected _gameUI?: GameUI;
  private startTime = 0;
  private musicFiles: ResourceManifest['music'];

  /** Whether the child is still playing, or the celebration has started or finished. Analytics events report this when the game ends. */
  get stage(): Stage {
    return this._stage;
  }

  getGameName(): string {
    return this.metadata?.sceneName.replace(/^game_/, '') ?? '';
  }

  override preload(): void {
    super.preload();
    // When the game is played again, its loader still has the address from the last time.
    this.loader.baseUrl = '';
    queueMenuSheet(this.loader);
    for (const pack of packsOf(this.metadata)) this.loader.addPack(pack);
    // If a downloaded game does not contain a file, such as one of a character, the file is nevertheless loaded from the app.
    this.loader.baseUrl = this.metadata?.baseUrl ?? '';
  }

  /** Queues files of the game. */
  protected queueFiles({ music, ...others }: ResourceManifest): void {
    this.musicFiles = music;
    queueManifest(this.loader, others);
  }

  override async create(): Promise<void> {
    await super.create();
    this.setDefaultSize();
    this._gameUI = new GameUI(this, Game.stage.ui);
    this._stage = 'started';
    this.startTime = Date.now();
    this.reportStart();
    this.scope.on('fanfares.finish', () => (this._stage = 'finished'));
  }

  override show(): void {
    super.show();
    void this.fetchMusic();
  }

  /** Loads the music while the child already plays. */
  private async fetchMusic(): Promise<void> {
    const { scope, cache, musicFiles, metadata } = this;
    const arrived = new Cache(true);
    const queue = (loader: Loader) => {
      loader.baseUrl = metadata?.baseUrl ?? '';
      queueManifest(loader, { music: musicFiles });
    };
    await insist(async () => {
      if (!scope.ended) await Loader.run(arrived, queue);
      if (scope.ended) return arrived.destroy();
      for (const [key, sound] of arrived.sounds) cache.addSound(key, sound);
      Game.broadcast.publish('gamebase.music');
    });
  }

  setDefaultSize(): void {
    this.root.scale.set(1);
    this.root.position.set(0, 0);
  }

  /** Called when the child has completed the game. Dims the scene and starts the celebration in front of a still picture of it. */
  finish(): void {
    if (this._stage !== 'started') return;
    this._stage = 'startFanfare';
    Game.prefs.getNumberAndIncrement('minigame.finish', 0);
    void this.celebrate();
  }

  protected async makeWayForCelebration(): Promise<void> {
    await this.dim();
    await this.scope.wait(DARK_MS);
    this.freeze();
  }

  private async celebrate(): Promise<void> {
    await this.makeWayForCelebration();
    this._gameUI?.expectNext();
    Game.broadcast.ask(
      'fanfares.show',
      (cb) => [{ parent: Game.stage.fanfares, sceneName: this.typeName, cb }],
      () => this._gameUI?.showFinishButtonsAnimation(),
    );
  }

  /** Darkens the screen. The shade covers all of it, even if the game has moved or scaled its root. */
  private dim(): Promise<void> {
    const { root } = this;
    const { width, height } = Game.config.scene;
    const shade = new Graphics({ alpha: 0, x: -root.x / root.scale.x, y: -root.y / root.scale.y });
    shade.rect(0, 0, width / root.scale.x, height / root.scale.y).fill({ color: 0x000000, alpha: 0.4 });
    root.addChild(shade);
    return this.scope.move(shade, { alpha: 1 }, DIM_MS);
  }

  /**
   * Replaces the game by a picture of it, so that the game is not drawn, animated and heard during the celebration. The game is hidden in the same
   * frame in which the picture appears. Otherwise, moving things would be visible twice. Buttons and dialogs are not in the picture.
   */
  private freeze(): void {
    const { stage, renderer } = Game;
    const above = stage.children.slice(stage.getChildIndex(stage.fanfares)).filter(({ visible }) => visible);
    for (const layer of above) layer.visible = false;
    const picture = ImageUtils.bakeTextureToSprite(stage, new Rectangle(0, 0, renderer.width, renderer.height));
    for (const layer of above) layer.visible = true;
    stage.screenshotHolder.addChild(picture);
    this.root.visible = false;
    this.scope.voice.isOfHiddenGame = true;
  }

  override destroy(): void {
    Game.broadcast.publish('fanfares.deactivate');
    this.reportFinish();
    this._gameUI?.destroy();
    const { fanfares, ui, screenshotHolder } = Game.stage;
    for (const layer of [fanfares, ui, screenshotHolder]) destroyChildren(layer);
    Game.broadcast.publish('gamebase.destroy');
    super.destroy();
  }

  private reportStart(): void {
    const { prefs, memory, broadcast } = Game;
    const minigame = this.typeName;
    prefs.getNumberAndIncrement(PrefsKeys.minigameStartKey, 0);
    broadcast.publish('minigame.start');
    if (memory.getString('minigame.last', 'null') !== minigame) {
      memory.setString('minigame.last', minigame);
      memory.setNumber('minigame.lastCounter', 1);
    }
    const gameSize = memory.getString('minigame.gameSize', 'null');
    const gameCoordinates = memory.getNumber('minigame.gameCoordinates', -1);
    broadcast.publish('analytics.logEvent', {
      name: 'app_gp_miniGameStart',
      params: {
        minigame,
        sorce: memory.getString('minigame.source', 'gameMenu'),
        minigameNumber: memory.getNumberAndIncrement('minigame.lastCounter', 1),
        minigameNumberAll: prefs.getNumberAndIncrement(`minigame.${minigame}.start`, 1),
        gameSize: gameSize === 'null' ? null : gameSize,
        gameCoordinates: gameCoordinates === -1 ? null : gameCoordinates,
      },
    });
  }

  private reportFinish(): void {
    const { memory, broadcast } = Game;
    broadcast.publish('analytics.logEvent', {
      name: 'app_gp_miniGameFinish',
      params: {
        minigame: this.typeName,
        time: Math.floor((Date.now() - this.startTime) / 1000),
        stage: this._stage,
        action: memory.getString('gameUI.lastAction', 'close'),
        fanfare: memory.getNumber(MemoryKeys.fanfaresPercentKey, 0),
      },
    });
  }
}
