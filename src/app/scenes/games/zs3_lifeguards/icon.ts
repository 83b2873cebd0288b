/*
 * Builds the game's icon from the helicopter drawing that the game itself uses, so a change to
 * that drawing shows here too. `small` picks parts by name, recolours them and places them. The
 * helicopter and its rotor are separate parts, so that the clip can move the rotor on its own
 * while it hangs on the helicopter.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area, soft } from '#workshop/scenery/plain';
import { helicopter } from './pictures/helicopter.ts';
import { INK } from './pictures/parts.ts';

const SPOT = { x: -4, y: -38, scale: 0.27 };
/** The ladder is shorter than in the game, but hangs from the same door. */
const LADDER = { x: -11, y: -29, scale: 0.2 };
/**
 * Matches anywhere in a name, with case. It has no `g` flag, so repeated `test` calls keep no
 * position between them.
 */
const PAINTED = /Korpus|FRONT|Dver/;

/**
 * Parts without shapes add nothing. The 0.6 is added after placing, and shapes whose `line` is 0
 * or unset stay without an outline.
 */
const small = (isWanted: (name: string) => boolean, spot = SPOT) =>
  placed(
    helicopter.parts
      .filter(({ name }) => isWanted(name))
      .flatMap(({ name, shapes = [] }) => shapes.map((shape) => (PAINTED.test(name) ? { ...shape, fill: '#ff5a55' } : shape))),
    spot,
  ).map((shape) => (shape.line ? { lineColor: INK, ...shape, line: shape.line + 0.6 } : shape));

export const lifeguardsIcon = icon({
  sky: ['#7fd2fa', '#e2f7ff'],
  ground: [area(-140, 76, 140, 170, '#6fd0f0', '#3aa3e0'), soft(ellipse(36, 116, 104, 24), '#fbe7b2')],
  parts: [
    {
      name: 'helicopter',
      at: [SPOT.x, SPOT.y],
      shapes: [
        ...small((name) => name === 'LESTNICA', LADDER),
        ...small((name) => !/rotor$|LESTNICA/.test(name)),
        ...placed(numeral(2, 33, { fill: '#7a2fb0', line: 0 }), { x: 8, y: -18 }),
      ],
    },
    { name: 'rotor', at: [SPOT.x + 11, -85], on: 'helicopter', shapes: small((name) => name === 'rotor') },
    ...[40, 88].flatMap((x, i) => actor(`guest_${i}`, { x, y: 106, scale: 0.105 }, foodPortrait('pear'))),
  ],
  play: clip(
    1.8,
    swing('rotor.wide', 0, 1.8, 8, 0.3, 1, 1),
    swing('helicopter.turn', 0, 1.8, 1, 5),
    cheer('guest_0', 0.2, 1.1, 14),
    cheer('guest_1', 0.7, 1.6, 14),
  ),
});
