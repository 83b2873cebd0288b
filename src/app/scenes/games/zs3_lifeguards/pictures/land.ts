/** Pictures of the sky, the sea and the island, with its ground, its plants and the things on it. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, polygon, puffs, smooth, softStar, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, fir, flower, wildflowers } from '#workshop/scenery/land';
import { cutOut, groundShadow, strewn } from '#workshop/scenery/plain';
import { starfish } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud, sun } from '#workshop/scenery/sky';
import { fish, wavelet } from '#workshop/scenery/water';
import { FRAMES, type FrameName, GRAIN, STANDS, STOREY_VIEW, STRIP } from '../measures.ts';
import { rainbow, reef } from './afar.ts';
import { BARK, CREAM, foliage, GRASS, GRASS_LINE, line, RED, solid, timber, YELLOW } from './parts.ts';
import { boulder, gorge, headland, knoll, mountains, river, tower } from './rocks.ts';
import { storeys } from './storeys.ts';

/**
 * Position of the leading fish of each shoal, and whether the fish are mirrored. Two smaller fish
 * follow at offsets that are not mirrored: [660, 610] puts them at (744, 644) and (752, 576). The
 * numbers are in units before the division by GRAIN, and the shoals stay well inside the width of
 * 1026, so that no fish is cut where the picture repeats.
 */
const SHOALS = [
  [180, 420, false],
  [660, 610, true],
  [330, 770, true],
] as const;

/** The sky. This picture and that of the sea can be repeated side by side. */
export const sky: Scene = {
  w: 32,
  h: 2088 / GRAIN,
  sky: ['#62b8f2', '#9fdcfa', '#e6f8ff'],
  shapes: [],
};
/** The sea, with ripples above shoals of fish. */
export const sea: Scene = {
  w: 1026 / GRAIN,
  h: 897 / GRAIN,
  sky: ['#74d6ee', '#4dbbe8', '#3aa3e0'],
  shapes: placed(
    [
      ...SHOALS.flatMap(([x, y, mirrored]) =>
        [
          [0, 0],
          [84, 34],
          [92, -34],
        ].flatMap(([dx, dy], i) => placed(fish('#2f86c8'), { x: x + dx!, y: y + dy!, scale: i ? 0.6 : 0.8, mirrored }).slice(0, 1)),
      ).map((shape) => ({ ...shape, alpha: 0.28 })),
      ...strewn(18, 890, 800).map(({ x, y }) => ({ ...wavelet(x + 10, y + 50, 100, '#ffffff', 6), alpha: 0.35 })),
    ],
    { scale: 1 / GRAIN },
  ),
};

/** An apple tree in blossom. A group of characters stands on a platform in its branches. */
const tree = placed(
  [
    groundShadow(0, 620, 300, '#3f7f3a'),
    foliage(
      puffs(
        0,
        0,
        1,
        [-250, -60, 104],
        [-200, -200, 108],
        [-70, -270, 100],
        [76, -268, 104],
        [204, -196, 106],
        [252, -56, 102],
        [0, -90, 190],
        [-160, 40, 100],
        [160, 40, 100],
      ),
      '#b5e58e',
    ),
    ...[
      [-300, -110],
      [-220, -270],
      [-40, -330],
      [150, -310],
      [300, -130],
      [290, 10],
      [-290, 20],
    ].flatMap(([x, y]) => flower(x!, y!, 18, '#ffe3ee')),
    ...strewn(16, 480, 270).map(({ x, y }) => line(`M${x - 270} ${y - 290}q14 22 30 4q16 18 30 -4`, 5, '#93cf78')),
    timber(
      join(
        smooth('-40 30!, 40 30!, 44 300, 56 540, 110 624!, 0 634, -110 624!, -58 540, -48 300'),
        thick('M0 270Q-150 210 -190 40', 40),
        thick('M0 230Q150 190 190 40', 40),
      ),
      BARK,
      line('M-16 300q-8 60 0 110M18 470q8 50 0 100M14 110v70', 5, '#96643f'),
    ),
    foliage(puffs(-220, 96, 1, [-40, 0, 44], [14, 10, 48], [56, -10, 36]), '#8fd67c'),
    foliage(puffs(220, 96, 1, [40, 0, 44], [-14, 10, 48], [-56, -10, 36]), '#8fd67c'),
    timber(thick('M-250 20Q-120 28 0 26T250 20', 46), BARK, line('M-210 18h80M-60 34h110M130 20h70', 5, '#96643f')),
  ],
  STANDS.tree,
);

