import { packsOf } from '../game/gameMetadata.ts';
import { Files } from '../network/files.ts';
import { Logger } from '../utils/logger.ts';
import type { Scene, SceneClass, SceneData } from './scene.ts';
import type { LazyScene, SceneType } from './sceneManager.ts';

const isLazy = (type: SceneType): type is LazyScene => 'load' in type;

interface Options {
  /** Another scene will be seen for a while yet. */
  prepares: boolean;
  /** Is handed code that had to be fetched. */
  keepCode(sceneClass: SceneClass): void;
}

/** A scene on its way: its code comes, and then its files, before it has its turn. */
export class ComingScene {
  /** Nothing when it cannot be had, which has been reported. */
  scene?: Scene;
  /** Completes when the scene is here or cannot be had; there is nothing to wait for when its code was here already. */
  readonly awaited?: Promise<void>;
  private readonly packs: readonly string[];
  private isLost = false;

  constructor(
    private readonly name: string,
    type: SceneType,
    private readonly data: SceneData,
    private readonly options: Options,
  ) {
    this.packs = packsOf(type.metadata);
    for (const pack of this.packs) void Files.openPack(pack);
    if (isLazy(type)) this.awaited = this.fetch(type);
    else this.make(type);
  }

  /** Whether it is what is asked for. */
  serves(name: string, data: SceneData): boolean {
    return !this.isLost && name === this.name && [data, this.data].every((given) => !Object.keys(given).length);
  }

  private async fetch(type: LazyScene): Promise<void> {
    try {
      const sceneClass = (await type.load()) as SceneClass | undefined;
      if (!sceneClass) throw new Error('Its file has no default export.');
      this.options.keepCode(sceneClass);
      if (!this.isLost) this.make(sceneClass);
    } catch (error) {
      Logger.error(`The code of scene "${this.name}" could not be loaded.`, error);
      this.giveUp();
    }
  }

  private make(sceneClass: SceneClass): void {
    try {
      this.scene = new sceneClass(this.name, this.data);
    } catch (error) {
      Logger.error(`Scene "${this.name}" could not be made.`, error);
      this.giveUp();
    }
    if (this.options.prepares) this.scene?.prepareStart();
  }

  /** It will not have its turn. */
  giveUp(): void {
    this.isLost = true;
    this.scene?.drop();
    this.scene = undefined;
    for (const pack of this.packs) Files.closePack(pack);
  }
}
