/*
 * Handles the request for the tracking question. If it may not be shown, the callback gets false
 * at once. Otherwise the page is loaded on demand, and the answer is counted, stored and published
 * before the question closes. Because the answer also sets a stored flag, later requests end with
 * false.
 */
import { AnalyticsKeys } from '#engine/analytics/analyticsKeys';
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { RemotesKeys } from '#engine/remotes/remotesKeys';
import { onSettings, storedNumber } from '../../services/settings.ts';
import { LobbyQuestion, type QuestionDone } from '../dialog/lobbyQuestion.ts';
import { CONSENT_AGES } from './consentAge.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'allowTracking.show': [done?: QuestionDone];
    'allowTracking.allowed': [answer: { allowed: boolean }];
  }
}

const report = (action: string): void =>
  Game.broadcast.publish('analytics.logEvent', { name: AnalyticsKeys.allowTrackingEvent, params: { action } });

/** Asks once whether tracking is allowed, but only if the stored age is above the age of consent. */
export class AllowTracking {
  private enabled = true;
  private readonly question = new LobbyQuestion(() => import('./trackingPage.ts'));

  constructor(private readonly ages = CONSENT_AGES) {
    onSettings<boolean>(RemotesKeys.pu_AllowTrackingEnabled, false, (enabled) => (this.enabled = enabled));
    Game.broadcast.subscribe('allowTracking.show', (done) => (this.canShow() ? this.show(done) : done?.(false)));
  }

  private canShow(): boolean {
    if (!this.enabled || Game.prefs.getBoolean(PrefsKeys.allowTrackingShownKey)) return false;
    // The comparison is strict: with a limit of 16, the age 16 is refused and 17 accepted. The
    // fallback -1 lies below each limit, so without a stored age nobody is asked.
    return storedNumber(PrefsKeys.ageSurveyAgeKey, -1) > (this.ages.countryAge[Game.location.country] || this.ages.defaultAge);
  }

  private show(done?: QuestionDone): void {
    void this.question.ask(done, (Page, scope) => {
      new Page(scope, (allowed) => this.answer(allowed));
      report('open');
    });
  }

  private answer(allowed: boolean): void {
    report(allowed ? 'agree' : 'no');
    Game.prefs.setBoolean(PrefsKeys.allowTrackingAllowedKey, allowed);
    // Set with either answer, but not on opening, so a question left unanswered can come up again.
    Game.prefs.setBoolean(PrefsKeys.allowTrackingShownKey, true);
    Game.broadcast.publish('allowTracking.allowed', { allowed });
    // Not awaited, so the question closes without waiting for the phone. The function catches its
    // own errors.
    if (allowed && Game.device.isAndroid) void noteAdvertisingId();
    this.question.close();
  }
}

async function noteAdvertisingId(): Promise<void> {
  try {
    const id = await getPhone().advertisingId?.();
    if (id) Game.analytics.setUserProperty('device_adid', id);
    else console.log('The phone has no advertising identifier.');
  } catch (error) {
    console.error('The advertising identifier could not be read:', error);
  }
}
