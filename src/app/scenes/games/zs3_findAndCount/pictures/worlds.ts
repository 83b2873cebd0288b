/** Five planets that a child can tell apart from a distance. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, polygon, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { flower, tree } from '#workshop/scenery/land';
import { soft, strewn } from '#workshop/scenery/plain';
import { lighthouse, palm, sailingBoat, starfish } from '#workshop/scenery/seaside';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { wavelet } from '#workshop/scenery/water';
import { at, frontOf, globe, LINE, lodger, MIDDLE, painted, part, peeps, planet, topping } from './planets.ts';

/**
 * A tint multiplies the colours of a picture, so white pieces take on exactly the planet's colour.
 */
const WHITE = '#ffffff';
/**
 * Gives an outline from `topping` the glossy look that the ice cream, the cheese and the garden
 * share.
 */
const icing = (d: string, fill: string, inside: Shape[] = []): Shape[] => [{ d, fill, line: LINE, shade: 0.3, gloss: 0.4, inside }];

/* ---- The striped giant, around which a small moon flies ---- */

/** Half the width of the striped planet. It is narrower than the others, to leave room for the ring. */
export const SLIM = 224;
/**
 * The curve falls by 50 and 14 and then rises by the same amounts, so a stripe with `y` -46 passes
 * x 0 at 18 and ends at -46 again. Its ends at ±240 lie beyond `SLIM`, outside the globe.
 */
const stripe = (y: number, width: number, color: string): Shape => stroke(`M-240 ${y}q60 34 120 50t120 14t120 -14t120 -50`, width, color);
/** Returns the front half of a flat ring. The centre of the ring is (0, 0). */
const hoop = (rx: number, ry: number, width: number) =>
  `M${-rx} 0A${rx} ${ry} 0 0 0 ${rx} 0L${rx - width} -4A${rx - width} ${ry - width * 0.42} 0 0 1 ${width - rx} -4Z`;
/**
 * The far half is the front half turned by 180 degrees around the same centre, so a change to
 * `hoop` keeps both halves matched.
 */
const ring = (far: boolean): Shape[] =>
  at(
    0,
    70,
    [
      { d: hoop(269, 78, 50), fill: '#fff0c9', line: LINE, shade: 0.3 },
      { d: hoop(250, 67, 14), fill: '#f6a9cf', line: 0 },
    ],
    far ? { turn: 180 } : {},
  );

/**
 * `painted` numbers its pieces by position: `PLANETA_PART_3` is the spot at (70, 186), and a piece
 * inserted before it would make `Planeta_1` move something else. The icon picks `ringBehind`,
 * `clouds` and `ring` by name. In `Orbita`, the moon is at an end of its path at 0, 4 and 8, and
 * in the middle, 42 lower, at 2 and 6. First and last values are equal, so the clip can repeat
 * without a jump.
 */
export const ringPlanet = planet(
  'ringPlanet',
  [
    part('ringBehind', ring(true)),
    ...painted(
      globe(WHITE, [stripe(-214, 30, '#e9dcf4'), stripe(-134, 42, '#eee2f6'), stripe(-46, 26, '#e6d8f2')], SLIM),
      [{ ...patch(ellipse(0, MIDDLE, SLIM - 3, 205), '#ffffff00'), inside: [stripe(72, 26, '#c9b2e0'), stripe(128, 34, '#d5c2e8')] }],
      at(70, 186, [soft(ellipse(0, 0, 38, 14), '#b79ad6', 0.3), patch(ellipse(2, 2, 20, 6), '#efe4f8')]),
    ),
    part('clouds', [patch(topping(5, 8, { rx: SLIM, reach: -3 }), '#fffaf2', 0.6)]),
    part('ring', ring(false)),
    { name: 'moon', at: [0, 132], shapes: at(0, 132, [{ d: ellipse(0, 0, 21), fill: '#ff9ec4', line: 4, shine: 0.7 }]) },
  ],
  {
    Planeta_1: clip(6, swing('PLANETA_PART_3.x', 0, 6, 1, 22)),
    Orbita: clip(8, move({ 'moon.x': '0 -215, 4 215, 8 -215', 'moon.y': '0 -42, 2 0, 4 -42, 6 0, 8 -42' })),
  },
);

