/** Three kinds of planet. What is white takes the planet's colour in the game; a pale cap lets every character stand out. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { type Clip, clip, event, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { INK } from './saucer.ts';

const [RX, RY] = [410, 370];
const GLOBE = ellipse(0, 0, RX, RY);

const globe = (...inside: Shape[]): Shape[] => [{ d: GLOBE, fill: '#ffffff', shade: 0.7, gloss: 0, inside }];
const crater = (x: number, y: number, r: number): Shape[] => [
  {
    d: ellipse(x, y, r, r * 0.72),
    fill: '#b4b0c4',
    line: 0,
    inside: [{ d: ellipse(x + 4, y + r * 0.26, r, r * 0.66), fill: '#d6d3e0', line: 0 }],
  },
];
const stripe = (y: number, line: number): Shape => ({ d: `M-420 ${y}Q0 ${y + 130} 420 ${y}`, line, lineColor: '#cfcbdc' });

/** From back to front. */
const painted = (...pieces: Shape[][]): Part[] => pieces.map((shapes, i) => ({ name: `PLANETA_PART_${i + 1}`, at: [0, 0], shapes }));

/** It ends in drips, as icing does. */
const CAP = `M-396 70A${RX - 5} ${RY - 5} 0 1 1 396 70${'q-33 56 -66 22t-66 -22'.repeat(6)}z`;
const cap: Part = { name: 'cap', at: [0, 0], shapes: [{ d: CAP, fill: '#fffaf0', line: 0, alpha: 0.7, shade: 0.3 }] };
const ground: Part = { name: 'FOOD_CONTAINER', at: [0, -220], scale: 1.6 };

const eye = (x: number): Shape[] => [
  { d: ellipse(x, -96, 30), fill: '#ffffff', line: 8 },
  { d: ellipse(x, -96, 13), fill: INK, line: 0 },
];
const worm: Shape[] = [
  { d: box(0, 0, 120, 220, 60), fill: '#a6e35a', shine: 0.6 },
  { d: 'M-26 -44q26 28 52 0', line: 8 },
];
const lids = [-32, 32].flatMap((x): Shape[] => [
  { d: ellipse(x, -96, 30), fill: '#a6e35a', line: 8 },
  { d: `M${x - 18} -96h36`, line: 7 },
]);

/** A worm hides behind the globe. */
const lodger: Part[] = [
  { name: 'hole', at: [0, 0] },
  { name: 'bug', at: [0, 0], on: 'hole', shapes: worm },
  { name: 'eyes', at: [0, -96], on: 'bug', shapes: [...eye(-32), ...eye(32)], more: { shut: lids } },
];

/** It looks out at so many places around the lower half, far from those who are counted. */
function peeps(name: string, count: number): Record<string, Clip> {
  const places = Array.from({ length: count }, (_, i) => {
    const turn = 95 + (170 * i) / (count - 1);
    const [x, y] = [RX * Math.sin((turn * Math.PI) / 180), -RY * Math.cos((turn * Math.PI) / 180)];
    const out = (to: number) => `0 ${Math.round(to * 0.55)}, 0.6 ${Math.round(to)}`;
    return [`${name}${i + 1}`, clip(0.6, move({ 'hole.x': out(x), 'hole.y': out(y), 'hole.turn': `0 ${turn}, 0.6 ${turn}` }))];
  });
  return {
    ...Object.fromEntries(places),
    Pers_In: clip(1.6, swing('bug.turn', 0.5, 1.6, 1, 16), event(1.55, 'bug_out')),
    Pers_Blink: clip(1.2, show('eyes', 0.1, 0.25, 'shut', 'eyes'), show('eyes', 0.55, 0.7, 'shut', 'eyes'), event(1.15, 'bug_hide')),
  };
}

/** One half of a ring that lies around the planet's lower part. */
const ring = (sweep: 0 | 1): Shape[] => {
  const d = `M-520 110A520 110 0 0 ${sweep} 520 110`;
  return [
    { d, line: 62 },
    { d, line: 42, lineColor: '#ffffff' },
  ];
};

const planet = (name: string, parts: Part[], clips: Prop['clips']): Prop => ({ name, ink: INK, scale: 0.6, parts, clips });
const [farRing, ringed, nearRing] = painted(ring(1), globe(stripe(215, 44)), ring(0));

export const ringPlanet = planet(
  'ringPlanet',
  [
    farRing!,
    ringed!,
    cap,
    nearRing!,
    { name: 'moon', at: [0, 220], shapes: placed([{ d: ellipse(0, 0, 44), fill: '#ffe89a', line: 9, shine: 0.7 }], { y: 220 }) },
    ground,
  ],
  {
    Planeta_1: clip(6, ...[1, 3].map((n) => swing(`PLANETA_PART_${n}.turn`, 0, 6, 1, 3))),
    Orbita: clip(8, move({ 'moon.x': '0 -440, 4 440, 8 -440', 'moon.y': '0 -56, 2 0, 4 -56, 6 0, 8 -56' })),
  },
);

export const stripedPlanet = planet(
  'stripedPlanet',
  [
    ...lodger,
    ...painted(
      globe(stripe(70, 50), stripe(190, 40)),
      crater(-200, 180, 40),
      crater(30, 196, 52),
      crater(230, 170, 32),
      crater(-40, 316, 36),
    ),
    cap,
    ground,
  ],
  { Planeta_2: clip(5, swing('PLANETA_PART_3.x', 0, 5, 1, 40), swing('PLANETA_PART_5.x', 0, 5, 1, -30)), ...peeps('Pers_', 4) },
);

// biome-ignore format: a table
const CRATERS = [
  [-310, 120, 44], [-190, 130, 28], [-70, 140, 56], [70, 112, 24], [190, 140, 50], [320, 110, 32], [-230, 220, 38],
  [-120, 260, 26], [20, 250, 60], [140, 236, 20], [240, 230, 30], [-70, 326, 26], [130, 310, 28], [-150, 192, 14],
] as const;

export const craterPlanet = planet(
  'craterPlanet',
  [...lodger, ...painted(globe(), ...CRATERS.map(([x, y, r]) => crater(x, y, r))), cap, ground],
  peeps('3Pers_', 9),
);
