/** Defaults for missing values of the remote setting "app_rw_rateUs". */
export const DEFAULT_SETTINGS = {
  /**
   * The first question follows after `First` finished games. The next one follows after `FinishedGame` more finished games or `NotFinishedGame` more
   * started ones. `MaxCount` is the maximum number of questions.
   */
  Periodicity: { First: 2, FinishedGame: 3, NotFinishedGame: 5, MaxCount: 5 },
  Settings: { Shutdown: false, Parental: true, SharingMenuLink: true, ContactUs: true, InfoShowing: false, MenuShowing: true },
  /** Kind of the first question: "yes_no_panda" can be answered by yes or no. With any other value, there are five smileys. */
  MenuType: { RateUs: 'yes_no_panda' },
};

export const RateKeys = {
  shows: 'rateus.show',
  first: 'rateus.first',
  /** Number of started and finished games at the last question. */
  started: 'rateus.startCounter',
  finished: 'rateus.finishCounter',
  complete: 'rateus.complete',
} as const;
