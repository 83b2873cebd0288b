import type { Container, Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { AquariumNodes } from '../aquariumBase/aquariumBase.ts';

export interface Nodes extends AquariumNodes {
  snowman: Spine;
  snowfallContainer: Container;
}

/** Baubles in a hedge, with a snowman and a reindeer behind it. A sleigh waits on the right, and snow falls in front of everything. */
export const draft = (): DraftRoot => {
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const fillWidth = (bg: Sprite) => (bg.width = Math.max(bg.width, w));
  return {
    name: 'aquariumChristmasContainer',
    children: [
      { type: DB.SPRITE, name: 'bg', key: 'aquarium_background', anchor: 0.5, pos: [w / 2, h / 2], events: { create: fillWidth } },
      { type: DB.SPINE, name: 'snowman', key: 'snowman', pos: [w / 2 + 590, 456] },
      { type: DB.CONTAINER, name: 'persContainer' },
      { type: DB.SPINE, name: 'wheelbarrow', key: 'aquarium_wheelbarrow', pos: [w + 850, 474] },
      { type: DB.SPINE, name: 'robot', key: 'aquarium_robot', pos: [w / 2, 484] },
      { type: DB.CONTAINER, name: 'snowfallContainer' },
    ],
  };
};
