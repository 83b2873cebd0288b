import { Game } from '#engine/game';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { RemotesKeys } from '#engine/remotes/remotesKeys';
import './events.ts';
import type { Promotion } from './promotion.ts';

/** Promotes the company's other apps. The app switches this off: without the address of a server, it does nothing and loads no further code. */
export class Cross {
  private promotion?: Promotion;

  constructor({ baseUrl = '' } = {}) {
    const { broadcast } = Game;
    broadcast.subscribe('cross.getIcons', ({ count = 1, cb = () => {} } = {}) => {
      if (this.promotion?.isReady) void this.promotion.createIcons(count).then(cb);
      else cb([]);
    });
    if (baseUrl)
      broadcast.once('remotes.activate', () => void this.start(baseUrl).catch((error) => console.error('Promotion cannot start:', error)));
  }

  private async start(baseUrl: string): Promise<void> {
    if (!(await isDue())) return;
    const { Promotion } = await import('./promotion.ts');
    this.promotion = new Promotion(baseUrl);
    await this.promotion.start();
  }
}

/** Whether the settings allow promotion at this launch. They can require a minimum number of launches, and that a game has been played before. */
async function isDue(): Promise<boolean> {
  const { remotes, prefs } = Game;
  const { Session = 1, Minigame = false } =
    (await remotes.getObject<{ Session?: number; Minigame?: boolean }>(RemotesKeys.cp_showAtSession)) ?? {};
  if (Session === 0 || Session > prefs.getNumber(PrefsKeys.gameStartKey, 1)) return false;
  return !Minigame || prefs.getNumber(PrefsKeys.minigameStartKey) > 0;
}
