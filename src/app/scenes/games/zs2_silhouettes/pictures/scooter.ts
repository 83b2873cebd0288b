import type { Shape } from '#workshop/drawing/paint';
import { box, polygon } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { type Part, type Prop, reveal } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';

const INK = '#4b2a3f';
const PAINT = '#38b6d9';
const CREAM = '#fff3da';
const WOOD = '#f0b870';
const RED = '#ff7a6b';

/** The y of the load area's floor and of its upper edge, and the x of its sides. They match the invisible walls that hold the characters. */
const FLOOR = 147;
const RIM = -211;
const [LEFT, RIGHT] = [-335, 590];
const MIDDLE = (LEFT + RIGHT) / 2;
/** The y of the floor's front edge. The floor extends so far towards the viewer that even a character that lies on it is fully visible. */
const EDGE = FLOOR + 30;

const plank = (y: number): Shape => ({ d: `M${LEFT} ${y}H${RIGHT}`, line: 6, lineColor: '#c98f52' });

/** The frame at one end of the trolley, with a handle at the top. */
const frame = (x: number): Shape[] => [
  ...rod(`M${x} ${EDGE + 20}V${RIM - 70}`, 20, '#d8dde8', 7),
  { d: box(x, RIM - 76, 38, 92, 19), fill: RED, line: 9, shine: 0.8 },
];

const back: Part[] = [
  { name: 'shadow', at: [MIDDLE, 352], hidden: true, shapes: [ovalShadow(MIDDLE, 352, 520, 22)] },
  {
    name: 'inside',
    at: [MIDDLE, FLOOR],
    hidden: true,
    shapes: [
      ...[LEFT - 20, RIGHT + 20].flatMap(frame),
      {
        d: polygon([LEFT - 20, RIM], [RIGHT + 20, RIM], [RIGHT + 20, EDGE + 10], [LEFT - 20, EDGE + 10]),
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
    at: [MIDDLE, FLOOR],
    hidden: true,
    shapes: [
      { d: box(MIDDLE, EDGE + 38, RIGHT - LEFT + 60, 56, 22), fill: PAINT, line: 10, shine: 0.6 },
      { d: box(MIDDLE, EDGE + 38, RIGHT - LEFT - 60, 12, 6), fill: CREAM, line: 0 },
    ],
  },
  { ...wheel('wheel_back', [LEFT + 90, 296], 60, CREAM, PAINT), hidden: true },
  { ...wheel('wheel_front', [RIGHT - 90, 296], 60, CREAM, PAINT), hidden: true },
];

const WHEELS = ['wheel_back', 'wheel_front'];

/**
 * The scooter, which is drawn as a delivery trolley. Its open crate is the basket. The game shows it twice: its back parts behind the characters, and
 * its front parts in front of them.
 */
export const scooter: Prop = {
  name: 'silhouettes_scooter',
  ink: INK,
  scale: 0.7,
  parts: [...back, ...front],
  clips: {
    Telezhka_Hod: clip(0.5, reveal(back), move({ 'inside.y': '0 0, 0.12 -3, 0.25 0, 0.38 -3, 0.5 0' })),
    Telezhka_Hod_Front: clip(0.5, reveal(front), move({ 'board.y': '0 0, 0.12 -3, 0.25 0, 0.38 -3, 0.5 0' })),
    Telezhka_Wheels_Front: clip(0.6, roll(0, 0.6, 1, ...WHEELS)),
    Telezhka_Wheels_Stop: clip(0.5, move(Object.fromEntries(WHEELS.map((wheel) => [`${wheel}.turn`, '0 0, 0.16 24, 0.48 -16'])))),
  },
};