/**
 * The ropes that hang between handrail and planks end exactly on the rail. Its curve has the
 * height -62 - 42 * (x / 310)², which at x = 80 * i is -62 - 2.8 * i²: -62 in the middle and -87.2
 * at i = 3. If the ends or the sag of the rail change, 62 and 2.8 must change too. The 11 planks
 * are 52 wide at a distance of 54, so they reach from -296 to 296 and end just inside the posts.
 */
const bridge = placed(
  [
    line(`M-310 -104Q0 -20 310 -104${[-3, -2, -1, 0, 1, 2, 3].map((i) => `M${i * 80} 0V${-62 - i * i * 2.8}`).join('')}`, 6, '#c99a62'),
    ...[-312, 312].map((x) => timber(box(x, -52, 28, 136, 12), BARK)),
    ...Array.from({ length: 11 }, (_, i) => timber(box(54 * (i - 5), 14, 52, 38, 11), i % 2 ? '#f0c98e' : '#e5b574')),
  ],
  STANDS.bridge,
);

/** A boat at anchor beside the island. */
const boat = placed(
  [
    timber(box(272, -110, 14, 220, 7), BARK),
    solid(polygon([278, -216], [340, -190], [278, -160]), YELLOW),
    solid(
      smooth('-300 -8!, 230 -8, 330 -34!, 270 70, 190 116!, -240 116!, -286 60'),
      RED,
      line('M-310 2H230L340 -28', 30, CREAM),
      line('M-300 84H300', 14, '#4a9be0'),
    ),
    ...[-170, -50, 70].map((x) => solid(ellipse(x, 46, 18), '#c4ebfd')),
    line(ellipse(186, 46, 25), 25),
    line(ellipse(186, 46, 25), 15, '#ffffff'),
    line('M161 42v8M211 42v8M182 21h8M182 71h8', 14, YELLOW),
  ],
  STANDS.boat,
);

/** Wavy edge with one wave per strip, from x = -STRIP to 2 * STRIP. */
const swell = (y: number, by: number) => `M${-STRIP} ${y}q${STRIP / 4} ${-by} ${STRIP / 2} 0${`t${STRIP / 2} 0`.repeat(5)}`;
/**
 * The wavy top edge runs to the right, and 24 scallops run back along the bottom. They cover 24 *
 * 87.5 = 2100 units, which is three strips when STRIP is 700, so the count and the width belong
 * together. A whole number of waves and of scallops per strip makes copies meet at their sides.
 * The edge is at y = 956 at x = 0, where the lawn of the cape starts at the same height.
 */
const LAWN = `${swell(956, 40)}V1130${`q-44 30 -87.5 0`.repeat(24)}Z`;
/**
 * Here the wavy edge is the shore at the bottom, and it meets the cape at y = 1280. The straight
 * top at 1100 lies above the lower edge of the lawn at 1130, so the lawn, which is painted later,
 * hides it.
 */
const SAND = `${swell(1280, 30)}V1100H${-STRIP}Z`;

/** Surf, sand and grass within these outlines. `flowering` is the width of the area with flowers. */
const ground = (sand: string, lawn: string, flowering: number): Shape[] => [
  ...placed([{ ...patch(sand, '#b9edf8'), line: 30, lineColor: '#b9edf8', shade: 0 }], { y: 26 }),
  ...placed([{ ...patch(sand, '#ffffff'), line: 12, lineColor: '#ffffff', shade: 0 }], { y: 14 }),
  patch(sand, '#efd394'),
  ...placed([patch(sand, '#fdebb8')], { y: -16 }),
  ...strewn(12, 560, 70).map(({ x, y, size }) => patch(ellipse(x + 20, y + 1166, 4 + 5 * size, 3 + 2 * size), '#efd394')),
  { d: lawn, fill: GRASS, line: 5, lineColor: GRASS_LINE, shade: 0 },
  ...wildflowers(Math.round(flowering / 60), 30, 1004, flowering, 110),
];

/** Right end of the island. Its mirror image is the left end. */
const cape = ground(
  'M-40 1100H420C600 1120 700 1160 700 1210C700 1270 480 1300 300 1284Q150 1270 0 1280H-40Z',
  'M-40 956H0C200 936 380 1010 437.5 1130q-44 30 -87.5 0q-44 30 -87.5 0q-44 30 -87.5 0q-44 30 -87.5 0q-44 30 -87.5 0H-40Z',
  200,
);

