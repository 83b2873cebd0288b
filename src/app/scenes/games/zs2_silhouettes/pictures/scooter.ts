import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { type Part, type Prop, reveal } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';

const INK = '#4b2a3f';
const PAINT = '#38b6d9';
const CREAM = '#fff3da';
const WOOD = '#f0b870';

/** The y of the load area's floor and of its upper edge, and the x of its sides. They match the invisible walls that hold the characters. */
const FLOOR = 147;
const RIM = -211;
const [LEFT, RIGHT] = [-335, 455];
/** The y of the floor's front edge. The floor extends so far towards the viewer that even a character that lies on it is fully visible. */
const EDGE = FLOOR + 30;

const plank = (y: number): Shape => ({ d: `M-400 ${y}H560`, line: 6, lineColor: '#c98f52' });

const back: Part[] = [
  { name: 'shadow', at: [190, 352], hidden: true, shapes: [ovalShadow(190, 352, 540, 22)] },
  {
    name: 'cab',
    at: [560, EDGE],
    hidden: true,
    shapes: [
      ...rod('M556 -60L580 -140', 12, '#5b5064', 6),
      {
        d: smooth(`440 -330!, 590 -330, 628 -290, 654 -120!, 690 -84, 700 0, 700 ${EDGE + 40}!, 440 ${EDGE + 40}!`),
        fill: CREAM,
        line: 10,
        shine: 1,
        inside: [{ d: box(570, 130, 300, 200, 0), fill: PAINT, line: 8 }],
      },
      { d: smooth('526 -270!, 582 -270, 598 -250, 620 -110!, 526 -110!'), fill: '#d3f1ff', line: 9, shade: 0.2, gloss: 0.6 },
      { d: `M526 -60V${EDGE}`, line: 7 },
      { d: box(564, -14, 46, 16, 8), fill: PAINT, line: 6 },
      { d: box(536, -338, 230, 40, 20), fill: PAINT, line: 10, shine: 0.6 },
      { d: ellipse(686, 20, 22, 36), fill: '#fff3a8', line: 9 },
    ],
  },
  {
    name: 'inside',
    at: [100, FLOOR],
    hidden: true,
    shapes: [
      {
        d: polygon([LEFT - 34, RIM], [RIGHT + 34, RIM], [RIGHT + 34, EDGE + 10], [LEFT - 34, EDGE + 10]),
        fill: WOOD,
        line: 10,
        gloss: 0,
      },
      {
        d: polygon([LEFT, RIM + 26], [RIGHT, RIM + 26], [RIGHT - 20, FLOOR - 24], [LEFT + 20, FLOOR - 24]),
        fill: '#fbdcaa',
        line: 0,
        shade: 0.3,
        gloss: 0,
        inside: [-110, -30, 50].map(plank),
      },
    ],
  },
];

const front: Part[] = [
  {
    name: 'board',
    at: [100, FLOOR],
    hidden: true,
    shapes: [
      { d: box(170, EDGE + 38, 1096, 56, 22), fill: PAINT, line: 10, shine: 0.6 },
      { d: box(170, EDGE + 38, 960, 12, 6), fill: CREAM, line: 0 },
      { d: box(710, EDGE + 40, 46, 66, 18), fill: '#d8dde8', line: 9 },
    ],
  },
  { ...wheel('wheel_back', [-160, 276], 80, CREAM, PAINT), hidden: true },
  { ...wheel('wheel_front', [572, 276], 80, CREAM, PAINT), hidden: true },
];

const WHEELS = ['wheel_back', 'wheel_front'];

/**
 * The scooter, which is drawn as a small delivery truck. Its open load area is the basket. The game shows it twice: its back parts behind the
 * characters, and its front parts in front of them.
 */
export const scooter: Prop = {
  name: 'silhouettes_scooter',
  ink: INK,
  scale: 0.7,
  parts: [...back, ...front],
  clips: {
    Telezhka_Hod: clip(0.5, reveal(back), move({ 'cab.y': '0 0, 0.12 -3, 0.25 0, 0.38 -3, 0.5 0' })),
    Telezhka_Hod_Front: clip(0.5, reveal(front), move({ 'board.y': '0 0, 0.12 -3, 0.25 0, 0.38 -3, 0.5 0' })),
    Telezhka_Wheels_Front: clip(0.6, roll(0, 0.6, 1, ...WHEELS)),
    Telezhka_Wheels_Stop: clip(0.5, move(Object.fromEntries(WHEELS.map((wheel) => [`${wheel}.turn`, '0 0, 0.16 24, 0.48 -16'])))),
  },
};
