import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { picture } from '#kit/nodes';
import { tubeRack } from '../cookingBase/draft.ts';
import { ASIDE } from '../fractionsBase/config.ts';
import { fractionsDraft } from '../fractionsBase/draft.ts';

/** Returns the scene: outer space. The pizza lies on a flying saucer, and the bottles of sauce are rockets. */
export const draft = (): DraftRoot =>
  fractionsDraft({
    pizzaBg: picture('pizza2_background', {
      name: 'pizzaBg',
      pos: [ScreenUtils.centerX - ASIDE, ScreenUtils.centerY],
      scale: 4 / 3,
    }),
    box: picture('pizza2_box', { name: 'box' }),
    tray: picture('pizza2_tray', { name: 'tray', visible: false }),
    toppingPlates: [-300, 10, 320].map((y, i) => picture(`pizza2_plate_${i}`, { name: `plate_${i}`, pos: [0, y] })),
    tubesContainer: tubeRack([ScreenUtils.toX(0.65) + 385, ScreenUtils.centerY], (i) => [
      picture(`pizza2_tube_${i}`, { anchor: [0, 0.5] }),
    ]),
  });
