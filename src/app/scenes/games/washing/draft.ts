import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { trainNodes, waterNodes } from '../washingBase/trainDraft.ts';

/** Returns the scene: a bathroom with a basin on the left, and a shower over the tub. The train crosses the floor between heaps of foam. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        children: [centred('bg', x, y), centred('plate', x + 255, y + 180), centred('box_bg', x - 375, y + 150)],
      },
      centred('box_back', x - 375, y + 64),
      { type: DB.CONTAINER, name: 'spawnPoints' },
      centred('box_forward', x - 375, y + 106),
      {
        type: DB.CONTAINER,
        name: 'tractorContainer',
        pos: [width + 100, 0],
        children: [{ type: DB.SPRITE, key: 'shadow', pos: [-170, y + 488] }, ...trainNodes([375, 685, 995], y + 498, y + 498, 1.13)],
      },
      ...waterNodes(x + 255, y - 290),
      { type: DB.SPRITE, key: 'box_screen_left', scale: 2, pos: [-160, height - 400] },
      { type: DB.SPRITE, key: 'box_screen_right', scale: 2, pos: [width - 200, height - 550] },
    ],
  };
};
