/** A magician's booth on wheels, and the ring in the circus tent. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { drape, toyBalloon } from '#workshop/scenery/fair';
import { area, centred, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { bunting } from '#workshop/scenery/room';

/**
 * Spread this before any `line` of its own that a shape has, as in `gold`: the later value wins,
 * so 5 replaces 7.
 */
const INK = { line: 7, lineColor: '#5a2447' };
const gold = (d: string): Shape => ({ d, fill: '#ffcb3d', ...INK, line: 5, shade: 0.5 });

/** Returns a red and white roof with its tip at (0, -`height`) and its eaves at y = 0. */
export const roof = (half: number, height: number, line: number): Shape[] => {
  // Seven stripes fill the whole width, and the odd number makes both outer ones red. With `half`
  // = 244, each is about 69.7 wide, from -244 to 244.
  const stripes = [0, 1, 2, 3, 4, 5, 6].map((i) => ({
    left: -half + (i * 2 * half) / 7,
    width: (2 * half) / 7,
    fill: i % 2 ? '#fff6ea' : '#f0484f',
  }));
  // The ellipses come first, so that the roof covers their upper halves and leaves a scalloped
  // fringe below the eaves. The stripes meet at 1.2 times the height, above the tip, so they still
  // have a sixth of their width there instead of shrinking to a point.
  return [
    ...stripes.map(
      ({ left, width, fill }): Shape => ({ d: ellipse(left + width / 2, 0, width / 2, width * 0.42), fill, ...INK, line, shade: 0.4 }),
    ),
    {
      d: smooth(`${-half} 0!, ${-half * 0.45} ${-height * 0.42}, 0 ${-height}!, ${half * 0.45} ${-height * 0.42}, ${half} 0!`),
      fill: '#fff6ea',
      ...INK,
      line,
      shade: 0.4,
      inside: stripes.map(({ left, width, fill }) => ({ d: polygon([0, -height * 1.2], [left, 0], [left + width, 0]), fill, line: 0 })),
    },
  ];
};

const wheel = (x: number): Shape[] =>
  placed([{ d: ellipse(0, 0, 44), fill: '#f0484f', ...INK }, gold(ellipse(0, 0, 27)), { d: star(0, 1, 18), fill: '#fff6ea', line: 0 }], {
    x,
    y: 392,
  });

/** A lit bulb with its halo. */
const lamp = (x: number, y: number, r: number): Shape[] => [
  { d: ellipse(x, y, r * 2.1), fill: '#ffd860', line: 0, alpha: 0.7, blur: r },
  { d: ellipse(x, y, r), fill: '#fffbd0', line: 0 },
];

/**
 * Painted from back to front. The lamps at 233 are midway between the edge of the panel at 224 and
 * that of the box at 242. The base starts at 308, where the panel ends, and the roof's eaves at
 * -384 cover the top of the box.
 */
const cabinet: Shape[] = [
  groundShadow(-10, 432, 424, '#7a3f2a'),
  { d: box(0, -20, 484, 730, 12), fill: '#4f8fe8', ...INK, shade: 0.4 },
  {
    d: box(0, -32, 448, 680, 10),
    fade: ['#fff3cf', '#ffeef0', '#e9d3fb'],
    ...INK,
    line: 4,
    shade: 0,
    // Spotlights that meet behind the character, and a small stage under it.
    inside: [
      ...[-2, -1, 0, 1, 2].map(
        (i): Shape => ({
          d: polygon([i * 60 - 16, -380], [i * 60 + 16, -380], [i * 190 + 60, 330], [i * 190 - 60, 330]),
          fill: '#ffffff',
          line: 0,
          alpha: 0.5,
        }),
      ),
      { d: ellipse(0, 300, 250, 64), fill: '#f7a8b4', line: 0, shade: 0.3 },
      { d: ellipse(0, 284, 236, 52), fill: '#ffe0d6', line: 0, shade: 0.2 },
    ],
  },
  ...[-1, 1].flatMap((way) => [-300, -210, -120, -30, 60, 150, 240].flatMap((y) => lamp(way * 233, y, 8))),
  { d: box(0, 346, 488, 76, 14), fill: '#4f8fe8', ...INK, shade: 0.6 },
  ...wheel(-150),
  ...wheel(150),
  ...placed(roof(244, 76, 7), { y: -384 }),
  gold(star(0, -466, 26)),
];

/**
 * The size leaves room for the star's tip at -492 and the wheels' lowest point at 436, as the
 * drawing reaches 520 up and down from its centre.
 */
export const booth: Scene = centred(516, 1040, cabinet);

