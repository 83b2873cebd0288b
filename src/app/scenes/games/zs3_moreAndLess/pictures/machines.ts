/*
 * Draws the crate and the machines around it, with the clips that `Line` plays by name. Three
 * props show the crate in turn: `incoming` while the belt brings it, `arm` while it is opened,
 * filled and closed, and `outgoing` while it leaves. All of them have their origin at the middle
 * of its base and stand at the same point of the scene, so one can replace another without a
 * visible jump. The lever in `outgoing` follows a paw position calculated from the friend's place
 * and scale.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point } from '#workshop/drawing/path';
import { clip, event, type Key, type Moves, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { area, flat, strewn } from '#workshop/scenery/plain';
import { eye, patch, rod, stroke } from '#workshop/scenery/setting';
import { BELT, BOX, FRIEND } from '../measures.ts';

export const INK = '#4b2a3f';
const WOOD = '#eeb46c';
const STEEL = '#b6c3d9';
const STRAW = ['#f3cf7c', '#ffe29a', '#e8bd66'];
const VIOLET = '#9a86ea';
const RIM = '#ff7a6b';
const GOLD = '#ffcf4d';
/**
 * Five places of 166 and two rows of 196, with a margin for the frame: 890 by 438 pixels.
 */
const [W, H] = [5 * BOX.apart + 60, 2 * BOX.row + 46];

/** Returns straw on which the characters stand, along the floor or the shelf at this height. */
const straw = (y: number): Shape[] =>
  strewn(90, W - 60, 20).map(({ x, y: dy, size }) => ({
    d: `M${x - W / 2 + 30} ${y - dy}l${12 + size * 22} ${-16 * (0.5 - size)}`,
    line: 5,
    lineColor: STRAW[Math.floor(size * 3)],
  }));

const nails = (x: number, ys: number[]) => ys.map((y): Shape => ({ d: ellipse(x, y, 5), fill: '#96602e', line: 0 }));
const slat = (d: string, fill = WOOD): Shape => ({ d, fill, line: 5, lineColor: INK, shade: 0.3, gloss: 0.4 });

/** A crate that stands on (0, 0). It is open towards the child, and has a shelf. */
const openCrate: Shape[] = [
  {
    d: box(0, -H / 2, W - 20, H - 20, 4),
    fade: ['#fbe3b6', '#fff3d8'],
    line: 0,
    inside: [
      ...[1, 2, 4, 5].map((i) => flat(0, (-H * i) / 6, W, 4, '#f3d8a6')),
      // The shadows under the shelf and under the upper edge
      ...[10 - BOX.row, 36 - H].map((y) => area(-W / 2, y - 18, W / 2, y + 26, '#d79a4c70', '#d79a4c00')),
    ],
  },
  ...straw(-BOX.row - 22),
  { d: box(0, -15 - BOX.row, W - 40, 12, 2), fill: WOOD, line: 4, lineColor: '#b57c3e', shade: 0 },
  ...straw(-24),
  ...[-12, 12 - H].map((y) => slat(box(0, y, W - 20, 24, 4), RIM)),
  ...[-1, 1].flatMap((side) => [
    slat(box(side * (W / 2 - 13), -H / 2, 26, H, 6), RIM),
    ...[-18, 18 - H].flatMap((y) => [slat(box(side * (W / 2 - 18), y, 46, 46, 12), GOLD), ...nails(side * (W / 2 - 18), [y])]),
  ]),
];

/**
 * The 23 pixels at the top and at the bottom stay free for the frame, which leaves (438 - 46) / 4
 * = 98 for each board.
 */
const BOARD = (H - 46) / 4;
/**
 * The boards are stacked upwards, with centres at -72, -170, -268 and -366. They are 52 pixels
 * narrower than the crate, so the posts at its sides, 26 pixels wide each, remain visible when it
 * is shut.
 */
const lid: Shape[] = [0, 1, 2, 3].flatMap((i) => {
  const y = -23 - BOARD * (i + 0.5);
  return [
    slat(box(0, y, W - 52, BOARD, 4), i % 2 ? '#f6c786' : '#f9d297'),
    { d: `M${-300 + 150 * ((i * 3) % 4)} ${y - 8}q60 -10 130 0m-90 22q40 8 110 0`, line: 3, lineColor: '#dfa660' },
    ...[-1, 1].flatMap((side) => nails(side * (W / 2 - 52), [y])),
  ];
});
/**
 * The lid must come last to cover the inside. This closed crate has to look like `arm` with its
 * lid down, because the two are exchanged in view.
 */
const crate = [...openCrate, ...lid];

