import { box, ellipse, join, polygon, smooth } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { type Part, type Prop, reveal } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';

const INK = '#4b2a3f';
const PAINT = '#38b6d9';
const WOOD = '#f0b870';

/** The basket's inside, as its unseen walls bound it: the floor, and the walls up to the front one's height. */
const FLOOR = 147;
const RIM = -211;
const [LEFT, RIGHT] = [-173, 413];
const [RIM_LEFT, RIM_RIGHT] = [-303, 487];

const back: Part[] = [
  {
    name: 'handlebar',
    at: [560, -200],
    hidden: true,
    shapes: [...rod('M566 -190L540 -330', 14, '#d8dde8', 8), ...rod('M546 -330L476 -338', 20, '#ff7a6b', 8)],
  },
  {
    name: 'inside',
    at: [100, FLOOR],
    hidden: true,
    shapes: [
      { d: join(polygon([LEFT, FLOOR], [-397, -468], [-463, -468], [LEFT - 66, FLOOR]), ellipse(-430, -468, 33)), fill: WOOD, line: 10 },
      { d: polygon([RIM_LEFT, RIM], [RIM_RIGHT, RIM], [RIGHT, FLOOR], [LEFT, FLOOR]), fill: '#c98a55', line: 10, gloss: 0 },
    ],
  },
];

const front: Part[] = [
  {
    name: 'board',
    at: [100, FLOOR],
    hidden: true,
    shapes: [
      { d: smooth(`480 ${RIM - 14}!, 540 ${RIM - 10}, 592 -150, 606 0, 606 200!, 410 200!`), fill: PAINT, line: 10, shine: 1 },
      { d: ellipse(592, -96, 24, 34), fill: '#fff3a8', line: 9 },
      { d: box(170, 178, 850, 84, 24), fill: WOOD, line: 10 },
      { d: box(175, 216, 870, 40, 18), fill: PAINT, line: 10 },
    ],
  },
  { ...wheel('wheel_back', [-110, 276], 80, '#fff3da', PAINT), hidden: true },
  { ...wheel('wheel_front', [490, 276], 80, '#fff3da', PAINT), hidden: true },
];

const WHEELS = ['wheel_back', 'wheel_front'];

/**
 * A scooter with an open basket. The game shows it twice, once behind the characters and once before them, and each shows its half.
 */
export const scooter: Prop = {
  name: 'silhouettes_scooter',
  ink: INK,
  scale: 0.7,
  parts: [...back, ...front],
  clips: {
    Telezhka_Hod: clip(0.5, reveal(back), move({ 'handlebar.turn': '0 0, 0.12 3, 0.25 -2, 0.4 1, 0.5 0' })),
    Telezhka_Hod_Front: clip(0.5, reveal(front), move({ 'board.y': '0 0, 0.12 -3, 0.25 0, 0.38 -3, 0.5 0' })),
    Telezhka_Wheels_Front: clip(0.6, roll(0, 0.6, 1, ...WHEELS)),
    Telezhka_Wheels_Stop: clip(0.5, move(Object.fromEntries(WHEELS.map((wheel) => [`${wheel}.turn`, '0 0, 0.16 24, 0.48 -16'])))),
  },
};
