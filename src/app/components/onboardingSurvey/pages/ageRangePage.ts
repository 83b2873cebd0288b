/*
 * Shows six age ranges as tiles in a grid of three columns and two rows. Each tile carries a
 * hidden frame and a label whose names end in the tile's index, and the click handler uses these
 * names to mark the choice. It then asks the survey to move on and reports the ID of the range.
 */
import { bold, button, group, picture, text, WHITE } from '../../dialog/pieces.ts';
import { fitTo, INK, type Survey, SurveyScreen, tickMark } from './surveyScreen.ts';

const SurveyAgeRanges = [
  { label: '0-2', id: 'From0To2' },
  { label: '3-4', id: 'From3To4' },
  { label: '5-6', id: 'From5To6' },
  { label: '7-8', id: 'From7To8' },
  { label: '9-11', id: 'From9To11' },
  { label: '12+', id: 'From12ToMax' },
];

/** Asks for the age of the child. */
export class AgeRangePage extends SurveyScreen {
  constructor(survey: Survey, index: number) {
    super(survey, index);
    // For i = 4 the position is x = 300 * 1 - 300 = 0 and y = 300 * 1 - 150 = 150, the middle of
    // the lower row.
    const tiles = SurveyAgeRanges.map(({ label }, i) =>
      button(`ageButton${i}`, 'onboarding_frame_active', [300 * (i % 3) - 300, 300 * Math.floor(i / 3) - 150], undefined, {
        events: { pointerdown: () => this.onAgeButtonClick(i) },
        children: [
          group(`frame${i}`, [picture('onboarding_back_year', 0, { scale: 1.1 }), tickMark([121, -99], 0.55)], { visible: false }),
          text('', 0, bold(80, INK.answer), { name: `label${i}`, text: label, clickSound: '' }),
        ],
      }),
    );
    this.buildQuestion('QST_AGE', [group('ageFramesContainer', tiles, { pos: [0, 50], events: { create: fitTo(0.7) } })]);
  }

  private onAgeButtonClick(chosen: number): void {
    const { content } = this.mainContainer;
    // Goes through all the tiles, because an earlier choice has to lose its frame and white label
    // when the parent picks another one.
    for (const i of SurveyAgeRanges.keys()) {
      content[`frame${i}`].visible = i === chosen;
      content[`label${i}`].style.fill = i === chosen ? WHITE : INK.answer;
    }
    this.survey.goToNextScreen(this.index);
    this.report('app_pu_age', { age: SurveyAgeRanges[chosen]!.id });
  }
}
