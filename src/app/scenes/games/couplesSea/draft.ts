import { roomyScale } from '../couplesBase/coversDraft.ts';
import { outdoorsDraft } from '../couplesBase/outdoorsDraft.ts';

/** Shells in the sand. */
export const draft = outdoorsDraft({
  background: { key: 'couples_sea_bg', scale: 1, ultraWide: { scale: 1.32, down: 100 } },
  cover: 'couples_seashell',
  rows: [-20, 392],
  // The shells stay between the palm tree and the sandcastle.
  scale: () => Math.min(1.1, roomyScale()),
  skins: ['BROWN', 'CIAN', 'GREEN', 'ORANGE', 'PURPLE', 'RED', 'VIOLET', 'YELLOW'],
});
