import { DB } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { coversDraft } from '../couplesBase/coversDraft.ts';
import type { CouplesDraft } from '../couplesBase/variant.ts';

const skins = ['BLUE', 'CIAN', 'GREEN', 'PINK', 'RED', 'VIOLET', 'YELLOW', 'ORANGE'].map((color) => `SAUCEPAN_${color}`);

const furniture = [
  ['SHELF', 0, 0],
  ['SHELF', 0, 375],
  ['SERVIETTE', -722, 337],
  ['SERVIETTE', 730, -41],
  ['JAR_1', -827, -147],
  ['JAR_2', 791, 243],
  ['JAR_3', -848, 269],
  ['JAR_4', -766, 268],
] as const;

/** A tiled wall with two shelves full of saucepans. */
export const draft: CouplesDraft = (onClick) => {
  const pos = [ScreenUtils.centerX, ScreenUtils.centerY] as const;
  return {
    name: 'couplesContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'couples_kitchen_bg', size: [ScreenUtils.toX(), ScreenUtils.toY()], anchor: 0.5, pos },
      { type: DB.CONTAINER, pos, children: furniture.map(([key, x, y]) => ({ type: DB.SPRITE, key, pos: [x, y], anchor: 0.5 })) },
      {
        type: DB.CONTAINER,
        name: 'hatsContainer',
        pos,
        children: coversDraft({ key: 'couples_saucepan', rows: [-89, 290], skins, onClick }),
      },
    ],
  };
};
