/*
 * Describes the scene as a tree of nodes from back to front, because later children are drawn
 * above earlier ones. Positions are computed from the middle and the bottom of the screen, so that
 * the layout follows the screen size. The names of the children are the keys of `Nodes`, by which
 * the game's other classes reach them, so a name has to be changed in both places.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';

/**
 * The order is the drawing order: a dragged item is above the front layer, and that is above the
 * shelves. The list yields both the nodes and their types.
 */
const LAYERS = ['bigShelfsContainer', 'smallShelfsContainer', 'frontContainer', 'draggedContainer'] as const;

/** Nodes that the game uses. */
export type Nodes = Record<'lamp' | 'danceAnim' | 'wardrobe1' | 'wardrobe2', Spine> &
  Record<
    'danceBackground' | 'starsContainer' | 'loudspeakers' | 'floorLamps' | 'beams' | 'background' | 'lightCircles' | 'shadow',
    Container
  > &
  Record<(typeof LAYERS)[number], Container>;

/**
 * Returns the scene: a dressing room with a dance floor behind it. The character stands between two wardrobes. Very wide screens show everything
 * larger.
 */
export function draft(): DraftRoot {
  const { centerX: x, centerY: y } = ScreenUtils;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const { ultraWide } = Game.config.viewport;
  // The character's feet stay in their place, whatever its scale. On very wide screens, it must not jump out of sight.
  const scale = ultraWide ? 0.66 : 0.87;
  // Pivot and position are the same point at the bottom, so the enlarged scene grows upwards and
  // sideways while the floor stays in place. The dance skeleton's offsets grow with its scale: at
  // 0.87 its origin is about 408 px above the bottom, at 0.66 about 339, and the feet remain at
  // 124.
  return {
    name: 'creationContainer',
    scale: ultraWide ? 1.4 : 1,
    pivot: [x, h],
    pos: [x, h],
    children: [
      {
        type: DB.CONTAINER,
        name: 'danceBackground',
        visible: false,
        children: [
          { type: DB.TILING_SPRITE, key: 'back_tile', size: [w, 825], tileScale: [1, -1] },
          { type: DB.SPRITE, key: 'Fader_Back', anchor: [0.5, 1], pos: [x, 825] },
          { type: DB.CONTAINER, name: 'starsContainer' },
          { type: DB.SPRITE, key: 'Floor_Back', pos: [0, h - 255], size: [w, 255] },
          { type: DB.CONTAINER, name: 'loudspeakers', pos: [x, h - 215] },
          { type: DB.SPRITE, key: 'Floor_Light', anchor: 0.5, pos: [x, h - 150] },
          { type: DB.SPRITE, key: 'DanceFloor', anchor: 1, pos: [x + 1, h - 50] },
          { type: DB.SPRITE, key: 'DanceFloor', anchor: 1, pos: [x, h - 50], scale: [-1, 1] },
          { type: DB.CONTAINER, name: 'floorLamps', pos: [x, h - 50] },
          { type: DB.CONTAINER, name: 'beams', pos: [x, 50] },
        ],
      },
      { type: DB.SPRITE, name: 'background', key: 'background', anchor: [0.5, 0], scale: 0.9, pos: [x, 0] },
      { type: DB.CONTAINER, name: 'lightCircles', pos: [x, y] },
      { type: DB.SPINE, name: 'lamp', key: 'lamp', scale: 0.7, pos: [x, 0] },
      { type: DB.SPRITE, key: 'fader_tile', anchor: 0.5, scale: 3, pos: [x, 700] },
      {
        type: DB.SPRITE,
        name: 'shadow',
        key: 'Light',
        anchor: 0.5,
        tint: 0x2b1a4a,
        alpha: 0.6,
        scale: [1.5 * scale, 0.34 * scale],
        pos: [x, h - 122],
      },
      { type: DB.SPINE, name: 'danceAnim', key: 'creation_dance', scale, pos: [x + 83 * scale, h - 124 - 326 * scale] },
      { type: DB.SPINE, name: 'wardrobe1', key: 'box1', scale: 0.7, pos: [x - 510, h - 120], visible: false },
      { type: DB.SPINE, name: 'wardrobe2', key: 'box2', scale: 0.7, pos: [x + 550, h - 120], visible: false },
      ...LAYERS.map((name) => ({ type: DB.CONTAINER as const, name })),
    ],
  };
}
