import { Game } from '#engine/game';
import { Ticker } from '#engine/ticker';
import { LazyScreen } from '../dialog/lazyScreen.ts';
import type Notice from './notice.ts';

export interface PopupRequest {
  /** Key of a translated text. */
  text: string;
  timeout?: number;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'popup.show': [request: PopupRequest];
    'popup.hide': [];
  }
}

/** Shows a short notice, which closes after a while or when it is tapped. */
export class GenericPopup {
  private readonly screen = new LazyScreen(() => import('./notice.ts'));
  private notice?: Notice;
  /** Timer that closes the current notice. It starts when the notice is visible. */
  private countdown?: Ticker;

  constructor() {
    Game.broadcast.subscribe('popup.show', ({ text, timeout }) => this.show(text, timeout));
    Game.broadcast.subscribe('popup.hide', () => this.hide());
  }

  show(key: string, timeout = 3000): void {
    Ticker.destroy(this.countdown);
    const countdown = (this.countdown = new Ticker());
    this.screen.use((Notice) => {
      if (!Notice || this.countdown !== countdown) return;
      this.notice ??= new Notice(() => this.hide());
      this.notice.show(key);
      countdown.once('end', () => this.hide()).start(timeout);
    });
  }

  hide(): void {
    Ticker.destroy(this.countdown);
    this.countdown = undefined;
    this.notice?.hide();
  }
}
