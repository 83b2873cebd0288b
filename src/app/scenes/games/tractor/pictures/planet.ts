/*
 * Draws the planet scene: the night sky, the ground, the volcanoes that hold the characters, the
 * rocket, the ringed planet and the drifting stars. Shapes in a list are painted in order, so
 * whatever must be partly hidden comes first. A crater is split into a back and a front picture,
 * both worked out from the same entry in CRATERS, so that a character can stand between them. In
 * flyStars, a star's part and its clip share one name, and animateSky loops clips on separate
 * tracks.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { crystals, moonBase } from '#workshop/scenery/moonBase';
import { strewn } from '#workshop/scenery/plain';
import { sleepingMoon } from '#workshop/scenery/sky';
import { crater, glowingStar, ringedPlanet, STAR_COLORS } from '#workshop/scenery/space';
import { stone } from '#workshop/scenery/water';
import { questionMark } from '../../patternsBase/pictures/questionMark.ts';
import { CRATERS } from '../craters.ts';
import { flame } from './train.ts';

/**
 * Outline of the rocket. It has the same value as the ink of the train, so change both together.
 */
const INK = '#35265e';
/**
 * Shared by the middle of a volcano's slope and the two stones at its foot, so that they match.
 */
const ROCK = '#bba6ea';

/**
 * Both the drawn moon and the filter of the specks read these values. A speck stays only if its
 * centre is more than 66 * 1.5 = 99 pixels from the moon's centre, so the free ring follows when
 * the moon is moved or resized.
 */
const MOON = { x: 1500, y: 170, r: 66 };

/** Only small dots, because larger stars drift and light up in front of them. None of them touches the moon. */
const specks = strewn(70, 2360, 420)
  .filter(({ x, y }) => Math.hypot(x + 20 - MOON.x, y + 20 - MOON.y) > MOON.r * 1.5)
  .map(({ x, y, size }): Shape => ({ d: ellipse(x + 20, y + 20, 2 + size * 3), fill: '#ffffff', line: 0, alpha: 0.35 + size * 0.6 }));

export const night: Scene = {
  w: 2400,
  h: 480,
  sky: ['#1f2663', '#353a8f', '#5f62c0'],
  shapes: [...specks, ...sleepingMoon(MOON.x, MOON.y, MOON.r, '#c5f0f0')],
};

/**
 * Gives the hollows in the ground and on the volcanoes the same two blues. In the ground, a strewn
 * size of 0.5 gives a radius of 30 + 0.5 * 44 = 52.
 */
const dent = (x: number, y: number, r: number) => crater(x, y, r, '#a9c8ec', '#5f86c0');

/** The ground, from y = 380 to the lower edge of the screen. It hides the rocket on its pad. */
export const ground: Scene = {
  w: 2400,
  h: 700,
  shapes: [
    {
      d: smooth('-20 200!, -20 60, 160 14, 380 60, 640 26, 900 20, 1180 56, 1480 12, 1760 54, 2060 16, 2300 58, 2520 30, 2520 200!'),
      fill: '#7d6cc6',
      line: 0,
    },
    {
      d: smooth('-20 720!, -20 110!, 500 80, 1200 72, 1900 84, 2520 116!, 2520 720!'),
      fade: ['#9c92e0', '#6f9fd2', '#4a9db4', '#3a8aa0'],
      line: 0,
    },
    ...strewn(22, 2400, 540).flatMap(({ x, y, size }) => dent(x + 50, y + 130, 30 + size * 44)),
    ...placed(moonBase('#c9bdf0', '#a9d3ee'), { x: 2010, y: 168, scale: 0.62 }),
    ...placed(moonBase('#c9bdf0', '#a9d3ee'), { x: 1402, y: 104, scale: 0.38, mirrored: true }),
    ...[
      [396, 190, 0.8],
      [480, 214, 0.5],
      [690, 360, 0.9],
      [2070, 330, 0.9],
      [440, 560, 1.1],
      [1960, 600, 1.1],
    ].flatMap(([x, y, scale], i) => placed(crystals(i % 2 ? '#cfaeea' : '#aeb8ee'), { x, y, scale })),
  ],
};

/** Returns a small volcano with its opening around (x, y) and its foot at y = 50. */
const cone = (x: number, y: number, glow: string): Shape[] => {
  // The curve serves twice: as the upper edge of the slope and, thickened, as the glowing rim. It
  // must run from left to right and end at x + 98, because the path of the slope continues from
  // that point.
  const lip = `M${x - 98} ${y}Q${x} ${y + 46} ${x + 98} ${y}`;
  return [
    {
      d: `${lip}C${x + 110} ${y + 70} ${x + 118} 8 ${x + 150} 30Q${x + 172} 52 ${x + 124} 64Q${x} 90 ${x - 124} 64Q${x - 172} 52 ${x - 150} 30C${x - 118} 8 ${x - 110} ${y + 70} ${x - 98} ${y}Z`,
      fade: ['#d6c6f7', ROCK, '#9a86d8'],
      line: 0,
      inside: [
        { d: `M${x + 60} ${y}Q${x + 70} 20 ${x + 130} 70H${x + 220}V${y}Z`, fill: '#4b3a9a', line: 0, alpha: 0.25, blur: 10 },
        ...[-62, -18, 30].map((dx, i) => ({
          d: `M${x + dx} ${y + 24}q${dx / 12} 30 ${dx / 3} ${54 + (i % 2) * 26}`,
          line: 7,
          lineColor: '#9a86d8',
        })),
        ...dent(x - 84, 26, 26),
        ...dent(x + 50, 30, 20),
      ],
    },
    { d: thick(lip, 18), fill: lighter(glow, 0.45), line: 0, shade: 0.4 },
    stone(x - 140, 62, 24, ROCK),
    stone(x + 112, 68, 18, ROCK),
  ];
};