/* ---- Ice cream ---- */

const SPRINKLES = ['#ff7f9f', '#5cc8f2', '#ffd24a', '#7fd67a', '#b58cf0'];
// biome-ignore format: a table
const SPRINKLED = [[-150, 128], [-108, 150], [-62, 124], [-74, 176], [-26, 150], [-28, 198], [14, 122], [30, 174], [70, 140], [84, 186], [122, 124], [128, 162], [164, 112]] as const;
/**
 * The index varies colour and angle without randomness: sprinkle 6 gets colour 6 % 5 = 1 and a
 * turn of 420, which looks like 60.
 */
const sprinkles = SPRINKLED.flatMap(([x, y], i) => at(x, y, [patch(box(0, 0, 22, 9, 4), SPRINKLES[i % 5]!)], { turn: 70 * i }));
/**
 * Seven starting points with one line to each side give the crossed pattern. The lines start above
 * the cone and end below its tip, so the pattern reaches every edge.
 */
const wafer: Shape[] = [
  {
    d: smooth('-38 0!, 38 0!, 6 120!, -6 120!'),
    fill: '#f2b469',
    line: LINE,
    shade: 0.5,
    inside: [-3, -2, -1, 0, 1, 2, 3].flatMap((i) => [-1, 1].map((side) => stroke(`M${i * 24} -20l${side * 70} 150`, 4, '#d99345'))),
  },
];
/**
 * Four small circles form the wavy lower edge. They do not make the scoop taller, because 0.66 +
 * 0.34 = 1: with `r` 40 they are centred at y 26.4, have radius 13.6 and end at 40.
 */
const scoop = (fill: string, r: number): Shape[] => [
  {
    d: join(ellipse(0, 0, r), ...[-0.66, -0.22, 0.22, 0.66].map((k) => ellipse(k * r, r * 0.66, r * 0.34))),
    fill,
    line: LINE,
    shade: 0.7,
    gloss: 1,
  },
];
/**
 * The stem comes first, so that the fruit covers its lower end.
 */
const cherry: Shape[] = [
  { d: 'M0 -24q2 -30 24 -40', line: 6, lineColor: '#6f9a4a' },
  { d: ellipse(0, 0, 26, 24), fill: '#ef4468', line: LINE, shine: 1 },
];
/**
 * One blade is repeated every 60 degrees. Its tip is about 62 from the centre, so the blades reach
 * the edge of each sweet drawn here, of which the largest has radius 42. The default stripes are
 * pale because those sweets are tinted; the lollipop is not, and passes its own pink.
 */
const swirl = (r: number, stripes = '#dcc8ea'): Shape[] => [
  {
    d: ellipse(0, 0, r),
    fill: WHITE,
    line: LINE,
    shade: 0.4,
    inside: [0, 60, 120, 180, 240, 300].flatMap((turn) => at(0, 0, [patch(smooth('0 0!, 14 -30, 44 -44!, 40 -20'), stripes)], { turn })),
  },
];

/**
 * The creature comes first in the list, as on the other planets that have one, so that the globe
 * hides it until it looks out. Shapes use the planet's coordinates, and `at` is the point around
 * which a part turns: the foot of the lollipop's stick and the bottom of the cherry. The sprinkles
 * come before the icing, which covers them where they meet.
 */