/**
 * `RING` is the y around which the back of the ring is laid out: the floor starts 10 above it, and
 * the barrier spans it.
 */
const [W, H, RING] = [2400, 1080, 770];

/**
 * The ball rests on (x, y), so its centre is `r` higher: with y = 1000 and r = 60, it is at 940.
 */
const ball = (x: number, y: number, r: number): Shape[] => [
  groundShadow(x, y, r * 2, '#7a3f2a'),
  {
    ...soft(ellipse(x, y - r, r), '#3f9cf0'),
    line: 5,
    lineColor: '#1f4a8a',
    inside: [flat(x, y - r, 2 * r, r * 0.9, '#fff6ea'), { d: star(x, y - r, r * 0.42), fill: '#f0484f', line: 0 }],
  },
];

/**
 * The zigzag cord runs past the sides and is clipped by the body. The top skin is painted last and
 * hides the cord's upper ends.
 */
const drum = (x: number, y: number): Shape[] =>
  placed(
    [
      groundShadow(0, 0, 230, '#7a3f2a'),
      {
        ...soft('M-76 -130H76L96 0Q0 24 -96 0Z', '#9a6ff0'),
        line: 5,
        lineColor: '#4a2a8a',
        inside: [{ d: 'M-100 4L-56 -126L-24 12L4 -126L32 12L58 -126L100 4', line: 9, lineColor: '#ffe9a8' }],
      },
      { ...soft(ellipse(0, -130, 80, 20), '#ffd860'), line: 5, lineColor: '#4a2a8a' },
    ],
    { x, y, scale: 0.8 },
  );

const balloons = (x: number, y: number): Shape[] =>
  ['#ff5f75', '#45c98a', '#ffc93d'].flatMap((fill, i) => {
    // The middle balloon floats 70 higher than its neighbours. For x = 410 and y = 690, they are
    // at (368, 440), (410, 370) and (452, 440), with strings that meet at (410, 690).
    const [bx, by] = [x + (i - 1) * 42, y - 250 - (i % 2) * 70];
    return [
      { d: `M${x} ${y}Q${bx} ${y - 100} ${bx} ${by}`, line: 3, lineColor: '#fff6ea' },
      ...placed(toyBalloon(fill, 10), { x: bx, y: by, scale: 0.24 }),
    ];
  });

/** The x of the booths. Each stands in a light of its own. */
const SPOTS = [725, 1215, 1710];
/**
 * The beams match the booths of an unscaled row: 1200, the middle of the picture, plus the x in
 * `reservoirsPos`, such as 1200 - 475 = 725. Move both together.
 */
const spotlight = (x: number): Shape => ({
  d: polygon([x - 50, -40], [x + 50, -40], [x + 270, 1000], [x - 270, 1000]),
  fill: '#ffe9a0',
  line: 0,
  alpha: 0.3,
  blur: 14,
});

/**
 * Drawn once for the left side and used again, mirrored at x = `W`, for the right.
 */
const curtain = drape(790, '#d8293f', '#ffcb3d');

/**
 * The order gives the depth. The barrier hides the lower ends of the tent's stripes, and the ball
 * and drum come last because they stand in front of it. The stripes are 140 wide and 280 apart at
 * the bottom, so the dark sky shows between them in equal bands.
 */
export const bigTop: Scene = {
  w: W,
  h: H,
  sky: ['#571a52', '#8a2458'],
  shapes: [
    ...Array.from(
      { length: 13 },
      (_, i): Shape => ({ d: polygon([W / 2, -900], [i * 280 - 550, RING], [i * 280 - 410, RING]), fill: '#842659', line: 0 }),
    ),
    ...SPOTS.map(spotlight),
    ...placed(bunting(W, ['#f5868a', '#fff6ea', '#7fc0f5', '#8fd8b0']), { y: 0 }),
    area(0, RING - 10, W, H, '#c9774a', '#e8a868'),
    ...SPOTS.map((x): Shape => ({ d: ellipse(x, 925, 255, 62), fill: '#ffedb0', line: 0, alpha: 0.9, blur: 14 })),
    ...curtain,
    ...placed(curtain, { x: W, mirrored: true }),
    area(0, RING - 70, W, RING + 14, '#e8304a', '#b81f45'),
    ...Array.from({ length: 20 }, (_, i): Shape => ({ d: star(60 + i * 120, RING - 22, 22), fill: '#ffcb3d', line: 0 })),
    flat(W / 2, RING - 72, W, 22, '#ffcb3d'),
    ...balloons(410, RING - 80),
    ...balloons(W - 385, RING - 80),
    ...ball(412, 1000, 60),
    ...drum(W - 384, 1000),
  ],
};
