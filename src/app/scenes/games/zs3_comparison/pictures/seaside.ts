import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, farHill } from '#workshop/scenery/land';
import { area, cutOut, flat } from '#workshop/scenery/plain';
import { bunting } from '#workshop/scenery/room';
import { lighthouse, sailingBoat } from '#workshop/scenery/seaside';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FLOORS, GROUND, HOUSE, STATION } from '../measures.ts';
import { BLUE, INK, RED, weight } from './balance.ts';

export const sky: Scene = { w: 32, h: 930, sky: ['#7fcdf7', '#bfe9fd', '#f0fbfe'], shapes: [] };

const SHORE = 'M-160 132q80 -16 160 0t160 0t160 0t160 0';

/** The sea and the sand; one pattern, to be laid side by side. */
export const beach: Scene = {
  w: 320,
  h: 250,
  sky: ['#8fdff0', '#62c6ea'],
  shapes: [
    ...[
      [70, 36],
      [220, 84],
    ].map(([x, y]) => wavelet(x!, y!, 56, '#d9f5ff')),
    { d: `${SHORE}V260H-160Z`, fade: ['#fdeec0', '#f7dc9c'], line: 0 },
    stroke(SHORE, 8, '#ffffff'),
    patch(star(250, 186, 13), '#ffb9a0'),
  ],
};

const built = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { lineColor: INK, shade: 0.35, ...more });

const EAVES = FLOORS[2] - 228;
const [FAR_LEFT, FAR_RIGHT] = [-1130, 1330];

/** A striped roof between two edges. */
const roof = (left: number, right: number, fill: string): Shape[] =>
  placed(
    [
      built(smooth(`${left} 0!, ${left + 30} -44!, ${right - 30} -44!, ${right} 0!`), fill, {
        inside: Array.from({ length: Math.ceil((right - left) / 110) }, (_, i) =>
          patch(`M${left + 55 + 110 * i} -48h55v52h-55Z`, '#ffffff'),
        ),
      }),
    ],
    { y: EAVES },
  );

/** It stands on a roof, and shows what lives below. */
const roofSign = (fill: string, picture: Shape[]): Shape[] => [
  ...[-56, 56].map((x) => built(box(x, 56, 13, 40, 2), '#c9d1e6')),
  built(box(0, 0, 186, 100, 26), fill),
  flat(0, 0, 158, 74, '#ffffff', 16),
  ...picture,
];

const tinyBus: Shape[] = [
  flat(0, -4, 104, 44, '#ffc933', 12),
  flat(0, 10, 104, 16, RED, 4),
  ...[-34, -4, 30].map((x) => flat(x, -9, 22, 18, '#d5f1ff', 4)),
  ...[-28, 30].map((x): Shape => ({ d: ellipse(x, 20, 10), fill: '#ffffff', line: 5, lineColor: '#4d465b' })),
];

/** A street before a wall with arches, through which one sees the sea. */
const street = (y: number, wall: string, boats: readonly number[]): Shape[] => [
  area(STATION.left + 10, y - 224, FAR_RIGHT, y, wall),
  ...[738, 950, 1162].flatMap((x) => [
    { d: `M${x - 74} ${y - 56}v-64a74 74 0 0 1 148 0v64Z`, fade: ['#bfe9fd', '#eefafe'], line: 0 },
    flat(x, y - 76, 148, 40, '#9fdff2'),
    ...(boats.includes(x) ? placed(sailingBoat('#ffc9b8', '#ffe9b8'), { x: x - 14, y: y - 72, scale: 0.34 }) : []),
    flat(x, y - 54, 168, 12, '#ffffff', 6),
  ]),
  ...placed(bunting(1100, ['#ffb3ae', '#ffe08a', '#a9dcc0', '#a9d2f5']), { x: STATION.left + 12, y: y - 224, scale: 0.8 }),
  area(STATION.left + 10, y - 34, FAR_RIGHT, y + 4, '#b3b6cd', '#989db8'),
  ...[0, 1, 2, 3, 4, 5, 6].map((i) => flat(STATION.left + 80 + 120 * i, y - 15, 60, 6, '#ffffff', 3)),
  built(box((STATION.left + FAR_RIGHT) / 2, y + 13, FAR_RIGHT - STATION.left, 20, 8), RED),
];

/** It goes on beyond the screen's edge. */
const station: Shape[] = [
  built(box((STATION.left + FAR_RIGHT) / 2 + 12, (EAVES + GROUND) / 2, FAR_RIGHT - STATION.left, GROUND - EAVES, 4), '#ffe7c4', {
    shade: 0,
  }),
  ...street(FLOORS[0], '#fff0cf', [950]),
  ...street(FLOORS[1], '#e2f5e4', [738, 1162]),
  ...street(FLOORS[2], '#fde3e6', [950]),
  ...placed(roofSign(RED, tinyBus), { x: 660, y: EAVES - 112 }),
  ...roof(STATION.left - 6, FAR_RIGHT + 60, RED),
];

