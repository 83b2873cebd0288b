import type { GameMetadata } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { isReplaced } from '../network/release.ts';
import { Logger } from '../utils/logger.ts';
import { ComingScene } from './comingScene.ts';
import type { Scene, SceneClass, SceneData } from './scene.ts';

/** A scene whose code comes when it is first opened. */
export interface LazyScene {
  readonly typeName: string;
  readonly metadata?: GameMetadata;
  load(): Promise<SceneClass>;
}

export type SceneType = SceneClass | LazyScene;

/** Knows the scene types by name and keeps the stack of living scenes: the lobby at the bottom, one game above it. */
export class SceneManager {
  private readonly types = new Map<string, SceneType>();
  private readonly stack: Scene[] = [];
  /** Counts the switches asked for: one that waits for code gives way to a later one. */
  private asked = 0;
  /** What was asked for last, or is expected, until it has its turn. */
  private coming?: ComingScene;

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

  /** Whether a child waits for a scene that is opened above another. */
  get isOpening(): boolean {
    return this.stack.length > 1 ? !this.active!.isRunning : !!this.coming;
  }

  /** That scene will probably follow: its code and files come while the present one is still seen. */
  expect(name: string): void {
    if (name !== this.active?.name) this.call(name, {}, true);
  }

  switch(name: string, data: SceneData = {}, keepCurrent = true, withOverlay = false): void {
    const request = ++this.asked;
    // Code and files come while the overlay fades in.
    const coming = this.call(name, data, withOverlay);
    const enter = () => {
      if (request !== this.asked) return;
      const isRefused = this.refuses(name);
      if (isRefused) this.callOff();
      this.coming = undefined;
      if (!coming?.scene && !isRefused) void this.renewPage();
      if (coming?.scene && !isRefused) this.enter(coming.scene, keepCurrent, withOverlay);
      // A game that was to make room for one that cannot be had makes room for the map.
      else if (!isRefused && !keepCurrent && this.stack.length > 1) this.leave({}, withOverlay);
      else if (withOverlay) Game.broadcast.publish('overlay.hide');
    };
    const covered = () => {
      if (!coming?.awaited) return enter();
      // Drawn behind the cover, what stands would only take the time in which the other comes.
      const { scenes } = Game.stage;
      scenes.visible = !withOverlay;
      void coming.awaited.then(() => {
        scenes.visible = true;
        enter();
      });
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (answer) => [answer], covered);
    else covered();
  }

  /** Lets that scene come, and whatever else was coming go. */
  private call(name: string, data: SceneData, prepares: boolean): ComingScene | undefined {
    if (this.coming?.serves(name, data)) return this.coming;
    this.callOff();
    const type = this.types.get(name);
    const keepCode = (sceneClass: SceneClass) => {
      if (this.types.get(name) === type) this.types.set(name, sceneClass);
    };
    this.coming = type && new ComingScene(name, type, data, { prepares, keepCode });
    return this.coming;
  }

  private callOff(): void {
    this.coming?.giveUp();
    this.coming = undefined;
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
    this.callOff();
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
    this.callOff();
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
