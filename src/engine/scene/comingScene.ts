import { packsOf } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { Files } from '../network/files.ts';
import { Logger } from '../utils/logger.ts';
import type { Scene, SceneData } from './scene.ts';
import type { SceneType } from './sceneManager.ts';

/** A scene on its way: its code comes, and then its files, while another one is still seen. */
export class ComingScene {
  /** Missing until the code has come, and for good when the scene cannot be had, which has been reported. */
  scene?: Scene;
  /** Completes when the scene is there or cannot be had. */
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

  /** Whether it is what is asked for. */
  serves(name: string, data: SceneData): boolean {
    return !this.isLost && name === this.name && [data, this.data].every((given) => !Object.keys(given).length);
  }

  private async make(type: SceneType): Promise<void> {
    try {
      const sceneClass = 'load' in type ? await type.load() : type;
      if (this.isLost) return;
      this.scene = new sceneClass(this.name, this.data);
      if (Game.sceneManager.active) this.scene.prepareStart();
    } catch (error) {
      Logger.error(`Scene "${this.name}" could not be loaded.`, error);
      this.giveUp();
    }
  }

  /** It will not have its turn. */
  giveUp(): void {
    this.isLost = true;
    this.scene?.drop();
    this.scene = undefined;
    for (const pack of this.packs) Files.closePack(pack);
  }
}
