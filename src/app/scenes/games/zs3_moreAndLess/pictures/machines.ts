import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { clip, event, type Moves, move, show } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { flat } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { BELT, BOX } from '../measures.ts';

export const INK = '#4b2a3f';
const WOOD = '#eeb46c';
const STEEL = '#b6c3d9';
const ORANGE = '#ff9f43';
const [W, H] = [584, 2 * BOX.row + 46];

/** A crate that stands on (0, 0), open towards the child, with a shelf in it. */
export const openCrate: Shape[] = [
  { d: box(0, -H / 2, W, H, 16), fill: WOOD, line: 7, lineColor: INK, shade: 0.5 },
  { d: box(0, -H / 2, W - 40, H - 40, 8), fill: '#fff4dc', line: 4, lineColor: '#b57c3e', shade: 0.25, gloss: 0 },
  flat(0, -16 - BOX.row, W - 40, 10, '#dba05a'),
];

const lid: Shape[] = [
  {
    d: box(0, -H / 2, W - 24, H - 24, 10),
    fill: '#f6c786',
    line: 5,
    lineColor: INK,
    shade: 0.4,
    inside: [{ d: [1, 2, 3].map((i) => `M${-W / 2} ${(-H * i) / 4}H${W / 2}`).join(''), line: 4, lineColor: '#cf9550' }],
  },
  ...[-1, 1].flatMap((x) =>
    [0.12, 0.37, 0.63, 0.88].map((y): Shape => ({ d: ellipse(x * (W / 2 - 40), -H * y, 6), fill: '#b57c3e', line: 0 })),
  ),
];
const crate = [...openCrate, ...lid];

const ride = (from: number, to: number, start = 0): Moves =>
  move({ 'crate.x': `0 ${from} line, ${start + 0.001} ${from} line, ${start + Math.abs(to - from) / BELT.speed} ${to}` });

export const incoming: Prop = {
  name: 'incoming',
  scale: 1,
  parts: [{ name: 'crate', at: [0, 0], shapes: crate }],
  clips: { Tonnel_1: clip(BELT.bringing / BELT.speed, ride(BELT.bringing, 0)) },
};

/** The lever turns about this point; at rest its knob is where the friend's raised paw comes. */
const PIVOT = [-40 - BOX.x, 412 - BOX.y] as const;
const knob = [PIVOT[0] + 100, PIVOT[1] - 52] as const;
const PULLED = 50;
/** The arm lets go of the crate in this time. */
const RELEASE = 0.3;

export const outgoing: Prop = {
  name: 'outgoing',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'lever',
      at: PIVOT,
      shapes: [...rod(`M${PIVOT}L${knob}`, 10, STEEL, 5), { d: ellipse(...knob, 23), fill: '#ff5a5a', line: 6, shine: 0.8 }],
    },
    {
      name: 'post',
      at: PIVOT,
      shapes: [
        { d: box(PIVOT[0], PIVOT[1] / 2, 40, -PIVOT[1], 8), fill: STEEL, line: 6 },
        { d: ellipse(...PIVOT, 32), fill: ORANGE, line: 6, shine: 0.6 },
      ],
    },
    { name: 'crate', at: [0, 0], shapes: crate, hidden: true },
    { name: 'FRONT', at: [0, -H / 2], on: 'crate' },
  ],
  clips: {
    Tonnel_2: clip(
      RELEASE + BELT.removing / BELT.speed,
      show('crate', 0, 0, 'crate', 'crate'),
      ride(0, -BELT.removing, RELEASE),
      event(RELEASE - 0.02, 'myPause'),
    ),
    lever_down: clip(1, move({ 'lever.turn': `0 0, 0.5 0, 0.9 ${PULLED}` })),
    lever_up: clip(2, move({ 'lever.turn': `0 ${PULLED}, 1.1 ${PULLED}, 1.6 0` })),
  },
};

const finger = (side: number): Shape[] => {
  const d = `M0 ${-H - 52}H${side * 170}L${side * 220} ${-H - 4}`;
  return [...rod(d, 22, ORANGE, 6, INK), { d: box(side * 220, -H - 8, 70, 22, 8), fill: '#59607a', line: 6, lineColor: INK }];
};

/** A gripper on a rod from the ceiling. */
export const gripper: Shape[] = [
  { d: box(0, -H - 190, 36, 280, 6), fill: STEEL, line: 6, lineColor: INK },
  ...finger(-1),
  ...finger(1),
  { d: ellipse(0, -H - 56, 40), fill: '#ffcf4d', line: 7, lineColor: INK, shine: 0.7 },
];

const SHUT = move({ 'lid.high': '0 1' });
const gone = (part: string): Moves => show(part, 0, 0, null, null);
const there = (part: string): Moves => show(part, 0, 0, part, part);

export const arm: Prop = {
  name: 'arm',
  scale: 1,
  parts: [
    { name: 'crate', at: [0, 0], shapes: openCrate },
    { name: 'FOODBOXHOLDER_T', at: [0, -21] },
    { name: 'lid', at: [0, 12 - H], shapes: lid },
    { name: 'gripper', at: [0, -H], shapes: gripper },
  ],
  clips: {
    Korobka_3_In: clip(1, SHUT, there('crate'), there('lid'), move({ 'gripper.y': '0 -300, 0.7 0' })),
    Korobka_3_Open: clip(0.7, move({ 'lid.high': '0 1, 0.7 0', 'gripper.y': '0 0, 0.3 8, 0.7 0' })),
    Korobka_3_Clouse: clip(0.7, move({ 'lid.high': '0 0, 0.7 1', 'gripper.y': '0 0, 0.3 8, 0.7 0' })),
    Korobka_3_Out: clip(0.7, SHUT, gone('crate'), gone('lid'), move({ 'gripper.y': '0 0, 0.7 -300' })),
  },
};
