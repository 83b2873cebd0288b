/** A painter's studio: an easel, and the things around it. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { flower, hills } from '#workshop/scenery/land';
import { area, cutOut, flat, groundShadow, ovalShadow, soft } from '#workshop/scenery/plain';
import { archedWindow, floorBoards, stripedWall } from '#workshop/scenery/room';
import { sailingBoat } from '#workshop/scenery/seaside';
import { stand, strips } from '../../photorobotBase/pictures/strips.ts';
import { EASEL_SCALE, FLOOR } from '../places.ts';

/**
 * Shared outline of the easel's wooden parts and its canvas.
 */
const INK = { line: 8, lineColor: '#7d4520' };
/**
 * Spreads `INK` and adds shading and gloss. The default fill is the light wood; the legs and the
 * middle post pass darker tones, so they recede behind the crossbars.
 */
const wood = (d: string, fill = '#f0a95a'): Shape => ({ d, fill, ...INK, shade: 0.5, gloss: 0.5 });

/**
 * One leg of the easel, leaning outwards: its inner edge runs from x = 8 at the top to 172 at the
 * foot. A `way` of -1 gives the mirrored leg.
 */
const leg = (way: number): Shape => wood(polygon([way * 8, -496], [way * 50, -496], [way * 216, 494], [way * 172, 494]), '#d98c42');

/** Thick strokes of a brush across a painting, in tones of the colours below them. */
const strokes = (colors: readonly string[], top: number, bottom: number): Shape[] =>
  Array.from({ length: 9 }, (_, i): Shape => {
    // Puts each stroke in the middle of one of nine equal bands. From -340 to -60, the first lies
    // at about -324 and the last at about -76.
    const y = top + ((bottom - top) * (i + 0.5)) / 9;
    // The remainder scatters the starting points without random numbers, so the painting comes out
    // the same each time. The first four are -190, -53, -126 and 11.
    const x = -190 + ((i * 137) % 210);
    // The stroke is 190 wide and bends one way and then the other. Starting at 11 at the most, it
    // ends by x = 201 and so stays on the canvas of 464. Odd strokes begin with an upward bend,
    // even ones with a downward bend.
    return { d: `M${x} ${y}q50 ${i % 2 ? -16 : 14} 100 0t90 4`, line: 24, lineColor: colors[i % colors.length]!, alpha: 0.55 };
  });

/** A painting with an uneven edge, like one made with a broad brush. The character on the canvas stands in front of it. */
const painted = (sky: string[], ...inside: Shape[]): Frame => ({
  size: [464, 784],
  scale: 0.5,
  shapes: [
    {
      d: smooth(
        '-206 -362, -100 -370, 0 -358, 110 -372, 204 -360, 212 -240, 202 -120, 214 0, 204 130, 212 250, 206 356, 100 366, -10 354, -120 368, -204 358, -212 230, -202 110, -214 -10, -204 -130, -212 -250',
      ),
      fade: sky,
      line: 0,
      inside,
    },
  ],
});

/**
 * Painted from back to front: sky, sun, hills, then flowers. The second strokes come after the
 * hills to give the grass its texture. The flowers alternate between y = 290 and 326, and the
 * fourth takes the first colour again.
 */
const meadow = painted(
  ['#7cc8f8', '#bfe8fb', '#e6f7e0'],
  ...strokes(['#a5dafa', '#ffffff'], -340, -60),
  { d: ellipse(-110, -250, 54), fill: '#ffd84a', line: 10, lineColor: '#fff0a0' },
  ...placed([hills(600, 400, 110, 70, 2, '#8fd66f'), hills(600, 400, 170, 40, 3, '#62bd55')], { x: -300, y: 10 }),
  ...strokes(['#a8e284', '#4fae4a'], 190, 350),
  ...[-160, -60, 70, 165].flatMap((x, i) => flower(x, 290 + (i % 2) * 36, 20, ['#ff7fa8', '#ffffff', '#ffd84a'][i % 3]!)),
);
/**
 * The sea ends at y = 230 and the sand starts at 220, so the overlap leaves no gap between them.
 * The sand runs on to 400, past the lower edge of the painting.
 */
const seaside = painted(
  ['#8fdcf5', '#d6f5fb', '#fff3d0'],
  ...strokes(['#ffffff', '#b5ecfa'], -340, -100),
  area(-230, -20, 230, 230, '#2fa8e0', '#5fd0e0'),
  ...strokes(['#8fe6f0', '#1f8ccc'], 0, 220),
  ...placed(sailingBoat('#f0625f', '#ffcb3d'), { x: 120, y: -10, scale: 0.75 }),
  area(-230, 220, 230, 400, '#ffe0a0', '#f5c878'),
  ...strokes(['#fff0c8', '#eebb68'], 240, 360),
);
/**
 * The sun comes before the hills in the list, so they cover it where the two meet.
 */
const sunset = painted(
  ['#8a6fd8', '#f58fb0', '#ffc46a'],
  ...strokes(['#ffa8b8', '#a98be8'], -340, -80),
  { d: ellipse(70, -30, 92), fill: '#ffe27a', line: 14, lineColor: '#ffb85a' },
  ...placed([hills(600, 400, 110, 80, 2, '#a86fc8'), hills(600, 400, 180, 50, 3, '#7a58b8')], { x: -300, y: 10 }),
  ...strokes(['#c98fe0', '#6a48a8'], 200, 350),
);

/**
 * Listed from back to front. The canvas is centred at y = -35, the same offset at which the draft
 * places the painting; its 480 by 800 leaves a border of 8 around the painting's 464 by 784. The
 * canvas ends at y = 365, exactly where the lower ledge begins, so moving one means moving the
 * other.
 */
