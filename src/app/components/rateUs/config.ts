/** Defaults for missing values of the remote setting "app_rw_rateUs". */
export const DEFAULT_SETTINGS = {
  /**
   * Parents are asked for the first time after `First` finished games. They are asked again after `FinishedGame` more finished games or
   * `NotFinishedGame` more started ones, but at most `MaxCount` times in total.
   */
  Periodicity: { First: 2, FinishedGame: 3, NotFinishedGame: 5, MaxCount: 5 },
  Settings: { Shutdown: false, Parental: true, SharingMenuLink: true, ContactUs: true, InfoShowing: false, MenuShowing: true },
  /** Kind of the first dialog: "yes_no_panda" asks a yes-or-no question. With any other value, parents choose one of five smileys. */
  MenuType: { RateUs: 'yes_no_panda' },
};

export const RateKeys = {
  shows: 'rateus.show',
  first: 'rateus.first',
  /** Stores how many games had been started when the parents were last asked. */
  started: 'rateus.startCounter',
  /** Stores how many games had been finished when the parents were last asked. */
  finished: 'rateus.finishCounter',
  complete: 'rateus.complete',
} as const;
