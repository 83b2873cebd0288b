import type { Container } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import type { Button } from '#engine/ui/button';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { openPrivacyPolicy } from '../dialog/gatedLinks.ts';
import {
  bold,
  buildInLayer,
  button,
  group,
  link,
  ownedBy,
  picture,
  queueSheet,
  text,
  textButton,
  titledPage,
  WHITE,
} from '../dialog/pieces.ts';
import { AgeSurveyConfig, CONFETTI, type Slot } from './config.ts';
import { type Side, YearCarousel, type YearNodes } from './yearCarousel.ts';

const INK = 0x484d4e;

interface AgeQuestion {
  defaultAge: number;
  canClose: boolean;
  answered(age: number): void;
  closed(): void;
}

/** Asks for the year of birth. The OK button is enabled after the first choice. */
export default class AgePage {
  private readonly thisYear = new Date().getFullYear();
  private readonly carousel: YearCarousel;

  static preload(loader: Loader): void {
    queueSheet(loader, 'age_survey', 'ageSurvey/age_survey');
  }

  constructor(scope: Scope, question: AgeQuestion) {
    type Nodes = YearNodes & { ageSurveyOkButton: Button; numberPlaceContainer: Container };
    const { content } = ownedBy(scope, buildInLayer<Nodes>('age_survey_holder', 'ageSurveyContainer', this.draft(question)));
    const years = { first: this.thisYear - question.defaultAge, latest: this.thisYear };
    this.carousel = new YearCarousel(scope, content, years, {
      begins: () => (content.numberPlaceContainer.visible = false),
      ends() {
        content.ageSurveyOkButton.enable();
        content.ageSurveyOkButton.alpha = 1;
      },
    });
  }

  private draft({ canClose, answered, closed }: AgeQuestion): DraftNode[] {
    const { centerX, centerY } = ScreenUtils;
    const step = (side: Side) => () => this.carousel.step(side);
    const year = (slot: Slot, click?: () => void) =>
      group(`ageSurvey${slot}Item`, [
        text('', 0, bold(110, INK, { maxWidth: 350 }), { name: `ageSurvey${slot}Text`, interactive: !!click, events: { click } }),
      ]);
    return [
      ...titledPage('age_survey_title_bg', 'age_survey_please_enter_age'),
      ...CONFETTI.map(([item, x, y, angle]) => picture(`age_survey_item_${item}`, [x, ScreenUtils.toY(y)], { angle })),
      group(
        'numberPlaceContainer',
        [-120, -40, 40, 120].map((x) => picture('age_survey_number_place', [x, 50])),
      ),
      button('ageSurveyCloseButton', 'age_survey_close_button', [80 - centerX, 60 - centerY], closed, { visible: canClose }),
      {
        type: DB.SWIPE_ZONE,
        rect: { x: -950, y: -300, w: 1900, h: 600 },
        interactive: true,
        cursor: 'pointer',
        events: {
          start: (swipe) => this.carousel.onSwipeStart(swipe),
          move: (swipe) => this.carousel.onSwipeMove(swipe),
          end: (swipe) => void this.carousel.onSwipeEnd(swipe),
        },
      },
      year('Left', step('Left')),
      year('Center'),
      year('Back'),
      year('Right', step('Right')),
      button('ageSurveyLeftButton', 'age_survey_button_arrow', [-520, 50], step('Left')),
      button('ageSurveyRightButton', 'age_survey_button_arrow', [520, 50], step('Right'), { scale: [-1, 1] }),
      textButton('ageSurveyOkButton', 'age_survey_button_ok', [0, 350], () => answered(this.thisYear - this.carousel.selectedYear), {
        text: 'OK',
        style: bold(90, WHITE, { maxWidth: 700 }),
        enabled: false,
        alpha: AgeSurveyConfig.okBtnDisableAlpha,
      }),
      link('privacy_policy_title_case', [0, 480], bold(30, INK, { maxWidth: 900 }), openPrivacyPolicy, { name: 'ageSurveyHyperText' }),
      picture('age_survey_cake', [0, -220]),
    ];
  }
}
