/*
 * Opens and closes the survey when the matching events arrive on the broadcast. A request picks
 * one of two configurations by the stored number of earlier surveys, filters its page names and
 * then loads the code that runs the survey. One scope stands for the current survey, and ending it
 * is how a survey is closed or a pending load is cancelled.
 */
import { Game } from '#engine/game';
import { Scope } from '#engine/scene';
import { onSettings, storedNumber } from '../../services/settings.ts';
import { LazyScreen } from '../dialog/lazyScreen.ts';
import { OnboardingSurveyConfig, type PageName, SurveyScreenName } from './config.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'onboardingSurvey.show': [];
    'onboardingSurvey.hide': [];
  }
}

const SHOWS = 'onboarding.survey.start';
/**
 * With this default the list of units is empty, so show stops at the check for the minimum number
 * of pages.
 */
const NO_MEETING = { IsCloseEnable: false, Units: [] as unknown[] };

const isPage = (name: unknown): name is PageName => Object.values<unknown>(SurveyScreenName).includes(name);

/** Asks parents about the child. The setting "surveySettings" lists the pages. Answers are reported as analytics events and not stored. */
export class OnboardingSurvey {
  private settings = { MeetingFirst: NO_MEETING, Meeting: NO_MEETING };
  private readonly screen = new LazyScreen(() => import('./surveyRun.ts'));
  /** Scope of the survey that is open or loading. */
  private scope?: Scope;

  constructor() {
    onSettings('surveySettings', this.settings, (settings) => (this.settings = settings));
    Game.broadcast.subscribe('onboardingSurvey.show', () => this.show());
    Game.broadcast.subscribe('onboardingSurvey.hide', () => this.hide());
  }

  show(): void {
    const isFirst = storedNumber(SHOWS) < 1;
    const { IsCloseEnable, Units } = isFirst ? this.settings.MeetingFirst : this.settings.Meeting;
    // Unknown entries are dropped, while order and duplicates are kept. ['FirstPage', 7,
    // 'LastPage'] leaves two pages, which is too few.
    const pages = Units.filter(isPage);
    if (pages.length < OnboardingSurveyConfig.leastPages) {
      console.warn('The survey is not shown: the setting "surveySettings" names fewer than three pages.');
      return;
    }
    // Comes after the check, so a refused request leaves an open survey alone.
    this.hide();
    const scope = (this.scope = new Scope());
    this.screen.use((Run) => {
      // The scope may have ended while the code was loading, through hide or a newer show. In that
      // case nothing is built, counted or reported.
      if (!Run || scope.ended) return;
      // Counting here means that a failed load does not use up the first meeting. isFirst was read
      // before this, so the event below still names the right source.
      Game.prefs.getNumberAndIncrement(SHOWS);
      new Run(scope, pages, IsCloseEnable);
      Game.analytics.logEvent('app_pu_openSurvey', { source: isFirst ? 'meetingFirst' : 'meeting' });
    });
  }

  hide(): void {
    this.scope?.end();
  }
}