export const icePlanet = planet(
  'icePlanet',
  [
    ...lodger('#6fb7ee'),
    part('wafer', at(-168, -170, wafer, { turn: -22 })),
    { ...part('lollipop', [stroke('M146 -100L186 -196', 9, '#fff6ea')], at(194, -214, swirl(42, '#ff9cc0'))), at: [146, -100] },
    { ...part('cherry', at(14, -242, cherry)), at: [14, -220] },
    ...painted(
      globe(WHITE),
      at(-180, -196, scoop(WHITE, 40), { turn: -22 }),
      at(-200, -248, scoop(WHITE, 32), { turn: -22 }),
      at(-96, -196, swirl(28)),
      at(98, -180, swirl(30)),
    ),
    part('icing', sprinkles, icing(topping(6, 22), '#fff8ec')),
  ],
  { Planeta_2: clip(5, swing('lollipop.turn', 0, 5, 1, 5), swing('cherry.turn', 0, 5, 2, 6)), ...peeps('Pers_', 4) },
);

/* ---- Cheese, with a garland for the mice ---- */

// biome-ignore format: a table
const HOLES = [[-196, 66, 22], [-128, 142, 30], [-64, 196, 15], [-20, 148, 19], [52, 180, 27], [120, 134, 17], [176, 98, 26], [-180, 118, 10], [4, 204, 9], [134, 182, 11]] as const;
// biome-ignore format: a table
const DENTS = [[-196, -60, 20], [204, -36, 24], [-120, -160, 16], [116, -176, 13], [-226, 6, 11], [20, 78, 15]] as const;
/**
 * The light ellipse sits lower than the dark one, which leaves a dark crescent at the top and
 * makes the hole look deep. With `r` 30, the dark one starts 24 above the centre and the light one
 * 12 above it. The stroke brightens the lower rim.
 */
const hole = ([x, y, r]: readonly [number, number, number]): Shape[] => [
  { d: ellipse(x, y, r, r * 0.8), fill: '#dd922c', line: 0, inside: [patch(ellipse(x + 3, y + r * 0.35, r, r * 0.75), '#f3b443')] },
  stroke(`M${x - r * 0.9} ${y + r * 0.45}a${r} ${r * 0.8} 0 0 0 ${r * 1.8} 0`, 4, '#fff0a8'),
];
/**
 * Offsets of half a step keep the row symmetrical: x runs from -195 to 195, with the middle
 * pennants at -15 and 15.
 */
const PENNANTS = Array.from({ length: 14 }, (_, i) => 30 * (i - 6.5));
/**
 * Both the line and the pennants take their height from here, so the pennants stay attached. At x
 * 0 it is 94 + 14 = 108, below the front edge of the characters' area.
 */
const string = (x: number) => frontOf(x) + 14;
/**
 * Passed to `lodger` as a shape behind the head, which covers the lower part of the ear.
 */
const ear = (x: number): Shape[] => [{ d: ellipse(x, -30, 25), fill: '#c9c3d6', line: LINE }, patch(ellipse(x, -28, 14), '#ffb8cc')];

/**
 * The flag is separate from its pole because only the flag is tinted; if one moves, the other has
 * to follow. It is `PLANETA_PART_1`, and the 14 pennants are 2 to 15. The pole comes before the
 * globe, which hides its foot. The nine hiding places are 100 / 8 = 12.5 degrees apart.
 */
export const cheesePlanet = planet(
  'cheesePlanet',
  [
    ...lodger('#c9c3d6', [...ear(-34), ...ear(34)], [patch(ellipse(0, 16, 7, 5), '#f2779a')]),
    part('pole', [stroke('M150 -130L176 -286', 8, '#fff6ea')]),
    part('cheese', globe('#ffd257', HOLES.flatMap(hole))),
    part(
      'top',
      icing(
        topping(4, 7, { reach: 3 }),
        '#fff4c2',
        DENTS.map(([x, y, r]) => patch(ellipse(x, y, r, r * 0.6), '#f2d06e', 0.85)),
      ),
    ),
    part('string', [stroke(`M-212 ${string(-212)}${PENNANTS.map((x) => `L${x} ${string(x)}`).join('')}L212 ${string(212)}`, 4, '#fffaf0')]),
    ...painted(
      [
        {
          d: smooth('174 -284!, 206 -290, 236 -272, 262 -276!, 254 -226!, 228 -222, 200 -240, 167 -236!'),
          fill: WHITE,
          line: LINE,
          shade: 0.4,
        },
      ],
      ...PENNANTS.map((x) => at(x, string(x), [{ d: polygon([-12, 0], [12, 0], [0, 25]), fill: WHITE, line: 3, shade: 0.2 }])),
    ),
  ],
  peeps('3Pers_', 9),
);

