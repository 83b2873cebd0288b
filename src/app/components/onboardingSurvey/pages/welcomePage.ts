/*
 * Lays out the greeting: a coloured band with the title, a note, a button to continue, a picture
 * at the bottom and a link to skip. The button hands control to the survey as if the forward arrow
 * had been clicked, and the link hides the survey. Both report an event afterwards.
 */
import { DB } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { bold, link, picture, textButton, WHITE } from '../../dialog/pieces.ts';
import { fitTo, INK, line, type Survey, SurveyScreen } from './surveyScreen.ts';

const ORANGE = 0xff8201;

/** Greets the parents, who can continue or, if this is allowed, skip the survey. */
export class WelcomePage extends SurveyScreen {
  constructor(survey: Survey, index: number) {
    super(survey, index);
    // The origin is the centre of the screen, so the band below runs from -h / 2 to -0.3 * h. Its
    // title at -0.4 * h is therefore in the middle of it.
    const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
    // The link's maximum width depends on the screen: at w = 1000 it is 0.26 * 1000 - 100 = 160,
    // and the limit of 350 applies from a width of about 1731.
    this.build([
      { type: DB.RECT, rect: { x: -w / 2, y: -h / 2, w, h: h / 5 }, beginFill: { color: ORANGE } },
      line('QST_WELCOME', -0.4 * h, 80, WHITE),
      line('QST_PLEASE_ANSWER', -0.15 * h - 50, 50, INK.note),
      textButton('continueButton', 'onboarding_button_green', 0, () => this.onContinueButtonClick(), {
        locKey: 'ONBOARD_CONTINUE',
        style: bold(80, WHITE, { maxWidth: 680 }),
        textOffset: [0, -10],
      }),
      picture('onboarding_picture', [0, h / 2 + 30], { name: 'bgBottom', anchor: [0.5, 1], events: { create: fitTo(0.6) } }),
      // The maximum width keeps a long word from overlapping the picture on a narrow screen.
      link(
        'QST_SKIP',
        [w / 2 - 100, h / 2 - 60],
        bold(60, ORANGE, { maxWidth: Math.min(350, 0.26 * w - 100) }),
        () => this.onSkipButtonClick(),
        {
          name: 'skipText',
          anchor: 1,
          visible: survey.canSkipFirstScreen,
        },
      ),
    ]);
    // The button can be measured only after build has created it.
    fitTo(0.5)(this.mainContainer.content.continueButton);
  }

  private onContinueButtonClick(): void {
    this.survey.onRightButtonClicked();
    Game.analytics.logEvent('app_pu_continue', { number: 0 });
  }

  private onSkipButtonClick(): void {
    this.survey.hide();
    Game.analytics.logEvent('app_pu_closeSurvey', { action: 'skip', number: 0, slide: 'welcome' });
  }
}
