/** A tractor that drives to the left and is 520 long. */

import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, puffs, smooth, thick } from '../drawing/path.ts';
import { type Moves, move, together } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Part } from '../figures/prop.ts';
import { ovalShadow } from './plain.ts';
import { rattle, roll, wheel } from './vehicle.ts';

const STEEL = '#c9cfdd';
const DRIVER = { x: 92, y: -300, scale: 0.45 };

interface Tractor {
  /** Point on the ground below the centre of the tractor. */
  at: Point;
  paint: string;
  /** Name of the parent part. */
  on?: string;
  /** Returns empty parts, to which the game adds the driver. Their parent must be the part "body". `neck` is the position of the driver's neck. */
  driver(neck: Point, scale: number): Part[];
  /** Scale of the driver's hand on the steering wheel. The game adds this hand to the empty part "HAND2". */
  hand: number;
}

/** Returns the parts of a tractor. Tilt the part "frame" when the tractor brakes or starts. */
export function tractorParts({ at: [x, y], paint, on, driver, hand }: Tractor): Part[] {
  const part = (name: string, [px, py]: Point, carrier: string | undefined, shapes?: Shape[]): Part => ({
    name,
    at: [x + px, y + py],
    on: carrier,
    shapes: shapes && placed(shapes, { x, y }),
  });
  const tyre = (name: string, px: number, r: number): Part => {
    const plain = wheel(name, [x + px, y - r], r - 6, '#ffd34d', '#a8701a');
    const lugs = Array.from({ length: 12 }, (_, i) => i * 30).flatMap((turn) =>
      placed([{ d: box(0, 12 - r, r * 0.26, 26, 6), fill: '#4d465b', line: 7, shade: 0 }], { x: x + px, y: y - r, turn }),
    );
    return { ...plain, on, shapes: [...lugs, ...plain.shapes!] };
  };
  return [
    part('shadow', [0, 0], on, [ovalShadow(-15, 0, 270, 18)]),
    part('frame', [-30, -90], on),
    part('smoke', [-176, -385], 'frame', [
      { d: puffs(-176, -385, 1, [-18, 4, 20], [4, -10, 25], [24, 6, 19]), fill: '#ffffff', line: 0, shade: 0.25 },
    ]),
    part('seat', [150, -200], 'body', [{ d: box(160, -262, 70, 150, 28), fill: '#7d6a86' }]),
    part('steering', [0, -230], 'body', [
      { d: thick('M-40 -190L-2 -236', 16), fill: STEEL, line: 7 },
      ...placed([{ d: ellipse(0, 0, 14, 46), line: 17 }], { y: -240, turn: -30 }),
    ]),
    ...driver([x + DRIVER.x, y + DRIVER.y], DRIVER.scale),
    part('body', [-30, -90], 'frame', [
      { d: box(-176, -280, 26, 120, 8), fill: STEEL, line: 9 },
      { d: box(-176, -338, 42, 30, 10), fill: '#8f97ab', line: 9 },
      { d: box(0, -98, 490, 40, 14), fill: '#7d6a86', line: 9 },
      {
        d: smooth('-268 -104!, -270 -190, -246 -230, -190 -236, -56 -236!, -26 -176!, 100 -176!, 100 -104!'),
        fill: paint,
        shine: 1,
        inside: [-200, -166, -132].map((gx) => ({ d: `M${gx} -196v50`, line: 12, alpha: 0.4 })),
      },
      { d: ellipse(-268, -182, 17, 27), fill: '#fff3a8', line: 8 },
      { d: thick('M-6 -128A126 118 0 0 1 238 -122', 38), fill: paint, shine: 0.6 },
    ]),
    { ...part('HAND2', [6, -240], 'body'), scale: hand },
    tyre('wheel_front', -178, 68),
    tyre('wheel_back', 116, 108),
  ];
}

export const tractorRolls = (seconds: number): Moves => together(roll(0, seconds, -2, 'wheel_front'), roll(0, seconds, -1, 'wheel_back'));

/** The movement of the running engine and its smoke. It lasts one second. */
export const tractorChugs = (): Moves =>
  together(
    rattle('body', 0, 1, 3),
    move({
      'smoke.x': '0 0 fall, 1 50',
      'smoke.y': '0 25 rise, 1 -60',
      'smoke.wide': '0 0 rise, 0.6 1.1 fall, 1 0',
      'smoke.high': '0 0 rise, 0.6 1.1 fall, 1 0',
    }),
  );