const MIDDLE = (HOUSE.left + HOUSE.right) / 2;

const houseRoof: Shape[] = [
  ...placed(roofSign(BLUE, placed(weight, { y: 33, scale: 0.74 })), { x: MIDDLE, y: EAVES - 112 }),
  ...roof(FAR_LEFT - 60, HOUSE.right + 8, BLUE),
];

/** The half of the weights' house that is open to the lift. */
const house: Shape[] = [
  built(box(MIDDLE, (EAVES + GROUND) / 2, HOUSE.right - HOUSE.left - 14, GROUND - EAVES, 6), '#d5eafb', { shade: 0.1 }),
  ...FLOORS.flatMap((y, i) => [
    area(HOUSE.left + 14, y - (i === 2 ? 226 : 214), HOUSE.right - 14, y + 20, ['#fff3d1', '#ffe9ec', '#e6f6e4'][i]!),
    ...[-105, 0, 105].map((x) => patch(box(MIDDLE + x, y - 100, 46, 232, 0), '#ffffff', 0.5)),
  ]),
];

const porthole = (x: number, y: number): Shape[] => [
  built(ellipse(x, y, 50), '#ffcf4d'),
  patch(ellipse(x, y, 37), '#b5e3fb'),
  stroke(`M${x - 20} ${y + 4}l20 -22M${x - 6} ${y + 14}l24 -26`, 6, '#ffffff'),
];

/** Its closed half, out of which the weights come. */
const store: Shape[] = [
  built(box((FAR_LEFT + HOUSE.left) / 2, (EAVES + GROUND) / 2 + 4, HOUSE.left - FAR_LEFT, GROUND - EAVES - 8, 6), '#f7fbff', {
    inside: FLOORS.map((y) => flat((FAR_LEFT + HOUSE.left) / 2, y + 10, 350, 112, '#a9d6f8')),
  }),
  ...FLOORS.flatMap((y) => [
    built(box(HOUSE.left - 8, y - 96, 26, 196, 12), BLUE),
    ...porthole(-925, y - 112),
    ...porthole(-1050, y - 112),
  ]),
];

/** A cabin as small as on a sign, hanging on its rope. */
const smallCabin = (x: number, y: number, fill: string): Shape[] => [
  stroke(`M${x} -54V${y - 30}`, 6, '#b98a5c'),
  { d: box(x, y, 62, 50, 8), fill: lighter(fill, 0.6), line: 6, lineColor: fill, shade: 0 },
  { d: `M${x - 40} ${y - 18}L${x - 24} ${y - 36}H${x + 24}L${x + 40} ${y - 18}Z`, fill, line: 0 },
];

/** The lift as it has to stand: so much lower hangs the weights' cabin. */
const floorSign = (drop: number, sign: string): Frame => ({
  size: [210, 214],
  shapes: [
    { d: box(0, 0, 198, 202, 36), fill: '#ffcf4d', line: 7, lineColor: INK, shine: 0.5 },
    { d: box(0, 0, 176, 180, 26), fill: '#ffffff', line: 4, lineColor: INK, shade: 0.1, gloss: 0 },
    stroke('M-43 -54H43', 10, '#b98a5c'),
    ...smallCabin(-43, 34 + drop, BLUE),
    ...smallCabin(43, 34 - drop, RED),
    { d: ellipse(0, -52, 32), fill: '#ffffff', line: 6, lineColor: '#ffb92e', shade: 0 },
    stroke(sign, 10, '#128a3e'),
  ],
});

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Hill: {
    size: [900, 460],
    scale: 0.5,
    shapes: placed(
      [
        farHill(900, 220),
        ...placed(lighthouse('#f7a79b', '#fff0a8', '#9fc6e8'), { x: -170, y: 0, scale: 0.5 }),
        bush(-110, 6, 0.3, '#a0d78b'),
        bush(330, 96, 0.4, '#a0d78b'),
      ],
      { y: 120 },
    ),
  },
  Boat: { size: [150, 124], shapes: placed(sailingBoat('#f7a79b', '#ffd9c9'), { y: 48, scale: 0.72 }) },
  Station: cutOut(STATION.left - 10, 70, FAR_RIGHT - STATION.left + 10, GROUND - 66, station),
  House: cutOut(HOUSE.left, EAVES, HOUSE.right + 14 - HOUSE.left, GROUND + 4 - EAVES, house),
  Store: cutOut(FAR_LEFT, EAVES, HOUSE.left + 14 - FAR_LEFT, GROUND + 4 - EAVES, store),
  Roof: cutOut(FAR_LEFT, 70, HOUSE.right + 14 - FAR_LEFT, EAVES - 64, houseRoof),
  Sign_0: floorSign(-24, 'M10 -66L-13 -52L10 -38'),
  Sign_1: floorSign(0, 'M-13 -60H13M-13 -44H13'),
  Sign_2: floorSign(24, 'M-10 -66L13 -52L-10 -38'),
};
