/*
 * Builds a sagging string of lights and lets it twinkle. The curve of `along` places both the
 * bulbs and their glows, and it must match the drawn cable. Each glow is attached to its bulb by
 * name and so swings with it.
 */
import { ellipse, type Point } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { pulse } from '#workshop/figures/tracks';
import { GARLAND_WIDTH } from '../fanfaresConfig.ts';
import { BLUE, GREEN, ORANGE, PINK, VIOLET, YELLOW } from './common.ts';

const COLORS = [YELLOW, PINK, BLUE, ORANGE, GREEN, VIOLET];
/**
 * Depth of the cable at its middle, where `along` gives 4 * 80 * 0.5 * 0.5 = 80. The drawn curve
 * has its control point at twice this depth, because a quadratic curve gets only halfway to it.
 */
const SAG = 80;
const CABLE = '#5b4a78';
const TWINKLE_S = 4;

/** Point on the cable. `t` is 0 at its left end and 1 at its right end. */
const along = (t: number): Point => [GARLAND_WIDTH * t, 4 * SAG * t * (1 - t)];

/**
 * The half step keeps the bulbs off the ends of the cable: the first of six sits at 1/12 of the
 * width, about 24 below the ends.
 */
const bulbs = COLORS.map((fill, i): Part => {
  const [x, y] = along((i + 0.5) / COLORS.length);
  return {
    name: `bulb${i}`,
    at: [x, y],
    shapes: [
      { d: `M${x - 11} ${y - 4}h22v20h-22Z`, fill: CABLE, line: 0 },
      { d: ellipse(x, y + 40, 24, 29), fill, line: 5, shine: 1 },
      { d: ellipse(x, y + 42, 13, 16), fill: '#ffffff', line: 0, alpha: 0.75, blur: 7 },
    ],
  };
});

const glows = COLORS.map((fill, i): Part => {
  const [x, y] = along((i + 0.5) / COLORS.length);
  return {
    name: `glow${i}`,
    at: [x, y + 40],
    on: `bulb${i}`,
    shapes: [{ d: ellipse(x, y + 40, 52), fill, line: 0, alpha: 0.55, blur: 22 }],
  };
});

/** A string of coloured lights. Its left end is at (0, 0). */
export const garland: Prop = {
  name: 'garland',
  scale: 0.9,
  parts: [
    ...glows,
    { name: 'rope', at: [0, 0], shapes: [{ d: 'M0 -400V0', line: 6, lineColor: CABLE }] },
    {
      name: 'cable',
      at: [0, 0],
      shapes: [
        { d: `M0 0Q${GARLAND_WIDTH / 2} ${2 * SAG} ${GARLAND_WIDTH} 0`, line: 6, lineColor: CABLE },
        { d: ellipse(0, 0, 15), fill: YELLOW, line: 5, shine: 1 },
      ],
    },
    ...bulbs,
  ],
  clips: {
    twinkle: clip(
      TWINKLE_S,
      ...COLORS.flatMap((_, i) => [
        swing(`bulb${i}.turn`, 0, TWINKLE_S, 1, i % 2 ? 5 : -5),
        pulse(`glow${i}`, 0, TWINKLE_S, 2, i % 2 ? 1.35 : 0.75, i % 2 ? 0.75 : 1.35),
      ]),
    ),
  },
};
