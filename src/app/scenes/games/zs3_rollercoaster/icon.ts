/*
 * Draws the game's animated icon: two cars with food passengers that rock on top of a round hill
 * of track. Rails, pillars and cars all get their places from the same circle, so changing `HILL`
 * moves them together. The cars are parts of `train`, which sits at the centre of the circle, so
 * turning it slides them along the rail.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { numeral } from '#workshop/scenery/digits';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { bush } from '#workshop/scenery/land';
import { cloud } from '#workshop/scenery/sky';
import { backrest, carBody, carWheels } from './pictures/train.ts';

/** The hill of the track is the top of this circle. The cars swing around the centre of the circle. */
const HILL = { x: 40, y: 330, r: 290 };
/**
 * `turn` is in degrees from the top, positive to the right, and `height` leads outwards from the
 * rail. Turn 0 gives x 40 and y 330 - 290 = 40.
 */
const onHill = (turn: number, height = 0) => ({
  x: HILL.x + (HILL.r + height) * Math.sin((turn * Math.PI) / 180),
  y: HILL.y - (HILL.r + height) * Math.cos((turn * Math.PI) / 180),
  turn,
});
const rail = (r: number, line: number, lineColor = '#e8505a'): Shape => ({
  d: `M${HILL.x - r} ${HILL.y}a${r} ${r} 0 0 1 ${2 * r} 0`,
  line,
  lineColor,
});
/**
 * Begins 8 units inside the rail's circle and runs straight down. It is passed directly to `map`,
 * so a second parameter would receive the index.
 */
const pillar = (turn: number): Shape => ({ d: `M${onHill(turn).x} ${onHill(turn, -8).y}V200`, line: 8, lineColor: '#ffffff' });

/**
 * The order matters: the rider is drawn over the backrest and behind the side of the car.
 */
const car = (number: number, turn: number, paint: string, rider: string): Part[] => {
  const spot = { ...onHill(turn), scale: 0.42 };
  const side = [...carWheels, carBody(paint), ...placed(numeral(number, 66, { fill: '#ffffff' }), { y: -82 })];
  return [
    { name: `backrest_${number}`, at: [0, 0], on: 'train', shapes: placed([backrest], spot) },
    ...actor(rider, { ...onHill(turn, 50), scale: 0.13 }, foodPortrait(rider), 'train'),
    { name: `car_${number}`, at: [0, 0], on: 'train', shapes: placed(side, spot) },
  ];
};

/**
 * The dark rail is 16 wide and the red one over it 10, which leaves a rim of 3 on both sides. The
 * swing starts and ends at 0.
 */
export const coasterIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [
    cloud(-84, -56, 0.26),
    ...[-32, -20, -8, 4, 16].map(pillar),
    bush(60, 150, 0.5, '#8fd35e'),
    rail(HILL.r - 24, 6),
    rail(HILL.r, 16, '#5a2447'),
    rail(HILL.r, 10),
  ],
  parts: [{ name: 'train', at: [HILL.x, HILL.y] }, ...car(1, -14, '#ffcf3d', 'strawberry'), ...car(2, 3.5, '#45a5ee', 'pear')],
  play: clip(1.7, move({ 'train.turn': '0 0, 0.5 4, 1.1 -5, 1.7 0' }), laugh('strawberry', 0.5, 1.7), laugh('pear', 0.6, 1.7)),
});
