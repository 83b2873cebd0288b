import { Game } from '#engine/game';
import type { RateUsRequest } from '#engine/gameBase/events';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { onSettings, storedNumber } from '../../services/settings.ts';
import { LazyScreen } from '../dialog/lazyScreen.ts';
import { DEFAULT_SETTINGS, RateKeys } from './config.ts';
import type RateTalk from './rateTalk.ts';
import { canOpenStore } from './store.ts';

const played = () => ({ started: storedNumber(PrefsKeys.minigameStartKey), finished: storedNumber('minigame.finish') });

/** Decides whether parents are asked to rate the app before a game is left. If they are not asked, the game is left at once. */
export class RateUs {
  settings = DEFAULT_SETTINGS;
  private readonly screen = new LazyScreen(() => import('./rateTalk.ts'));
  private talk?: RateTalk;
  private pending?: RateUsRequest;

  constructor() {
    onSettings('app_rw_rateUs', DEFAULT_SETTINGS, (settings) => (this.settings = settings));
    Game.broadcast.subscribe('rateus.show', (request = { type: 'info', callback: () => {} }) => this.serve(request));
    // Loads the dialogs during the celebration, because they may be needed afterwards.
    Game.broadcast.subscribe('fanfares.show', () => Game.device.hasConnection() && this.isDue() && void this.screen.fetch());
  }

  /** Calls the callback of the latest request. */
  finish(): void {
    const { pending } = this;
    this.pending = undefined;
    pending?.callback();
  }

  private serve(request: RateUsRequest): void {
    if (!Game.device.hasConnection()) {
      request.callback();
      return;
    }
    this.pending = request;
    if (request.type === 'info') this.ask(request);
    else if (request.type !== 'menu') console.warn('Unknown source for Rate Us');
    else if (!this.isDue()) this.finish();
    else {
      this.count();
      this.ask(request);
    }
  }

  private isDue(): boolean {
    const { Settings, Periodicity } = this.settings;
    if (Settings.Shutdown || !canOpenStore() || Game.prefs.getBoolean(RateKeys.complete)) return false;
    if (storedNumber(RateKeys.shows) >= Periodicity.MaxCount) return false;
    const { started, finished } = played();
    if (!Game.prefs.getBoolean(RateKeys.first)) return finished >= Periodicity.First;
    return (
      started >= storedNumber(RateKeys.started) + Periodicity.NotFinishedGame ||
      finished >= storedNumber(RateKeys.finished) + Periodicity.FinishedGame
    );
  }

  private count(): void {
    const { prefs } = Game;
    const { started, finished } = played();
    prefs.setBoolean(RateKeys.first, true);
    prefs.setNumber(RateKeys.started, started);
    prefs.setNumber(RateKeys.finished, finished);
    prefs.getNumberAndIncrement(RateKeys.shows);
  }

  private ask(request: RateUsRequest): void {
    this.screen.use((Talk) => {
      // Ignores an outdated request. While the dialogs were loading, a second tap may have sent a new one.
      if (this.pending !== request) return;
      if (!Talk) return this.finish();
      this.talk ??= new Talk(this);
      this.talk.begin(request.type);
    });
  }
}
