import type { Container, TilingSprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { untouched } from '#kit/nodes';
import { SKELETON_SCALE } from './config';
import { SECOND_BED_Y } from './numbers';

/** The nodes with which the game works. */
export interface Nodes {
  camera: Container;
  clouds: Container;
  garden_2: Container;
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
  flyNumbersContainer: Container;
  dragPersContainer: Container;
}

/** The camera steps back a little on a narrow screen. */
export const restingZoom = (): number => (ScreenUtils.toX() / ScreenUtils.toY() < 1.4 ? 0.9 : 1);

const sprite = (key: string, x: number, y: number, anchor: number | number[] = 0) =>
  ({ type: DB.SPRITE, key, pos: [x, y], anchor }) as const;
const skeleton = (key: string, x: number, y: number) => ({ type: DB.SPINE, key, name: key, pos: [x, y], scale: SKELETON_SCALE }) as const;
const layer = (name: keyof Nodes) => ({ type: DB.CONTAINER, name }) as const;

/** A number among pipes on the left, beds under cans on the right, and a conveyor belt before both. */
export function draft(): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const scale = restingZoom();
  const [left, bottom] = [-centerX - 200, centerY / scale];
  const band = (key: string, top: number, height: number) => ({ ...sprite(key, left, top), size: [-2 * left, height] });
  const scattered = (key: string, count: number, y: number, spread: number) =>
    Array.from({ length: count }, (_, i) => sprite(key, -1150 + (2300 * (i + 0.5)) / count, y + spread * ((i * 0.618) % 1), 0.5));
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
              { ...sprite('Bushes_1', -405, -63, 1), scale: 1.2 },
              { ...sprite('Bushes_2', 409, -70, [0, 1]), scale: 1.2 },
              band('Grass_Tile', -80, 608),
              sprite('Grass_Up', -415, -74, [0, 1]),
              ...scattered('Bush_2', 18, -30, 300),
              band('Ground', 312, 178),
              ...scattered('Bush_1', 7, 305, 10),
              ...scattered('Flower', 6, 305, 20),
            ],
          },
          sprite('Klumba', 370, 19, 0.5),
          { ...sprite('Klumba', 370, 19 + SECOND_BED_Y, 0.5), name: 'garden_2' },
          layer('garden'),
          layer('cans'),
          layer('generatedTubes'),
          sprite('Kran', -609, 235, [0, 0.125]),
          sprite('Kran_Down', -611, 361),
          skeleton('ventil', -600, 161),
          layer('numPlace'),
          layer('cakeContainer'),
          { ...skeleton('helperHand', 0, 0), visible: false },
          { ...band('Conveyer_Down_Tile', 470, bottom - 470), type: DB.TILING_SPRITE },
          ...[-828, 712].map((x) => sprite('Fastener_2', x, 488)),
          ...[-666, -438, -209, 19, 250, 488].map((x) => sprite('Fastener_1', x, 488)),
          skeleton('conveyer', -383, 490),
          { ...band('Conveyer_Tile', 429, 53), type: DB.TILING_SPRITE, name: 'conv' },
          layer('basketsContainer'),
        ],
      },
      layer('flyNumbersContainer'),
      layer('dragPersContainer'),
    ],
  };
}
