import { Game } from '#engine/game';
import { settleConsent } from '../../services/consent.ts';
import { onSettings } from '../../services/settings.ts';
import { LobbyQuestion } from '../dialog/lobbyQuestion.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'privacy.show': [done?: () => void];
  }
}

/** Tells parents which usage data the app collects. Shown only on phones whose system does not ask for permission to track. */
export class PrivacyPolicy {
  private enabled = true;
  private readonly question = new LobbyQuestion(() => import('./privacyPopup.ts'));

  constructor() {
    onSettings<boolean>('app_pu_enablePrivacyBanner', false, (enabled) => (this.enabled = enabled));
    Game.broadcast.subscribe('privacy.show', (done) => {
      if (this.enabled) void this.question.ask(done, (Popup, scope) => new Popup(scope, () => this.okPrivacyPolicyClicked()));
      else done?.();
    });
  }

  /** Closes the notice and shows the parental gate. A child may have pressed OK, so only passing the gate counts as consent. */
  private okPrivacyPolicyClicked(): void {
    settleConsent(false);
    this.question.close();
    Game.broadcast.publish('parentalgate.show', { cb: () => settleConsent(true) });
  }
}
