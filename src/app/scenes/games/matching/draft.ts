import type { Container } from 'pixi.js';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, layer, picture } from '#kit/nodes';
import { guest } from './config.ts';
import { FRIDGE } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  fridge: Container;
  persesContainer: Container;
  shadow: Container;
  persesTopContainer: Container;
  doorFront: Container;
  doorBack: Container;
  guestShadow: Container;
  mascotContainer: Container;
}

/** A kitchen with a fridge, which has two shelves, a layer for the darkness, and a door. */
export const draft = (): DraftRoot => ({
  name: 'matchingContainer',
  children: [
    centred('matching_left_bg', ScreenUtils.centerX, ScreenUtils.centerY),
    layer('fridge', {
      pos: [ScreenUtils.centerX + FRIDGE.x, FRIDGE.y],
      children: [
        picture('matching_right_bg'),
        layer('persesBottomContainer', { children: [layer('persesContainer')] }),
        picture('matching_shadow_0', { name: 'shadow', pos: [0, FRIDGE.inner.y], visible: false }),
        layer('persesTopContainer'),
        layer('door', {
          pos: [FRIDGE.w / 2, 0],
          children: [
            picture('matching_door_items', { name: 'doorBack', anchor: [0, 0.5], scale: [0, 1] }),
            layer('doorFront', { children: [centred('matching_door', -FRIDGE.w / 2, 0)] }),
          ],
        }),
      ],
    }),
    layer('mascotContainer', { children: [picture('matching_guest_shadow', { name: 'guestShadow', pos: [guest.outside, guest.y] })] }),
  ],
});
