/** Sky, sea and the island itself, which is drawn as one and cut into frames. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, puffs, smooth, softStar } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, fir, wildflowers } from '#workshop/scenery/land';
import { cutOut, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { starfish } from '#workshop/scenery/seaside';
import { patch } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FRAMES, type FrameName, STANDS } from '../measures.ts';
import { CREAM, line, RED, solid, WOOD, YELLOW } from './parts.ts';

const ROCK = '#cbbfdc';
const CRACK = '#b5a7cb';
const GRASS = '#a9df86';
const LEAVES = '#7ccb78';
const SAND = '#fbe7b2';
const STREAM = '#8fdcf5';

const CLOUDS = [
  [230, 220, 0.9],
  [760, 560, 0.6],
  [300, 960, 0.55],
  [780, 1330, 0.9],
  [260, 1760, 0.7],
] as const;

/** Both are laid side by side. */
export const sky: Scene = {
  w: 1024,
  h: 2088,
  sky: ['#62b8f2', '#9fdcfa', '#e6f8ff'],
  shapes: CLOUDS.map(([x, y, k]) => ({ ...cloud(x, y, k), alpha: 0.7 })),
};
export const sea: Scene = {
  w: 512,
  h: 897,
  sky: ['#74d6ee', '#4dbbe8', '#3aa3e0'],
  shapes: strewn(9, 380, 800).map(({ x, y }) => ({ ...wavelet(x + 10, y + 50, 100, '#ffffff', 6), alpha: 0.35 })),
};

const rock = (outline: string, ...inside: Shape[]): Shape => ({ ...soft(smooth(outline), ROCK, 0.35), gloss: 0, inside });
const cracks = (...places: (readonly [number, number])[]): Shape[] =>
  places.map(([x, y]) => line(`M${x} ${y}l50 -16l60 22m-70 34l44 8`, 9, CRACK));
/** Grass that hangs over a ledge. */
const turf = (left: number, right: number, y: number): Shape => {
  const drips = Array.from({ length: Math.ceil((right - left) / 90) + 1 }, (_, i) => ellipse(left + 90 * i, y + 34, 56, 30 + (i % 2) * 14));
  return patch(join(box((left + right) / 2, y - 10, right - left + 100, 90, 0), ...drips), GRASS);
};

const mountains = [
  rock(
    '-1740 1180!, -1560 760, -1400 380, -1300 290, -1170 350, -1010 120, -860 -40, -720 90, -560 430, -480 498, -170 500!, -140 560, -150 640, 30 660!, 30 1180!',
    patch(smooth('-860 -80!, -660 110!, -720 200, -790 150, -860 230, -930 160, -1020 210, -1060 110!'), '#fbf9ff'),
    turf(-500, -140, 500),
    ...cracks([-1280, 480], [-960, 420], [-760, 330], [-1120, 700], [-400, 700], [-340, 960]),
    patch(smooth('-1800 1200!, -1700 1020, -1300 960, -900 1030, -500 1040, -100 1080!, -100 1200!'), GRASS),
  ),
  // The nest's ledge.
  soft(smooth('-900 850!, -695 836, -490 850!, -560 920, -700 960, -840 916'), CRACK),
  ...fir(-1130, 1070, 0.7, '#6fc08a'),
  ...fir(-1020, 1100, 0.5, LEAVES),
  ...fir(-330, 1110, 0.5, '#6fc08a'),
];

const tree = [
  line('M-350 500Q-350 330 -170 190M-300 330Q-330 250 -280 170', 46, '#b98a62'),
  ...placed(
    [soft(join(box(0, 50, 460, 110, 55), puffs(0, 0, 1, [-170, 100, 76], [-50, 130, 84], [70, 126, 80], [176, 92, 70])), LEAVES, 0.7)],
    { ...STANDS[0], turn: STANDS[0].angle },
  ),
];

const bridge = [
  line('M-176 500V410M366 500V410', 18, '#b98a62'),
  line(
    `M-176 420Q95 490 366 420${[-90, 0, 95, 190, 280].map((x) => `M${x} 500V${455 - ((x - 95) / 271) ** 2 * 35}`).join('')}`,
    5,
    '#d8b58a',
  ),
  ...Array.from({ length: 11 }, (_, i) => soft(box(-155 + 50 * i, 510, 48, 34, 9), WOOD)),
];

