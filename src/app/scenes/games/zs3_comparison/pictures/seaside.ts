import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { ferrisWheel, hotAirBalloon, scallopedAwning } from '#workshop/scenery/fair';
import { hazy } from '#workshop/scenery/haze';
import { farHill, house } from '#workshop/scenery/land';
import { cutOut, flat, ovalShadow, strewn } from '#workshop/scenery/plain';
import { lighthouse, sailingBoat, starfish } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FLOORS, GROUND, SHELVES, STATION } from '../measures.ts';
import { BLUE, GOLD, INK, RED } from './balance.ts';

export const sky: Scene = { w: 32, h: 930, sky: ['#7fcdf7', '#bfe9fd', '#f0fbfe'], shapes: [] };

const SHORE = `M-160 132${'q80 -16 160 0t160 0'.repeat(3)}`;

/** The sea and the sand. The picture can be repeated side by side. */
export const beach: Scene = {
  w: 640,
  h: 250,
  sky: ['#8fdff0', '#4fb9e4'],
  shapes: [
    ...[
      [70, 36],
      [220, 84],
      [390, 30],
      [540, 92],
    ].map(([x, y]) => wavelet(x!, y!, 56, '#d9f5ff')),
    { d: `${SHORE}V260H-160Z`, fade: ['#fdeec0', '#efc97f'], line: 0 },
    stroke(SHORE, 34, '#e9cf97'),
    stroke(SHORE, 10, '#ffffff'),
    ...strewn(26, 620, 70).map(({ x, y, size }) => patch(ellipse(x + 10, y + 168, 4 + 5 * size, 2 + 2 * size), '#dcb46c')),
    ...starfish(120, 196, 17, '#ff9a86', 14),
    ...starfish(450, 214, 14, '#c9a2ee', -20),
  ],
};

const AIR = '#d6f1fc';

const wheel: Shape[] = [
  ...[-1, 1].map((side) => stroke(`M0 0L${110 * side} 300`, 16, '#8f9fd0')),
  ...ferrisWheel(215, 10, '#8f9fd0', ['#ff7d70', '#ffd04d', '#5cc3a8', '#59aef0', '#b18cf0']),
];

/** The far side of the harbour, with a town on the left and a fair on the right. The sea, which begins at y = 0, covers the lower edges. */
const harbour: Shape[] = hazy(
  [
    ...placed([farHill(760, 260)], { x: -675, y: -70 }),
    ...placed([farHill(900, 220)], { x: -160, y: -70 }),
    ...house(-840, -82, 0.86, '#ff8a6b'),
    ...house(-500, -82, 0.8, '#59aef0'),
    ...house(-670, -80, 0.92, '#b18cf0', '#fff0c4'),
    ...placed([farHill(620, 110)], { x: 700, y: -30 }),
    ...placed(wheel, { x: 700, y: -300 }),
    ...placed([farHill(360, 120)], { x: 1090, y: -30 }),
    ...placed(lighthouse('#ff7d70', '#ffe37a', '#7d8fc0'), { x: 1130, y: -40, scale: 1.3 }),
    ...placed(sailingBoat('#ff8a7a', '#ffd877'), { x: 350, y: -6, scale: 0.7 }),
    ...placed(sailingBoat('#45a5ee', '#ffb3c4'), { x: -330, y: -6, scale: 0.6 }),
  ],
  AIR,
  0.55,
);

const OUTLINE = { line: 6, lineColor: INK };

/** Distance between two floors, and that between the lowest floor and the ground. */
const STOREY = FLOORS[0] - FLOORS[1];
const FOOT = GROUND - FLOORS[0];

/** A post of a stall, from above the frame to the foot. */
const post = (x: number, color: string): Shape => ({
  d: box(x, (FOOT - 2 * STOREY) / 2, 26, FOOT + 2 * STOREY, 6),
  fill: color,
  ...OUTLINE,
  shade: 0.4,
});

/**
 * Returns one of three storeys that look the same. Its floor is at y = 0. The game places them from top to bottom, so that each covers the feet of the
 * posts above.
 */
const storey = (left: number, right: number, shapes: Shape[]): Frame => {
  const top = 35 - STOREY;
  return cutOut(left, top, right - left, FOOT + 4 - top, shapes);
};

/** An awning with nine stripes, each 54 wide. */
const awning = (color: string): Frame =>
  cutOut(-254, -14, 508, 78, [
    ...scallopedAwning(9, 54, 58, color).map((stripe) => ({ ...stripe, ...OUTLINE, line: 5 })),
    { d: box(0, 0, 498, 18, 9), fill: GOLD, ...OUTLINE },
  ]);

/** The x at which the roads of the bus station end, outside the widest screen. */
const FAR_RIGHT = 1210;
const RIGHT = STATION.left + SHELVES.w;

/** A floor of the bus station: a road with a low railing behind it. The road goes on beyond the station, from where the bus comes. */
const busStop: Shape[] = [
  ...Array.from({ length: 11 }, (_, i) => stroke(`M${STATION.left + 40 + 40 * i} 0v-56`, 7, '#ffd9d0')),
  stroke(`M${STATION.left + 20} -58H${RIGHT - 20}`, 11, '#ffb9ad'),
  ...[STATION.left + 13, RIGHT - 13].map((x) => post(x, RED)),
  {
    d: box((STATION.left + FAR_RIGHT + 40) / 2, 15, FAR_RIGHT + 40 - STATION.left, 34, 10),
    fill: '#8d87a8',
    ...OUTLINE,
    shade: 0.4,
    inside: Array.from({ length: 11 }, (_, i) => flat(STATION.left + 48 + 77 * i, 15, 38, 7, '#ffffff')),
  },
];

/** A floor of the market stall, behind a belt with weights. */
const shelf: Shape[] = [flat(0, 38, SHELVES.w - 20, 16, '#e0a763'), ...[-1, 1].map((side) => post(side * (SHELVES.w / 2 - 13), BLUE))];

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Town: { ...cutOut(-1060, -290, 1456, 310, harbour), scale: 0.6 },
  Fair: { ...cutOut(396, -560, 884, 580, harbour), scale: 0.6 },
  Balloon: { size: [420, 600], scale: 0.4, shapes: hazy(hotAirBalloon('#ff8a7a', '#ffe08a'), AIR, 0.35) },
  Bus_Stop: storey(STATION.left - 10, FAR_RIGHT, busStop),
  Red_Awning: awning(RED),
  Shelf: storey(-SHELVES.w / 2 - 10, SHELVES.w / 2 + 10, shelf),
  Blue_Awning: awning(BLUE),
  Shadow: { size: [512, 40], scale: 0.5, shapes: [ovalShadow(0, 0, SHELVES.w / 2 + 6, 12)] },
};