/**
 * Takes only the outline of the bush and paints it anew with `foliage`, so that it gets the thin
 * green line of the other plants. The colour given to `bush` therefore has no effect on the
 * result.
 */
const blossoming = (fill: string, petals: string): Shape[] => [
  foliage(bush(-8, -8, 0.68, fill).d, fill),
  ...[
    [-70, -34],
    [-16, -76],
    [40, -40],
  ].flatMap(([x, y]) => flower(x!, y!, 14, petals)),
];

/**
 * The type demands a drawing for each frame name, so a new frame does not compile until it has an
 * entry here. The order of the entries does not matter, because they are looked up by name. In
 * Bush_4 the blades fan out from a narrow foot: x = -70 gives a blade from (-14, 8) to (-98, -45),
 * and x = 0 gives the highest one, with its tip at (0, -80).
 */
const drawings: Record<FrameName, Shape[]> = {
  Mountains: mountains,
  Mountain: gorge,
  Mountain_2: headland,
  Mountain_3: tower,
  Tree: tree,
  Bridge: bridge,
  River: river,
  Knoll: knoll,
  Boulder: boulder,
  Boat: boat,
  Beach_1: placed(cape, { mirrored: true }),
  Beach_2: [...ground(SAND, LAWN, 630), ...starfish(420, 1216, 24, '#ffa9c6')],
  Beach_3: cape,
  Bush_1: blossoming('#7ccb78', '#ffffff'),
  Bush_2: blossoming('#6fc08a', '#ffc2dc'),
  Bush_3: [...fir(-30, 0, 0.8, '#6fc08a'), ...fir(60, 8, 0.5, '#7ccb78')],
  Rainbow: rainbow,
  Sun: [
    ...sun(0, 0, 95),
    stroke('M-44 -8q12 -17 24 0M20 -8q12 -17 24 0M-20 20q20 22 40 0', 7, '#d9903a'),
    ...[-54, 54].map((x) => patch(ellipse(x, 14, 13, 9), '#ffb08a')),
  ],
  Reef: reef,
  Cloud: [cloud(0, 0, 1)],
  Bush_4: [-70, -36, 0, 36, 70].map((x) => foliage(leaf([x / 5, 8], [x * 1.4, Math.abs(x) / 2 - 80], 15), '#7ccb78')),
};

/** Resolution of the frames that may be less sharp than usual, because they are large or far away. It is in pixels per unit. */
const SHARPNESS: Partial<Record<FrameName, number>> = {
  Mountains: 0.4,
  Mountain: 0.6,
  Mountain_2: 0.64,
  Mountain_3: 0.64,
  Tree: 0.66,
  Beach_1: 0.56,
  Beach_2: 0.56,
  Beach_3: 0.56,
  River: 0.64,
  Rainbow: 0.35,
  Sun: 0.5,
};
/**
 * Pixels per unit for the frames without an entry in SHARPNESS, such as the bridge and the boat,
 * and for all storeys. At 0.72 a width of 100 units takes 72 pixels.
 */
const USUAL = 0.72;

/**
 * Joins three sources into one sheet: the frames, the storeys and the star. Each frame cuts its
 * own rectangle out of its drawing, so whatever a drawing has outside that rectangle is lost. The
 * storeys all share one rectangle that is centred on x = 0, so they can replace each other without
 * a shift. Their prefix keeps the names apart, as in `Storey_Bench`; on equal names the later
 * entry would win. The casts are needed because `Object.entries` gives its keys as plain strings.
 */
export const island: Sheet = {
  ...Object.fromEntries(
    Object.entries(FRAMES).map(([name, [x, y, w, h]]) => [
      name,
      { ...cutOut(x, y, w, h, drawings[name as FrameName]), scale: SHARPNESS[name as FrameName] ?? USUAL },
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(storeys).map(([name, shapes]) => [
      `Storey_${name}`,
      { ...cutOut(-STOREY_VIEW.w / 2, STOREY_VIEW.top, STOREY_VIEW.w, STOREY_VIEW.h, shapes), scale: USUAL },
    ]),
  ),
  Star: { size: [64, 64], shapes: [{ d: softStar(5, 28, 15), fill: '#ffe45c', line: 3, lineColor: '#ffffff', shade: 0.2 }] },
};

/**
 * Settings for a particle emitter. A star every 0.04 seconds makes 25 per second, and as each
 * lives for 1.3 seconds at most, about 33 exist at once. The cap of 50 is thus not reached; a
 * longer life or a shorter interval could reach it, and then the trail would get gaps.
 */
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
