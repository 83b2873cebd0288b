import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { picture } from '#kit/nodes';
import { tubeRack } from '../cookingBase/tubeRack';
import { ASIDE } from '../fractionsBase/config';
import { fractionsDraft } from '../fractionsBase/draft';

/** A blue table, on which everything is a picture of its own. */
export const draft = (): DraftRoot =>
  fractionsDraft({
    pizzaBg: picture('pizza2_background', {
      name: 'pizzaBg',
      pos: [ScreenUtils.centerX - ASIDE, ScreenUtils.centerY],
      scale: Game.config.viewport.ultraWide ? 1.6 : 1.4,
    }),
    box: picture('pizza2_box', { name: 'box' }),
    tray: picture('pizza2_tray', { name: 'tray', visible: false }),
    toppingPlates: [-230, 70, 370].map((y, i) => picture(`pizza2_plate_${i}`, { name: `plate_${i}`, pos: [0, y] })),
    tubesContainer: tubeRack([ScreenUtils.toX(), ScreenUtils.centerY], (i) => [picture(`pizza2_tube_${i}`, { anchor: [0, 0.5] })]),
  });
