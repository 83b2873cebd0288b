import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { PrefsKeys } from '#engine/prefs/prefsKeys';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'consent.show': [done?: () => void];
    /** Published when the family has been asked for consent, or need not be asked in this launch. It does not tell the answer. */
    'consent.complete': [];
    'consent.allow': [];
  }
}

export const hasConsent = (): boolean => Game.prefs.getBoolean(PrefsKeys.consentAllowedKey);

/** Stores whether the family gives its consent, so that it is not asked again. */
export function settleConsent(allowed: boolean): void {
  Game.prefs.setBoolean(PrefsKeys.consentCompleteKey, true);
  Game.prefs.setBoolean(PrefsKeys.consentAllowedKey, allowed);
  if (allowed) Game.broadcast.publish('consent.allow');
}

/** Asks the family once whether the app may measure how it is used. On iOS, the system's prompt asks. Elsewhere, the privacy notice does. */
export class Consent {
  constructor() {
    Game.broadcast.subscribe('consent.show', (done) => this.show(done));
  }

  private show(done?: () => void): void {
    const { broadcast, prefs, device } = Game;
    const end = () => {
      broadcast.publish('consent.complete');
      done?.();
    };
    if (prefs.getBoolean(PrefsKeys.consentCompleteKey)) end();
    else if (!device.isIOS) broadcast.ask('privacy.show', (done) => [done], end);
    else
      void this.showiOS()
        .catch((error) => console.error('The permission for tracking could not be read:', error))
        .then(end);
  }

  private async showiOS(): Promise<void> {
    const { tracking } = getPhone();
    if (!tracking) return;
    let status = await tracking.status();
    console.log(`Tracking status: ${status}`);
    if (status === 'notDetermined') status = await tracking.request();
    console.warn(`Tracking is ${status}`);
    if (['authorized', 'restricted', 'denied'].includes(status)) settleConsent(status === 'authorized');
  }
}