const meadow = [
  rock(
    '1860 900!, 1960 470, 2040 300, 2170 290, 2300 260!, 2380 480, 2520 860, 2640 1180!, 1860 1180!',
    ...cracks([2060, 480], [2260, 640]),
  ),
  patch(smooth('-190 640!, -150 572, -20 556, 120 566, 300 540!, 300 700!'), '#bde8a0'),
  patch(join(ellipse(-6, 622, 176, 34), box(-10, 900, 300, 580, 40)), STREAM),
  ...[-90, -30, 30, 90].map((x, i) => line(`M${x} ${660 + (i % 2) * 70}v150m0 70v140`, 12, '#c9f2fd')),
  {
    ...soft(
      smooth(
        '100 1190!, 110 800, 160 620, 260 550, 340 506, 560 500, 800 580, 990 664, 1200 626, 1400 582, 1620 620, 1900 740, 2250 820, 2520 960, 2680 1190!',
      ),
      GRASS,
      0.3,
    ),
    gloss: 0,
    inside: [patch(smooth('700 1200!, 1000 980, 1600 800, 2200 930, 2700 1200!'), '#b9e794'), ...wildflowers(34, 190, 720, 2300, 360)],
  },
  // The stone on which the log rocks.
  groundShadow(1820, 1046, 260),
  soft(smooth('1730 1046!, 1760 980, 1820 950, 1880 980, 1910 1046!'), CRACK),
];

const boat = placed(
  [
    line('M250 0V-80', 7, '#b98a62'),
    patch('M254 -82l56 14l-56 22z', YELLOW),
    solid(
      smooth('-280 -24!, -200 -4, 200 -4, 286 -24!, 230 80, 150 118!, -170 118!, -246 70'),
      RED,
      line('M-290 26Q0 50 290 26', 22, CREAM),
    ),
  ],
  { ...STANDS[4], turn: STANDS[4].angle },
);

const SHORE = Array.from({ length: 17 }, (_, i) => `${2500 - 310 * i} ${i % 2 ? 1296 : 1268}`).join(', ');
const sand = smooth(`-2720 1210, -2540 1130, -2000 1116, -1000 1134, 0 1124, 1000 1136, 2000 1120, 2620 1134, 2790 1210, ${SHORE}`);
const beach = [
  ...placed([{ d: sand, fill: '#e9fbff', line: 26, lineColor: '#e9fbff', shade: 0, gloss: 0 }], { y: 14 }),
  {
    ...patch(sand, SAND),
    inside: [
      patch(smooth('-170 1100!, 130 1100!, 150 1180, 90 1240, 170 1330!, -130 1330!, -80 1240, -190 1180'), STREAM),
      ...strewn(70, 5400, 110).map(({ x, y, size }) => patch(ellipse(x - 2700, y + 1150, 4 + 5 * size, 3 + 2 * size), '#efd394')),
    ],
  },
  patch(puffs(-20, 1136, 1, [-120, 0, 34], [-60, -8, 42], [10, 0, 38], [70, -10, 40], [116, 4, 28]), '#f2fdff'),
  ...[-2560, -1100, -480, 1010, 1760].flatMap((x, i) => starfish(x, 1224, 24, i % 2 ? '#ffb38a' : '#ffa9c6', x)),
];

const drawings: Record<FrameName, Shape[]> = {
  Mountains: mountains,
  Mountain_2: [
    rock(
      '-2460 1180!, -2340 860, -2220 680, -2000 664, -1780 682, -1680 880, -1560 1180!',
      turf(-2260, -1740, 670),
      ...cracks([-1900, 860], [-2240, 1010]),
    ),
  ],
  Tree: tree,
  Bridge: bridge,
  Bush_4: [soft(smooth('-2180 926!, -1880 926!, -1940 970, -2030 990, -2130 968'), CRACK), bush(-2030, 926, 0.7, LEAVES)],
  Bush_2: [bush(-1880, 1196, 0.85, LEAVES)],
  Beach_1: beach,
  Mountain_3: [
    rock(
      '310 780!, 370 460, 470 200, 520 56!, 750 44, 980 56!, 1030 240, 1130 480, 1230 780!',
      turf(500, 1000, 44),
      ...cracks([560, 260], [820, 380]),
    ),
  ],
  Mountain: meadow,
  Boat: boat,
  Beach_2: beach,
  Beach_3: beach,
  Bush_1: [bush(1490, 1104, 0.85, LEAVES)],
  Bush_3: [bush(2300, 1176, 0.85, '#6fc08a')],
};

export const island: Sheet = {
  ...Object.fromEntries(
    Object.entries(FRAMES).map(([name, [x, y, w, h]]) => [
      name,
      { ...cutOut(x, y, w, h, drawings[name as FrameName]), scale: w > 700 ? 0.6 : 1 },
    ]),
  ),
  Star: { size: [64, 64], shapes: [{ d: softStar(5, 28, 15), fill: '#ffe45c', line: 3, lineColor: '#ffffff', shade: 0.2 }] },
};

export const starTrail = {
  alpha: { start: 1, end: 0 },
  scale: { start: 1, end: 0.3, minimumScaleMultiplier: 0.5 },
  speed: { start: 90, end: 20 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -120, max: 120 },
  lifetime: { min: 0.8, max: 1.3 },
  frequency: 0.04,
  emitterLifetime: -1,
  maxParticles: 50,
  pos: { x: 0, y: 0 },
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 50 },
};
