export const SurveyScreenName = {
  Screen1: 'FirstPage',
  Screen2: 'Gender',
  Screen3: 'Age',
  Screen4: 'DominantHand',
  Screen5: 'InterestingThemes',
  Screen6: 'LastPage',
} as const;
export type PageName = (typeof SurveyScreenName)[keyof typeof SurveyScreenName];

export const OnboardingSurveyConfig = {
  /** Duration of the move from one page to another, in milliseconds. */
  screenMoveAnimationTime: 300,
  /** How long an answer is visible before the next page appears, in milliseconds. */
  advanceMs: 250,
  /** Minimum number of pages of a survey. With exactly this number, only one question is left between the first and the last page. */
  leastPages: 3,
};
