import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { icon, miniature } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { airframe } from '../sizesBase/pictures/helicopter.ts';
import { face, PAINTS } from './pictures/vehicles.ts';

/** Offset and scale for the drawing of a helicopter. They put the hub of its rotor at (0, 0). */
const HUB = { x: 14, y: 50, scale: 0.235 };
const drawn = (isWanted: (name: string) => boolean) =>
  miniature(
    [...airframe(PAINTS), ...face(PAINTS.paint)].flatMap(({ name, shapes }) => (isWanted(name) ? shapes! : [])),
    HUB,
  );
const isRotor = (name: string) => name === 'rotor' || name === 'hub';
const [body, rotor] = [drawn((name) => !isRotor(name)), drawn(isRotor)];

/** Returns the parts of one helicopter, whose rotor hub is at (x, y). */
const flying = (name: string, x: number, y: number, scale: number): Part[] => [
  { name, at: [x, y] },
  { name: `${name}_body`, at: [x, y], on: name, scale, shapes: placed(body, { x, y }) },
  { name: `${name}_rotor`, at: [x, y], on: name, scale, shapes: placed(rotor, { x, y }) },
];

/** Icon on the games map: a large, a medium and a small helicopter fly one behind the other. */
export const helicopterIcon = {
  ...icon({
    sky: ['#6cc6f7', '#e6f6fb'],
    ground: [area(-140, 92, 140, 170, '#8ad6f0', '#4fb4e0')],
    parts: [...flying('big', -46, -64, 1), ...flying('middle', 58, 10, 0.7), ...flying('small', -50, 62, 0.45)],
    play: clip(
      2,
      ...['big', 'middle', 'small'].flatMap((name, i) => [
        swing(`${name}_rotor.wide`, 0, 2, 8, 0.55, 1, 1),
        swing(`${name}.y`, i * 0.3, 1.4 + i * 0.3, 1, -20, 8),
      ]),
    ),
  }),
  ink: '#4b2a3f',
};
