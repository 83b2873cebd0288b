import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';

/** Class of a screen. Its static method `preload` queues the files that the screen needs. */
export interface ScreenClass {
  preload(loader: Loader): void;
}

/** A screen that is rarely used. Its code and pictures are loaded on first use. */
export class LazyScreen<Screen extends ScreenClass> {
  private screen?: Screen;
  private coming?: Promise<Screen | undefined>;

  constructor(private readonly code: () => Promise<{ default: Screen }>) {}

  /** Loads the screen's class and files. Returns undefined if this fails. The error is logged, and the next call tries again. */
  async fetch(): Promise<Screen | undefined> {
    this.screen ??= await (this.coming ??= this.load());
    this.coming = undefined;
    return this.screen;
  }

  /** Calls `run` with the screen, or with undefined if the screen cannot be loaded. If it has been loaded before, `run` is called at once. */
  use(run: (screen?: Screen) => void): void {
    if (this.screen) run(this.screen);
    else void this.fetch().then(run);
  }

  private async load(): Promise<Screen | undefined> {
    try {
      const { default: screen } = await this.code();
      await Loader.run(Game.cache.own, (loader) => screen.preload(loader));
      return screen;
    } catch (error) {
      console.error('A dialog could not be loaded:', error);
      return undefined;
    }
  }
}
