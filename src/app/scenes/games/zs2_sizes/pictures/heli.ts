/*
 * Draws a helicopter as a tree of parts and gives it named clips. `hover` carries `hull`, and
 * `hull` carries the rest, directly or through the arm joints, so `stop` and `stay` sway the whole
 * craft from the top while `move` rocks the hull. The list of parts runs from back to front: the
 * cabin's opening, the seats and the pilot come before `belly`, which covers their lower ends.
 * Positions are in the picture's own coordinates, even for a part that hangs on another. Seats and
 * joints have no shapes; they mark places for characters and pivots for the waving arm.
 */
import { driversSeat } from '#components/friend/driversSeat';
import { box, ellipse, smooth, star } from '#workshop/drawing/path';
import { clip, type Moves, move, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { roll } from '#workshop/scenery/vehicle';

const RED = '#ff6f61';
const CREAM = '#fff1d6';
const YELLOW = '#ffd34d';
/**
 * Colour of the mast and the skids. Each skid path is drawn twice, first as a wide line and then
 * as a narrower steel one, so a dark rim remains: 30 and 14 leave 8 on both sides.
 */
const STEEL = '#d8dde8';

/** The cabin's opening. In it two characters stand behind the rim, and one between them on a bench. */
const CABIN = { x: 86, left: -130, right: 302, top: -226, rim: 172 };
/**
 * Height from which the middle seat and both boxes of the bench are measured, so that they move
 * together. The cushion reaches from 36 to 76, and the block under it from 44 to 204. The block
 * thus ends below the rim at 172, where the belly hides its lower edge.
 */
const BENCH = 44;
/**
 * Returns an empty part that marks a place for a character. `x` counts from the middle of the
 * cabin, but `y` is used as it is: `seat(1, -108, 200)` lies at (-22, 200). Seat 2 must stay
 * before the bench in the list, and seats 1 and 3 after it, or the characters would overlap the
 * bench wrongly.
 */
const seat = (i: number, x: number, y: number): Part => ({ name: `food_${i}`, at: [CABIN.x + x, y], on: 'hull' });

/** The pilot sits in the nose, and waves with one arm. */
const PILOT = { x: -246, y: 62, scale: 0.355 };
/**
 * Makes the parts that hold the pilot's pieces. The pairs of names, such as `HAND` and `HAND_L`,
 * are the same ones that `Pilot` passes to its driver, so a change here has to be made there too.
 */
const pilot = driversSeat([PILOT.x, PILOT.y], PILOT.scale);
/**
 * Converts a point of the unscaled pilot into the picture's coordinates. The shoulder (-112, 56)
 * comes to about (-285.8, 81.9). The elbow is also measured from the pilot, not from the shoulder,
 * although it hangs on it; otherwise the forearm would turn about the wrong point.
 */
const joint = (name: string, x: number, y: number, on: string): Part => ({
  name,
  at: [PILOT.x + x * PILOT.scale, PILOT.y + y * PILOT.scale],
  on,
});

/**
 * Returns a rotor blade that is `2 * reach` long, with a red band near both ends. For the main
 * rotor, with x = 20 and reach = 360, the blade runs from -340 to 380 and the left band from -328
 * to -284, so 12 units of cream remain outside it.
 */
const blades = (x: number, y: number, reach: number, wide: number): Part['shapes'] => [
  { d: box(x, y, 2 * reach, wide, wide / 2), fill: CREAM, line: 9 },
  { d: box(x - reach + 34, y, 44, wide, wide / 2), fill: RED, line: 9 },
  { d: box(x + reach - 34, y, 44, wide, wide / 2), fill: RED, line: 9 },
];

const parts: Part[] = [
  { name: 'hover', at: [0, -260] },
  { name: 'hull', at: [0, 60], on: 'hover' },
  {
    name: 'tail',
    at: [300, 60],
    on: 'hull',
    shapes: [
      {
        d: smooth('280 -110!, 330 -60, 352 -110, 356 -190, 352 -226, 392 -230!, 402 -120, 392 -10, 350 90, 280 160!'),
        fill: RED,
        shine: 0.6,
      },
      { d: smooth('355 -196, 394 -200!, 399 -160!, 354 -156'), fill: CREAM, line: 0, shade: 0.3 },
    ],
  },
  { name: 'tail_rotor', at: [374, -122], on: 'hull', shapes: [{ d: box(374, -122, 16, 116, 8), fill: CREAM, line: 8 }] },
  { name: 'tail_hub', at: [374, -122], on: 'hull', shapes: [{ d: ellipse(374, -122, 13), fill: YELLOW, line: 8 }] },
  {
    name: 'cabin',
    at: [CABIN.x, 0],
    on: 'hull',
    shapes: [
      { d: smooth('-176 230!, -172 -90, -120 -222, 0 -266, 120 -268, 244 -236, 326 -140, 346 0, 350 230!'), fill: RED, shine: 0.8 },
      {
        d: smooth(`${CABIN.left} 220!, ${CABIN.left} -90, -76 -188, 86 ${CABIN.top}, 236 -190, ${CABIN.right} -90, ${CABIN.right} 220!`),
        fill: '#ffe9c6',
        line: 9,
        shade: 0.5,
        gloss: 0,
      },
    ],
  },
  {
    name: 'mast',
    at: [20, -270],
    on: 'hull',
    shapes: [{ d: smooth('-34 -258!, -10 -300!, 50 -300!, 74 -260!'), fill: STEEL }],
  },
  { name: 'rotor', at: [20, -310], on: 'hull', shapes: blades(20, -310, 360, 26) },
  { name: 'hub', at: [20, -310], on: 'hull', shapes: [{ d: ellipse(20, -310, 27, 21), fill: YELLOW, line: 9, shine: 0.6 }] },
  seat(2, 0, BENCH + 22),
  {
    name: 'bench',
    at: [CABIN.x, BENCH],
    on: 'hull',
    shapes: [
      { d: box(CABIN.x, BENCH + 80, CABIN.right - CABIN.left - 8, 160, 4), fill: '#d98a5c', line: 0, shade: 0.4, gloss: 0 },
      { d: box(CABIN.x, BENCH + 12, CABIN.right - CABIN.left - 8, 40, 18), fill: '#f2b184', line: 8 },
    ],
  },
  seat(1, -108, 200),
  seat(3, 108, 200),
  {
    name: 'nose',
    at: [PILOT.x, 40],
    on: 'hull',
    shapes: [
      { d: smooth('-146 200!, -146 -100, -186 -156, -262 -168, -334 -110, -368 0, -368 110, -350 200!'), fill: '#bfe9fb', shade: 0.4 },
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
    name: 'skids',
    at: [0, 290],
    on: 'hull',
    shapes: [
      ...[-170, 190].flatMap((x) => [
        { d: `M${x} 270L${x - 14} 322`, line: 30 },
        { d: `M${x} 270L${x - 14} 322`, line: 14, lineColor: STEEL },
      ]),
      { d: 'M-300 306Q-290 326 -250 326H290', line: 32 },
      { d: 'M-300 306Q-290 326 -250 326H290', line: 15, lineColor: STEEL },
    ],
  },
  {
    name: 'belly',
    at: [0, 220],
    on: 'hull',
    shapes: [
      {
        d: smooth(`-374 134!, -160 142!, -146 ${CABIN.rim}!, 352 ${CABIN.rim}!, 346 236, 290 284, 100 296, -160 294, -290 270, -358 210`),
        fill: RED,
        shine: 1,
        inside: [{ d: smooth('-400 206, -200 232, 100 236, 400 204', false), line: 26, lineColor: CREAM }],
      },
      { d: ellipse(104, 234, 42), fill: '#ffffff', line: 8, shade: 0.2, inside: [{ d: star(104, 236, 30), fill: '#ffc233', line: 0 }] },
      { d: ellipse(-342, 178, 16, 23), fill: '#fff3a8', line: 8 },
    ],
  },
];

/** Blades that whirl away from the eye and back. */
const whirl = (part: string, length: number, rounds: number): Moves => swing(`${part}.wide`, 0, length, rounds, 0.12, 1, 1);

/** A round helicopter with a pilot in its nose and room for three; it flies to the left. */
export const heli: Prop = {
  name: 'heli',
  ink: '#4b2a3f',
  scale: 0.65,
  parts,
  clips: {
    propeller: clip(0.5, whirl('rotor', 0.5, 2), roll(0, 0.5, 1, 'tail_rotor')),
    move: clip(1, move({ 'hull.turn': '0 0, 0.3 -5, 0.5 -3.5, 0.7 -5, 1 0', 'hull.y': '0 0, 0.25 8, 0.5 0, 0.75 8, 1 0' })),
    stop: clip(1.2, move({ 'hover.turn': '0 0, 0.25 7, 0.6 -3, 0.9 1, 1.2 0' })),
    stay: clip(2.4, move({ 'hover.y': '0 0, 0.6 -9, 1.2 0, 1.8 7, 2.4 0', 'hover.turn': '0 0, 0.6 0.8, 1.2 0, 1.8 -0.8, 2.4 0' })),
    friend_wave: clip(
      1.6,
      move({ 'shoulder.turn': '0 0, 0.3 96, 1.3 96, 1.6 0', 'elbow.turn': '0 0, 0.3 30, 0.5 -10, 0.7 40, 0.9 -10, 1.1 40, 1.3 10, 1.6 0' }),
    ),
  },
};
