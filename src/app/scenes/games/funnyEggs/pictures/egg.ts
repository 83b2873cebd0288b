/** The egg is 280 high and centred on (0, 0). Each of its ten skins has its own colour and pattern. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, sym, thick } from '#workshop/drawing/path';
import { clip, hold, hop, type Moves, show, swing, together } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { heart } from '#workshop/scenery/emblems';
import { patch, rod } from '#workshop/scenery/setting';

/**
 * Draws the egg in two ways from the same shapes: as a still picture with fixed colours, and as a
 * jointed figure with clips in which it jumps, laughs or winks. Both take their decoration from
 * `patterns`. The still picture paints the entry of one kind directly, while the figure carries
 * the marks of all kinds at once and reads its colours from named slots that a skin fills. Clips
 * address parts by name, so a part, its pictures and its tracks have to be renamed together.
 */
const INK = '#4b2a3f';
/**
 * The points describe the right half from top to bottom, and `sym` mirrors them, so moving one
 * point changes both sides.
 */
const SHELL = sym('0 -134, 62 -100, 104 10, 76 96, 0 120');
/**
 * These places lie around the face, which keeps the eyes and the mouth from covering the marks.
 */
const SPOTS = [
  [0, -102],
  [-76, 46],
  [76, 46],
  [0, 90],
  [-80, -62],
  [80, -62],
] as const;

/**
 * The pieces are joined into one path string, so six spots count as a single mark with a single
 * colour.
 */
const around = (draw: (x: number, y: number) => string) => SPOTS.map(([x, y]) => draw(x, y)).join('');
/**
 * The numbers are heights for most patterns, but the orange skin passes x positions and draws
 * lines from top to bottom: 150 gives a curve from (0, -150) by way of (195, 20) to (30, 140).
 */
const across = (ys: number[], line: (y: number) => string, width: number) => ys.map((y) => thick(line(y), width)).join('');
/**
 * The control point is 30 lower than the ends, so the middle of the curve sags by 15.
 */
const bow = (y: number) => `M-120 ${y}Q0 ${y + 30} 120 ${y}`;
/**
 * A row has five cells, an odd number, so skipping odd indexes also shifts the pattern from row to
 * row. Index 0 gives a box at (-104, -114), 5 is skipped, and 6 gives one at (-52, -60).
 */
const checks = Array.from({ length: 25 }, (_, i) =>
  i % 2 ? '' : box(((i % 5) - 2) * 52, (Math.floor(i / 5) - 2) * 54 - 6, 52, 54, 0),
).join('');

/** For each kind of egg, the colour of its shell and the marks that are painted on it. */
const patterns: [shell: string, ...marks: [d: string, color: string][]][] = [
  ['#f0453f', [around((x, y) => ellipse(x, y, 23)), '#ffffff']],
  ['#ffd92e', [across([-112, 28, 82], bow, 26), '#4b3a4a']],
  ['#3a9cf5', [across([-94, 54, 94], (y) => `M-130 ${y}q22 -26 44 0t44 0t44 0t44 0t44 0t44 0`, 17), '#ffffff']],
  ['#45c24f', [across([-82, 84], (y) => `M-120 ${y}l30 -32l30 32l30 -32l30 32l30 -32l30 32l30 -32l30 32`, 20), '#fff36b']],
  ['#9457e0', [around((x, y) => star(x, y, 32)), '#ffe14f']],
  ['#ffb3d4', [around((x, y) => heart(x, y, 29)), '#e8286a']],
  ['#ff9226', [across([-150, -54, 54, 150], (x) => `M0 -150Q${x * 1.3} 20 ${x * 0.2} 140`, 20), '#fff0d0']],
  ['#ffffff', [ellipse(-44, -104, 48, 36) + ellipse(86, 50, 44, 48) + ellipse(-58, 86, 46, 34) + ellipse(92, -56, 24, 30), '#3d3548']],
  [
    '#3c3f78',
    ...['#ff5a5a', '#ffd83f', '#5fe08a', '#5fc8ff'].map((color, i): [string, string] => [
      across([-128 + i * 15, 38 + i * 17], bow, 17),
      color,
    ]),
  ],
  ['#9a5c34', [checks, '#f7dcae']],
];

const shell = (fill: string, inside: Shape[]): Shape => ({ d: SHELL, fill, inside, line: 9, lineColor: INK, shade: 0.7, shine: 0.6 });
const white = (x: number): Shape => ({ d: ellipse(x, -26, 30, 35), fill: '#ffffff', line: 6, lineColor: INK, shade: 0.15 });
/**
 * The white glint comes second so that it lies on the dark pupil.
 */
const pupil = (x: number): Shape[] => [patch(ellipse(x, -24, 18, 22), '#3a1a3c'), patch(ellipse(x - 6, -33, 7, 8), '#ffffff')];
const shutEye = (x: number): Shape => ({ d: `M${x - 27} -20q27 -26 54 0`, line: 10, lineColor: INK });
/**
 * The tongue stays in one place, with its top at y 37, so a deeper mouth shows more of it.
 */
const mouth = (d: string): Shape[] => [
  { d, fill: '#8e1c3e', line: 6, lineColor: INK, shade: 0, inside: [patch(ellipse(0, 52, 18, 15), '#ff8394')] },
];
const smile = mouth(smooth('-26 20!, 0 25, 26 20!, 16 42, -16 42'));
const foot = (x: number): Shape => ({ d: ellipse(x, 122, 32, 17), fill: '#ffb45c', line: 7, lineColor: INK });

