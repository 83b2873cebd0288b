import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, looping, standing, untouched } from '#kit/nodes';
import { coversDraft } from '../couplesBase/coversDraft.ts';

const SKINS = ['blue', 'brown', 'orange', 'violet', 'red', 'green', 'pink', 'yellow'].map((colour) => `box_${colour}`);

/** The y of the cupboard's upper edge, which is below the buttons. */
const TOP = -432;

/** Nodes that the game uses. The boxes have their own nodes, which are listed in `CoverNodes`. */
export interface Nodes {
  danceAnimation: Spine;
}

/** Returns the scene: a cupboard full of boxes. In front of it are the shutter and the stage for the dance. */
export const draft = (onClick: (i: number) => void): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const shelf = (height: number) => ({ type: DB.SPRITE, key: 'Polka', pos: [-30, height], anchor: 0.5 }) as const;
  return {
    name: 'couplesContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'Back_Tile', size: [ScreenUtils.toX(), ScreenUtils.toY()], anchor: 0.5, pos: [x, y] },
      {
        type: DB.CONTAINER,
        pos: [x, y],
        events: untouched,
        children: [
          centred('Hills', -850, -190),
          centred('Heart', -1085, -120),
          standing('Plant', -850, 512),
          centred('Flower', 815, -190),
          centred('Cloud', 1060, -120),
          { type: DB.SPRITE, key: 'Cupboard_Tile', pos: [-30, TOP], scale: [1, 50], anchor: [0.5, 0] },
          centred('Glow', -30, -209),
          centred('Glow', -30, 150),
          shelf(-73),
          shelf(369),
          shelf(TOP),
          centred('Cornice', -30, TOP),
          centred('Light', 815, 190),
          standing('Lamp', 815, 512),
          centred('Toys', -25, 434),
          { type: DB.CONTAINER, pos: [-30, 500], scale: 0.76, children: [looping('pinwheel', 'turn', 0, 0)] },
          centred('Cornice', -30, 538),
        ],
      },
      {
        type: DB.CONTAINER,
        name: 'hatsContainer',
        pos: [x, y],
        children: coversDraft({ key: 'KOROBKA_CONTROL', rows: [-85, 360], skins: SKINS, carries: true, onClick }),
      },
      { type: DB.SPINE, name: 'danceAnimation', key: 'dance', pos: [x - 20, y + 120] },
      { type: DB.SPINE, name: 'fgAnim', key: 'ZHALYUZI_CONTROL', pos: [x - 30, y] },
    ],
  };
};
