/** What counts where the remote record "app_rw_rateUs" is silent. */
export const DEFAULT_SETTINGS = {
  /** Finished games before the first question; games between two questions; questions in all. */
  Periodicity: { First: 2, FinishedGame: 3, NotFinishedGame: 5, MaxCount: 5 },
  Settings: { Shutdown: false, Parental: true, SharingMenuLink: true, ContactUs: true, InfoShowing: false, MenuShowing: true },
  /** Any other than this asks with five smiles. */
  MenuType: { RateUs: 'yes_no_panda' },
};

export const RateKeys = {
  shows: 'rateus.show',
  first: 'rateus.first',
  /** The games that had been started and finished at the last question. */
  started: 'rateus.startCounter',
  finished: 'rateus.finishCounter',
  complete: 'rateus.complete',
} as const;
