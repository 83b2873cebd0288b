/** Small visitors from space. Each looks out of a glass dome, and holds a plate that is also its flying saucer. The plate is centred on (0, 0). */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, smooth, sym, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { eye, patch, stroke } from '#workshop/scenery/setting';

interface Guest {
  skin: string;
  /** Horizontal positions of the eyes, relative to the middle of the face. */
  eyes: number[];
  eyeSize: number;
  feelers: number[];
}

const GUESTS: Guest[] = [
  { skin: '#8fdf52', eyes: [-30, 30], eyeSize: 22, feelers: [-36, 0, 36] },
  { skin: '#ff9cc6', eyes: [0], eyeSize: 28, feelers: [-34, 34] },
  { skin: '#5fd4f4', eyes: [-42, 0, 42], eyeSize: 17, feelers: [0] },
  { skin: '#ffb347', eyes: [-28, 28], eyeSize: 21, feelers: [-30, 30] },
  { skin: '#6fe6c0', eyes: [0], eyeSize: 28, feelers: [-36, 0, 36] },
];

const body = (d: string, fill: string): Shape => ({ d, fill, line: 6, shade: 0.6, shine: 0.6 });

const feeler = (x: number, skin: string): Shape[] => [
  { ...body(thick(`M${x * 0.6} -230L${x} ${-272 + Math.abs(x) * 0.2}`, 11), skin), line: 5 },
  { ...body(ellipse(x, -274 + Math.abs(x) * 0.2, 11), '#ffd23f'), line: 5 },
];

/** The dome is drawn around the head, which is visible through it. */
const DOME = ellipse(0, -190, 122, 120);

/** A visitor without hands. */
const visitor = ({ skin, eyes, eyeSize, feelers }: Guest): Shape[] => [
  ...bothSides([body(thick('M40 -78L100 -84', 32), '#f6f3ff')]),
  body(sym('0 -120, 64 -112, 88 -40, 84 60, 0 90'), '#f6f3ff'),
  { d: box(0, -24, 84, 50, 16), fill: lighter(skin, 0.35), line: 5, lineColor: darker(skin, 0.5), shade: 0.4 },
  ...['#ff6f91', '#ffd23f', '#58b8f2'].map((fill, i) => ({ d: ellipse(24 * i - 24, -24, 8), fill, line: 3, lineColor: darker(skin, 0.6) })),
  { d: DOME, fade: ['#7d8ff0', '#a8c8fb'], line: 0, shade: 0 },
  ...feelers.flatMap((x) => feeler(x, skin)),
  ...bothSides([body(leaf([66, -176], [99, -204], 15), skin)]),
  body(sym('0 -246, 50 -236, 80 -200, 82 -160, 56 -128, 0 -118'), skin),
  ...eyes.flatMap((x) => eye(x, -202, eyeSize)),
  ...bothSides([patch(ellipse(56, -166, 13, 9), '#ff6f91', 0.6)]),
  {
    d: smooth('-26 -167!, 0 -163, 26 -167!, 17 -148, 0 -143, -17 -148'),
    fill: '#8e1c3e',
    line: 4,
    shade: 0,
    inside: [patch(ellipse(0, -142, 16, 10), '#ff8394')],
  },
  { d: DOME, fill: '#e8f6ff', line: 0, shade: 0, alpha: 0.14 },
  { d: DOME, line: 7, lineColor: '#3f3f94' },
  { ...stroke('M-97 -206Q-86 -252 -48 -274', 13, '#ffffff'), alpha: 0.9 },
  { ...stroke('M96 -168Q92 -148 82 -134', 9, '#ffffff'), alpha: 0.7 },
];

const hand = ({ skin }: Guest): Shape[] =>
  placed(
    [
      {
        d: join(ellipse(0, 0, 22, 20), thick('M0 0l-26 10M0 0l-17 25M0 0l1 30', 15)),
        fill: lighter(skin, 0.1),
        line: 5,
        lineColor: darker(skin, 0.6),
        shade: 0.4,
      },
    ],
    { x: 104, y: -92 },
  );

/** Each visitor in two parts: the body behind the plate, and the hands in front of it. */
export const guests = GUESTS.map((it) => ({ body: visitor(it), hands: bothSides(hand(it)) }));
