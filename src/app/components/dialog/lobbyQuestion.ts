import { Game } from '#engine/game';
import { Scope } from '#engine/scene';
import { LazyScreen, type ScreenClass } from './lazyScreen.ts';

/** Called when the question has been closed or cannot be asked. `shown` is false if it was not asked, or was closed because a game opened. */
export type QuestionDone = (shown?: boolean) => void;

/** A question to parents on the map. It closes when a game opens, and is not asked during a game. */
export class LobbyQuestion<Screen extends ScreenClass> {
  private readonly screen: LazyScreen<Screen>;
  private isOnMap = false;
  private open?: { scope: Scope; done?: QuestionDone };

  constructor(code: () => Promise<{ default: Screen }>) {
    this.screen = new LazyScreen(code);
    Game.broadcast.subscribe('gamesMap.show', () => (this.isOnMap = true));
    Game.broadcast.subscribe('gamesMap.hide', () => {
      this.isOnMap = false;
      this.close(false);
    });
  }

  /** Asks the question. `show` must build its screen in the given scope. If the question is already open, only `done` is replaced. */
  async ask(done: QuestionDone | undefined, show: (screen: Screen, scope: Scope) => void): Promise<void> {
    if (this.open) {
      this.open.done = done;
      return;
    }
    const scope = new Scope();
    this.open = { scope, done };
    const screen = this.isOnMap && (await this.screen.fetch());
    if (scope.ended) return;
    if (screen) show(screen, scope);
    else this.close(false);
  }

  close(...answer: Parameters<QuestionDone>): void {
    const { open } = this;
    this.open = undefined;
    open?.scope.end();
    open?.done?.(...answer);
  }
}