/* ---- The sea, with islands ---- */

const island = (palmHeight: number): Shape[] => [
  patch(ellipse(0, 5, 58, 15), '#dff6ff', 0.8),
  soft(smooth('-46 6!, -26 -8, 0 -13, 28 -8, 46 6!, 0 14'), '#ffe3a3', 0.4),
  ...at(2, -6, palm({ top: [40, -palmHeight], reach: 120 }), { scale: 0.22 }),
];
/**
 * The origin is the middle of the lower edge. Four scallops of 33 each lead back across the width
 * of 132. The pole is drawn in `shore`, because it is not tinted.
 */
const parasol: Shape[] = [
  {
    d: 'M-66 0A66 62 0 0 1 66 0Q50 -12 33 0Q16 -12 0 0Q-16 -12 -33 0Q-50 -12 -66 0Z',
    fill: WHITE,
    line: LINE,
    inside: [-33, 33].map((x) => patch(ellipse(x, 6, 16, 66), '#efe4f4')),
  },
];

/**
 * The eye is at x -9 and the tail at 20, so the fish looks to the left. The mirrored copy looks to
 * the right, towards the first one.
 */
const minnow: Shape[] = [
  { d: smooth('-18 0, -4 -9, 10 -3, 20 -9!, 20 9!, 10 3, -4 9'), fill: WHITE, line: 3, shade: 0.3 },
  patch(ellipse(-9, -1, 2), '#3a2a55'),
];

// biome-ignore format: a table
const WAVES = [[-190, 110], [-40, 206], [60, 128], [-70, 138]] as const;

/**
 * `Planeta_2` lifts `PLANETA_PART_2`, the ball at (112, 164), so the parasol has to stay the only
 * piece before it. The boat shares a part with the island and moves with it. The palm turns around
 * its foot, which the sea hides because it comes later in the list.
 */
export const seaPlanet = planet(
  'seaPlanet',
  [
    ...lodger(
      '#ff9a76',
      [],
      [-22, 0, 22].map((x) => patch(ellipse(x, -24 - (x ? 0 : 5), 5), '#ffd0b8')),
    ),
    { ...part('palm', at(-188, -92, palm({ top: [-10, -330], reach: 160, nuts: true }), { scale: 0.4 })), at: [-188, -92] },
    part('shore', at(70, -176, lighthouse('#f2788c', '#fff0a0', '#8a7cb8'), { scale: 0.34 }), [stroke('M184 -70L206 -170', 8, '#fff6ea')]),
    part(
      'sea',
      globe('#4fb6f0', [
        { ...patch(ellipse(0, 40, 250, 120), '#8fe0fb', 0.55), blur: 10 },
        ...WAVES.map(([x, y]) => wavelet(x, y, 44, '#c4efff', 5)),
      ]),
    ),
    part('beach', [
      { d: topping(6, 9), fill: '#effbff', line: LINE, lineColor: '#3d78b8', shade: 0.1 },
      {
        ...patch(topping(6, 6, { reach: -6, lower: -15 }), '#fff0cb'),
        inside: [-150, -70, 10].map((y) => stroke(`M-240 ${y}q40 34 80 30t80 14t80 4t80 -12t80 -4t80 -34`, 9, '#f8e0ac')),
      },
    ]),
    part('islands', at(-122, 172, island(200)), at(10, 184, sailingBoat('#f2788c', WHITE), { scale: 0.36 })),
    ...painted(
      at(207, -166, parasol, { turn: 14 }),
      at(112, 164, [{ d: ellipse(0, 0, 19), fill: WHITE, line: 4, inside: [patch(ellipse(-2, 0, 7, 19), '#e4d6ec')] }]),
      starfish(-186, 76, 17, WHITE, 14),
      at(66, 128, minnow),
      at(-46, 140, minnow, { mirrored: true }),
    ),
  ],
  {
    Planeta_2: clip(5, swing('palm.turn', 0, 5, 1, 2.5), swing('islands.y', 0, 5, 1, 4), swing('PLANETA_PART_2.y', 0, 5, 2, 5)),
    ...peeps('Pers_', 4),
  },
);

