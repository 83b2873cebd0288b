/*
 * Draws the sleigh with the sister in front of it, and the sack that it takes over from the
 * reindeer. The sack, the side and the lamps hang on `body` and rock with it, while the runners,
 * the strap and the shadows stay level and the deer hops twice in 0.8 seconds. The side comes
 * after the sack and so hides its lower edge. The sack must appear exactly where the reindeer
 * holds it: she stands at y = 484 and lifts it by 112 to 372, and the sleigh stands at 474, so 474
 * + 10 - 112 is 372 too.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, hop, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { cartClips } from '../../aquariumBase/pictures/cartClips.ts';
import { LIFT, sister } from './reindeer.ts';
import { sack } from './sack.ts';

const GOLD = { fill: '#ffcf4a', line: 6, shade: 0.5 };
/**
 * The colours repeat after three lamps and the light after two, so neighbouring lit lamps differ
 * in colour: the even ones use the colours 0, 2, 1, 0, 2.
 */
const LAMPS = ['#fff3a8', '#8ff0ff', '#b9ff9a'];

/** Returns a garland in which every other lamp is lit. `lit` is 0 for the even lamps and 1 for the odd ones. */
const garland = (lit: number): Shape[] =>
  Array.from({ length: 9 }, (_, i): Shape[] => {
    // The position does not depend on `lit`, so swapping the two garlands changes the light but
    // moves no lamp. The nine lamps go from x = -400 to 8 * 68 - 400 = 144, and the odd ones hang
    // 8 lower, at y = -66.
    const [x, y, fill] = [i * 68 - 400, -74 + (i % 2) * 8, LAMPS[i % 3]];
    // Has no `fill` yet, because the colour depends on whether the lamp is lit.
    const lamp = { d: ellipse(x, y, 11, 13), line: 4, shade: 0 };
    // With `lit` 0 the lamps 0, 2, 4, 6 and 8 shine, with 1 the four between them. The blurred
    // glow comes first so that it lies behind its lamp.
    return i % 2 === lit
      ? [
          { d: ellipse(x, y, 22), fill, line: 0, blur: 6 },
          { ...lamp, fill },
        ]
      : [{ ...lamp, fill: '#b4c6f0' }];
  }).flat();

/** The x of the reindeer that pulls the sleigh. */
const DEER = -700;
/** A red strap with bells, from the reindeer to the sleigh. */
const strap: Shape[] = [
  { d: thick(`M${DEER + 62} -100Q-570 -80 -500 -156`, 14), fill: '#f2504d', line: 6 },
  ...[
    [-606, -106],
    [-568, -112],
    [-534, -134],
  ].map(([x, y]): Shape => ({ ...GOLD, d: ellipse(x!, y! + 12, 13) })),
];

/** A sleigh that a reindeer pulls to the left on y = 0. */
export const sleigh: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#4b2a3f',
  scale: 1,
  parts: [
    { name: 'shadow', at: [-130, 0], shapes: [ovalShadow(-130, 0, 400, 12, '#4f6fb4')] },
    {
      name: 'runner',
      at: [-130, 0],
      shapes: [
        ...[-370, -130, 110].map((x) => ({ d: thick(`M${x} -50L${x + 10} -12`, 18), ...GOLD })),
        { d: thick('M262 -20Q246 -10 210 -10H-490C-590 -10 -606 -104 -552 -108Q-524 -104 -538 -78', 18), ...GOLD },
      ],
    },
    { name: 'deer_shadow', at: [DEER, 0], shapes: [ovalShadow(DEER + 76, -2, 150, 13, '#4f6fb4')] },
    { name: 'deer', at: [DEER, 0], shapes: placed(sister, { x: DEER, scale: 0.8 }) },
    { name: 'body', at: [-130, -40] },
    ...bag('wheelbarrow', 0, 10 - LIFT, 'body', sack),
    {
      name: 'side',
      at: [-130, -80],
      on: 'body',
      shapes: [
        {
          d: smooth(
            '-520 -196!, -474 -186, -450 -130, -400 -108, -300 -108, 100 -108, 176 -120, 206 -190, 236 -232, 280 -236!, 258 -170, 240 -90, 190 -42, 100 -36, -360 -36, -450 -50, -492 -110',
          ),
          fill: '#3f8fe0',
          line: 8,
          shine: 0.6,
        },
        { d: thick('M-520 -196Q-470 -200 -456 -150Q-444 -108 -370 -108H110Q190 -108 202 -176Q214 -236 280 -236', 18), ...GOLD },
      ],
    },
    { name: 'strap', at: [DEER, -120], shapes: strap },
    { name: 'lights', at: [-130, -70], on: 'body', shapes: garland(0), more: { others: garland(1) } },
  ],
  clips: {
    ...cartClips([swing('body.y', 0, 0.8, 1, -5, 2), hop('deer', 'deer', 0, 0.4, 16), hop('deer', 'deer', 0.4, 0.8, 16)], -1),
    wheelbarrow_lighting: clip(0.6, show('lights', 0, 0.3, 'others', 'lights')),
  },
};
