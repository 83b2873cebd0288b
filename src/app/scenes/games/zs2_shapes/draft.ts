import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { band, centred, looping, untouched } from '#kit/nodes';
import { bed, places, tractor } from './config.ts';

/** Nodes that the game uses. */
export interface Nodes {
  gardenBedHills: Container;
  shapeContainer: Container;
  cakeContainer: Container;
  cran: Spine;
  washContainer: Container;
  inputContainer2: Container;
  tractorContainer: Container;
  car: Spine;
  inputContainer: Container;
}

/** Returns the scene: a tap, a shape and a row of watering cans above a bed, all on a meadow. The tractor's road is in front of them. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const width = ScreenUtils.toX();
  // Uses one wide picture, because the seams between many narrow ones would be visible as stripes. Its edges are paler, and are outside the screen.
  const plain = (key: string, top: number, height: number): DraftNode => ({
    type: DB.SPRITE,
    key,
    anchor: [0.5, 0],
    pos: [x, top],
    size: [2 * width, height],
  });
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        events: untouched,
        children: [
          plain('cloud_back', 0, 540),
          looping('clouds', 'play', x, 60),
          { type: DB.SPRITE, key: 'land', anchor: [0.5, 0], pos: [x, 150] },
          // On narrow screens there is no room for it beside the bed.
          ...(width > 1760 ? [centred('scarecrow', width - 130, 650)] : []),
          band('roadTile', 900, 180),
          band('road2Tile', 900, 50),
        ],
      },
      {
        type: DB.CONTAINER,
        name: 'mainCranContainer',
        scale: 0.85,
        pos: [30, 70],
        children: [
          {
            type: DB.CONTAINER,
            scale: bed.scale,
            // High enough for the tractor's driver to pass in front of the meadow, and not of the bed.
            pos: [x + bed.x, y + bed.y],
            children: [
              { type: DB.SPRITE, key: 'clumba_bg_big' },
              { type: DB.CONTAINER, name: 'gardenBedHills' },
              { type: DB.SPRITE, key: 'clumba_grass', pos: [0, 70] },
            ],
          },
          {
            type: DB.CONTAINER,
            name: 'distortContainer',
            pos: [x, y],
            children: [
              { type: DB.SPINE, name: 'cran', key: 'cran', pos: places.tap },
              { type: DB.CONTAINER, name: 'shapeContainer', pos: places.shape },
              { type: DB.CONTAINER, name: 'cakeContainer', pos: places.shape },
              { type: DB.CONTAINER, name: 'washContainer', pos: places.rig },
            ],
          },
        ],
      },
      { type: DB.CONTAINER, name: 'inputContainer2' },
      {
        type: DB.CONTAINER,
        name: 'tractorContainer',
        children: [{ type: DB.SPINE, name: 'car', key: 'car', scale: tractor.scale, pos: [tractor.startX, tractor.y] }],
      },
      { type: DB.CONTAINER, name: 'inputContainer' },
    ],
  };
};
