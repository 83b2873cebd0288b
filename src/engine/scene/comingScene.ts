import { packsOf } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { Files } from '../network/files.ts';
import { Logger } from '../utils/logger.ts';
import type { Scene, SceneClass, SceneData } from './scene.ts';
import type { SceneType } from './sceneManager.ts';

/** A scene that is being loaded, first its code and then its files, while another one is still shown. */
export class ComingScene {
  /** Undefined until the code has been loaded. If loading fails, it stays undefined. */
  scene?: Scene;
  /** Resolves when `scene` has been set or its code could not be loaded. */
  readonly settled: Promise<void>;
  private readonly packs: readonly string[];
  private isLost = false;

  constructor(
    private readonly name: string,
    type: SceneType,
    private readonly data: SceneData,
  ) {
    this.packs = packsOf(type.metadata);
    for (const pack of this.packs) void Files.openPack(pack);
    this.settled = this.make(type);
  }

  /** Whether this scene can be used for a request. A request with data always needs a new scene. */
  serves(name: string, data: SceneData): boolean {
    return !this.isLost && name === this.name && [data, this.data].every((given) => !Object.keys(given).length);
  }

  private async make(type: SceneType): Promise<void> {
    try {
      const sceneClass: SceneClass | undefined = 'load' in type ? await type.load() : type;
      if (!sceneClass) throw new Error('Its file has no default export.');
      if (this.isLost) return;
      this.scene = new sceneClass(this.name, this.data);
      if (Game.sceneManager.active) this.scene.prepareStart();
    } catch (error) {
      Logger.error(`Scene "${this.name}" could not be loaded.`, error);
      this.giveUp();
    }
  }

  /** Drops the scene and its files, because it will not be shown. */
  giveUp(): void {
    // A second call must do nothing, because a later scene may already be using the same packs.
    if (this.isLost) return;
    this.isLost = true;
    this.scene?.drop();
    this.scene = undefined;
    for (const pack of this.packs) Files.closePack(pack);
  }
}
