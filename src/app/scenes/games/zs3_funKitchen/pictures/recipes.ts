/** The recipes above the dishes. Each card has the colour of its dish, and a drawing of the dish with space for pieces. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { card } from '../measures.ts';
import { GREEN, RED, shadow } from './cutting.ts';
import { INK, lettuce } from './room.ts';

/** Returns a card with a tip that points down to its dish. */
function recipeCard(color: string): Frame {
  const { width, height } = card;
  const tip = smooth(`-44 ${height / 2 - 4}!, 44 ${height / 2 - 4}!, 0 ${height / 2 + 42}!`);
  const frame = join(box(0, 0, width, height, 38), tip);
  return {
    size: [width + 30, height + 124],
    shapes: [
      ...shadow(frame),
      thing(frame, color, { line: 6, shade: 0.2 }),
      patch(box(0, 0, width - 24, height - 24, 28), '#fffdf4'),
      ...placed(ribbonBow('#ffd83d', 8, INK), { y: -height / 2 - 4, scale: 0.42 }),
    ],
  };
}

const drawn = (...shapes: Shape[]): Frame => ({ size: [450, 310], shapes: placed(shapes, { scale: 0.95 }) });
const part = (d: string, fill: string, line = 7) => thing(d, fill, { line, lineColor: INK, shade: 0.3 });
const gleam = (d: string) => stroke(d, 12, '#ffffff');

const JUG = smooth('-204 -146!, 172 -146!, 152 92!, -152 92!, -176 -104!');
const PAN = 'M-174 -110H174V76Q174 112 138 112H-138Q-174 112 -174 76Z';
const BASIN = smooth('-204 -96!, 204 -96!, 172 40, 92 112!, -92 112!, -172 40');

const tick = [thing(ellipse(0, 0, 18), '#4fc24f', { line: 4, lineColor: '#ffffff' }), stroke('M-8 0L-2 7L9 -7', 5, '#ffffff')];

export const recipeThings: Sheet = {
  Board_1: recipeCard(RED),
  Board_3: recipeCard(GREEN),
  Drawn_blender: drawn(
    stroke('M170 -112Q222 -118 214 -30Q206 42 158 44', 34, INK),
    stroke('M170 -112Q222 -118 214 -30Q206 42 158 44', 20, RED),
    part(JUG, '#e4f5fe'),
    gleam('M-168 -84L-150 40'),
    part(box(0, 112, 330, 44, 14), RED),
  ),
  Drawn_pot: drawn(
    ...[-1, 1].map((side) => part(box(side * 188, -78, 52, 40, 16), RED)),
    part(PAN, '#f2faff'),
    patch('M-170 -66Q-85 -80 0 -66T170 -66V76Q170 108 138 108H-138Q-170 108 -170 76Z', '#d6f0fc'),
    gleam('M-148 -40V56'),
    part(box(0, -112, 372, 30, 14), RED),
    part(box(0, 120, 290, 26, 12), '#cdd6e6'),
  ),
  Drawn_bowl: drawn(
    ...bothSides(placed(lettuce, { x: 116, y: -102, scale: 1.05, turn: -24 })),
    part(BASIN, '#e9f9e4'),
    gleam('M-172 -54Q-160 20 -116 66'),
    part(box(0, -100, 432, 30, 15), GREEN),
    part(box(0, 120, 200, 32, 14), GREEN),
  ),
  Done: { size: [166, 166], shapes: placed(tick, { scale: 3.6 }) },
};
