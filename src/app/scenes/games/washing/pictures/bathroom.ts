/*
 * Draws the bathroom and the separate pictures that the scene lays over it. The room is one
 * picture of 2400 by 1080, painted from the wall forward; the tub, the basin and the foam at the
 * edges are pictures of their own, so that characters and the train can pass between them. The
 * shower head is painted into the room, so its position has to agree with draft.ts: its holes are
 * 300 pixels above the middle of the picture, and the water starts 290 above the middle of the
 * screen, at the same offset of 255 to the right.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { area, centred, flat, ovalShadow, soft } from '#workshop/scenery/plain';
import { pipe } from '#workshop/scenery/plumbing';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';
import { sailingBoat } from '#workshop/scenery/seaside';
import { soapBubble } from '#workshop/scenery/water';
import { drop, foam, STREAM, showerHead, stream, suds } from '../../washingBase/pictures/water.ts';

/**
 * Outline of the objects that stand out from the room, such as the duck, the tub and the basin.
 */
const INK = '#5d4a7a';
/**
 * Shared by the shower, its pipe and the rim and feet of the tub.
 */
const BRASS = '#ffd34d';
/**
 * Height at which the wall meets the floor. The floor tiles and the skirting follow it, but the
 * plain floor below the tiles has it worked in: 872 - 424 / 2 = 660. Change that shape as well
 * when the line moves.
 */
const FLOOR = 660;
/** Position of the holes in the shower head. */
const SHOWER = { x: 1200 + 255, y: 240 };

/** A toy duck that faces left. The origin is the middle of its waterline. */
export const duck: Shape[] = [
  { d: ellipse(-46, -52, 16, 8), fill: '#ff8e3c', line: 4, lineColor: INK },
  {
    d: join(smooth('-40 -16, -10 -34, 26 -30, 48 -44!, 46 -8, 20 6, -24 6'), ellipse(-18, -56, 24)),
    fill: '#ffe04a',
    line: 5,
    lineColor: INK,
    shade: 0.5,
  },
  { d: ellipse(-25, -61, 4), fill: INK, line: 0 },
];

/**
 * The towel reaches from y = 245 to 515, so its upper edge meets the rail at 246. The stripes are
 * 170 wide on a towel of 150, so that they run across its full width. `inside` comes after the
 * spread so that it is kept.
 */
const towel = (x: number, fill: string): Shape => ({
  ...soft(box(x, 380, 150, 270, 20), fill),
  inside: [440, 468].map((y) => flat(x, y, 170, 14, '#ffffff')),
});

/**
 * The foot stays at y = 312 for any height, so that bottles of different sizes stand on one line.
 * With h = 100, the body runs from 212 to 312 and the cap from 191 to 221. The cap is painted
 * first, and the body covers its lower 9 pixels.
 */
const flask = (x: number, h: number, fill: string): Shape[] => [
  soft(box(x, 306 - h, 22, 30, 6), '#ffffff'),
  soft(box(x, 312 - h / 2, 54, h, 18), fill),
];

/** A framed picture of a sailing boat, centred on (0, 0). */
const picture: Shape[] = [
  soft(box(0, 0, 210, 200, 26), '#f6c998'),
  {
    d: box(0, 0, 174, 164, 14),
    fade: ['#c8ecfc', '#fff3d6'],
    line: 0,
    inside: [...placed(sailingBoat('#f9a89a', '#ffe08a'), { y: 42, scale: 0.72 }), flat(0, 70, 190, 44, '#a6dcf0')],
  },
];

/** Soap bubbles in the air: x, y and radius. */
// biome-ignore format: triples
const BUBBLES = [
  [1180, 500, 30], [1248, 420, 17], [1215, 360, 10], [1660, 560, 26], [1640, 170, 22],
  [1690, 110, 13], [620, 500, 20], [330, 520, 28], [2080, 520, 30], [2140, 430, 16],
] as const;

