import { EventEmitter } from 'eventemitter3';
import { Container, Graphics, TexturePool } from 'pixi.js';
import { type AnyNodes, DraftBuilder, type DraftContainer, type DraftContent, type DraftRoot } from '../draftBuilder/draftBuilder.ts';
import type { GameMetadata } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { Loader } from '../network/loader.ts';
import { destroyChildren } from '../utils/bakedTextures.ts';
import { Scope } from './scope.ts';

export enum SceneState {
  NEW,
  PRELOADING,
  RUNNING,
  DESTROYED,
}

export type SceneData = Record<string, unknown>;

/** Static members of a scene class. The type name is part of analytics events and preference keys, so it must never change. */
export interface SceneClass {
  new (name: string, data: SceneData): Scene;
  readonly typeName: string;
  readonly metadata?: GameMetadata;
}

/**
 * Base class of every screen. Its methods run in the order preload, create, show, update, hide, destroy, and a replay runs them again on
 * the same object. `Nodes` lists the nodes of the draft that the class uses.
 */
export class Scene<Nodes = AnyNodes> extends EventEmitter<{ preload: []; ready: [] }> {
  static readonly typeName: string = 'Scene';
  static readonly metadata?: GameMetadata;

  state = SceneState.NEW;
  readonly root: Container;
  readonly cache = new Cache(true);
  readonly loader = new Loader(this.cache);
  /** Nodes of the built screen, by name. */
  content = {} as DraftContent<Nodes>;
  /** Timers, movements, sounds and listeners that end with the current play. Each start creates a new scope. */
  scope = new Scope();
  /** Whether `create` has been called. If so, `drop` calls `destroy`, because there may be objects outside the root. */
  private built = false;
  private isPrepared = false;

  constructor(
    readonly name: string,
    protected readonly _sceneData: SceneData = {},
  ) {
    super();
    this.root = new Container({ label: name });
    this.addBackground();
  }

  get typeName(): string {
    return (this.constructor as SceneClass).typeName;
  }
  get metadata(): GameMetadata | undefined {
    return (this.constructor as SceneClass).metadata;
  }
  get isRunning(): boolean {
    return this.state === SceneState.RUNNING;
  }
  get soundTags(): Record<string, string> {
    return this.scope.soundTags;
  }

  /** Queues the scene's files on its loader. */
  preload(): void {}
  /** Builds the screen when all files have been loaded. */
  async create(): Promise<void> {}
  /** Builds the screen from its draft and stores its nodes in `content`. */
  protected build(draft: DraftRoot): DraftContainer<Nodes> {
    return DraftBuilder.build<Nodes>(draft, this.root, ({ content }) => (this.content = content));
  }
  show(_data?: SceneData): void {
    this.root.visible = true;
  }
  /** Runs every frame while the scene is on top. */
  update(_dt: number): void {}
  hide(): void {
    this.root.visible = false;
  }

  /** Makes the random choices of the first play and starts to load its files while another scene is still shown. */
  prepareStart(): void {
    this.start();
    this.loader.fetch();
    this.isPrepared = true;
  }

  /** Starts or restarts the scene, which is now on top of the stack. */
  begin(): void {
    this.state = SceneState.PRELOADING;
    this.attempt(() => {
      if (!this.isPrepared) this.start();
      this.load();
    });
  }

  /** Runs a step of the start. If it fails, the scene below is shown again. */
  private attempt(step: () => void): void {
    try {
      step();
    } catch (error) {
      this.giveUp(error);
    }
  }

  private giveUp(error: unknown): void {
    console.error(`${this.typeName} could not be started:`, error);
    Game.sceneManager.fallBack(this);
  }

  /** Begins each play and queues the files. Games override this method to make their random choices first. */
  start(): void {
    this.scope.end();
    this.scope = new Scope();
    this.emit('preload');
    this.preload();
  }

  private load(): void {
    const { scope } = this;
    void this.open(scope).catch((error) => scope.ended || this.giveUp(error));
  }

  private async open(scope: Scope): Promise<void> {
    Game.stage.scenes.addChild(this.root);
    await Game.loader.finish();
    if (scope.ended) return;
    await this.loader.finish();
    // The scene has been left in the meantime, so nothing else will release the files that have arrived.
    if (scope.ended) return this.cache.destroy();
    // Pictures cannot be rendered to textures while the graphics context is lost. Timers are paused during this time, so `wait` ends when the
    // context has been restored.
    if (Game.renderer.isLost) await scope.wait(0);
    this.built = true;
    await this.create();
    if (scope.ended) return;
    this.emit('ready');
    // A listener of "ready" may have left the scene again.
    if (scope.ended) return;
    this.state = SceneState.RUNNING;
    Game.broadcast.publish('scene.start', { name: this.typeName, meta: this.metadata });
  }

  /** Restarts the scene for a replay. If its first start is still in progress, only waits for it. */
  reset(callback?: () => void): void {
    const again = this.state > SceneState.PRELOADING;
    this.once('ready', () => {
      if (again) this.show();
      callback?.();
      Game.broadcast.publish('scene.reset.complete', { name: this.typeName, metadata: this.metadata });
    });
    if (!again) return;
    this.attempt(() => {
      this.hide();
      this.destroy();
      this.addBackground();
      this.begin();
    });
  }

  destroy(): void {
    this.release();
    Game.broadcast.publish('scene.destroy', { name: this.typeName, meta: this.metadata });
    this.state = SceneState.DESTROYED;
  }

  /** Removes the scene for good. This also works if the scene has been built only partly. */
  drop(): void {
    try {
      if (this.built) this.destroy();
    } catch (error) {
      console.error(`${this.typeName} could not clean up:`, error);
    }
    this.release();
    this.root.removeFromParent();
    this.state = SceneState.DESTROYED;
  }

  private release(): void {
    this.built = this.isPrepared = false;
    this.scope.end();
    destroyChildren(this.root);
    // Texts and filters leave textures in the pool for reuse. These can be as large as the screen.
    TexturePool.clear();
    this.content = {} as DraftContent<Nodes>;
    this.loader.forget();
    this.cache.destroy();
  }

  /** Adds a plain background, which receives the touches on empty parts of the scene. */
  private addBackground(): void {
    const { width, height } = Game.renderer;
    const background = new Graphics().rect(0, 0, width, height).fill(0xebebf3);
    background.eventMode = 'static';
    this.root.addChildAt(background, 0);
  }
}
