import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';
import { bothHalves, tubeRack } from '../cookingBase/draft.ts';
import { ASIDE } from '../fractionsBase/config.ts';
import { fractionsDraft } from '../fractionsBase/draft.ts';
import { BOARDS, BOARDS_X, TUBE_TINTS } from './config.ts';

/**
 * Returns the scene: a table with a dotted cloth. All tubes of sauce use the same picture in different tints, and so do all boards with toppings. On
 * a narrow screen, the tubes are closer to the centre, so that they are fully visible.
 */
export const draft = (): DraftRoot =>
  fractionsDraft({
    pizzaBg: picture('Back_Tile', { name: 'pizzaBg', pos: [ScreenUtils.centerX - ASIDE, ScreenUtils.centerY], scale: 4 / 3 }),
    box: picture('Plate', { name: 'box' }),
    tray: layer('tray', { visible: false, children: bothHalves('Podnos') }),
    toppingPlates: BOARDS.flatMap(({ y, tint }, i) => [
      picture('Board_Hsv', { pos: [BOARDS_X, y], tint }),
      picture('Board_Blick', { name: `plate_${i}`, pos: [BOARDS_X, y] }),
    ]),
    tubesContainer: tubeRack([Math.min(ScreenUtils.centerX + 750, ScreenUtils.toX() - 108), ScreenUtils.centerY], (i) => [
      picture('Tubik_Hsv', { anchor: [0, 0.5], tint: TUBE_TINTS[i] }),
      picture('Tubik_Blicks', { anchor: [0, 0.5] }),
      picture(`Tubik_Badge_${i}`, { pos: [196, 4] }),
      picture('Krishka_Tubik', { name: `krishkatube_${i}`, anchor: [0, 0.5], pos: [-35, -10] }),
    ]),
  });