/**
 * Holds the crate at `from` until `start`, then moves it at the speed of the belt. `Line`
 * calculates the belt's time from the same speed, so crate and belt keep together: 1920 pixels
 * take 2.4 seconds in both. The extra 0.001 keeps the second key after the first when `start` is
 * 0.
 */
const ride = (from: number, to: number, start = 0): Moves =>
  move({ 'crate.x': `0 ${from} line, ${start + 0.001} ${from} line, ${start + Math.abs(to - from) / BELT.speed} ${to}` });

export const incoming: Prop = {
  name: 'incoming',
  scale: 1,
  parts: [{ name: 'crate', at: [0, 0], shapes: crate }],
  clips: { Tonnel_1: clip(BELT.bringing / BELT.speed, ride(-BELT.bringing, 0)) },
};

/**
 * Returns the position of the friend's paw when the friend's arm has turned by this angle, in degrees. The lever's knob stays in the paw while the
 * friend pulls.
 */
const pawAt = (turn: number): Point => {
  const angle = (turn * Math.PI) / 180;
  // Turns the point (94, 144) about the shoulder. A negative angle lifts the paw, since y grows
  // downwards: -95 degrees gives about (135, -106).
  const [x, y] = [94 * Math.cos(angle) - 144 * Math.sin(angle), 94 * Math.sin(angle) + 144 * Math.cos(angle)];
  // The friend is mirrored in the scene, hence the minus before its scale in x. Subtracting the
  // box's position converts the result to the origin of the props. At 0 degrees, this gives about
  // (658, -128).
  return [FRIEND.x - FRIEND.scale * (112 + x) - BOX.x, FRIEND.y + FRIEND.scale * (56 + y) - BOX.y];
};
const KNOB = pawAt(0);
/**
 * The lever turns about this point, 92 pixels to the left of the resting knob and 8 above it.
 */
const PIVOT: Point = [KNOB[0] - 92, KNOB[1] - 8];
/**
 * Length at which the rod is drawn. `lever.wide` stretches or shrinks it from there to reach the
 * knob.
 */
const ROD = 100;

/** Returns the movement of the lever while the friend's arm turns by these angles. */
function lever(...turns: [time: number, turn: number][]): Moves {
  const joined: Record<'knob.x' | 'knob.y' | 'lever.turn' | 'lever.wide', Key[]> = {
    'knob.x': [],
    'knob.y': [],
    'lever.turn': [],
    'lever.wide': [],
  };
  // Adds one key to all four tracks, so that knob and rod agree at each key. The knob's values are
  // offsets from `KNOB`, while the rod's angle and length are measured from `PIVOT`.
  const add = (time: number, turn: number) => {
    const [x, y] = pawAt(turn);
    const [dx, dy] = [x - PIVOT[0], y - PIVOT[1]];
    joined['knob.x'].push([time, x - KNOB[0], 'line']);
    joined['knob.y'].push([time, y - KNOB[1], 'line']);
    joined['lever.turn'].push([time, (Math.atan2(dy, dx) * 180) / Math.PI, 'line']);
    // At rest, the distance is about 92, so the rod is drawn at 0.92 of its length.
    joined['lever.wide'].push([time, Math.hypot(dx, dy) / ROD, 'line']);
  };
  add(...turns[0]!);
  for (const [i, [to, end]] of turns.slice(1).entries()) {
    // The list in the loop lacks the first turn, so `i` points to the turn before the current one.
    const [from, start] = turns[i]!;
    // The paw follows an arc, and a single straight move would cut across it, so each turn is
    // split into five steps. The cubic formula makes it start and end gently: from 0 to -95
    // degrees, the first step reaches 0.104 of the way, about -9.9.
    for (const share of [0.2, 0.4, 0.6, 0.8, 1]) add(from + (to - from) * share, start + (end - start) * share * share * (3 - 2 * share));
  }
  return { move: joined };
}
/** Time in which the gripper lets go of the crate, in seconds. */
const RELEASE = 0.3;

/**
 * The post, rod, pivot and knob hang on `machine`, whose origin is at y = 0, so changing its
 * height raises or sinks them together. The lever clips join up: `lever_up` starts at -30 degrees,
 * where `lever_down` ends. The crate is hidden until `Tonnel_2` shows it, and `FRONT` rides on it,
 * so a label put there leaves with it. `myPause` comes at 0.28 seconds, just before the crate
 * moves at 0.3, and is the moment at which `Line` attaches the label and starts the belt.
 */
