import type { GameMetadata } from '../game/gameMetadata.ts';
import { Game } from '../game/index.ts';
import { isOutdated } from '../network/release.ts';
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
  /** What was asked for last, or will probably be asked for, until it has its turn. */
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

  /** A child waits for a scene, or for the map. */
  get isCovered(): boolean {
    return Game.stage.overlay.children.some(({ visible }) => visible);
  }

  /** That scene will probably follow: its code and files come while the present one is still seen. */
  expect(name: string): void {
    if (!this.isCovered && name !== this.active?.name) this.call(name, {});
  }

  switch(name: string, data: SceneData = {}, keepCurrent = true, withOverlay = false): void {
    if (this.refuses(name)) {
      // Whoever asks may have covered the screen before.
      if (withOverlay) Game.broadcast.publish('overlay.hide');
      return;
    }
    // Code and files come while the overlay fades in.
    const coming = this.call(name, data)!;
    const enter = async () => {
      if (coming !== this.coming) return;
      this.active?.hide();
      await coming.settled;
      // The child may have gone on.
      if (coming !== this.coming) return;
      this.coming = undefined;
      const { scene } = coming;
      // A game that was to make room for one that cannot be had makes room for the map.
      if (!keepCurrent && (scene || this.stack.length > 1)) this.stack.pop()?.drop();
      if (!scene) return this.goWithout(name);
      this.stack.push(scene);
      scene.once('ready', () => {
        if (withOverlay) Game.broadcast.publish('overlay.hide');
        this.show(scene);
      });
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (covered) => [covered], enter);
    else void enter();
  }

  /** Lets that scene come, and whatever else was coming go. */
  private call(name: string, data: SceneData): ComingScene | undefined {
    if (this.coming?.serves(name, data)) return this.coming;
    this.callOff();
    const type = this.types.get(name);
    this.coming = type && new ComingScene(name, type, data);
    return this.coming;
  }

  /** The child wants nothing of what is on its way. */
  callOff(): void {
    this.coming?.giveUp();
    this.coming = undefined;
  }

  /** A refused switch leaves everything as it is. */
  private refuses(name: string): boolean {
    if (!this.types.has(name)) Logger.error(`Scene "${name}" is not registered.`);
    else if (this.active?.name === name) Logger.error(`Trying to switch to the same scene: "${name}"`);
    else return false;
    return true;
  }

  switchBack(data: SceneData = {}, withOverlay = false): void {
    const { active: left } = this;
    if (!left || this.stack.length < 2) return;
    const leave = () => {
      if (left !== this.active) return;
      data.previous = left.name;
      left.hide();
      this.stack.pop();
      left.drop();
      this.comeBack(data, withOverlay);
    };
    if (withOverlay) Game.broadcast.ask('overlay.show', (covered) => [covered], leave);
    else leave();
  }

  /** The top scene could not be started: the one below comes back. */
  fallBack(failed: Scene<unknown> | undefined = this.active): void {
    if (this.stack.length < 2 || failed !== this.active) return;
    this.stack.pop()!.drop();
    this.goWithout(failed!.name);
  }

  /** Its code or its files cannot be had. */
  private goWithout(name: string): void {
    // The next tap opens the app's own copy of a game that was downloaded.
    void Game.gamesRegistry.replaceDownloaded(name.replace(/^game_/, ''));
    this.comeBack({});
    void this.renewPage();
  }

  /** The scene that is on top now is seen again, and no other is on its way. */
  private comeBack(data: SceneData, withOverlay = true): void {
    this.callOff();
    if (withOverlay) Game.broadcast.publish('overlay.hide');
    if (this.active) this.show(this.active, data);
  }

  /** Whatever the open page cannot have, a new one may. The map then comes anew, unless the child has gone on. */
  private async renewPage(): Promise<void> {
    if ((await isOutdated()) && !this.coming && this.stack.length === 1) location.reload();
  }

  private show(scene: Scene, data?: SceneData): void {
    const payload = { name: scene.typeName, metadata: scene.metadata };
    Game.broadcast.publish('scene.show', payload);
    scene.show(data);
    Game.broadcast.publish('scene.show.complete', payload);
  }
}