/** Colours of the light in the craters. */
const GLOWS = ['#ff9a5c', '#3fd0c4', '#ffc23d', '#ff86b8'] as const;

/** Distance of a crater's opening below the eyes of its character. */
const OPENING = 36;

/**
 * The two pictures measure y from different origins: with eyes = 10 and y = 0, the front has its
 * opening at 10 + 36 = 46, and the back has it at 46 - 70 = -24. Change OPENING rather than one of
 * the sums, or the halves drift apart. `k` names the pictures and also picks the glow, so a fifth
 * crater needs a fifth colour.
 */
const craters = CRATERS.flatMap(({ k, back: [x, y], eyes }): [string, Frame][] => [
  [
    `crater_back_${k}`,
    {
      size: [230, 140],
      shapes: [
        {
          d: ellipse(0, eyes + OPENING - 70, 98, 24),
          fill: darker(GLOWS[k], 0.45),
          line: 14,
          lineColor: lighter(GLOWS[k], 0.3),
          shade: 0,
          inside: [
            { d: ellipse(0, eyes + OPENING - 60, 84, 18), fill: GLOWS[k], line: 0, blur: 7 },
            { d: ellipse(0, eyes + OPENING - 56, 52, 11), fill: '#fffbe0', line: 0, blur: 6 },
          ],
        },
      ],
    },
  ],
  [`crater_front_${k}`, { size: [520, 300], shapes: cone(x, y + eyes + OPENING, GLOWS[k]) }],
]);

/**
 * Drawn upright around x = 0 and tilted only in `things`. The flame comes first, so that the fins
 * and the hull cover its upper end.
 */
const rocket: Shape[] = [
  ...placed(flame, { y: 46, scale: 0.7 }),
  { d: smooth('0 -4, 34 16, 48 62!, 0 40, -48 62!, -34 16'), fill: '#ff6b6b', line: 5, lineColor: INK },
  {
    d: smooth('0 -92!, 27 -48, 31 0, 20 48!, -20 48!, -31 0, -27 -48'),
    fill: '#ffffff',
    line: 5,
    lineColor: INK,
    shade: 0.5,
    inside: [{ d: ellipse(0, -88, 50, 36), fill: '#ff6b6b', line: 0 }],
  },
  { d: ellipse(0, -16, 14), fill: '#7fe6fa', line: 5, lineColor: INK },
];

export const things: Sheet = {
  ...Object.fromEntries(craters),
  rocket: { size: [200, 200], shapes: placed(rocket, { turn: 48 }) },
  planet: { size: [196, 130], shapes: placed(ringedPlanet('#ffab70'), { turn: -16 }) },
  unknown: { size: [290, 340], scale: 0.6, shapes: placed(questionMark('#8a4fe0'), { y: 22, scale: 1.7 }) },
};

/** Names of the clips, with the position at which each star lights up, and the duration of its movement in seconds. */
const DRIFTING = [
  ['BLUE_STAR_01', -900, -330, 11],
  ['BLUE_STAR_02', 1060, -240, 13],
  ['PINK_STAR_01', -350, -220, 9],
  ['PINK_STAR_02', 420, -440, 14],
  ['PINK_STAR_03', 1500, -380, 12],
  ['PINK_STAR_04', -1300, -150, 15],
  ['YELLOW_STAR_01', 250, -170, 10],
] as const;

/** Small stars that light up, drift and go out, each in its own clip. */
export const flyStars: Prop = {
  name: 'fly_stars',
  scale: 0.7,
  parts: DRIFTING.map(([name, x, y]) => ({
    name,
    at: [x, y],
    shapes: placed(glowingStar(26, STAR_COLORS[name.split('_')[0] as keyof typeof STAR_COLORS]), { x, y }),
  })),
  clips: Object.fromEntries(
    DRIFTING.map(([name, , , seconds]) => {
      // The star grows during the first second and shrinks during the last. For 11 seconds, the
      // keys are at 0, 1, 10 and 11. A duration of 2 seconds or less would put the middle keys on
      // top of each other or out of order.
      const size = `0 0 rise, 1 1, ${seconds - 1} 1, ${seconds} 0`;
      // Constant speed over the whole clip, so a longer clip means a slower star: 420 pixels take
      // 9 seconds for PINK_STAR_01 and 15 for PINK_STAR_04. The jump back to the start of a loop
      // can't be seen, because the size is 0 at both ends.
      const evenly = (to: number) => `0 0 line, ${seconds} ${to}`;
      const moves = { x: evenly(-420), y: evenly(-70), turn: evenly(-360), wide: size, high: size };
      // The prefix limits a clip to its own star, so that clips playing at the same time don't
      // overwrite each other's values.
      return [name, clip(seconds, move(Object.fromEntries(Object.entries(moves).map(([way, keys]) => [`${name}.${way}`, keys]))))];
    }),
  ),
};
