import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { ferrisWheel, hotAirBalloon, scallopedAwning } from '#workshop/scenery/fair';
import { hazy } from '#workshop/scenery/haze';
import { farHill, house } from '#workshop/scenery/land';
import { cutOut, flat, ovalShadow, standingFrame, strewn } from '#workshop/scenery/plain';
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
const WOOD = '#e0a763';

/** A post from `top` to the ground. */
const post = (x: number, top: number, ground: number, color: string): Shape => ({
  d: box(x, (top + ground) / 2, 26, ground - top, 6),
  fill: color,
  ...OUTLINE,
  shade: 0.4,
});

/** An awning of `count` stripes, each 54 wide. The middle of its upper edge is at (x, y). */
const awning = (x: number, y: number, count: number, color: string): Shape[] => [
  ...placed(
    scallopedAwning(count, 54, 58, color).map((stripe) => ({ ...stripe, ...OUTLINE, line: 5 })),
    { x, y },
  ),
  { d: box(x, y, 54 * count + 12, 18, 9), fill: GOLD, ...OUTLINE },
];

/** The y of the roofs of both stalls. */
const ROOF = FLOORS[2] - 254;
/** The upper edge of the picture of the station. */
const TOP = ROOF - 20;
/** The x at which the roads of the bus station end, outside the widest screen. */
const FAR_RIGHT = 1330;

/** A road on a floor of the bus station. Its upper edge is at `y`. It goes on beyond the station, from where the bus comes. */
function road(y: number): Shape {
  const [left, right] = [STATION.left, FAR_RIGHT + 40];
  return {
    d: box((left + right) / 2, y + 15, right - left, 34, 10),
    fill: '#8d87a8',
    ...OUTLINE,
    shade: 0.4,
    inside: Array.from({ length: 11 }, (_, i) => flat(left + 48 + 77 * i, y + 15, 38, 7, '#ffffff')),
  };
}

const RIGHT = STATION.left + SHELVES.w;

/** A low railing behind a road whose upper edge is at `y`. */
const railing = (y: number): Shape[] => [
  ...Array.from({ length: 11 }, (_, i) => stroke(`M${STATION.left + 40 + 40 * i} ${y}v-56`, 7, '#ffd9d0')),
  stroke(`M${STATION.left + 20} ${y - 58}H${RIGHT - 20}`, 11, '#ffb9ad'),
];

/** An open bus station with three floors, as wide as the stall with the weights. */
const station: Shape[] = [
  ...FLOORS.flatMap(railing),
  ...[STATION.left + 13, RIGHT - 13, FAR_RIGHT - 20].map((x, i) => post(x, i < 2 ? ROOF : FLOORS[2], GROUND, RED)),
  ...FLOORS.map(road),
  ...awning((STATION.left + RIGHT) / 2, ROOF, 9, RED),
];

const WIDTH = SHELVES.w;
/** The y of the awning, relative to the ground. */
const AWNING = ROOF - GROUND;

/** An open market stall on the ground, behind the belts with the weights. */
const shelves: Shape[] = [
  ovalShadow(0, 4, WIDTH / 2 + 6, 12),
  ...FLOORS.map((y) => flat(0, y - GROUND + 38, WIDTH - 20, 16, WOOD)),
  ...[-1, 1].map((side) => post(side * (WIDTH / 2 - 13), AWNING, 0, BLUE)),
  ...awning(0, AWNING, 9, BLUE),
];

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Harbour: { ...cutOut(-1060, -560, 2340, 580, harbour), scale: 0.6 },
  Balloon: { size: [420, 600], scale: 0.4, shapes: hazy(hotAirBalloon('#ff8a7a', '#ffe08a'), AIR, 0.35) },
  Station: cutOut(STATION.left - 10, TOP, FAR_RIGHT - STATION.left + 10, GROUND + 20 - TOP, station),
  Shelves: standingFrame(shelves),
};
