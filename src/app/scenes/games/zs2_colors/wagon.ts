/*
 * Defines a wagon with three seats and a clip for each colour. The seats, the body and the badge
 * hang on `back`, so they shake and lurch together, while the hook and the wheels stay steady. The
 * seats come before the body in the list, so the body covers the lower part of the passengers.
 */
import { box, smooth, star } from '#workshop/drawing/path';
import { type Clip, clip, event } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';

/**
 * Each key becomes the name of a clip that tints only `body`. The values have no `#` because the
 * clip appends `ff` for full opacity: `RED` gives `f03434ff`. The body is drawn in white, so the
 * tint shows unchanged.
 */
const COLORS = {
  PINK: 'f126ae',
  WHITE: 'ffffff',
  ORANGE: 'f3ae16',
  BLUE: '267ddf',
  GREEN: '36852e',
  YELLOW: 'f9fc41',
  BLACK: '282626',
  BROWN: '95683e',
  PURPLE: '6a0dad',
  RED: 'f03434',
};

/** The wheels' hubs, and their bolts. */
const BRASS = ['#ffd34d', '#a8701a'] as const;

/**
 * Counts from 0, while the names count from 1: `seat(0)` is `food1` at x = -122, and `seat(2)` is
 * `food3` at x = 122.
 */
const seat = (i: number): Part => ({ name: `food${i + 1}`, at: [-122 + i * 122, -150], on: 'back' });

/** A wagon of the train with three seats; it takes the colour of those who ride in it. */
export const wagon: Prop = {
  name: 'tractor',
  ink: '#4b2a3f',
  parts: [
    {
      name: 'hook',
      at: [-200, -80],
      shapes: [
        { d: 'M-196 -80H-232', line: 24 },
        { d: 'M-196 -80H-232', line: 8, lineColor: '#d8dde8' },
      ],
    },
    { name: 'back', at: [0, -80], shapes: [{ d: box(0, -176, 372, 150, 30), fill: '#7d6a86', gloss: 0 }] },
    seat(0),
    seat(1),
    seat(2),
    {
      name: 'body',
      at: [0, -80],
      on: 'back',
      shapes: [{ d: smooth('-200 -200!, 200 -200!, 188 -90, 160 -60, -160 -60, -188 -90'), fill: '#ffffff', shine: 1 }],
    },
    {
      name: 'badge',
      at: [0, -130],
      on: 'back',
      shapes: [
        { d: box(0, -200, 416, 26, 13), fill: '#ffd34d' },
        { d: star(0, -126, 38), fill: '#fff3a8', line: 8 },
      ],
    },
    wheel('wheel_l', [-112, -52], 54, ...BRASS),
    wheel('wheel_r', [112, -52], 54, ...BRASS),
  ],
  clips: {
    Traktor_Edet: clip(0.8, roll(0, 0.8, -1, 'wheel_l', 'wheel_r'), rattle('back', 0, 0.8, 4)),
    Traktor_Tormoz: clip(0.7, lurch('back', 0, 0.7, -3)),
    Traktor_Start: clip(0.7, lurch('back', 0, 0.7, 3), event(0.65, 'start_end')),
    ...Object.fromEntries(
      Object.entries(COLORS).map(([name, color]): [string, Clip] => [name, clip(0.1, { tint: { body: [[0, `${color}ff`]] } })]),
    ),
  },
};
