/*
 * Builds the café's node tree as data, which the scene's create() passes to build() to get the
 * nodes named in Nodes. Layers are listed from back to front: sky and clouds, the wide part that
 * moves sideways, the tray, and the container for a carried plate. Positions inside the moving
 * part count from the centre of the first view; the second view lies 2 * BAY to the right.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { looping, standing, untouched } from '#kit/nodes';
import { BAY, tray } from './config.ts';

/** Nodes that the game uses. */
export interface Nodes {
  clouds: Container;
  /**
   * Terrace slides this between x = 0 and x = -2 * BAY. Sky, clouds and tray are outside it, so
   * they do not go along.
   */
  move: Container;
  wheel: Container;
  /**
   * Receives the tables. It lies between the fair and the pillars, so pillars and awning are drawn
   * over the guests.
   */
  middle: Container;
  tray: Container;
  selectedPlateContainer: Container;
}

/**
 * Returns x positions one bay apart: bays(-0.5, 4) gives -0.5, 0.5, 1.5 and 2.5 times BAY.
 */
const bays = (from: number, count: number) => Array.from({ length: count }, (_, i) => (from + i) * BAY);

/** Returns the part of the fair that is visible beyond the terrace. */
const fair = (): DraftNode[] => [
  ...bays(-0.5, 4).map((x) => standing('Hill', x, 110)),
  { type: DB.SPRITE, name: 'wheel', key: 'wheel', anchor: 0.5, pos: [235, -170] },
  standing('OSNOVA', 235, 70),
  looping('rollerCoaster', 'Gorka', 2 * BAY - 150, 70),
  ...[-700, BAY, 2 * BAY + 690].map((x) => standing('House', x, 40)),
  ...[-1010, -230, 700, 1010, 1300, 2100, 2440, 2680, 4420].map((x, i) => standing('Tree', x, 70, i % 2 ? 0.8 : 1)),
];

/** The terrace of a café under an awning. A fair is behind it, and the waiter's tray in front of it. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
  // Used as both pivot and position, so this point stays in place when the café is scaled. At
  // 1.15, something 100 to its right appears 115 to its right.
  const fixed = [x, height - 200];
  const { ultraWide } = Game.config.viewport;
  const cafe: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'sky_tile', size: [width, 660] },
    { type: DB.CONTAINER, name: 'clouds', events: untouched },
    {
      type: DB.CONTAINER,
      name: 'move',
      children: [
        {
          type: DB.CONTAINER,
          pos: [x, y],
          events: untouched,
          children: [...fair(), { type: DB.TILING_SPRITE, key: 'terrace_tile', pos: [-BAY, -40], size: [4 * BAY, y + 40] }],
        },
        { type: DB.CONTAINER, name: 'middle', pos: [x, y] },
        {
          type: DB.CONTAINER,
          pos: [x, y],
          events: untouched,
          children: [
            ...bays(-0.5, 4).flatMap((at) => [standing('kolonna_tile', at, y - 40), standing('Vazon', at, y)]),
            ...bays(-1, 5).map((at) => standing('Krisha', at, 144 - y)),
          ],
        },
      ],
    },
    {
      type: DB.CONTAINER,
      name: 'tray',
      scale: ultraWide ? 1.1 : Math.min(tray.mostScale, width / 1440),
      pos: [x, y + tray.away],
      children: [{ type: DB.SPRITE, key: 'Podnos', anchor: 0.5, pos: [0, -125] }],
    },
    { type: DB.CONTAINER, name: 'selectedPlateContainer', pos: [x, y] },
  ];
  const scale = ultraWide ? 1.15 : 1;
  return { name: 'numbersFrom1to10', children: [{ type: DB.CONTAINER, scale, pivot: fixed, pos: fixed, children: cafe }] };
};
