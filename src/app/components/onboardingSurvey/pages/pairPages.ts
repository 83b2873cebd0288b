/** Questions with two pictures. A ring marks the chosen one. */
import type { DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { bold, button, picture, text } from '../../dialog/pieces.ts';
import { fitTo, INK, type Survey, SurveyScreen, tickMark } from './surveyScreen.ts';

/**
 * The name serves both as the name of the button and as the key by which choose finds it, so it
 * must be unique within a question. Without a caption, no text is created under the picture.
 */
interface Choice {
  name: string;
  frame: string;
  answer: string;
  caption?: string;
}

interface PairQuestion {
  title: string;
  /** Name of the parameter that reports the answer. The name of the analytics event is "app_pu_" followed by this name. */
  topic: string;
  /**
   * Fits the one ring picture to the size of the question's pictures.
   */
  ringScale: number;
  choices: [left: Choice, right: Choice];
}

class PairPage extends SurveyScreen {
  constructor(
    survey: Survey,
    index: number,
    private readonly question: PairQuestion,
  ) {
    super(survey, index);
    // flatMap passes the index of the choice as side: 0 puts it at -1/6 of the screen's width, 1
    // at 1/6. The result is a list because a choice with a caption needs two nodes.
    const nodes = (choice: Choice, side: number): DraftNode[] => {
      const x = ScreenUtils.toX(side ? 1 / 6 : -1 / 6);
      const events = { create: fitTo(1 / 4), click: () => this.choose(choice) };
      const icon = button(choice.name, choice.frame, [x, 0], undefined, { events });
      return choice.caption ? [icon, text(choice.caption, [x, 300], bold(50, INK.answer, { maxWidth: ScreenUtils.toX(0.3) }))] : [icon];
    };
    // There is a single ring for both choices. It starts hidden as a child of the page, and its
    // position 0 becomes the centre of whichever picture it is later attached to.
    const ring = picture('onboarding_circle', 0, {
      name: 'ring',
      visible: false,
      scale: question.ringScale,
      children: [tickMark([180, -180])],
    });
    this.buildQuestion(question.title, [...question.choices.flatMap(nodes), ring]);
  }

  private choose({ name, answer }: Choice): void {
    const { content } = this.mainContainer;
    const { topic } = this.question;
    // addChild takes the ring away from its former parent, so choosing the other picture moves the
    // mark and two can never be visible. It returns the ring, which is then shown.
    content[name].addChild(content.ring).visible = true;
    this.survey.goToNextScreen(this.index);
    // The topic "gender" with the answer "Boy" is sent as app_pu_gender with { gender: 'Boy' }, to
    // which report adds the page's number.
    this.report(`app_pu_${topic}`, { [topic]: answer });
  }
}

/**
 * Has no captions, so each choice is only a picture.
 */
export class GenderPage extends PairPage {
  constructor(survey: Survey, index: number) {
    super(survey, index, {
      title: 'QST_GENDER',
      topic: 'gender',
      ringScale: 1.3,
      choices: [
        { name: 'boyIcon', frame: 'onboarding_boy', answer: 'Boy' },
        { name: 'girlIcon', frame: 'onboarding_girl', answer: 'Girl' },
      ],
    });
  }
}

/**
 * Each hand has a caption, which is placed 300 below the centre of the picture.
 */
export class HandPage extends PairPage {
  constructor(survey: Survey, index: number) {
    super(survey, index, {
      title: 'QST_HANDED',
      topic: 'dominantHand',
      ringScale: 1,
      choices: [
        { name: 'leftHandIcon', frame: 'onboarding_hand_left', answer: 'Left', caption: 'QST_LEFT_HANDED' },
        { name: 'rightHandIcon', frame: 'onboarding_hand_right', answer: 'Right', caption: 'QST_RIGHT_HANDED' },
      ],
    });
  }
}
