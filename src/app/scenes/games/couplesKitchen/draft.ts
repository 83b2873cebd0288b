import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { coversDraft } from '../couplesBase/coversDraft.ts';
import type { CouplesDraft } from '../couplesBase/variant.ts';

const skins = ['BLUE', 'CIAN', 'GREEN', 'PINK', 'RED', 'VIOLET', 'YELLOW', 'ORANGE'].map((color) => `SAUCEPAN_${color}`);

const wall = [
  ['WINDOW', 0, -290],
  ['PANS', -390, -330],
  ['PANS', 390, -330],
] as const;

/** The shelves, and what stands and hangs at their ends. */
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

/** Half the width of the screen on which the things at the ends of the shelves have their normal places. */
const ROOMY = 910;

/** A kitchen with two shelves full of saucepans. */
export const draft: CouplesDraft = (onClick) => {
  const pos = [ScreenUtils.centerX, ScreenUtils.centerY] as const;
  const width = ScreenUtils.toX();
  // On a narrow screen, these things are moved inwards, so that they are completely visible.
  const inwards = Math.max(0, ROOMY - pos[0]);
  const sprites = [...wall, ...furniture].map(([key, x, y]): DraftNode => {
    const shift = Math.abs(x) > 700 ? -Math.sign(x) * inwards : 0;
    return { type: DB.SPRITE, key, pos: [x + shift, y], anchor: 0.5 };
  });
  return {
    name: 'couplesContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'couples_kitchen_bg', size: [width, ScreenUtils.toY()], anchor: 0.5, pos },
      { type: DB.TILING_SPRITE, key: 'CUPBOARDS', size: [width, 120], anchor: 0.5, pos: [pos[0], pos[1] + 512] },
      { type: DB.CONTAINER, pos, children: sprites },
      {
        type: DB.CONTAINER,
        name: 'hatsContainer',
        pos,
        children: coversDraft({ key: 'couples_saucepan', rows: [-89, 290], skins, onClick }),
      },
    ],
  };
};
