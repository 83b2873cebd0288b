/** A helicopter that flies to the left, with its centre at (0, 0). Its three passengers ride side by side in a basket below it. */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { type Clip, clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { patch, stroke } from '#workshop/scenery/setting';
import { roll, rotorBlades } from '#workshop/scenery/vehicle';
import { SKINS } from '../skins.ts';

const STEEL = '#d8dde8';
const BLADE = '#6b6078';
const ROTOR = { x: -60, y: -212, reach: 300 };
const TAIL = { x: 326, y: -66, reach: 66 };
const BASKET = { hook: [-20, 110], half: 345, rim: 470, floor: 492, apart: 222 } as const;

export const HULL = smooth('-352 30, -320 -76, -226 -142, -100 -152, 20 -112, 92 -30, 84 66, 0 128, -140 146, -280 124');

export interface Paints {
  paint: string;
  trim: string;
}

const pipe = (d: string, width: number): Shape => ({ d: thick(d, width), fill: STEEL, line: 8, shade: 0.4 });

/**
 * Returns the hull with its skids, tail and rotor, from back to front. `on` is the name of the part to which the hull is attached. Only the tail has the
 * colour of the helicopter. The other parts are stored once for all colours.
 */
export const airframe = ({ paint, trim }: Paints, on?: string): Part[] => [
  {
    name: 'hull',
    at: [0, 0],
    on,
    shapes: [pipe('M-220 120L-234 168', 16), pipe('M-50 120L-36 168', 16), pipe('M-326 146Q-314 170 -280 170H50', 20)],
  },
  {
    name: 'tail',
    at: [0, 0],
    on: 'hull',
    shapes: [
      { d: smooth('290 -50!, 326 -160, 352 -172, 374 -154, 356 -40!'), fill: trim, line: 9 },
      {
        d: smooth('20 -104!, 170 -84, 340 -84, 362 -62, 340 -40, 180 -6, 50 80!'),
        fill: paint,
        shine: 0.6,
        inside: [stroke('M190 -110L204 30', 30, trim)],
      },
    ],
  },
  {
    name: 'mast',
    at: [0, 0],
    on: 'hull',
    shapes: [
      { d: box(ROTOR.x, -180, 26, 70, 6), fill: STEEL, line: 8 },
      { d: box(ROTOR.x, -148, 130, 56, 26), fill: trim, line: 9 },
      patch(ellipse(ROTOR.x, ROTOR.y, ROTOR.reach + 6, 36), '#ffffff', 0.6),
    ],
  },
  {
    name: 'tail_rotor',
    at: [TAIL.x, TAIL.y],
    on: 'hull',
    shapes: [
      patch(ellipse(TAIL.x, TAIL.y, TAIL.reach + 8), '#ffffff', 0.5),
      ...[45, 135].flatMap((turn) =>
        placed([{ d: box(0, 0, 2 * TAIL.reach, 22, 11), fill: BLADE, line: 6 }], { x: TAIL.x, y: TAIL.y, turn }),
      ),
      { d: ellipse(TAIL.x, TAIL.y, 15), fill: trim, line: 6 },
    ],
  },
  { name: 'rotor', at: [ROTOR.x, ROTOR.y], on: 'hull', shapes: rotorBlades(ROTOR.x, ROTOR.y, ROTOR.reach, { fill: BLADE, tips: trim }) },
  {
    name: 'hub',
    at: [ROTOR.x, ROTOR.y],
    on: 'hull',
    shapes: [{ d: ellipse(ROTOR.x, ROTOR.y - 4, 28, 24), fill: trim, line: 8, shine: 0.6 }],
  },
];

export const whirl = (seconds: number, rounds: number): Clip =>
  clip(seconds, swing('rotor.wide', 0, seconds, 2 * rounds, 0.55, 1, 1), roll(0, seconds, rounds, 'tail_rotor'));

/** Returns the basket below the helicopter. Each passenger has a cushion to lean on. */
function basket(cushion: string, seats: readonly string[]): Part[] {
  const { hook, half, rim, floor, apart } = BASKET;
  const places = seats.map((name, i) => ({ name, x: (i - 1) * apart }));
  const ropes = `M${20 - half} ${rim}L${hook.join(' ')}L${half - 20} ${rim}`;
  return [
    {
      name: 'basket',
      at: hook,
      on: 'hover',
      shapes: [
        { d: ropes, line: 15 },
        stroke(ropes, 6, '#f6dfb0'),
        ...places.map(({ x }): Shape => ({ d: box(x, rim - 20, 170, 130, 48), fill: cushion, line: 8, shade: 0.5 })),
      ],
    },
    ...[0, 2, 1].map((i): Part => ({ name: places[i]!.name, at: [places[i]!.x, floor], on: 'basket' })),
    {
      name: 'basket_front',
      at: hook,
      on: 'basket',
      shapes: [
        {
          d: smooth(
            `${10 - half} ${rim}!, ${half - 10} ${rim}!, ${half - 28} ${rim + 60}, ${half - 80} ${rim + 86}!, ${80 - half} ${rim + 86}!, ${28 - half} ${rim + 60}`,
          ),
          fill: '@basket',
          inside: [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => patch(thick(`M${i * 70} ${rim}l${-i * 4} 90`, 7), '@weave')),
        },
        { d: box(0, rim + 8, 2 * half, 30, 15), fill: '@rim', line: 9 },
      ],
    },
  ];
}

interface Helicopter {
  /** Colours of the body and the basket of the big, the medium and the small helicopter. */
  colors: readonly (readonly [body: string, basket: string])[];
  trim: string;
  cushions: string;
  seats: readonly string[];
  /** The shadow on the ground, if there is ground below. */
  ground?: Part[];
  /** The body of the helicopter, and the characters who look out of it. They are attached to the part "hull". */
  cabin: Part[];
  clips: Record<string, Clip>;
}

export const helicopter = (looks: Helicopter): Prop => ({
  name: 'heli',
  ink: '#4b2a3f',
  scale: 0.68,
  skins: Object.fromEntries(
    looks.colors.map(([paint, fill], i) => [SKINS[i]!, { paint, basket: fill, rim: lighter(fill, 0.4), weave: darker(fill, 0.14) }]),
  ),
  parts: [
    ...(looks.ground ?? []),
    { name: 'hover', at: [0, -100] },
    ...basket(looks.cushions, looks.seats),
    ...airframe({ paint: '@paint', trim: looks.trim }, 'hover'),
    ...looks.cabin,
  ],
  clips: {
    propeller: whirl(0.5, 1),
    move: clip(1, move({ 'hull.turn': '0 0, 0.3 -6, 0.5 -4.5, 0.7 -6, 1 0', 'basket.turn': '0 0, 0.4 -4, 0.7 -3, 1 0' })),
    stay: clip(2.4, move({ 'hover.y': '0 0, 0.6 -9, 1.2 0, 1.8 7, 2.4 0', 'hover.turn': '0 0, 0.6 0.8, 1.2 0, 1.8 -0.8, 2.4 0' })),
    ...looks.clips,
  },
});
