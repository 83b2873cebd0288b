import type { GameMetadata } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { renewPage } from '../network/release.ts';
import { Logger } from '../utils/logger.ts';
import { ComingScene } from './comingScene.ts';
import type { Scene, SceneClass, SceneData } from './scene.ts';

/** A scene whose code is loaded when it is first opened. */
export interface LazyScene {
  readonly typeName: string;
  readonly metadata?: GameMetadata;
  load(): Promise<SceneClass>;
}

export type SceneType = SceneClass | LazyScene;

/** Holds the registered scene types and the stack of open scenes: the lobby at the bottom, one game above it. */
export class SceneManager {
  private readonly types = new Map<string, SceneType>();
  private readonly stack: Scene[] = [];
  /** The scene that is being loaded, because the child has requested it or will probably do so. Undefined once the scene is on the stack. */
  private coming?: ComingScene;

  push<T extends SceneType>(name: string, type: T): T {
    this.types.set(name, type);
    return type;
  }

  get(name: string): SceneType | undefined {
    return this.types.get(name);
  }

  /** The open scenes, from bottom to top. */
  get scenes(): readonly Scene[] {
    return this.stack;
  }

  get active(): Scene | undefined {
    return this.stack.at(-1);
  }

  /** Whether the overlay is visible, which means that the child is waiting for a game or for the map. */
  get isCovered(): boolean {
    return Game.stage.overlay.children.some(({ visible }) => visible);
  }

  /** Starts to load the scene that will probably follow. Does nothing while the child is waiting for another one. */
  expect(name: string): void {
    if (!this.isCovered && name !== this.active?.name) this.call(name, {});
  }

  switch(name: string, data: SceneData = {}, keepCurrent = true, withOverlay = false): void {
    if (this.refuses(name)) {
      // The caller may already have shown the overlay. If no scene is opened, nothing else hides it.
      if (withOverlay) Game.broadcast.publish('overlay.hide');
      return;
    }
    // The code and the files are loaded while the overlay fades in.
    const coming = this.call(name, data)!;
    const enter = async () => {
      const { active } = this;
      // Drawing the current scene behind the overlay would only slow down the loading.
      if (active) active.root.visible = false;
      await coming.settled;
      // The child may have returned to the map or opened another game while this one was loading.
      if (coming !== this.coming) return;
      this.coming = undefined;
      active?.hide();
      const { scene } = coming;
      // If the next game cannot be loaded, the map takes the place of the current one.
      if (!keepCurrent && (scene || this.stack.length > 1)) this.stack.pop()?.drop();
      if (!scene) return void this.goWithout(name);
      this.stack.push(scene);
      scene.once('ready', () => {
        if (withOverlay) Game.broadcast.publish('overlay.hide');
        this.show(scene);
      });
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (covered) => [covered], enter);
    else void enter();
  }

  /** Starts to load the scene unless it is already being loaded, and drops any other scene that was being loaded. */
  private call(name: string, data: SceneData): ComingScene | undefined {
    if (this.coming?.serves(name, data)) return this.coming;
    this.callOff();
    const type = this.types.get(name);
    this.coming = type && new ComingScene(name, type, data);
    return this.coming;
  }

  private callOff(): void {
    this.coming?.giveUp();
    this.coming = undefined;
  }

  /** Returns true and logs the reason if it is not possible to switch to this scene. */
  private refuses(name: string): boolean {
    if (!this.types.has(name)) Logger.error(`Scene "${name}" is not registered.`);
    else if (this.active?.name === name) Logger.error(`Trying to switch to the same scene: "${name}"`);
    else return false;
    return true;
  }

  switchBack(data: SceneData = {}, withOverlay = false): void {
    const { active: left } = this;
    if (!left || this.stack.length < 2) return;
    this.callOff();
    const leave = () => {
      if (left !== this.active) return;
      data.previous = left.name;
      left.hide();
      left.drop();
      this.stack.pop();
      if (withOverlay) Game.broadcast.publish('overlay.hide');
      this.show(this.active!, data);
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (covered) => [covered], leave);
    else leave();
  }

  /** Removes the top scene, which could not be started, and shows the one below. */
  fallBack(failed: Scene<unknown> | undefined = this.active): void {
    if (this.stack.length < 2 || failed !== this.active) return;
    this.stack.pop()!.drop();
    void this.goWithout(failed!.name);
  }

  /** Shows the scene that is now on top of the stack, because the requested one could not be loaded. */
  private async goWithout(name: string): Promise<void> {
    this.callOff();
    // If a downloaded game is incomplete, the next tap opens the copy that the app contains.
    void Game.gamesRegistry.replaceDownloaded(name.replace(/^game_/, ''));
    // The page may have to reload before the game can be opened. The child is still waiting behind the overlay.
    if (await renewPage()) return;
    Game.broadcast.publish('overlay.hide');
    if (this.active) this.show(this.active, {});
  }

  private show(scene: Scene, data?: SceneData): void {
    const payload = { name: scene.typeName, metadata: scene.metadata };
    Game.broadcast.publish('scene.show', payload);
    scene.show(data);
    Game.broadcast.publish('scene.show.complete', payload);
  }
}