/* ---- A garden with a home underneath ---- */

const cottage: Shape[] = [
  thing(box(0, -34, 84, 72, 6), '#fff3dc'),
  thing(box(-16, -24, 24, 46, 11), '#c98a5c', { line: 4 }),
  thing(box(20, -38, 24, 24, 6), '#ffe27a', { line: 4 }),
];
/**
 * Drawn around the same origin as `cottage`, but kept apart because it is tinted. Both are placed
 * at (150, -136) with a turn of 12, and these values have to change together.
 */
const roof: Shape[] = [{ d: smooth('-62 -62!, -40 -96, 0 -126!, 40 -96, 62 -62!, 0 -70'), fill: WHITE, line: LINE, shade: 0.5 }];
/**
 * The bars reach 20 from the centre and the pane only 17, so the cross meets the frame on all
 * sides.
 */
const lamp = (x: number, y: number): Shape[] =>
  at(x, y, [
    { d: ellipse(0, 0, 17), fill: '#ffe68a', line: 5, lineColor: '#8a5a3c', inside: [stroke('M-20 0H20M0 -20V20', 4, '#8a5a3c')] },
  ]);
/**
 * The arch has half the width of the box, 25 of 50, so the sides run straight into it.
 */
const door: Shape[] = [
  { d: join(box(0, 14, 50, 50, 4), ellipse(0, -6, 25, 26)), fill: WHITE, line: 5, shade: 0.4 },
  patch(ellipse(13, 8, 4), '#8a5a3c'),
];

/** Returns a pale stripe on the grass, as a lawn mower leaves it. */
const mown = (y: number): Shape[] => [stroke(`M-250 ${y}Q0 ${y + 110} 250 ${y}`, 44, '#e8f9cc')];

/**
 * Tree and cottage come before the earth, which hides their lower ends. Roof, door and flowers are
 * tinted and come last, in front of the globe and the grass.
 */
export const gardenPlanet = planet(
  'gardenPlanet',
  [
    ...lodger('#a6e35a', [stroke('M-14 -30q-4 -22 -20 -26M14 -30q4 -22 20 -26', 6, '#5c8f3a')]),
    { ...part('tree', at(-188, -96, tree(0, 0, 0.4, '#6cc765'))), at: [-188, -96] },
    part('cottage', at(150, -136, cottage, { turn: 12 })),
    part(
      'earth',
      globe('#c98f62', [
        ...strewn(12, 420, 110).map(({ x, y, size }) => patch(ellipse(x - 210, y + 110, 8 + 9 * size, 5 + 6 * size), '#dba87c')),
      ]),
    ),
    part('grass', icing(topping(13, 13), '#7fce63'), [
      { ...patch(topping(5, 4, { reach: -6, lower: -22 }), '#dcf4ba'), inside: [...mown(-110), ...mown(10)] },
    ]),
    part('lamps', lamp(-74, 160), lamp(78, 158)),
    ...painted(
      at(150, -136, roof, { turn: 12 }),
      at(0, 164, door),
      flower(-150, 104, 20, WHITE),
      flower(136, 112, 18, WHITE),
      flower(-206, 40, 17, WHITE),
    ),
  ],
  { Planeta_2: clip(5, swing('tree.turn', 0, 5, 1, 2.5)), ...peeps('Pers_', 4) },
);
