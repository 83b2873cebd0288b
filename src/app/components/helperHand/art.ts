import type { Art } from '#workshop/art';
import { ellipse, smooth } from '#workshop/drawing/path';
import { clip, event, type Key, type Moves, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { glove } from './glove.ts';

const ORIGIN = [0, 0] as const;
const TOUCH = '#ffd23d';

const parts: Part[] = [
  {
    name: 'ring',
    at: ORIGIN,
    hidden: true,
    shapes: [
      { d: ellipse(0, 0, 46), line: 16, lineColor: '#ffffff' },
      { d: ellipse(0, 0, 46), line: 9, lineColor: TOUCH },
    ],
  },
  { name: 'hand', at: ORIGIN, hidden: true, shapes: placed(glove, { scale: 0.72, turn: -24 }) },
  {
    name: 'arrow',
    at: ORIGIN,
    hidden: true,
    shapes: [
      {
        d: smooth('0 -4!, -58 -62, -54 -72, -26 -72!, -26 -150, -20 -156, 20 -156, 26 -150, 26 -72!, 54 -72, 58 -62'),
        fill: TOUCH,
        line: 9,
      },
    ],
  },
];

/** Fades a part in from the time `from`, and out until the time `to`. The part is removed at the time `end`. */
const fading = (part: string, from: number, to: number, end: number, soft = 0.25): Moves => ({
  show: {
    [part]: [
      [from, part],
      [end, null],
    ],
  },
  tint: {
    [part]: [
      [from, 'ffffff00'],
      [from + soft, 'ffffffff'],
      [to - soft, 'ffffffff'],
      [to, 'ffffff00'],
    ],
  },
});

/** Moves the hand to the target. There, it presses from the time `down` to the time `up`, and stays until `end`. */
function touch(down: number, up: number, end: number): Moves {
  const keys = (away: number, near: number, rest: number): Key[] => [
    [0, away],
    [0.4, near],
    [down - 0.35, near * 1.25 - rest * 0.25],
    [down, rest],
    [up, rest],
    [up + 0.25, near],
    [end, near],
  ];
  return {
    move: { 'hand.x': keys(70, 26, 0), 'hand.y': keys(110, 42, 0), 'hand.wide': keys(1.1, 1.06, 0.94), 'hand.high': keys(1.1, 1.06, 0.94) },
  };
}

/** Shows a ring around the touched point. It keeps its size while the finger is down, and then spreads and fades. */
function ripple(down: number, up: number, end: number): Moves {
  const size: Key[] = [
    [0, 0.2],
    [down - 0.08, 0.2],
    [down, 0.8],
    [up, 0.8],
    [up + 0.35, 1.9],
  ];
  return {
    show: {
      ring: [
        [down - 0.08, 'ring'],
        [Math.min(end, up + 0.35), null],
      ],
    },
    tint: {
      ring: [
        [down - 0.08, 'ffffff00'],
        [down, 'ffffffff'],
        [up, 'ffffffff'],
        [up + 0.35, 'ffffff00'],
      ],
    },
    move: { 'ring.wide': size, 'ring.high': size },
  };
}

const gesture = (length: number, down: number, up: number, ...more: Moves[]) =>
  clip(length, fading('hand', 0, length, length), touch(down, up, length), ripple(down, up, length), ...more);

const hand: Prop = {
  name: 'helper_hand',
  scale: 1,
  parts,
  clips: {
    tap: gesture(1.8333, 0.85, 1.05),
    drag: gesture(2.1333, 1.45, 1.5833, event(1.5333, 'pause')),
    swipe: gesture(2.4, 0.9, 1.95),
    arrow_top_down: clip(3.6667, { show: { arrow: [[0, 'arrow']] } }, swing('arrow.y', 0, 3.6667, 4, -46, 0)),
  },
};

export default { skeletons: { 'img/atlases/helperHand/helper_hand': hand } } satisfies Art;
