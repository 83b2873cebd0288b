/*
 * Describes the park as one tree of nodes, which the game builds once and then fills with the
 * train, the passengers and the photos. Everything hangs under a container at the centre of the
 * screen, so positions inside it count from that centre, and the camera can treat the park as one
 * object. Siblings are drawn in the order of the lists, which puts a carried passenger in front of
 * the waiting ones and the photos in front of both.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, standing, untouched } from '#kit/nodes';
import { groundPlace, tunnelPlace } from './layout.ts';

/** Nodes that the game uses. */
export interface Nodes {
  rollercoasterContainer: Container;
  dynamicBackground: Container;
  columnsContainer: Container;
  railsContainer: Container;
  tunnel: Spine;
  trainContainer: Container;
  turnsContainer: Container;
  /**
   * Holds the character that the child carries. `takePhotos` also puts its dark sheet here, so
   * that it covers the park but not the photos.
   */
  dragContainer: Container;
  persesContainer: Container;
  photosContainer: Container;
}

/**
 * Lists the scenery from back to front. The sky is anchored at its lower edge: with its bottom at
 * 390 and a height of 3429, it reaches up to -3039. `i % 2` staggers neighbours, so the trees
 * stand at 10, 40, 10 and 40.
 */
const background = (): DraftNode[] => [
  { type: DB.SPRITE, key: 'sky_tile', anchor: [0.5, 1], pos: [0, 390], size: [3780, 3429] },
  { type: DB.CONTAINER, name: 'dynamicBackground' },
  { type: DB.CONTAINER, name: 'columnsContainer' },
  standing('front_bg', groundPlace.x, groundPlace.y, groundPlace.scale),
  ...[-1560, -1290, 1380, 1640].map((x, i) => standing('tree', x, 10 + 30 * (i % 2))),
  ...[-440, 230].map((x) => standing('grove', x, 4)),
  layer('railsContainer'),
  ...[-745, 515].map((x) => standing('post', x, -30)),
  standing('awning', -115, -262),
  standing('platform', -115, 44),
  ...[-960, -850, 680].map((x, i) => standing('bush', x, 50 + 22 * (i % 2))),
  ...[-800, -720, 250, 420, 560].map((x, i) => standing('flowers', x, 440 + 36 * (i % 2))),
];

/** A park with a roller coaster. Its station is in the centre of the screen, above the lawn on which the passengers wait. */
export const draft = (): DraftRoot => ({
  name: 'rollercoaster',
  children: [
    {
      type: DB.CONTAINER,
      name: 'rollercoasterContainer',
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
      children: [
        { type: DB.CONTAINER, name: 'background', events: untouched, children: background() },
        { type: DB.SPINE, name: 'tunnel', key: 'tunnel', pos: [tunnelPlace.x, tunnelPlace.y], scale: tunnelPlace.scale },
        { type: DB.CONTAINER, name: 'trainContainer' },
        { type: DB.CONTAINER, name: 'turnsContainer', events: untouched },
        { type: DB.CONTAINER, name: 'persesContainer' },
        { type: DB.CONTAINER, name: 'dragContainer' },
        { type: DB.CONTAINER, name: 'photosContainer', events: untouched },
      ],
    },
  ],
});