/** Returns an egg of this kind at rest, for pictures. */
export function eggPortrait(kind: number): Shape[] {
  // `kind` counts from 0, so 0 is the skin `Egg1`. The `!` checks nothing at run time, and a
  // number outside 0 to 9 throws here.
  const [color, ...marks] = patterns[kind]!;
  const painted = marks.map(([d, fill]) => patch(d, fill));
  // Later shapes cover earlier ones: the shell hides the tops of the feet, and the face lies on
  // the shell.
  return [foot(-42), foot(42), shell(color, painted), ...[-33, 33].flatMap((x) => [white(x), ...pupil(x)]), ...smile];
}

/** One picture contains the marks of all skins. Each skin makes the marks of the others transparent. */
const marks = patterns.flatMap(([, ...own], kind) => own.map(([d, color]) => ({ kind, d, color })));
/**
 * `Egg9` colours `mark8` to `mark11` and clears the rest, because the eight skins before it have
 * one mark each.
 */
const skins = Object.fromEntries(
  patterns.map(([color], kind) => [
    `Egg${kind + 1}`,
    { shell: color, ...Object.fromEntries(marks.map((mark, i) => [`mark${i}`, mark.kind === kind ? mark.color : '#00000000'])) },
  ]),
);

const SIDES = [
  ['L', -1],
  ['R', 1],
] as const;
/**
 * The sign of the side mirrors the angles: the right arm swings between -110 and -60, the left
 * between 110 and 60.
 */
const arms = (from: number, to: number, times: number): Moves =>
  together(...SIDES.map(([side, s]) => swing(`arm${side}.turn`, from, to, times, -s * 110, -s * 60)));
/**
 * The last argument brings back the resting mouth, since a part's own name stands for its basic
 * picture.
 */
const says = (from: number, to: number, picture: string) => show('mouth', from, to, picture, 'mouth');
const jump = (from: number, to: number, height = 90) => hop('E_Body', 'E_Body', from, to, height);

/**
 * `E_Body` has no shapes but carries the other parts, and its pivot near the soles makes the egg
 * tilt and hop from the ground. A pupil is a separate part, so `wink` has to hide it while the eye
 * shows `shut`.
 */
export const eggPers: Prop = {
  name: 'egg',
  scale: 0.7,
  skins,
  parts: [
    { name: 'E_Body', at: [0, 136] },
    ...SIDES.flatMap(([side, s]): Part[] => [
      { name: `foot${side}`, at: [s * 30, 122], on: 'E_Body', shapes: [foot(s * 42)] },
      {
        name: `arm${side}`,
        at: [s * 92, 24],
        on: 'E_Body',
        shapes: rod(`M${s * 92} 24l${s * 22} 34`, 15, '#ffb45c', 6.5, INK),
      },
    ]),
    {
      name: 'shell',
      at: [0, 0],
      on: 'E_Body',
      shapes: [
        shell(
          '@shell',
          marks.map(({ d }, i) => patch(d, `@mark${i}`)),
        ),
      ],
    },
    ...SIDES.flatMap(([side, s]): Part[] => [
      { name: `E_Orbit_${side}`, at: [s * 33, -26], on: 'E_Body', shapes: [white(s * 33)], more: { shut: [shutEye(s * 33)] } },
      { name: `E_Pupil_${side}`, at: [s * 33, -26], on: `E_Orbit_${side}`, shapes: pupil(s * 33) },
    ]),
    {
      name: 'mouth',
      at: [0, 30],
      on: 'E_Body',
      shapes: smile,
      more: { laugh: mouth(smooth('-34 16!, 0 22, 34 16!, 22 54, -22 54')), round: mouth(ellipse(0, 36, 16, 19)) },
    },
  ],
  clips: {
    jump: clip(0.7, jump(0, 0.7), arms(0, 0.7, 1), says(0.1, 0.65, 'laugh')),
    'jump-jump': clip(1.3, jump(0, 0.6, 70), jump(0.6, 1.3, 120), arms(0, 1.3, 2), says(0.1, 1.25, 'laugh')),
    'mouth-e': clip(0.8, says(0, 0.8, 'laugh'), arms(0, 0.8, 2), swing('footL.turn', 0, 0.8, 2, 24), swing('footR.turn', 0, 0.8, 2, 24)),
    'mouth-oe': clip(0.9, says(0, 0.8, 'round'), swing('E_Body.turn', 0, 0.9, 2, 7)),
    'top-top': clip(1.2, swing('E_Body.turn', 0, 1.2, 3, 6), swing('footL.y', 0, 1.2, 3, -20, 0), swing('footR.y', 0, 1.2, 3, 0, -20)),
    wink: clip(
      0.9,
      show('E_Orbit_R', 0.1, 0.7, 'shut', 'E_Orbit_R'),
      show('E_Pupil_R', 0.1, 0.7, null, 'E_Pupil_R'),
      hold('E_Body.turn', 0, 0.9, 7),
      says(0.1, 0.7, 'laugh'),
    ),
    'zov-1': clip(1.2, arms(0, 1.2, 3), says(0, 1.1, 'laugh'), swing('E_Body.turn', 0, 1.2, 2, 9)),
    'zov-2': clip(1, jump(0, 0.9, 110), arms(0, 1, 2), says(0, 0.9, 'laugh')),
    'zov-3': clip(
      1.2,
      swing('armR.turn', 0, 1.2, 3, -130, -80),
      hold('E_Body.turn', 0, 1.2, -10),
      says(0, 0.5, 'round'),
      says(0.55, 1.1, 'laugh'),
    ),
  },
};
