/*
 * Builds the scenery of the garden as plain drawing data, without any game logic. Small helpers
 * return lists of shapes, which end up in three kinds of result: strips to be repeated side by
 * side, a sheet of single pictures, and two animated props. Within a list, later shapes cover
 * earlier ones, so the order of the entries matters. Pictures that belong together are cut from
 * one shared drawing, so that a change reaches both.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { rubberDuck } from '#workshop/scenery/bathroom';
import { basket } from '#workshop/scenery/furniture';
import { sunflower } from '#workshop/scenery/garden';
import { hazy } from '#workshop/scenery/haze';
import { bush, flower, grassVerge, house, pebbles, tree, wildflowers } from '#workshop/scenery/land';
import { cutOut, ovalShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { pipe, valveWheel } from '#workshop/scenery/plumbing';
import { cloud, sun } from '#workshop/scenery/sky';
import { drop, foam, STREAM, showerHead, stream, suds } from '../../washingBase/pictures/water.ts';

/**
 * The `Grass` slope fades into this colour and `greentile` begins with it. With a different value
 * in one of them, a seam would show where they meet.
 */
const GRASS = '#c3e58c';
const METAL = '#9fb6cc';
/**
 * Outlines the pipes, the tub, the shower head and the tap wheel, so that they look like one set.
 */
const INK = '#4c5a78';

/** A hedge with a few flowers. Muddy characters in front of it are easy to see. */
const hedge: Shape[] = [
  {
    d: join(box(172, 130, 360, 140, 0), ...[-28, 30, 88, 144, 200, 256, 316, 372].map((x, i) => ellipse(x, 56 + (i % 2) * 8, 44, 40))),
    fill: '#6fbf5c',
    line: 0,
  },
  ...[40, 128, 214, 300].flatMap((x, i) => [
    soft(ellipse(x, 98 + (i % 2) * 34, 40, 26), '#80cb6a', 0.3),
    ...flower(x - 18, 74 + (i % 3) * 20, 11, i % 2 ? '#ffd1e2' : '#ffffff'),
  ]),
  { d: box(172, 196, 360, 14, 0), fill: '#3f8f3a', line: 0, alpha: 0.3, blur: 4 },
];

/** Pictures that are repeated side by side. */
export const strips: Record<string, Scene> = {
  skytile: { w: 64, h: 540, sky: ['#8fd4f8', '#d9f2fb', '#fff3d4'], shapes: [] },
  greentile: {
    w: 480,
    h: 800,
    sky: [GRASS, '#a9d972', '#93ce66'],
    shapes: wildflowers(19, 20, 130, 440, 370, 11),
  },
  zabortile: { w: 344, h: 200, shapes: hedge },
  beachtile: {
    w: 480,
    h: 180,
    sky: ['#ecd9b2', '#f2e2c0', '#e6cfa4'],
    shapes: pebbles(20, 75, 440, 90, '#dcc398'),
  },
  roadtile: {
    w: 120,
    h: 50,
    shapes: grassVerge('#97d171'),
  },
};

/**
 * Draws the soil first and then calls `plant` at x = -90, 0 and 90, so the plants overlap the
 * soil. In `Garden_1`, the plant at -90 gets leaves with tips at (-120, -19), (-90, -34) and (-60,
 * -19): half the lean is added to y, which makes the outer leaves lower.
 */
const bed = (plant: (x: number) => Shape[]): Frame => ({
  size: [330, 150],
  shapes: [soft(smooth('-155 46, -120 14, 0 6, 120 14, 155 46, 0 62'), '#c9a377'), ...[-90, 0, 90].flatMap(plant)],
});

/**
 * One long pipe, from which `Pipe_1` and `Pipe_2` are cut. The cuts span x from -40 to 300 and
 * from 230 to 430, so both contain the straight stretch from 230 to 280 and can overlap there. The
 * path runs on to 440, past the second cut, so that its end does not show.
 */
const plumbing = pipe('M0 -40V-110Q0 -160 50 -160H280Q330 -160 330 -110V20Q330 70 380 70H440', METAL, 47, INK);
/**
 * Made once for both basket pictures, so that back and front fit each other. They are separate
 * pictures so that something can be drawn between them. A width of 710 in pictures of 770 leaves
 * 30 at each side, before the small shifts in x.
 */
const wicker = basket({ w: 710, h: 160, handle: false });

/** A round rug on the grass. What stands on it does not seem to float. */
const rug = (y: number, half: number, fill: string): Shape[] => [
  {
    ...soft(ellipse(0, y, half, half * 0.15), fill, 0.2),
    inside: [{ d: ellipse(0, y, half * 0.93, half * 0.115), line: 5, lineColor: '#ffffff' }],
  },
];

/** A shiny puddle of mud under the basket. */
const puddle: Shape[] = [
  soft(smooth('-372 82, -330 50, -180 58, 0 40, 200 58, 340 48, 374 80, 300 112, 120 108, -60 122, -260 110'), '#8f5f3c', 0.5),
  ...['M-330 78Q-300 66 -262 70', 'M250 100Q300 98 330 84', 'M-150 108Q-60 114 20 110'].map(
    (d): Shape => ({ d, line: 8, lineColor: '#ffffff', alpha: 0.55 }),
  ),
];

/**
 * The front wall comes last and hides the lower parts of the duck and the foam. Its upper edge
 * dips from -76 to -17.5 in the middle, almost where the oval opening ends (-76 + 58 = -18). If
 * one of the two curves changes, the other must follow, or a gap appears.
 */
