import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, puffs, smooth } from '#workshop/drawing/path';
import { breathe, clip } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { rod, stroke } from '#workshop/scenery/setting';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { CART_ROW } from '../measures.ts';
import { INK } from './machine.ts';

const STEEL = '#b9c6dc';
const BOTTOM = -116;
const TOP = BOTTOM - 2 * CART_ROW - 4;

/** The wires of the basket's back. */
const WIRES = [
  ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `M${i * 60} ${TOP}L${i * 56} ${BOTTOM}`),
  ...[1, 2, 3].map((i) => `M-260 ${TOP + i * 69}H264`),
];

const tube = (d: string, color = STEEL, width = 12): Shape[] => rod(d, width, color, 5, INK);

/** Returns the wire basket of the cart. `handle` is the line of its handle, on the left. */
export const basket = (handle: string): Shape[] => [
  ...tube(`M-222 ${BOTTOM}L-190 -58H200`),
  ...tube(handle, '#ff7467', 22),
  {
    d: smooth(`-255 ${TOP}!, 261 ${TOP}!, 246 ${BOTTOM + 6}!, -246 ${BOTTOM + 6}!`),
    fade: ['#8dbfe8', '#d8eefc'],
    line: 0,
    inside: WIRES.flatMap((d) => [stroke(d, 11, '#7fa9d4'), stroke(d, 6, '#ffffff')]),
  },
  ...tube(`M-255 ${TOP}L-248 ${BOTTOM + 8}H248L261 ${TOP}`),
  { d: box(3, TOP, 536, 22, 11), fill: '#ff7467', line: 6, lineColor: INK },
];

/** The handle passes the shopper's paw. Both its ends are on the cart, so that it looks whole when the shopper lets go. */
const HANDLE = 'M-250 -272H-262Q-282 -272 -282 -252V-166Q-282 -146 -262 -146H-246';

export const cart: Prop = {
  name: 'cart',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(-20, -2, 440), groundShadow(-420, 0, 260)] },
    { name: 'basket', at: [0, -40], shapes: basket(HANDLE) },
    { name: 'KORPUS_CTRL', at: [0, BOTTOM], on: 'basket' },
    wheel('rear', [-160, -34], 36),
    wheel('front', [165, -34], 36),
  ],
  clips: { Telezhka_Stop: clip(1, roll(0, 1, 2, 'rear', 'front'), rattle('basket', 0, 1, 3)) },
};

const thought = { fill: '#ffffff', line: 7, lineColor: '#8fb4dc', shade: 0.2, gloss: 0 };

/** The shopper's thought bubble. The game enlarges it from (0, 0), which is next to his head. */
export const cloud: Prop = {
  name: 'cloud',
  scale: 1,
  parts: [
    {
      name: 'bubbles',
      at: [0, 0],
      shapes: [
        { d: ellipse(78, 22, 14), ...thought },
        { d: ellipse(118, -14, 24), ...thought },
      ],
    },
    {
      name: 'puffs',
      at: [250, -200],
      shapes: [
        {
          d: puffs(
            250,
            -200,
            1,
            [-190, 0, 92],
            [-110, -62, 92],
            [0, -70, 96],
            [116, -60, 94],
            [192, 4, 90],
            [112, 62, 92],
            [0, 66, 96],
            [-112, 62, 90],
          ),
          ...thought,
        },
      ],
    },
    { name: 'OBLAKO', at: [250, -200] },
  ],
  clips: { Oblako: clip(3, breathe('puffs', 0, 3, 1, 0.02)) },
};
