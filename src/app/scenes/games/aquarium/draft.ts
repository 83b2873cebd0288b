/*
 * Lays out the tank from back to front: sea and whale, characters, glass, cart, robot. The
 * characters' container is empty here and lies between background and glass, which is why they
 * appear to be inside.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { looping, picture, untouched } from '#kit/nodes';
import type { AquariumNodes } from '../aquariumBase/aquariumBase.ts';

/**
 * Adds the place beside the cart where entry.ts puts the mascot. It stays empty if no mascot is
 * invited.
 */
export interface Nodes extends AquariumNodes {
  mascotContainer: Container;
}

/** A tank with characters behind its glass. A robot hangs above the tank, and a cart comes and goes on its upper rim. */
export const draft = (): DraftRoot => {
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  // Background and glass must grow together, so that the rim keeps hiding the water's surface. For
  // h = 1080 the surface moves from 455 to 540 - 85 * 1.3 = 429.5. The rim, 44 high, moves from
  // 430 to 1130 - 715 = 415 and, stretched by 1.1, reaches down to about 463.
  const { ultraWide } = Game.config.viewport;
  return {
    name: 'aquariumContainer',
    children: [
      {
        type: DB.CONTAINER,
        pos: [w / 2, h / 2],
        scale: ultraWide ? 1.3 : 1,
        events: untouched,
        children: [picture('aquarium_background'), looping('aquarium_whale', 'float', 500, -300)],
      },
      { type: DB.CONTAINER, name: 'persContainer' },
      {
        type: DB.TILING_SPRITE,
        key: 'aquarium_glass',
        size: [2160, 650],
        anchor: [0.5, 1],
        pos: [w / 2, ultraWide ? h + 50 : h],
        scale: ultraWide ? [1.3, 1.1] : 1,
      },
      {
        type: DB.CONTAINER,
        name: 'wheelbarrowContainer',
        pos: [-720, 452],
        children: [
          { type: DB.SPINE, name: 'wheelbarrow', key: 'aquarium_wheelbarrow' },
          { type: DB.CONTAINER, name: 'mascotContainer', pos: [-207, 0], scale: [-0.95, 0.95] },
        ],
      },
      { type: DB.SPINE, name: 'robot', key: 'aquarium_robot', pos: [800, 580] },
    ],
  };
};