/** The right half of a drawn curtain. Its rail is at y = 0. */
const curtain: Shape = {
  ...soft(smooth('6 0!, 214 0!, 236 190, 216 424!, 150 434!, 164 250, 118 120'), '#ff9fb0'),
  inside: ['M92 0Q190 160 176 434', 'M150 0Q214 200 200 434'].map((d) => ({ d, line: 10, lineColor: '#f58ba0', alpha: 0.6 })),
};

/** The tracks of the toy train. */
const rails: Shape[] = [
  ...Array.from({ length: 35 }, (_, i) => soft(box(i * 70 + 10, 1046, 34, 52, 10), '#f2cfa4', 0.3)),
  ...[1032, 1058].map((y) => soft(box(1200, y, 2420, 9, 4), '#a9b3d6', 0.2)),
];

/** A warm wall above turquoise tiles, and a floor with the light of the window on it. */
const room: Shape[] = [
  ...stripedWall(2400, 440, { stripe: 60, colors: ['#ffdcbf', '#ffe7d0'] }),
  flat(1200, 556, 2404, 220, '#dff7f2'),
  ...placed(tiles(40, 4, { w: 60, h: 54, joint: 5, round: 9, shade: 0.15, color: chequered('#83d2d0', '#9fdfd9') }), { y: 446 }),
  ...Array.from({ length: 41 }, (_, i) => soft(ellipse(i * 60, 440, 30, 20), '#ff9f86', 0.2)),
  area(-4, 420, 2404, 442, '#fffaf0', '#ffe9d0'),
  flat(1200, 872, 2404, 424, '#f3f4ff'),
  ...placed(tiles(16, 4, { w: 150, h: 106, joint: 5, round: 10, color: chequered('#c3cdf3', '#d9e0fa') }), { y: FLOOR }),
  { d: smooth('560 1090!, 660 664!, 960 664!, 980 1090!'), fill: '#ffffff', line: 0, alpha: 0.4, blur: 14 },
  area(-4, FLOOR - 22, 2404, FLOOR + 4, '#ffffff', '#cfe0e6'),
  ...rails,
  ...placed(
    [
      ...archedWindow({ frame: '#fffaf2', sill: '#ffd9a8', sky: ['#9fdaf9', '#fff3c9'] }),
      ...placed([curtain, ...placed([curtain], { mirrored: true }), soft(box(0, 0, 500, 20, 10), '#ffc14d')], { y: -448, scale: 1.06 }),
    ],
    { x: 815, y: 424, scale: 0.88 },
  ),
  ...placed(picture, { x: 1166, y: 236 }),
  { d: 'M1690 246H2030', line: 14, lineColor: '#ffc14d' },
  towel(1776, '#ff9fbf'),
  towel(1944, '#7cc3f0'),
  ...placed(
    [...placed(wallShelf(200), { y: 340 }), ...flask(-62, 100, '#5fcdbb'), ...flask(0, 130, '#ff9fbf'), ...flask(62, 80, '#ffd25e')],
    {
      x: 482,
      y: 20,
    },
  ),
  ...BUBBLES.flatMap(([x, y, r]) => soapBubble(x, y, r)),
  ...pipe(`M${SHOWER.x} ${SHOWER.y - 70}V-20`, BRASS, 41, INK),
  ...placed(showerHead(116, BRASS, INK), SHOWER),
];

/** Returns a heap of foam at each position (x, y), with `k` as its scale. */
const heaps = (...all: [x: number, y: number, k: number][]): Shape[] => all.map(([x, y, k]) => foam(x, y, k));

/**
 * Painted from back to front: the foam and the duck come before the body, which hides their lower
 * parts, and the last two heaps come after the rim, so that foam spills over it. The duck's
 * waterline at -62 lies just below the upper edge of the rim, at -50 - 13 = -63, so the duck seems
 * to float inside. The six scallops are 72 pixels apart and 80 wide, so they overlap without gaps.
 */
