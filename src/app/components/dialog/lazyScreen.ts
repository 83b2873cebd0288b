import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';

/** The class of a screen names the files that it needs. */
export interface ScreenClass {
  preload(loader: Loader): void;
}

/** A screen that most children never see: its code and its pictures come when it is first wanted. */
export class LazyScreen<Screen extends ScreenClass> {
  private screen?: Screen;
  private coming?: Promise<Screen | undefined>;

  constructor(private readonly code: () => Promise<{ default: Screen }>) {}

  /** Nothing when it cannot be had, which has been reported; the next call tries again. */
  async fetch(): Promise<Screen | undefined> {
    this.screen ??= await (this.coming ??= this.load());
    this.coming = undefined;
    return this.screen;
  }

  /** The same, but at once when it is there. */
  use(run: (screen?: Screen) => void): void {
    if (this.screen) run(this.screen);
    else void this.fetch().then(run);
  }

  private async load(): Promise<Screen | undefined> {
    try {
      const { default: screen } = await this.code();
      return (await Loader.run(Game.cache.own, (loader) => screen.preload(loader))) ? screen : undefined;
    } catch (error) {
      console.error('A dialog could not be loaded:', error);
      return undefined;
    }
  }
}
