import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, event, type Moves, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';

const STEEL = '#c9cfdd';
const GROUND = 186;

/** The y of the fork while the forklift drives, and the distance by which it is lowered to put a box down. */
const FORK = { y: 128, down: 50 };

interface Forklift {
  paint: string;
  stripe: string;
  /** The driver and the steering wheel, attached to "body". */
  crew: Part[];
  /** Parts in front of the driver, attached to "body". */
  hood?: Part[];
}

const parts = ({ paint, stripe, crew, hood = [] }: Forklift): Part[] => [
  { name: 'shadow', at: [120, GROUND], shapes: [ovalShadow(120, GROUND, 230, 20)] },
  {
    name: 'back',
    at: [150, 100],
    on: 'body',
    shapes: [{ d: smooth('196 110!, 200 -40, 214 -66, 240 -62, 250 -36, 252 110!'), fill: '#7d6a86' }],
  },
  ...crew,
  {
    name: 'mast',
    at: [-34, 150],
    on: 'body',
    shapes: [
      { d: box(-34, 0, 34, 330, 10), fill: STEEL, line: 9 },
      { d: box(-34, 0, 8, 300, 4), fill: '#8f97ab', line: 0 },
    ],
  },
  {
    name: 'body',
    at: [140, 140],
    shapes: [
      {
        d: smooth('-22 90!, 60 90!, 84 104, 180 104, 214 70, 290 66, 322 96, 322 158!, -22 158!'),
        fill: paint,
        shine: 1,
        inside: [{ d: 'M-40 150H340', line: 18, lineColor: stripe }],
      },
      { d: ellipse(300, 104, 11, 15), fill: '#ff6f61', line: 7 },
    ],
  },
  ...hood,
  wheel('wheel_front', [34, GROUND - 58], 58),
  wheel('wheel_back', [250, GROUND - 48], 48),
  {
    name: 'fork',
    at: [-60, FORK.y],
    on: 'body',
    shapes: [
      { d: box(-62, FORK.y - 40, 24, 110, 8), fill: '#8f97ab', line: 9 },
      { d: box(-190, FORK.y, 280, 24, 10), fill: STEEL, line: 9 },
    ],
  },
  { name: 'tractor_box', at: [-392, FORK.y - 86], on: 'fork' },
  { name: 'boxEndPos', at: [-454.5, FORK.y + FORK.down - 23.5] },
];

const lift = (text: string): Moves => move({ 'fork.y': text });

/** A forklift truck that drives to the left and brings boxes. */
export const forklift = (looks: Forklift): Prop => ({
  name: 'tractor',
  ink: '#4b2a3f',
  scale: 0.8,
  parts: parts(looks),
  clips: {
    drive: clip(1, roll(0, 1, -1, 'wheel_front', 'wheel_back'), rattle('body', 0, 1, 3)),
    liftDown: clip(0.5, lift(`0 0, 0.45 ${FORK.down}`), event(0.5, 'liftDown')),
    liftUp: clip(0.5, lift(`0 ${FORK.down}, 0.45 0`), event(0.5, 'liftUp')),
  },
});

/** A steering wheel for forklifts whose `crew` does not include one. */
export const steering: Part = {
  name: 'steering',
  at: [44, 42],
  on: 'body',
  shapes: [...rod('M84 110L44 44', 10, STEEL, 8), { d: ellipse(44, 42, 15, 42), line: 18 }],
};
