/*
 * Builds a page of thanks around a progress ring that shows no real progress, only the passing of
 * time. Nothing moves until onShow is called, so the ring starts when the page is in view. When it
 * is full, the page reports the end of the survey, waits a moment and hides the survey.
 */
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { group, picture } from '../../dialog/pieces.ts';
import { CircleProgressBar } from '../circleProgressBar.ts';
import { decoration, fitTo, INK, line, type Ornament, PINK, SAND, type Survey, SurveyScreen } from './surveyScreen.ts';

const RING = { radius: 350, holeRadius: 200, color: 0x78d533, emptyColor: 0xe1e4e8, ms: 3000 };
/**
 * Counted from the moment the ring is full, so the page stays for about 3000 + 1000 = 4000 ms.
 */
const CLOSE_AFTER_MS = 1000;

const ORNAMENTS: Ornament[] = [
  ['star_1', PINK, 1.5, -45, 2 / 5, 0],
  ['star_1', PINK, 1.2, 45, 1 / 5, 1 / 4],
  ['heart', PINK, 1.1, 45, 7 / 16, 3 / 10],
  ['heart', SAND, 1.5, -45, 3 / 8, -1 / 4, 0, 100],
  ['star_1', PINK, 1.25, 45, 5 / 12, -3 / 8, 0, 50],
  ['star_1', SAND, 1.5, 45, -3 / 8, -1 / 4],
  ['star_1', PINK, 1.25, -45, -5 / 12, -3 / 8],
  ['heart', PINK, 1.2, 45, -1 / 3, 1 / 4, -50],
  ['heart', PINK, 1.1, -45, -7 / 16, 1 / 5],
];

/** Thanks the parents while a ring fills, and then closes the survey. */
export class LastPage extends SurveyScreen {
  private readonly progressBar = new CircleProgressBar(RING);
  private hasBegun = false;

  constructor(survey: Survey, index: number) {
    super(survey, index);
    const { toX, toY } = ScreenUtils;
    this.build([
      decoration(ORNAMENTS),
      group('bigDecorContainer', [
        picture('onboarding_pencil_pink', [toX(-3 / 8), 0], { angle: 30, scale: 0.75 }),
        picture('onboarding_pencil_blue', [toX(3 / 8), toY(1 / 4)], { angle: -30, scale: 0.75 }),
        picture('onboarding_car', [toX(-1 / 4) - 50, toY(1 / 4)], { angle: -30, scale: 0.7 }),
        picture('onboarding_bee', [toX(1 / 3) - 50, 0], { angle: 30, scale: 0.75 }),
      ]),
      line('QST_THANK_YOU', toY(-3 / 8), 60, INK.title),
      line('QST_PLEASE_WAIT', toY(-3 / 10), 40, INK.note),
    ]);
    // The ring is a ready-made container and not a draft node, so it is added after build has
    // created mainContainer. addChild returns the ring, so y moves the ring and not the page.
    this.mainContainer.addChild(this.progressBar).y = 100;
    fitTo(0.3)(this.progressBar);
  }

  override onShow(): void {
    // A second call must not start another tween, which would report the event and hide the survey
    // twice.
    if (this.hasBegun) return;
    this.hasBegun = true;
    const { survey } = this;
    // Both the tween and the delay are started on the survey's scope, so they belong to this
    // survey and not to the page.
    this.progressBar.play(survey.scope, () => {
      Game.analytics.logEvent('app_pu_closeSurvey', { action: 'arrow', number: this.index, slide: 'arrow' });
      survey.scope.after(CLOSE_AFTER_MS, () => survey.hide());
    });
  }
}
