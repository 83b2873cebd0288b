const Periodicity = { FirstShow: 3, NextShow: 4, MaxCount: 10 };

/** Complete settings of the mascot, with no clothes or other items. */
export const emptyWardrobe = {
  app_sc_StartItems: { Items: [] },
  app_sc_FreeItems: { clothes: {}, weapon: {}, stickers: {} },
  app_sc_ClothesOrder: { hats_shelf: [], accessories_shelf: [], footwear_shelf: [] },
  app_sc_WeaponRoom: {
    WeaponPanel: [],
    CartridgePanel: { balloons: [], bubbles: [], rockets: [] },
    DefaultCartridge: { balloons: 'bullet_balloon_001', bubbles: 'bullet_bubble_001', rockets: 'bullet_rocket_001' },
  },
  app_sc_StickerBook: { pages: [] },
  app_sc_RandomReward: { Periodicity },
  app_sc_FanfaresReward: { Periodicity },
  app_sc_MainCharacter: { Sources: [], BaseItems: {} },
};

/** If the settings include the mascot, adds everything else that the app needs for it. A test then only has to set `app_sc_MainCharacter`. */
export function withWardrobe(remotes: { app_sc_MainCharacter?: object }): object {
  const { app_sc_MainCharacter: given } = remotes;
  return given ? { ...emptyWardrobe, ...remotes, app_sc_MainCharacter: { ...emptyWardrobe.app_sc_MainCharacter, ...given } } : remotes;
}