const tub: Shape[] = [
  ...rug(104, 302, '#a8dcf0'),
  ovalShadow(10, 112, 250, 22, '#3f6f8a'),
  { d: ellipse(0, -76, 290, 58), fill: '#d3e0ec', line: 10, lineColor: INK, shade: 0.4 },
  { d: ellipse(0, -68, 262, 40), fill: '#7fd2fa', line: 0, shade: 0.3 },
  ...placed(rubberDuck(), { x: 10, y: -46 }),
  foam(-170, -84, 1.1),
  foam(180, -78, 0.9),
  {
    d: 'M-290 -76C-280 2 280 2 290 -76L250 90C200 140 -200 140 -250 90Z',
    fill: '#bccee0',
    line: 10,
    lineColor: INK,
    shade: 0.6,
    shine: 0.5,
    inside: [-20, 40].map((y) => ({ d: `M-290 ${y}C-240 ${y + 72} 240 ${y + 72} 290 ${y}`, line: 8, lineColor: '#93a9c2' })),
  },
];

/**
 * The shapes are laid out around the middle of `size` and may reach beyond it. The slope of
 * `Grass` runs to 1240 at each side, although half the width is 1210, so its ends stay out of the
 * picture. `Pipe_3` does the same with 340 against 310.
 */
export const garden: Sheet = {
  Grass: {
    size: [2420, 154],
    scale: 0.5,
    shapes: [
      {
        d: smooth('-1240 90!, -1240 -40, -800 -70, -400 -66, 0 -30, 400 0, 800 -30, 1240 -54, 1240 90!'),
        fade: ['#c9eba8', GRASS, GRASS],
        line: 0,
      },
    ],
  },
  Tree: { size: [240, 340], shapes: tree(0, 160, 0.6, '#a0d78b') },
  Sun: { size: [320, 320], shapes: sun(0, 0, 74) },
  Bush: { size: [240, 130], shapes: [bush(0, 40, 0.6, '#a9dd93')] },
  // The house is drawn leaning to the left, because the game turns it to the right by the same angle.
  House: { size: [240, 230], shapes: placed(house(0, 84, 0.88, '#f7b7a6', '#fffcf5'), { turn: -8 }) },
  Garden_1: bed((x) => [-30, 0, 30].map((lean) => soft(leaf([x, 32], [x + lean, -34 + Math.abs(lean) / 2], 13), '#7cc467'))),
  Garden_2: bed((x) => [soft(ellipse(x, 14, 38, 26), '#7cc467'), soft(ellipse(x, 2, 25, 24), '#b2e29c')]),
  Sunflowers: standingFrame(hazy([...sunflower(-64, 130), ...sunflower(6, 190), ...sunflower(70, 146)], '#e2f4c8', 0.25)),
  Leyka: { size: [260, 140], shapes: placed(showerHead(116, '#ff7a5c', INK), { y: 24 }) },
  Pipe_1: cutOut(-40, -197, 340, 160, plumbing),
  Pipe_2: cutOut(230, -200, 200, 340, plumbing),
  Pipe_3: {
    size: [620, 90],
    shapes: [...pipe('M-340 0H340', METAL, 47, INK), { d: box(-292, 0, 26, 62, 8), fill: METAL, line: 7, lineColor: INK }],
  },
  // The tub is drawn above the centre of its picture. This leaves room for the train, which passes in front of it.
  Rakovina: { size: [660, 640], scale: 0.6, shapes: placed(tub, { y: -130, scale: 1.08 }) },
  Korzina_Back: { size: [770, 240], scale: 0.75, shapes: placed(wicker.back, { x: 4, y: 222 }) },
  Korzina_Front: {
    size: [770, 260],
    scale: 0.75,
    shapes: [...puddle, ...placed(wicker.front, { x: -5, y: 73 })],
  },
  drop: { size: [16, 24], scale: 2, shapes: drop },
  stream: cutOut(-STREAM.w / 2, 0, STREAM.w, STREAM.h, stream),
  suds: { size: [170, 110], shapes: suds },
};

/** The wheel of the tap. */
export const kran: Prop = {
  name: 'kran',
  ink: INK,
  scale: 0.7,
  parts: [
    {
      name: 'wheel',
      at: [0, 0],
      shapes: valveWheel(54, '#ff7a5c'),
    },
  ],
  clips: { Kran: clip(0.5, move({ 'wheel.turn': '0 0, 0.5 270' })) },
};

/**
 * The position serves both as the pivot of the part and as the place of the drawing, so each cloud
 * grows and shrinks around itself. The names connect the parts with their tracks and must differ.
 */
const CLOUDS = [
  { name: 'large', x: -900, y: 10, size: 0.7 },
  { name: 'small', x: 60, y: -30, size: 0.45 },
  { name: 'middle', x: 640, y: 50, size: 0.55 },
];
/**
 * Size of a cloud over the 24 seconds of the clip. It is 0 at both ends, so the jump from x = 620
 * back to 0 cannot be seen. A copy that is 12 seconds behind has its full size at that moment.
 */
const gathering = '0 0 rise, 3 1, 21 1 fall, 24 0';

/** Clouds that form, drift and melt away. The game shows a second copy that starts half a cycle later, so that the sky is never empty. */
export const clouds: Prop = {
  name: 'clouds',
  scale: 0.5,
  parts: CLOUDS.map(({ name, x, y, size }) => ({ name, at: [x, y], shapes: [cloud(x, y, size)] })),
  clips: {
    play: clip(24, ...CLOUDS.flatMap(({ name }) => [move({ [`${name}.x`]: '0 0 line, 24 620' }), sized(name, gathering)])),
  },
};
