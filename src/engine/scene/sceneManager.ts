import { type GameMetadata, packsOf } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { Files } from '../network/files.ts';
import { isReplaced } from '../network/release.ts';
import { Logger } from '../utils/logger.ts';
import type { Scene, SceneClass, SceneData } from './scene.ts';

/** A scene whose code comes when it is first opened. */
export interface LazyScene {
  readonly typeName: string;
  readonly metadata?: GameMetadata;
  load(): Promise<SceneClass>;
}

export type SceneType = SceneClass | LazyScene;

const isLazy = (type: SceneType): type is LazyScene => 'load' in type;

/** Knows the scene types by name and keeps the stack of living scenes: the lobby at the bottom, one game above it. */
export class SceneManager {
  private readonly types = new Map<string, SceneType>();
  private readonly stack: Scene[] = [];
  /** Counts the switches asked for: one that waits for code gives way to a later one. */
  private asked = 0;

  push<T extends SceneType>(name: string, type: T): T {
    this.types.set(name, type);
    return type;
  }

  get(name: string): SceneType | undefined {
    return this.types.get(name);
  }

  /** The living scenes from bottom to top. */
  get scenes(): readonly Scene[] {
    return this.stack;
  }

  get active(): Scene | undefined {
    return this.stack.at(-1);
  }

  switch(name: string, data: SceneData = {}, keepCurrent = true, withOverlay = false): void {
    const request = ++this.asked;
    const type = this.types.get(name);
    // The code and most of the files come while the overlay fades in.
    const packs = packsOf(type?.metadata);
    for (const pack of packs) void Files.openPack(pack);
    const code = type && isLazy(type) ? this.fetchCode(name, type) : undefined;
    const enter = (sceneClass: SceneClass | undefined) => {
      if (request !== this.asked) return;
      const isRefused = this.refuses(name);
      const scene = isRefused ? undefined : make(sceneClass, name, data);
      if (!scene) for (const pack of packs) Files.closePack(pack);
      if (scene) this.enter(scene, keepCurrent, withOverlay);
      // A game that was to make room for one that cannot be had makes room for the map.
      else if (!isRefused && !keepCurrent && this.stack.length > 1) this.leave({}, withOverlay);
      else if (withOverlay) Game.broadcast.publish('overlay.hide');
    };
    const covered = () => {
      if (code) void code.then(enter);
      else enter(type as SceneClass | undefined);
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (answer) => [answer], covered);
    else covered();
  }

  private async fetchCode(name: string, type: LazyScene): Promise<SceneClass | undefined> {
    try {
      const sceneClass = (await type.load()) as SceneClass | undefined;
      if (!sceneClass) throw new Error('Its file has no default export.');
      if (this.types.get(name) === type) this.types.set(name, sceneClass);
      return sceneClass;
    } catch (error) {
      Logger.error(`The code of scene "${name}" could not be loaded.`, error);
      void this.renewPage();
      return undefined;
    }
  }

  /** After a release the server lacks what an open page has not asked for yet. The map then comes anew, unless the child has gone on. */
  private async renewPage(): Promise<void> {
    const { asked } = this;
    if ((await isReplaced()) && asked === this.asked) location.reload();
  }

  /** A refused switch leaves everything as it is. */
  private refuses(name: string): boolean {
    if (!this.types.has(name)) Logger.error(`Scene "${name}" is not registered.`);
    else if (this.active?.name === name) Logger.error(`Trying to switch to the same scene: "${name}"`);
    else return false;
    return true;
  }

  private enter(scene: Scene, keepCurrent: boolean, withOverlay: boolean): void {
    this.active?.hide();
    if (!keepCurrent) this.stack.pop()?.drop();
    this.stack.push(scene);
    scene.once('ready', () => {
      if (withOverlay) Game.broadcast.publish('overlay.hide');
      this.show(scene);
    });
  }

  switchBack(data: SceneData = {}, withOverlay = false): void {
    if (this.stack.length < 2) return;
    const request = ++this.asked;
    const leave = () => {
      if (request === this.asked && this.stack.length > 1) this.leave(data, withOverlay);
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (covered) => [covered], leave);
    else leave();
  }

  /** The top scene goes, and the one below is seen again. */
  private leave(data: SceneData, withOverlay: boolean): void {
    const left = this.stack.at(-1)!;
    data.previous = left.name;
    left.hide();
    left.drop();
    this.stack.pop();
    if (withOverlay) Game.broadcast.publish('overlay.hide');
    this.show(this.active!, data);
  }

  /** The top scene could not be started: the one below comes back. */
  fallBack(failed: Scene<unknown> | undefined = this.active): void {
    if (this.stack.length < 2 || failed !== this.active) return;
    this.stack.pop()!.drop();
    // Perhaps its files cannot be had, though its code could: the next tap opens the app's own copy.
    void Game.gamesRegistry.replaceDownloaded(failed!.name.replace(/^game_/, ''));
    Game.broadcast.publish('overlay.hide');
    this.show(this.active!, {});
    void this.renewPage();
  }

  private show(scene: Scene, data?: SceneData): void {
    const payload = { name: scene.typeName, metadata: scene.metadata };
    Game.broadcast.publish('scene.show', payload);
    scene.show(data);
    Game.broadcast.publish('scene.show.complete', payload);
  }
}

function make(sceneClass: SceneClass | undefined, name: string, data: SceneData): Scene | undefined {
  try {
    return sceneClass && new sceneClass(name, data);
  } catch (error) {
    Logger.error(`Scene "${name}" could not be made.`, error);
    return undefined;
  }
}
