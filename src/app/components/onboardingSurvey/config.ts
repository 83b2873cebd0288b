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
  /** Of a page, and of the arrows and dots with it. */
  screenMoveAnimationTime: 300,
  /** An answer is seen for so long before the next page comes. */
  advanceMs: 250,
  /** The first and the last page have no dot, and one dot there must be. */
  leastPages: 3,
};
