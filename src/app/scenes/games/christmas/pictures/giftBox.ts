/*
 * Draws one box prop that serves all three gift boxes. Flap, body and lid each carry three looks,
 * one for each wrapping, and the clips choose among them by name. The game starts these clips by
 * the number of the box, so clip names and the order of the wrappings belong together.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon } from '#workshop/drawing/path';
import { type Clip, clip, type Moves, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ribbonBow } from '#workshop/scenery/emblems';
import { flat } from '#workshop/scenery/plain';
import { SCALE } from '../scales.ts';

/**
 * Enlarges the drawings by as much as the prop is later reduced, so that they keep their size in
 * screen pixels. With a scale of 0.5, a width of 400 would be stored as 800.
 */
const K = 1 / SCALE.box;

/**
 * The position decides the number: entry 0 belongs to box 1. The paper colours also tint the
 * shining baubles on the tree, so a change here shows there too.
 */
export const WRAPPINGS = [
  { paper: '#f2565c', ribbon: '#ffd84d' },
  { paper: '#54aef0', ribbon: '#ffffff' },
  { paper: '#ffbf2e', ribbon: '#ee4f57' },
];
type Wrapping = (typeof WRAPPINGS)[number];

/** Parts of the box, in screen pixels. The box stands on (0, 0), and the characters stand on its cushion at y = -126. */
const PICTURES = {
  flap: ({ paper }: Wrapping): Shape[] => [
    { d: box(0, -200, 376, 116, 14), fill: paper, line: 6, shade: 0.4 },
    { d: box(0, -198, 348, 90, 8), fill: lighter(paper, 0.82), line: 0, shade: 0.25 },
  ],
  body: ({ paper, ribbon }: Wrapping): Shape[] => [
    { d: ellipse(6, -14, 214, 12), fill: '#6f8fc4', line: 0, alpha: 0.35, blur: 4 },
    { d: polygon([-186, -148], [186, -148], [200, -108], [-200, -108]), fill: darker(paper, 0.2), line: 6, gloss: 0 },
    { d: box(0, -124, 368, 32, 16), fill: '#fffaf0', line: 0, shade: 0.4 },
    {
      d: box(0, -62, 400, 96, 10),
      fill: paper,
      line: 6,
      shade: 0.5,
      inside: [
        ...[-160, -115, -70, 70, 115, 160].map(
          (x, i): Shape => ({ d: ellipse(x, i % 2 ? -44 : -80, 10), fill: lighter(paper, 0.55), line: 0 }),
        ),
        flat(0, -62, 56, 100, ribbon),
      ],
    },
  ],
  lid: ({ paper, ribbon }: Wrapping): Shape[] => {
    return [
      { d: box(0, -128, 420, 60, 12), fill: paper, line: 6, shine: 0.6, inside: [flat(0, -128, 56, 64, ribbon)] },
      ...placed(ribbonBow(ribbon, 6), { y: -170, scale: 0.84 }),
    ];
  },
};

/**
 * The first wrapping is the part's own look, and the others are added as `flap_1` and `flap_2`. As
 * `slice(1)` shifts the indexes, `i + 1` is again the index in `WRAPPINGS`, which `clipsOf` relies
 * on. Flap and lid stay hidden until a clip shows them.
 */
const part = (name: keyof typeof PICTURES, y: number): Part => ({
  name,
  at: [0, y * K],
  hidden: name !== 'body',
  shapes: placed(PICTURES[name](WRAPPINGS[0]!), { scale: K }),
  more: Object.fromEntries(WRAPPINGS.slice(1).map((wrapping, i) => [`${name}_${i + 1}`, placed(PICTURES[name](wrapping), { scale: K })])),
});

/**
 * Takes the index of a wrapping, from 0. For 1 it shows `body_1` and `flap_1`, in clips called
 * `box_02` and `box_02_close`; for 0 the names have no suffix.
 */
function clipsOf(i: number): [string, Clip][] {
  const of = (name: string) => (i ? `${name}_${i}` : name);
  const open: Moves = { show: { body: [[0, of('body')]], flap: [[0, of('flap')]] } };
  // The flap gives way to the lid at 0.25, just when `fold` has pressed the flap down to a tenth
  // of its height. The lid starts there at half height, overshoots to 1.25 and settles at 1 when
  // the clip ends at 0.7.
  const shut: Moves = { show: { flap: [[0.25, null]], lid: [[0.25, of('lid')]] } };
  const fold = move({ 'flap.high': '0 1 fall, 0.25 0.1', 'lid.high': '0.25 0.5, 0.42 1.25, 0.56 0.92, 0.7 1' });
  return [
    [`box_0${i + 1}`, clip(0.1, open)],
    [`box_0${i + 1}_close`, clip(0.7, open, shut, fold)],
  ];
}

/** An open gift box. Each of its animations shows one of the three wrappings. */
export const giftBox: Prop = {
  name: 'box',
  scale: SCALE.box,
  parts: [part('flap', -146), part('body', 0), part('lid', -100)],
  clips: Object.fromEntries(WRAPPINGS.flatMap((_, i) => clipsOf(i))),
};
