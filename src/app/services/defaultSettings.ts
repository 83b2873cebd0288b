/** The games of the map, in its order. */
const FIRST_GAMES = [
  'zs2_aquarium',
  'zs2_pizza',
  'zs2_puzzles',
  'zs2_hideAndSeek',
  'zs2_sizes',
  'zs2_shapes',
  'zs2_patterns',
  'zs2_sorting',
  'zs2_couplesBoxes',
  'zs2_colors',
  'zs2_shapesAndColors',
  'zs2_comparing',
  'zs2_counting',
  'zs2_silhouettes',
  'zs2_creation',
];

/** The app's settings. A publisher's file, `remotes_default.json`, replaces those that it contains. */
export const defaultSettings = {
  app_core_version: 1,
  app_base_url: '',
  app_debugger: false,

  app_gp_MapConfig: { Units: FIRST_GAMES.map((Name) => ({ Name })) },
  app_gp_endAction: 'next',
  app_gp_ProgressBar: { Enable: true },

  app_pu_enablePrivacyBanner: false,
  app_pu_AllowTrackingEnabled: false,
  app_pu_AgeRequest: { Settings: { Shutdown: true, Exit: true, MaxCount: 1, DefaultAge: 13 } },
  app_rw_rateUs: {
    Periodicity: { First: 1, FinishedGame: 5, NotFinishedGame: 5, MaxCount: 5 },
    Settings: {
      Shutdown: false,
      Parental: true,
      SharingMenuLink: false,
      ContactUs: false,
      InfoShowing: false,
      MenuShowing: true,
    },
    MenuType: { RateUs: 'smile_ok' },
  },

  app_ad_mediationSettings: { Banner: 'admob', Interstitial: 'admob', Reward: 'admob' },

  app_cp_showAtSession: { Session: 1, Minigame: false },
  app_cp_enableCustomBanner: true,
  app_cp_enablePgBeforeAsv: false,
  app_cp_isPayingUser: false,
  app_cp_changeListAlgorithm: 0,
  app_cp_shiftingValue: 1,
  app_cp_configVersion: 25004,
  app_cp_bundleConfigVersion: 25001,
  all_ai_configVersion: 78000,
  all_ac_configVersion: 13000,
};
