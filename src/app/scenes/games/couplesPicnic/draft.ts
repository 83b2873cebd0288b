import { roomyScale } from '../couplesBase/coversDraft.ts';
import { outdoorsDraft } from '../couplesBase/outdoorsDraft.ts';

/** Baskets on a blanket in the meadow. */
export const draft = outdoorsDraft({
  background: { key: 'couples_picnic_bg', scale: 1.1, ultraWide: { scale: 1.4, down: -100 } },
  cover: 'couples_basket',
  rows: [-65, 385],
  scale: roomyScale,
  skins: ['BLUE', 'BROWN', 'GREEN', 'RED', 'VIOLET', 'YELLOW', 'PINK', 'CIAN'].map((color) => `BASKET_${color}`),
});
