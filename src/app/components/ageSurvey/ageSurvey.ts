import { AnalyticsKeys } from '#engine/analytics/analyticsKeys';
import { Game } from '#engine/game';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { RemotesKeys } from '#engine/remotes/remotesKeys';
import { hasConsent } from '../../services/consent.ts';
import { onSettings, storedNumber } from '../../services/settings.ts';
import { LobbyQuestion, type QuestionDone } from '../dialog/lobbyQuestion.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'agesurvey.show': [done?: QuestionDone];
    'ageSurvey.setAge': [answer: { age: number }];
  }
}

/** `Exit` hides the close button. After the question has been closed `MaxCount` times without an answer, it is no longer asked. */
const DEFAULT_SETTINGS = { Shutdown: false, Exit: false, MaxCount: 1, DefaultAge: 13 };
const { ageSurveyShowedCountKey: REFUSALS, ageSurveyAgeKey: AGE } = PrefsKeys;

const report = (name: string, params = {}): void => Game.broadcast.publish('analytics.logEvent', { name, params });

/** Asks parents for the child's year of birth until an age is stored or the question has been closed `MaxCount` times. */
export class AgeSurvey {
  private settings = DEFAULT_SETTINGS;
  private readonly question = new LobbyQuestion(() => import('./agePage.ts'));

  constructor() {
    onSettings(RemotesKeys.pu_AgeRequest, { Settings: DEFAULT_SETTINGS }, ({ Settings }) => (this.settings = Settings));
    Game.broadcast.subscribe('agesurvey.show', (done) => {
      const refusals = storedNumber(REFUSALS);
      Game.prefs.setNumber(REFUSALS, refusals);
      if (this.settings.Shutdown || refusals >= this.settings.MaxCount || storedNumber(AGE) !== 0) done?.(false);
      else this.show(done);
    });
  }

  private show(done?: QuestionDone): void {
    const { Exit, DefaultAge } = this.settings;
    void this.question.ask(done, (Page, scope) => {
      new Page(scope, { defaultAge: DefaultAge, canClose: !Exit, answered: (age) => this.answered(age), closed: () => this.refused() });
      report(AnalyticsKeys.ageRequestOpenEvent);
    });
  }

  private answered(age: number): void {
    if (hasConsent()) Game.prefs.setNumber(AGE, age);
    report(AnalyticsKeys.ageRequestCloseEvent, { age });
    Game.broadcast.publish('ageSurvey.setAge', { age });
    this.question.close();
  }

  private refused(): void {
    Game.prefs.getNumberAndIncrement(REFUSALS);
    report(AnalyticsKeys.ageRequestCloseEvent, { age: null });
    this.question.close();
  }
}
