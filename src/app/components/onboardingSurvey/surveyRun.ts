/*
 * Builds all pages of the survey up front, puts them side by side on one strip, and moves the
 * strip by one page at a time. The navigation buttons and the delayed `goToNextScreen` both lead
 * to `move`, which alone changes `selected` and `isMoving` after construction. Requests that
 * arrive during a slide are dropped, not queued. Closing the survey means ending the scope, which
 * also owns the view, the timers and the slide.
 */
import type { Container } from 'pixi.js';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { cover } from '../dialog/backdrop.ts';
import { buildInLayer, group, ownedBy, queueSheet, WHITE } from '../dialog/pieces.ts';
import { BottomNavigation } from './bottomNavigation.ts';
import { OnboardingSurveyConfig, type PageName } from './config.ts';
import { AgeRangePage } from './pages/ageRangePage.ts';
import { LastPage } from './pages/lastPage.ts';
import { GenderPage, HandPage } from './pages/pairPages.ts';
import type { Survey, SurveyScreen } from './pages/surveyScreen.ts';
import { ThemesPage } from './pages/themesPage.ts';
import { WelcomePage } from './pages/welcomePage.ts';

const { screenMoveAnimationTime, advanceMs } = OnboardingSurveyConfig;

/**
 * The order of the entries has no effect, because the order of the pages comes from `names`.
 */
const PAGES: Record<PageName, new (survey: Survey, index: number) => SurveyScreen> = {
  FirstPage: WelcomePage,
  Gender: GenderPage,
  Age: AgeRangePage,
  DominantHand: HandPage,
  InterestingThemes: ThemesPage,
  LastPage,
};

/** Runs the survey. Its pages are next to each other on a strip that slides across the screen. Everything is removed when the scope ends. */
export default class SurveyRun implements Survey {
  private readonly strip: Container;
  private readonly pages: SurveyScreen[];
  private readonly navigation: BottomNavigation;
  /**
   * Index of the page at rest. During a slide it is still the index of the page that is leaving.
   */
  private selected = 0;
  private isMoving = false;

  static preload(loader: Loader): void {
    queueSheet(loader, 'onboarding', 'onboarding/survey/survey');
    queueSheet(loader, 'onboarding_drawings', 'onboarding/survey/vantoro/survey');
  }

  constructor(
    readonly scope: Scope,
    names: readonly PageName[],
    readonly canSkipFirstScreen: boolean,
  ) {
    const draft = [cover(WHITE), group('screensContainer', []), group('bottomNavContainer', [])];
    const root = buildInLayer<Record<'screensContainer' | 'bottomNavContainer', Container>>(
      'onboardingSurvey_holder',
      'surveyContainer',
      draft,
    );
    const { screensContainer, bottomNavContainer } = ownedBy(scope, root).content;
    this.strip = screensContainer;
    // `names` needs at least one entry, because page 0 is shown at the end of the constructor.
    this.pages = names.map((name, index) => new PAGES[name](this, index));
    for (const { mainContainer, index } of this.pages) {
      this.strip.addChild(mainContainer).x = ScreenUtils.toX(index);
      mainContainer.visible = index === 0;
    }
    const handlers = { back: () => this.onLeftButtonClicked(), forward: () => this.onRightButtonClicked() };
    this.navigation = new BottomNavigation(scope, bottomNavContainer, names.length, handlers);
    this.navigation.moveTo(0, 1, !this.pages[0]!.autoTransition);
    this.pages[0]!.onShow();
  }

  onRightButtonClicked(): void {
    if (this.isMoving) return;
    if (this.selected < this.pages.length - 1) void this.move(1);
    // If the last page is a question, nothing else would close the survey.
    else this.hide();
  }

  onLeftButtonClicked(): void {
    if (!this.isMoving && this.selected > 0) void this.move(-1);
  }

  /**
   * After two taps on page 2, the first timer starts the slide to page 3. The second finds either
   * `isMoving` set or `selected` already at 3, so it does nothing.
   */
  goToNextScreen(from: number): void {
    // If parents tap two answers quickly, the second tap must not skip the next page.
    this.scope.after(advanceMs, () => this.selected === from && this.onRightButtonClicked());
  }

  enableBottomNavPaneButtons(enabled: boolean): void {
    this.navigation.enableRightButton(enabled);
  }

  hide(): void {
    this.scope.end();
  }

  private async move(way: 1 | -1): Promise<void> {
    const from = this.pages[this.selected]!;
    const to = this.pages[this.selected + way]!;
    this.isMoving = true;
    to.mainContainer.visible = true;
    this.navigation.moveTo(to.index, way, !to.autoTransition);
    // Page n is at `toX(n)` on the strip, so a strip at `-toX(n)` brings exactly this page to the
    // origin.
    await this.scope.move(this.strip, { x: -ScreenUtils.toX(to.index) }, screenMoveAnimationTime);
    // The scope can end during the slide. The pages are gone then, so `onShow` must not run.
    if (this.scope.ended) return;
    // Both fields are updated before `onShow`, so that a page can already ask for the next move
    // from there.
    this.selected = to.index;
    this.isMoving = false;
    to.onShow();
    from.mainContainer.visible = false;
  }
}
