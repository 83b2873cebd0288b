import type { Container } from 'pixi.js';
import { Localization } from '#engine/localization';
import { bold, button, group, picture, text } from '../../dialog/pieces.ts';
import { fitTo, INK, type Survey, SurveyScreen, tickMark } from './surveyScreen.ts';

/** The picture of a theme is named "onboarding_ico_", followed by the theme's ID in lower case. */
const SurveyThemes = [
  { id: 'Animals', label: 'APP_CAT_ANIMALS_NAME' },
  { id: 'Transport', label: 'APP_CAT_CARS_NAME' },
  { id: 'Robots', label: 'APP_CAT_ROBOTS_NAME' },
  { id: 'Princess', label: 'APP_CAT_PRINCESS_NAME' },
  { id: 'Dinosaurus', label: 'APP_CAT_DINOSAURS_NAME' },
  { id: 'Monsters', label: 'APP_CAT_MONSTERS_NAME' },
  { id: 'Nature', label: 'APP_CAT_NATURE_NAME' },
  { id: 'Sea', label: 'APP_CAT_OCEAN_NAME' },
];

/** Returns the noun as it is written within a sentence. German nouns keep their capital letter. */
const inSmallLetters = (noun: string) => (Localization.lang === 'de' ? noun : noun.toLowerCase());

/** Asks what the child likes. The forward arrow is enabled while at least one theme is chosen. */
export class ThemesPage extends SurveyScreen {
  override readonly autoTransition = false;

  constructor(survey: Survey, index: number) {
    super(survey, index);
    const tiles = SurveyThemes.map(({ id, label }, i) =>
      button(`theme${id}`, `onboarding_ico_${id.toLowerCase()}`, [300 * (i % 4) - 450, 350 * Math.floor(i / 4) - 175], undefined, {
        events: { pointerdown: () => this.toggle(id) },
        children: [
          picture('onboarding_frame_square', 0, { name: `frame${id}`, visible: false, children: [tickMark([110, -90], 0.5)] }),
          text('', [0, 130], bold(40, INK.answer, { maxWidth: 280 }), { text: inSmallLetters(Localization.getLoc(label)), clickSound: '' }),
        ],
      }),
    );
    this.buildQuestion('QST_WHAT_LIKE', [group('categoriesContainer', tiles, { events: { create: fitTo(0.7) } })]);
  }

  private frameOf(id: string): Container {
    return this.mainContainer.content[`frame${id}`];
  }

  private toggle(theme: string): void {
    this.frameOf(theme).visible = !this.frameOf(theme).visible;
    const chosen = SurveyThemes.map(({ id }) => id).filter((id) => this.frameOf(id).visible);
    this.survey.enableBottomNavPaneButtons(chosen.length > 0);
    this.report('app_pu_interestingThemes', { interestingThemes: chosen.join(',') });
  }
}
