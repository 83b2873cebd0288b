import type { Shape } from '#workshop/drawing/paint';
import { ellipse, type Point, smooth } from '#workshop/drawing/path';
import { danceStage, repeat, type Step, sway } from '#workshop/figures/choreography';
import { type Clip, clip, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { stroke } from '#workshop/scenery/setting';

/** Positions of the dancers, relative to the stage's origin. They dance where their open boxes are. */
const PLACES = [-213, 232].flatMap((y) => [-460, -140, 180, 500].map((x): Point => [x, y]));

const isUpper = (dancer: number) => dancer < 4;
/** Returns the last steps, with which every dance ends: a jump at the end of the tune, and then a bow. */
const finale = (dancer: number): Step[] => [
  { beats: 2, jump: 70, whirl: true },
  { beats: 2, lean: dancer % 4 < 2 ? -20 : 20 },
];

/** Dance steps: a wave of jumps runs through the columns, and then the rows jump in turn. */
const wave = (i: number): Step[] => [
  ...sway(4),
  ...repeat(8, (beat) => ({ beats: 1, jump: beat % 4 === i % 4 ? 70 : 0 })),
  ...repeat(8, (beat) => ({ beats: 1, jump: isUpper(i) === (beat % 2 === 0) ? 50 : 0 })),
  ...finale(i),
];

/** Dance steps: neighbours lean towards each other and apart, and jump for each other. */
const partners = (i: number): Step[] => {
  const side = i % 2 ? -1 : 1;
  return [
    ...sway(4, side),
    ...repeat(4, (turn): Step => ({ beats: 2, lean: 15 * side, jump: turn % 2 === i % 2 ? 50 : 0 })),
    ...sway(4, -side as 1 | -1),
    ...repeat(4, () => ({ beats: 1, jump: 40 })),
    ...finale(i),
  ];
};

/** Dance steps: the dancers in the middle begin, and those at the ends follow. In between, all slide from side to side. */
const echo = (i: number): Step[] => {
  const isInner = i % 4 === 1 || i % 4 === 2;
  const side = i % 4 < 2 ? -1 : 1;
  const [x, y] = PLACES[i]!;
  return [
    ...sway(4, side),
    ...repeat(8, (beat) => ({ beats: 1, jump: isInner === (beat % 2 === 0) ? 60 : 0 })),
    ...[-28, 28, -28, 0].map((aside): Step => ({ beats: 1, to: [x + aside, y] })),
    ...repeat(2, (turn) => (isInner === (turn === 0) ? { beats: 2, jump: 70, lean: 18 * side } : { beats: 2 })),
    ...finale(i),
  ];
};

/** Two notes that are joined, about 90 high. Their centre is at (0, 0). */
const notes = (color: string): Shape[] => [
  stroke('M-20 26V-36L30 -46V16', 9, color),
  { d: smooth('-22 -38!, 32 -49!, 32 -34!, -22 -23!'), fill: color, line: 0 },
  ...[
    [-32, 28],
    [18, 18],
  ].map(([x, y]) => ({ d: ellipse(x!, y!, 16, 12), fill: color, line: 0, shade: 0.3 })),
];

/** Notes between the dancers. */
const music = (
  [
    [[-300, -400], '#ff9dbd'],
    [[20, -440], '#8fc0f5'],
    [[340, -400], '#ffc25c'],
    [[-300, 20], '#8fd08a'],
    [[20, 0], '#c6a5f2'],
    [[340, 20], '#ff9dbd'],
  ] satisfies [Point, string][]
).map(([[x, y], color], i): Part => ({ name: `notes_${i}`, at: [x, y], hidden: true, shapes: placed(notes(color), { x, y }) }));

/** Lets the notes sway as long as the dance lasts. */
const withMusic = (dance: Clip): Clip =>
  clip(
    dance.length,
    dance,
    ...music.flatMap(({ name }, i) => [
      show(name, 0, dance.length, name, null),
      swing(`${name}.turn`, 0, dance.length, 12, i % 2 ? 12 : -12),
      swing(`${name}.y`, 0, dance.length, 12, -16),
    ]),
  );

const stage = danceStage(
  'dance',
  PLACES.map((at, i) => ({ name: `Cube_${i + 1}`, at, middle: 130 })),
  { Dance_1: wave, Dance_2: partners, Dance_3: echo },
);

export const boxesDance: Prop = {
  ...stage,
  parts: [...music, ...stage.parts],
  clips: Object.fromEntries(Object.entries(stage.clips).map(([name, dance]) => [name, withMusic(dance)])),
};
