import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, standing } from '#kit/nodes';
import { backstage, overlay } from '../patternsBase/patternDraft.ts';
import type { PatternNodes } from '../patternsBase/variant.ts';
import { CRATES, CRATES_SCALE } from './crates.ts';

/** Nodes that the game uses. */
export interface Nodes extends PatternNodes {
  tractor: Spine;
}

/** Returns the scene: four crates stand between two sunshades on a beach. The tractor drives past in front of them. */
export const draft = (): DraftRoot => {
  const { centerX } = ScreenUtils;
  const thing = (key: string, x: number, y: number, scale: number | number[], angle = 0): DraftNode =>
    centred(key, centerX + x, y, scale, angle);
  // Middle of the free sand to the left of the crates. On narrow screens, there is no room for a sandcastle.
  const side = (centerX - 645) / 2;
  const scale = Math.min(0.85, side / 175);
  return {
    name: 'tractorContainer',
    children: [
      backstage,
      { type: DB.SPRITE, name: 'sky', key: 'Sky_Tile', anchor: [0.5, 0], pos: [centerX, 0], scale: [150, 1.5] },
      thing('Bay', 0, 150, 1),
      thing('Beach_Tile', 0, 864, [500, 20]),
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) => thing('Zabor', 466 * i, 324, 0.8)),
      ...[-2, -1, 0, 1, 2].map((i) => thing('Track', 480 * i, 900, 1)),
      ...(side < 90 ? [] : [standing('Castle', side, 680, scale), standing('Toys', 2 * centerX - side, 680, scale * 0.85)]),
      thing('Stick', -450, 432, 0.8, -16),
      thing('Stick', 450, 432, 0.8, 16),
      thing('Umbrella_Green', 535, 129.6, 0.8, 15),
      thing('Umbrella_Yellow', -535, 108, 0.8, -15),
      thing('Boxes', 0, 540, CRATES_SCALE),
      ...CRATES.map(({ eyes: [x, y] }, i): DraftNode => ({ type: DB.CONTAINER, name: `boxPersContainer${i}`, pos: [centerX + x, y] })),
      ...CRATES.map(({ front, at: [x, y] }) => thing(front, x, y, CRATES_SCALE)),
      { type: DB.SPINE, name: 'tractor', key: 'tractor', pos: [centerX, 540], scale: 0.7 },
      overlay,
    ],
  };
};
