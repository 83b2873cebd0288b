/*
 * Builds the screen from back to front: a plain colour, the stage picture, the hats and finally
 * the curtains, which therefore cover everything until they open.
 */
import { DB } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { coversDraft } from '../couplesBase/coversDraft.ts';
import type { CouplesDraft } from '../couplesBase/variant.ts';

/**
 * Gives KOROBKA_1 to KOROBKA_8, the skin names that `pictures/hats.ts` derives from its eight
 * hats.
 */
const skins = Array.from({ length: 8 }, (_, i) => `KOROBKA_${i + 1}`);

/** A stage with two rows of hats, and the curtains in front of it. */
export const draft: CouplesDraft = (onClick) => {
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const pos = [w / 2, h / 2] as const;
  // The rows match the steps of the stage picture, whose centre is at y 540: 490 - 540 = -50 and
  // 915 - 540 = 375.
  return {
    name: 'couplesContainer',
    children: [
      { type: DB.RECT, pos, rect: { x: -w, y: -h, w: 2 * w, h: 2 * h }, beginFill: { color: 0xff9c00 } },
      { type: DB.SPRITE, key: 'couples_bg', pos, anchor: 0.5 },
      {
        type: DB.CONTAINER,
        name: 'hatsContainer',
        pos,
        children: coversDraft({ key: 'couples_crumbix_hats', rows: [-50, 375], skins, onClick }),
      },
      { type: DB.SPINE, name: 'fgAnim', key: 'couples_crumbix_fg', pos },
    ],
  };
};
