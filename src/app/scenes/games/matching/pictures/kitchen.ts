import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits } from '#workshop/scenery/furniture';
import { jar, jug, pottedPlant } from '#workshop/scenery/kitchenware';
import { area, cutOut } from '#workshop/scenery/plain';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';
import { moon, twinkle } from '#workshop/scenery/sky';

const W = 1160;
const night = [...moon(-70, -290, 46), ...twinkle(80, -300, 14), ...twinkle(60, -110, 11), ...twinkle(-100, -90, 9)];

/** A kitchen in the evening; it ends on the right with the fridge's side. */
export const kitchen: Frame = {
  ...cutOut(0, 0, W, 1080, [
    ...stripedWall(W, 880, { colors: ['#e1e7ff', '#d9e0fc'] }),
    ...placed(archedWindow({ sky: ['#5560b8', '#9b9be0'], view: night }), { x: 720, y: 400, scale: 0.72 }),
    ...placed(kitchenUnits(W, { body: '#e6c3b4', door: '#fdeee2', panel: '#f9e0d0' }), { y: 550 }),
    ...placed(pottedPlant(), { x: 130, y: 552, scale: 1.4 }),
    ...placed(jar(), { x: 310, y: 552, scale: 1.3 }),
    ...placed(jug('#ffe2a8', '#f5cf88'), { x: 1010, y: 552, scale: 1.3 }),
    area(0, 880, W, 1080, '#c9c3e6'),
    ...placed(tiles(9, 3, { w: 140, h: 70, color: chequered('#f4f0fc', '#ddd6f4') }), { y: 880 }),
    area(W - 70, 0, W - 30, 1080, '#4b3a5a00', '#4b3a5a22'),
    area(W - 36, 0, W, 1080, '#8fd9d0'),
    area(W - 12, 0, W, 1080, '#f4fffd'),
  ]),
  scale: 0.8,
};
