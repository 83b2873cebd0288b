import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, looping } from '#kit/nodes';

const { toX, toY } = ScreenUtils;

/** Returns a strip that repeats one picture across the whole screen. Its height and the y of its lower edge are fractions of the screen's height. */
const strip = (key: string, height: number, bottom: number): DraftNode => ({
  type: DB.TILING_SPRITE,
  key,
  size: [toX(1.3), toY(height)],
  anchor: [0.5, 1],
  pos: [toX(0.5), toY(bottom)],
});

/** Things beside the robot: their pictures, the x and y of their centres, and their widths. */
const ON_WALL = [
  ['Shelf', 194, 196, 340],
  ['Window', 1300, 230, 270],
  ['Tap', 1585, 300, 260],
] as const;

/** Returns the scene: a bathtub full of sea water in front of a tiled wall. A cart drives past on its edge, and a robot hangs above it. */
export const draft = (): DraftRoot => ({
  name: 'zs2_aquariumContainer',
  children: [
    { type: DB.RECT, rect: { x: 0, y: 0, w: toX(), h: toY() } },
    strip('Plitka_Tile (2)', 0.585, 0.425),
    // Nothing is cut off by the edge of the screen.
    ...ON_WALL.filter(([, x, , width]) => x + width / 2 < toX()).map(([key, x, y]) => centred(key, x, y)),
    { type: DB.SPRITE, key: 'Water_Tile', anchor: [0.5, 1], pos: [toX(0.5), toY(0.915)] },
    looping('air_bubbles', 'rise', toX(0.5), toY(0.9)),
    strip('Akvarium_Up_Tile', 0.05, 0.425),
    strip('Floor_Tile', 0.04, 1),
    ...[0.12, 0.88].map((x) => centred('Foot', toX(x), 1036)),
    centred('Foam', 20, 424),
    centred('Foam', toX() - 20, 424),
    { type: DB.CONTAINER, name: 'persContainer' },
    // Characters that swim at the bottom are behind this strip.
    strip('Akvarium_Down_Tile', 0.065, 0.965),
    { type: DB.SPINE, name: 'wheelbarrow', key: 'aquarium_wheelbarrow', pos: [-800, 452] },
    { type: DB.SPINE, name: 'robot', key: 'aquarium_robot', pos: [800, 470] },
  ],
});