const bathtub: Shape[] = [
  ovalShadow(0, 96, 230, 18, '#4b5a7a'),
  ...[-140, 140].map((x) => ({ d: thick(`M${x} 50L${x * 1.12} 88`, 26), fill: BRASS, line: 6, lineColor: INK })),
  ...heaps([-168, -76, 1.15], [-96, -98, 1], [-20, -78, 1.1], [62, -74, 0.95]),
  ...placed(duck, { x: 180, y: -62, scale: 1.05 }),
  {
    d: smooth('-232 -50!, 232 -50!, 214 20, 160 66, -160 66, -214 20'),
    fill: '#ffffff',
    line: 7,
    lineColor: INK,
    shade: 0.45,
    inside: [-180, -108, -36, 36, 108, 180].map((x) => ({ d: ellipse(x, -40, 40, 42), fill: '#ffc3cf', line: 0 })),
  },
  { d: box(0, -50, 496, 26, 13), fill: BRASS, line: 7, lineColor: INK, shade: 0.4 },
  ...heaps([-196, -44, 0.6], [-128, -42, 0.45]),
];

/**
 * Front of the basin. The opening in `box_back` has a darker pink of its own, so a new colour here
 * needs a matching one there.
 */
const BASIN = '#ff8fa8';

/**
 * The keys are the names in PICTURES of config.ts. Pictures made with `centred` have their origin
 * in the middle; the others count from the upper left corner. The basin is cut into a back and a
 * front, with the characters between them in draft.ts, and the halves must meet: the back opening
 * is at 64 + 31 = 95 below the middle of the screen, and the front edge begins at 106 - 10 = 96.
 * Both are 302 wide to each side.
 */
export const bathroom: Record<string, Scene> = {
  bg: { w: 2400, h: 1080, shapes: room },
  // The tub stands as far back as the basin, so that the train passes in front of it.
  plate: centred(580, 560, placed(bathtub, { y: -76, scale: 1.12 })),
  drop: centred(16, 24, drop),
  stream: { ...STREAM, shapes: placed(stream, { x: STREAM.w / 2 }) },
  suds: centred(170, 110, suds),
  box_bg: centred(760, 240, [
    soft(ellipse(0, 56, 370, 56), '#fff0c9', 0.25),
    { d: ellipse(0, 56, 340, 45), line: 6, lineColor: '#ffffff' },
    ovalShadow(0, 52, 280, 20, '#4b5a7a'),
  ]),
  box_back: centred(640, 220, [{ d: ellipse(0, 31, 302, 32), fill: '#d8647f', line: 7, lineColor: INK, gloss: 0 }]),
  box_forward: centred(640, 240, [
    {
      d: 'M-302 -10Q0 44 302 -10L262 84Q254 114 214 114H-214Q-254 114 -262 84Z',
      fill: BASIN,
      line: 7,
      lineColor: INK,
      shine: 0.6,
      inside: [-200, -120, -40, 40, 120, 200].map((x) => ({
        d: ellipse(x, 72 - Math.abs(x) / 16, 15),
        fill: '#ffffff',
        line: 0,
        alpha: 0.75,
      })),
    },
    { d: thick('M-304 -10Q0 44 304 -10', 22), fill: '#ffc4d0', line: 7, lineColor: INK, shade: 0.4 },
  ]),
  shadow: { w: 1260, h: 30, shapes: [{ ...flat(660, 12, 1130, 12, '#4b5a7a', 6), alpha: 0.3, blur: 4 }] },
  box_screen_left: {
    w: 170,
    h: 200,
    shapes: [...heaps([76, 120, 0.5], [80, 152, 0.7], [90, 188, 0.95]), ...soapBubble(104, 74, 11), ...soapBubble(92, 40, 7)],
  },
  box_screen_right: {
    w: 100,
    h: 275,
    shapes: [...heaps([104, 190, 0.55], [102, 224, 0.7], [88, 264, 1]), ...soapBubble(78, 136, 12), ...soapBubble(88, 96, 8)],
  },
};
