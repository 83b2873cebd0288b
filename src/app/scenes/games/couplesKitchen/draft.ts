import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { coversDraft, roomyScale } from '../couplesBase/coversDraft.ts';
import type { CouplesDraft } from '../couplesBase/variant.ts';

const skins = ['BLUE', 'CIAN', 'GREEN', 'PINK', 'RED', 'VIOLET', 'YELLOW', 'ORANGE'].map((color) => `SAUCEPAN_${color}`);

/** The y of the saucepans on the window sill, and of those on the worktop. */
const ROWS = [-75, 385] as const;

/** Things at both ends of the sill and of the worktop. */
const DECORATIONS = [
  ['PLANT', -1, ROWS[0]],
  ['JAR', 1, ROWS[0]],
  ['BOTTLE', -1, ROWS[1]],
  ['JUG', 1, ROWS[1]],
] as const;

/** Smallest distance from the centre at which a decoration is completely beside the saucepans. */
const BESIDE = 765;

/** A kitchen with saucepans on the window sill and on the worktop. */
export const draft: CouplesDraft = (onClick) => {
  const pos = [ScreenUtils.centerX, ScreenUtils.centerY] as const;
  const width = ScreenUtils.toX();
  const aside = Math.min(pos[0] - 80, 880);
  const decorations = DECORATIONS.map(([key, side, y]): DraftNode => ({ type: DB.SPRITE, key, pos: [side * aside, y], anchor: 0.5 }));
  return {
    name: 'couplesContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'tiles', size: [width, ScreenUtils.toY()], anchor: 0.5, pos },
      { type: DB.TILING_SPRITE, key: 'cupboards', size: [width, 200], anchor: 0.5, pos: [pos[0], pos[1] + 440] },
      {
        type: DB.CONTAINER,
        pos,
        children: [
          { type: DB.SPRITE, key: 'WINDOW', pos: [0, -270], anchor: 0.5 },
          { type: DB.SPRITE, key: 'LIGHT', pos: [0, 150], anchor: 0.5 },
          { type: DB.SPRITE, key: 'SHELF', pos: [0, 14], anchor: 0.5 },
          ...(aside < BESIDE ? [] : decorations),
        ],
      },
      {
        type: DB.CONTAINER,
        name: 'hatsContainer',
        pos,
        children: coversDraft({ key: 'couples_saucepan', rows: ROWS, scale: roomyScale(), skins, onClick }),
      },
    ],
  };
};
