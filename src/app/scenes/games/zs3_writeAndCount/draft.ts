/*
 * Describes the scene as a tree of nodes, in which later nodes are drawn over earlier ones.
 * `draft()` reads the screen's size when it is called and lays out the background bands from it,
 * while houses, tap and belt have fixed places around the scene's centre. These coordinates hold
 * inside `camera`, so moving or scaling that one node zooms the garden as a whole. Containers
 * without children here are filled level by level.
 */
import type { Container, TilingSprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { untouched } from '#kit/nodes';
import { houses, SKELETON_SCALE } from './config.ts';
import { inletPipe } from './numbers.ts';

/** Nodes that the game uses. */
export interface Nodes {
  camera: Container;
  clouds: Container;
  garden: Container;
  cans: Container;
  generatedTubes: Container;
  numPlace: Container;
  cakeContainer: Container;
  helperHand: Spine;
  ventil: Spine;
  conv: TilingSprite;
  conveyer: Spine;
  basketsContainer: Container;
  /**
   * Lies outside the camera, so its zoom does not change positions or sizes here. `Harvest`
   * converts positions with `onScreen` first.
   */
  flyNumbersContainer: Container;
  /**
   * Last in the tree, so that a character in the child's hand is drawn over the baskets and the
   * numbers.
   */
  dragPersContainer: Container;
}

/** Returns the camera's scale while the child does not write. It is smaller on narrow screens. */
export const restingZoom = (): number => (ScreenUtils.toX() / ScreenUtils.toY() < 1.4 ? 0.9 : 1);

const sprite = (key: string, x: number, y: number, anchor: number | number[] = 0) =>
  ({ type: DB.SPRITE, key, pos: [x, y], anchor }) as const;
/**
 * The key doubles as the node's name and must match the field in `Nodes`. Unlike in `layer`, its
 * type does not enforce this.
 */
const skeleton = (key: string, x: number, y: number) => ({ type: DB.SPINE, key, name: key, pos: [x, y], scale: SKELETON_SCALE }) as const;
const layer = (name: keyof Nodes) => ({ type: DB.CONTAINER, name }) as const;

/** A shed with a number on its wall, a greenhouse with beds under watering cans, and a conveyor belt in front. */
export function draft(): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const scale = restingZoom();
  // The camera's origin is the centre of the screen, so the lower edge is at centerY / scale: 450
  // / 0.9 = 500. Without the division, a smaller scale would leave a bare strip.
  const [left, bottom] = [-centerX - 200, centerY / scale];
  const band = (key: string, top: number, height: number) => ({ ...sprite(key, left, top), size: [-2 * left, height] });
  // `type` must follow the spread, or the SPRITE from `sprite` would win and the picture would be
  // stretched instead of repeated.
  const repeated = (key: string, top: number, height: number) => ({ ...band(key, top, height), type: DB.TILING_SPRITE }) as const;
  const tap = inletPipe[0]!;
  return {
    name: 'writeAndCount',
    children: [
      {
        ...layer('camera'),
        pos: [centerX, centerY],
        scale,
        children: [
          {
            type: DB.CONTAINER,
            name: 'bg',
            events: untouched,
            children: [
              band('Sky_Tile', -bottom, bottom),
              layer('clouds'),
              sprite('Bushes_1', -690, 60, 1),
              sprite('Bushes_2', 690, 60, [0, 1]),
              band('Grass_Tile', 50, bottom - 50),
              repeated('Grass_Up', -50, 130),
              band('Ground', 300, 130),
              ...[-1, 1].flatMap((side) => [sprite('Bush_1', side * 1110, 190, 0.5), sprite('Flower', side * 915, 275, [0.5, 1])]),
              sprite('Shed', houses.shed.x, houses.shed.y),
              sprite('Greenhouse', houses.greenhouse.x, houses.greenhouse.y),
            ],
          },
          layer('garden'),
          layer('cans'),
          layer('generatedTubes'),
          sprite('Kran', tap.x, tap.y - 20, [0.5, 0]),
          skeleton('ventil', tap.x, tap.y - 74),
          layer('numPlace'),
          layer('cakeContainer'),
          { ...skeleton('helperHand', 0, 0), visible: false },
          repeated('Conveyer_Down_Tile', 464, 140),
          skeleton('conveyer', 0, 498),
          { ...repeated('Conveyer_Tile', 416, 53), name: 'conv' },
          layer('basketsContainer'),
        ],
      },
      layer('flyNumbersContainer'),
      layer('dragPersContainer'),
    ],
  };
}