const easel: Shape[] = [
  ovalShadow(8, 496, 236, 20, '#7a4a2a'),
  wood(box(0, 20, 40, 900, 10), '#c77a35'),
  leg(-1),
  leg(1),
  { d: box(8, -22, 484, 806, 12), fill: '#a8701e', line: 0, alpha: 0.3, blur: 5 },
  { d: box(0, -35, 480, 800, 12), fill: '#fffdf6', ...INK, shade: 0.15, gloss: 0 },
  wood(box(0, -450, 170, 54, 16)),
  { d: ellipse(0, -450, 13), fill: '#ffe578', line: 6, lineColor: INK.lineColor },
  wood(box(0, 388, 532, 46, 16)),
];

/** Returns a splash of paint that has run down the wall. */
const splash = (fill: string, drops: [x: number, y: number, r: number][]): Shape[] => [
  soft(
    smooth(
      '-34 -46, -14 -66, 12 -56, 22 -40, 50 -50, 74 -34, 62 -8, 70 12, 62 26, 58 72, 48 84, 38 72, 36 34, 20 32, 14 104, 2 118, -10 104, -14 38, -34 36, -40 58, -50 64, -58 54, -60 24, -80 8, -74 -14, -54 -26',
    ),
    fill,
    0.25,
  ),
  ...drops.map(([x, y, r]) => soft(ellipse(x, y, r), fill, 0.25)),
  { d: 'M-40 -8q6 -20 26 -26', line: 8, lineColor: '#ffffff', alpha: 0.6 },
];

/** Returns an open pot on the floor, with paint that has run over its rim. */
const pot = (x: number, y: number, paint: string): Shape[] =>
  placed(
    [
      groundShadow(0, 0, 104, '#7a4a2a'),
      soft('M-44 -84H44L38 -6Q0 10 -38 -6Z', '#f4f1fa', 0.6),
      soft(ellipse(0, -84, 46, 15), '#d9d3e8', 0),
      soft(ellipse(0, -83, 38, 11), paint, 0),
      soft('M-40 -78Q0 -62 40 -78V-52Q32 -40 25 -52V-58Q17 -64 11 -56V-30Q2 -18 -7 -30V-56Q-15 -64 -21 -56Q-32 -44 -40 -58Z', paint, 0.2),
    ],
    { x, y },
  );

/**
 * The brush is drawn upright, with the end of its handle at the origin and its tip at -200.
 * Turning it therefore makes it fan out from the foot, inside the jar.
 */
const brush = (x: number, turn: number, handle: string, paint: string): Shape[] =>
  placed(
    [
      flat(0, -70, 11, 140, handle, 5),
      flat(0, -142, 16, 22, '#dfe3ee', 3),
      soft(smooth('-9 -150!, -13 -172, 0 -200!, 13 -172, 9 -150!'), paint, 0.3),
    ],
    {
      x,
      y: -20,
      turn,
    },
  );

/**
 * The jar comes after the brushes and hides the lower ends of their handles. Of the brushes, the
 * upright one is last and so lies in front of the two leaning ones.
 */
const brushes: Shape[] = [
  groundShadow(0, 0, 110, '#7a4a2a'),
  ...brush(-14, -16, '#f08a8a', '#5cc46e'),
  ...brush(14, 15, '#8fc6f2', '#ff8d7a'),
  ...brush(0, 0, '#ffd36b', '#a98be8'),
  soft('M-46 -96H46L40 -8Q0 10 -40 -8Z', '#9fdcd2', 0.6),
  flat(0, -62, 84, 14, '#ffffff99'),
];

/**
 * The keys are the frame names that the draft and the config ask for, so they must stay in step.
 * `Back_Tile` is 100 wide with stripes of 50, one of each colour, so it repeats without a seam.
 * The floor's light strip overshoots its frame by 4 on both sides, which keeps its ends out of the
 * picture. `Plate` is stored at `EASEL_SCALE`, the largest size at which the draft shows it.
 */
export const studio: Sheet = {
  ...strips,
  StripStand: stand('#f0a95a', '#ffe0a8', '#fff4e0'),
  Back_Tile: cutOut(0, 0, 100, 100, stripedWall(100, 100, { stripe: 50, colors: ['#ffeeb0', '#fff5cd'] })),
  Floor: cutOut(0, 0, 360, 1080 - FLOOR, [
    ...floorBoards(360, 1080 - FLOOR, { wood: '#eec490', joints: '#d9a971' }),
    area(-4, -4, 364, 20, '#fffaf0', '#ffeccb'),
    flat(180, 22, 368, 5, '#cf9d66'),
  ]),
  Window: { size: [444, 500], shapes: placed(archedWindow({ frame: '#fffaf0', sill: '#fffaf0' }), { y: 205 }) },
  Pots: { size: [230, 150], shapes: [...pot(-46, 44, '#ff8d8d'), ...pot(50, 58, '#7cc4f5')] },
  Brushes: { size: [180, 250], shapes: placed(brushes, { y: 108 }) },
  Painting_0: meadow,
  Painting_1: seaside,
  Painting_2: sunset,
  Plate: { size: [636, 1058], scale: EASEL_SCALE, shapes: easel },
  Spot_1: {
    size: [307, 272],
    shapes: placed(
      splash('#ffb4a6', [
        [-92, -40, 10],
        [88, -58, 8],
      ]),
      { x: -10, y: -36 },
    ),
  },
  Spot_2: {
    size: [240, 353],
    shapes: placed(
      splash('#b5e08c', [
        [-84, -52, 9],
        [86, 40, 8],
      ]),
      { x: -30, y: -90, scale: 0.8, mirrored: true },
    ),
  },
  Spot_3: { size: [365, 244], shapes: placed(splash('#d9b6f0', [[92, -24, 10]]), { x: -60, y: -60, scale: 0.7 }) },
};
