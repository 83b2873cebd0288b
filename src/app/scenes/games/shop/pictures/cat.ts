import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { clip, hold, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';

const FUR = '#ffb866';
const STRIPE = '#f29a45';
const CREAM = '#fff3df';
const INK = '#8a4a3a';

const stripe = (d: string): Shape => ({ d, line: 26, lineColor: STRIPE });

const ear: Shape[] = [
  { d: smooth('90 -900!, 200 -1020, 246 -1026, 262 -960, 250 -810!'), fill: FUR, line: 9 },
  { d: smooth('146 -900!, 222 -980!, 228 -850!'), fill: '#ffb3c1', line: 0 },
];

const eye = (x: number): Shape[] => [{ d: ellipse(x, -752, 58, 62), fill: '#ffffff', line: 8, shade: 0.2 }];
const pupil = (x: number): Shape[] => [
  { d: ellipse(x, -750, 38, 44), fill: '#6cc46a', line: 0 },
  { d: ellipse(x, -750, 22, 34), fill: '#43324f', line: 0 },
  { d: ellipse(x - 12, -768, 11), fill: '#ffffff', line: 0 },
];
const lid = (x: number): Shape[] => [
  { d: ellipse(x, -752, 66, 70), fill: FUR, line: 0 },
  { d: `M${x - 52} -752q52 46 104 0`, line: 12, lineColor: INK },
];
const shut = (side: string, from: number, to: number) => show(`lid_${side}`, from, to, `lid_${side}`, null);
const blink = (from: number, to: number) => [shut('left', from, to), shut('right', from, to)];

/** A big ginger cat that sits on its origin. It blinks, winks, looks about and yawns. */
export const cat: Prop = {
  name: 'cat_control',
  ink: INK,
  scale: 0.65,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(0, -10, 700)] },
    {
      name: 'tail',
      at: [-220, -70],
      shapes: [
        {
          d: thick('M-200 -70Q-440 -80 -420 -330T-460 -610', 84),
          fill: FUR,
          line: 9,
          inside: [stripe('M-480 -300h120M-480 -400h130'), { d: ellipse(-460, -610, 90), fill: CREAM, line: 0 }],
        },
      ],
    },
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        {
          d: sym('0 -640, 170 -600, 250 -400, 310 -170, 250 -14, 0 0'),
          fill: FUR,
          line: 9,
          shade: 0.6,
          inside: [
            { d: ellipse(0, -330, 150, 260), fill: CREAM, line: 0 },
            ...bothSides([stripe('M290 -400l-80 20M320 -300l-90 20M330 -200l-90 16')]),
          ],
        },
        ...bothSides([
          { d: ellipse(104, -38, 84, 48), fill: CREAM, line: 9 },
          { d: 'M80 -30v30M128 -30v30', line: 7, lineColor: INK },
        ]),
        { d: box(0, -548, 330, 50, 25), fill: '#9a6fe0', line: 8 },
        { d: ellipse(0, -506, 34), fill: '#ffd84d', line: 8, shine: 1 },
      ],
    },
    { name: 'ear_left', at: [-170, -860], on: 'head', shapes: placed(ear, { mirrored: true }) },
    { name: 'ear_right', at: [170, -860], on: 'head', shapes: ear },
    {
      name: 'head',
      at: [0, -580],
      on: 'body',
      shapes: [
        {
          d: sym('0 -944, 170 -912, 272 -790, 290 -680, 190 -578, 0 -552'),
          fill: FUR,
          line: 9,
          shade: 0.5,
          inside: [stripe('M0 -950v84M-70 -944l10 62M70 -944l-10 62'), { d: ellipse(0, -626, 140, 84), fill: CREAM, line: 0 }],
        },
        ...eye(-116),
        ...eye(116),
        ...bothSides([
          { d: ellipse(196, -664, 38, 24), fill: '#ff9d9d', line: 0, alpha: 0.7 },
          { d: 'M170 -650l170 -30M170 -628l166 22', line: 6, lineColor: INK },
        ]),
        { d: sym('0 -700, 30 -694, 16 -668, 0 -660'), fill: '#ff86a3', line: 7 },
      ],
    },
    { name: 'pupils', at: [0, -750], on: 'head', shapes: [...pupil(-116), ...pupil(116)] },
    { name: 'lid_left', at: [-116, -752], on: 'head', hidden: true, shapes: lid(-116) },
    { name: 'lid_right', at: [116, -752], on: 'head', hidden: true, shapes: lid(116) },
    {
      name: 'mouth',
      at: [0, -650],
      on: 'head',
      shapes: [{ d: 'M-66 -634q34 40 66 -22q32 62 66 22', line: 9, lineColor: INK }],
      more: {
        yawn: [
          { d: ellipse(0, -606, 56, 50), fill: '#8c3550', line: 8, inside: [{ d: ellipse(0, -566, 42, 32), fill: '#ff8fa8', line: 0 }] },
        ],
      },
    },
  ],
  clips: {
    CAT_EYE: clip(1.2, shut('right', 0.2, 0.9), hold('head.turn', 0, 1.2, 8, 0.3), swing('ear_right.turn', 0.2, 1, 2, 12, 0)),
    CAT_MORGANIE: clip(
      1.2,
      ...blink(0.1, 0.3),
      ...blink(0.55, 0.75),
      swing('tail.turn', 0, 1.2, 1, 7),
      swing('ear_left.turn', 0, 1, 2, -12, 0),
    ),
    CAT_SMOTRIT: clip(2.2, swing('pupils.x', 0, 2.2, 1, 20), swing('head.turn', 0, 2.2, 1, 7), swing('tail.turn', 0, 2.2, 2, 6)),
    CAT_ZEVAET: clip(
      2,
      ...blink(0.2, 1.7),
      show('mouth', 0.2, 1.7, 'yawn', 'mouth'),
      hold('mouth.high', 0.2, 1.7, 1.3, 0.5, 1),
      hold('body.high', 0, 2, 1.05, 0.6, 1),
      hold('ear_left.turn', 0, 2, -18, 0.5),
      hold('ear_right.turn', 0, 2, 18, 0.5),
    ),
  },
};
