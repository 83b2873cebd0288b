/*
 * Draws the game's icon from the same airframe as the game's helicopters, made smaller and loaded
 * with an orange. The body and the rotor become separate parts that hang on a common one, so the
 * clip can tilt or lift a whole helicopter while its rotor swings in width. The clip finds parts
 * by name, such as `big.turn` or `small_rotor.wide`, so those names must agree with the ones
 * `helicopter` builds.
 */
import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { icon, miniature } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { airframe, HULL } from '../sizesBase/pictures/helicopter.ts';
import { RED } from './pictures/vehicles.ts';

const INK = '#4b2a3f';
/** Offset and scale that put the hub of the rotor at (0, 0). */
const HUB = { x: 13, y: 47, scale: 0.22 };

const frame = airframe({ paint: RED, trim: '#ffd34d' });
/**
 * Picks the shapes of the named parts. They come in the order of the airframe, not of the
 * arguments, and a name that isn't there adds nothing.
 */
const drawn = (...names: string[]) => frame.flatMap(({ name, shapes }) => (names.includes(name) ? shapes! : []));
const window = { d: box(-250, -70, 330, 220, 60), fill: '#c9eeff', line: 16 };
/**
 * Kept apart from the body, because it moves by itself.
 */
const rotor = miniature(drawn('rotor', 'hub'), HUB);
const orange = foodPortrait('orange');
/**
 * The order is that of painting: the basket comes last and covers the lower part of the orange.
 * The two lines end at y 164, the height of the basket's rim, and at x -46 and 46, just within its
 * corners at -52 and 52.
 */
const laden = [
  stroke('M-46 164L-22 70M46 164L22 70', 3, INK),
  ...miniature([...drawn('hull', 'tail', 'mast', 'tail_rotor'), { d: HULL, fill: RED, shine: 0.8, lineColor: INK, inside: [window] }], HUB),
  ...placed([...orange.body, ...orange.face], { y: 182, scale: 0.15 }),
  { d: smooth('-52 164!, 52 164!, 42 182, 0 186, -42 182'), fill: '#eab66e', line: 3.5, lineColor: INK },
];

/** Returns the parts of a helicopter. Both helicopters use the same shapes. */
const helicopter = (name: string, x: number, y: number, scale: number): Part[] => [
  { name, at: [x, y] },
  { name: `${name}_body`, at: [x, y], on: name, scale, shapes: placed(laden, { x, y }) },
  { name: `${name}_rotor`, at: [x, y], on: name, scale, shapes: placed(rotor, { x, y }) },
];

/** The game's icon: a big helicopter carries a big orange, and a small one a small orange. */
export const sizesIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [soft(ellipse(0, 170, 260, 90), '#8fd35e')],
  parts: [...helicopter('big', -46, -76, 1), ...helicopter('small', 72, 0, 0.58)],
  play: clip(
    1.8,
    swing('big.turn', 0, 1.2, 1, 6),
    swing('small.y', 0.6, 1.8, 2, -18, 0),
    ...['big', 'small'].map((name) => swing(`${name}_rotor.wide`, 0, 1.8, 7, 0.5, 1, 1)),
  ),
});
