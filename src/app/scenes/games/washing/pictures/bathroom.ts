import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { area, centred, flat, ovalShadow, soft } from '#workshop/scenery/plain';
import { pipe } from '#workshop/scenery/plumbing';
import { archedWindow, chequered, tiles } from '#workshop/scenery/room';
import { sailingBoat } from '#workshop/scenery/seaside';
import { soapBubble } from '#workshop/scenery/water';
import { drop, foam, showerHead } from '../../washingBase/pictures/water.ts';

const INK = '#5d4a7a';
const BRASS = '#ffd34d';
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

const towel = (x: number, fill: string): Shape => ({
  ...soft(box(x, 390, 150, 290, 20), fill),
  inside: [462, 490].map((y) => flat(x, y, 170, 12, '#ffffff')),
});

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

const room: Shape[] = [
  flat(1200, 330, 2404, 664, '#fff8ef'),
  ...tiles(20, 6, { w: 120, h: 110, color: chequered('#ffe9d6', '#ffdfc8') }),
  flat(1200, 872, 2404, 424, '#e9faf7'),
  ...placed(tiles(12, 5, { w: 200, h: 84, color: chequered('#c6ede8', '#d6f3ef') }), { y: FLOOR }),
  area(-4, FLOOR - 22, 2404, FLOOR + 4, '#ffffff', '#f0cfb4'),
  ...placed(archedWindow({ frame: '#fffaf2', sill: '#fff3e2', sky: ['#bfe6fb', '#fff6dc'] }), { x: 815, y: 440, scale: 0.9 }),
  ...placed(picture, { x: 1170, y: 290 }),
  { d: 'M1680 256H2030', line: 14, lineColor: '#ffffff' },
  towel(1770, '#ffc9dc'),
  towel(1938, '#b6e2f8'),
  ...placed(
    [...flask(-72, 100, '#9fe3d6'), ...flask(0, 130, '#ffc9dc'), ...flask(72, 80, '#ffe6a0'), ...placed(wallShelf(230), { y: 340 })],
    {
      x: 480,
      y: 80,
    },
  ),
  ...soapBubble(1215, 500, 30),
  ...soapBubble(1275, 430, 17),
  ...soapBubble(1640, 560, 26),
  ...pipe(`M${SHOWER.x} ${SHOWER.y - 70}V-20`, BRASS, 41, INK),
  ...placed(showerHead(116, BRASS, INK), SHOWER),
];

const bathtub: Shape[] = [
  ovalShadow(0, 96, 230, 18, '#4b5a7a'),
  ...[-140, 140].map((x) => ({ d: thick(`M${x} 50L${x * 1.12} 88`, 26), fill: BRASS, line: 6, lineColor: INK })),
  foam(-160, -72, 1),
  foam(-50, -64, 0.8),
  foam(60, -66, 0.9),
  ...placed(duck, { x: 170, y: -62, scale: 0.8 }),
  { d: smooth('-232 -50!, 232 -50!, 214 20, 160 66, -160 66, -214 20'), fill: '#ffffff', line: 7, lineColor: INK, shade: 0.45 },
  { d: box(0, -50, 496, 26, 13), fill: '#ffffff', line: 7, lineColor: INK, shade: 0.4 },
];

const BASIN = '#62cfdc';

/** Returns a heap of foam at each position (x, y), with `k` as its scale. */
const heaps = (...all: [x: number, y: number, k: number][]): Shape[] => all.map(([x, y, k]) => foam(x, y, k));

export const bathroom: Record<string, Scene> = {
  bg: { w: 2400, h: 1080, shapes: room },
  // The tub stands as far back as the basin, so that the train passes in front of it.
  plate: centred(580, 440, placed(bathtub, { y: -76, scale: 1.12 })),
  drop: centred(16, 24, drop),
  box_bg: centred(660, 240, [
    soft(ellipse(0, 56, 320, 52), '#ffd9e6', 0.25),
    { d: ellipse(0, 56, 292, 41), line: 6, lineColor: '#ffffff' },
    ovalShadow(0, 52, 235, 20, '#4b5a7a'),
  ]),
  box_back: centred(540, 220, [{ d: ellipse(0, 31, 252, 30), fill: '#3fa5bb', line: 7, lineColor: INK, gloss: 0 }]),
  box_forward: centred(540, 240, [
    {
      d: 'M-252 -10Q-2 40 248 -10L214 84Q206 112 170 112H-174Q-210 112 -218 84Z',
      fill: BASIN,
      line: 7,
      lineColor: INK,
      shine: 0.6,
      inside: [-160, -80, 0, 80, 160].map((x) => ({ d: ellipse(x - 2, 70 - Math.abs(x) / 16, 14), fill: '#ffffff', line: 0, alpha: 0.7 })),
    },
    { d: thick('M-254 -10Q-2 40 250 -10', 20), fill: '#a5ecf0', line: 7, lineColor: INK, shade: 0.4 },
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
