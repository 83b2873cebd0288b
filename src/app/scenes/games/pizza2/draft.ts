import type { DraftNode, DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';
import { tubeRack } from '../cookingBase/tubeRack.ts';
import { ASIDE } from '../fractionsBase/config.ts';
import { fractionsDraft } from '../fractionsBase/draft.ts';
import { variant } from './config.ts';
import { serving } from './seats.ts';

/** Returns a guest who holds out an empty plate. */
const waiting = (hand: string, x: number, y: number): DraftNode =>
  layer('guest', {
    pos: [x, y],
    scale: 0.74,
    children: [picture(hand, { anchor: [serving.anchor.x, serving.anchor.y] }), picture(variant.pictures.plate), picture(`${hand}_thumb`)],
  });

/** Returns the scene: outer space. The pizza lies on a flying saucer, and the bottles of sauce are rockets. */
export const draft = (): DraftRoot =>
  fractionsDraft({
    pizzaBg: picture('pizza2_background', {
      name: 'pizzaBg',
      pos: [ScreenUtils.centerX - ASIDE, ScreenUtils.centerY],
    }),
    company: [waiting(serving.hands[0]!, -606, 130), waiting(serving.hands[1]!, 606, 20)],
    box: picture('pizza2_box', { name: 'box' }),
    tray: picture('pizza2_tray', { name: 'tray', visible: false }),
    toppingPlates: [-300, 10, 320].map((y, i) => picture(`pizza2_plate_${i}`, { name: `plate_${i}`, pos: [0, y] })),
    tubesContainer: tubeRack([ScreenUtils.toX(0.65) + 385, ScreenUtils.centerY], (i) => [
      picture(`pizza2_tube_${i}`, { anchor: [0, 0.5] }),
    ]),
  });
