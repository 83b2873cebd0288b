/** The helicopters and the yellow forklift, with seats for animal friends. */
import { driversSeat } from '#components/friend/driversSeat';
import { ellipse, smooth, star } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { patch, setProp, stroke } from '#workshop/scenery/setting';
import { forklift, steering } from '../../sizesBase/pictures/forklift.ts';
import { HULL, helicopter } from '../../sizesBase/pictures/helicopter.ts';

/**
 * First of the three body colours below. All three are paired with the same second colour.
 */
export const RED = '#ff6f61';
const CREAM = '#fff1d6';

/** Position and scale of the pilot, who sits in the nose of the helicopter and waves with one arm. */
const PILOT = { x: -196, y: 42, scale: 0.31 };
const pilot = driversSeat([PILOT.x, PILOT.y], PILOT.scale);
/**
 * Scales and shifts a point of the pilot: the shoulder (-112, 56) comes to about (-230.7, 59.4).
 * `friend_wave` turns the arm about these points, so they must follow `PILOT`.
 */
const joint = (name: string, x: number, y: number, on: string): Part => ({
  name,
  at: [PILOT.x + x * PILOT.scale, PILOT.y + y * PILOT.scale],
  on,
});

const cabin: Part[] = [
  {
    name: 'cabin',
    at: [0, 0],
    on: 'hull',
    shapes: [
      {
        d: HULL,
        fill: '@paint',
        shine: 0.8,
        inside: [{ d: smooth('-400 -170!, -96 -170!, -66 -40, -76 110!, -400 110!'), fill: '#c9eeff', line: 9, shade: 0.3 }],
      },
      { d: ellipse(10, -14, 44), fill: '#ffffff', line: 8, shade: 0.2, inside: [patch(star(10, -12, 32), '#ffc233')] },
    ],
  },
  pilot('BOTTOM', 'TRUSI', 'hull'),
  pilot('BODY', 'OSNOVA', 'hull'),
  pilot('HEAD', undefined, 'hull'),
  joint('shoulder', -112, 56, 'hull'),
  joint('elbow', -176, 128, 'shoulder'),
  pilot('HAND', 'HAND_L', 'elbow'),
  pilot('SLEEVE', 'RUKAV_L', 'shoulder'),
  {
    name: 'belly',
    at: [0, 0],
    on: 'hull',
    shapes: [
      {
        d: smooth('-354 52!, -200 72, -60 70, 88 50!, 70 92, 0 132, -140 152, -280 130, -336 92'),
        fill: '@paint',
        shine: 0.6,
        inside: [stroke('M-360 84Q-130 130 100 80', 18, CREAM)],
      },
    ],
  },
];

/**
 * The clip name `friend_wave` is the one that `Pilot` plays. In `stop` the craft tips by 5, swings
 * back to -2 and then 1, and ends at 0, so it comes to rest level.
 */
export const heli = setProp(
  { pos: [0, 0] },
  [0, -300],
  helicopter({
    colors: [
      [RED, '#eab66e'],
      ['#4aa9ee', '#eab66e'],
      ['#a484ea', '#eab66e'],
    ],
    trim: '#ffd34d',
    ground: [{ name: 'shadow', at: [-20, 700], shapes: [ovalShadow(-20, 700, 300, 30, '#3f7f3a')] }],
    cushions: '#8fd0f5',
    seats: ['food_1', 'food_2', 'food_3'],
    cabin,
    clips: {
      stop: clip(1.2, move({ 'hover.turn': '0 0, 0.25 5, 0.6 -2, 0.9 1, 1.2 0' })),
      friend_wave: clip(
        1.6,
        move({
          'shoulder.turn': '0 0, 0.3 96, 1.3 96, 1.6 0',
          'elbow.turn': '0 0, 0.3 30, 0.5 -10, 0.7 40, 0.9 -10, 1.1 40, 1.3 10, 1.6 0',
        }),
      ),
    },
  }),
);

const driver = driversSeat([150, 18], 0.4);

/**
 * The steering wheel stands between the head and the hand in the list, so that the hand lies on
 * top of it.
 */
export const tractor = forklift({
  paint: '#ffc233',
  stripe: '#ff9a3d',
  crew: [driver('BODY', 'OSNOVA', 'body'), driver('HEAD', undefined, 'body'), steering, driver('HAND', 'HAND_L', 'body')],
});