export const outgoing: Prop = {
  name: 'outgoing',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'machine', at: [PIVOT[0], 0] },
    {
      name: 'post',
      at: PIVOT,
      on: 'machine',
      shapes: [{ d: box(PIVOT[0] - 34, -106, 110, 200, 26), fill: VIOLET, line: 6, shade: 0.4 }],
    },
    { name: 'lever', at: PIVOT, on: 'machine', shapes: rod(`M${PIVOT}h${ROD}`, 12, STEEL, 5) },
    { name: 'pivot', at: PIVOT, on: 'machine', shapes: [{ d: ellipse(...PIVOT, 24), fill: GOLD, line: 6, shine: 0.6 }] },
    { name: 'knob', at: KNOB, on: 'machine', shapes: [{ d: ellipse(...KNOB, 15), fill: '#ff5a5a', line: 6, shine: 0.8 }] },
    { name: 'crate', at: [0, 0], shapes: crate, hidden: true },
    { name: 'FRONT', at: [0, -H / 2], on: 'crate' },
  ],
  clips: {
    Tonnel_2: clip(
      RELEASE + BELT.removing / BELT.speed,
      show('crate', 0, 0, 'crate', 'crate'),
      ride(0, -BELT.removing, RELEASE),
      event(RELEASE - 0.02, 'myPause'),
    ),
    lever_rest: clip(0.1, move({ 'machine.high': '0 0' })),
    lever_in: clip(0.4, lever([0, 0], [0.4, 0]), move({ 'machine.high': '0 0, 0.3 1.08, 0.4 1' })),
    lever_down: clip(1, lever([0, 0], [0.35, -95], [0.5, -95], [0.9, -30])),
    lever_up: clip(2.2, lever([0, -30], [1.1, -30], [1.6, -95], [2, 0]), move({ 'machine.high': '0 1, 2 1, 2.2 0' })),
  },
};

/**
 * `side` is -1 for the left finger and 1 for the right one. The golden pad reaches from -456 to
 * -432, so it overlaps the crate's upper edge at -438.
 */
const finger = (side: number): Shape[] => {
  const d = `M0 ${-H - 42}H${side * 250}L${side * 300} ${-H - 4}`;
  return [...rod(d, 20, STEEL, 5, INK), { d: box(side * 300, -H - 6, 84, 24, 8), fill: GOLD, line: 5, lineColor: INK }];
};

/** A gripper with a friendly face, on a rod from the ceiling. */
const gripper: Shape[] = [
  { d: box(0, -H - 190, 32, 280, 6), fill: STEEL, line: 5, lineColor: INK },
  ...finger(-1),
  ...finger(1),
  ...placed(
    [
      { d: box(0, 0, 178, 120, 52), fill: VIOLET, line: 6, lineColor: INK, shine: 0.8 },
      { d: box(0, 2, 140, 82, 36), fill: '#fff6e4', line: 5, lineColor: INK, shade: 0.2, gloss: 0 },
      ...[-28, 28].flatMap((x) => eye(x, -8, 15)),
      ...[-50, 50].map((x) => patch(ellipse(x, 16, 10, 7), '#ff9aa0')),
      stroke('M-16 18q16 15 32 0', 6, INK),
    ],
    { y: -H - 66 },
  ),
];

/**
 * A single key holds the lid at full height for the whole clip.
 */
const SHUT = move({ 'lid.high': '0 1' });
const gone = (part: string): Moves => show(part, 0, 0, null, null);
/**
 * Undoes `gone`, since the same arm is used again for the next box.
 */
const there = (part: string): Moves => show(part, 0, 0, part, part);

/**
 * `FOODBOXHOLDER_T` holds the characters. At y = -21, its lower row stands on the floor, and the
 * upper one, 196 pixels higher, at -217, the top of the shelf. The lid hangs from its upper edge,
 * so it opens by shrinking upwards. `Korobka_3_Out` hides crate and lid at once, as `outgoing`
 * shows its own crate from then on, and only the gripper rises.
 */
export const arm: Prop = {
  name: 'arm',
  scale: 1,
  parts: [
    { name: 'crate', at: [0, 0], shapes: openCrate },
    { name: 'FOODBOXHOLDER_T', at: [0, -21] },
    { name: 'lid', at: [0, 23 - H], shapes: lid },
    { name: 'gripper', at: [0, -H], shapes: gripper },
  ],
  clips: {
    Korobka_3_In: clip(1, SHUT, there('crate'), there('lid'), move({ 'gripper.y': '0 -300, 0.7 0' })),
    Korobka_3_Open: clip(0.7, move({ 'lid.high': '0 1, 0.7 0', 'gripper.y': '0 0, 0.3 8, 0.7 0' })),
    Korobka_3_Clouse: clip(0.7, move({ 'lid.high': '0 0, 0.7 1', 'gripper.y': '0 0, 0.3 8, 0.7 0' })),
    Korobka_3_Out: clip(0.7, SHUT, gone('crate'), gone('lid'), move({ 'gripper.y': '0 0, 0.7 -300' })),
  },
};
