/** What the island's figures have in common. */
import type { Shape } from '#workshop/drawing/paint';
import { type Clip, clip, type Moves, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { CARRIERS, type Carrier } from '../measures.ts';

export const INK = '#4b2a3f';
export const CREAM = '#fff6e4';
export const YELLOW = '#ffd34d';
export const RED = '#ff6f61';
export const WOOD = '#d9a066';
export const GLASS = '#c4ebfd';

export const line = (d: string, width: number, lineColor?: string): Shape => ({ d, line: width, lineColor });
/** A thinner outline than a character's would be at that size. */
export const solid = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: 6, shade: 0.5, inside });

/** A part that moves with the part "body". */
export const onBody = (name: string, at: Part['at'], shapes?: Shape[]): Part => ({ name, at, on: 'body', shapes });

/** The socket for a group, 400 wide and 190 high, whose feet are at that height. */
export const perch = (carrier: Carrier, feet: number): Part => onBody('Perses', [0, feet - CARRIERS[carrier]]);

export const figure = (name: string, parts: Part[], clips: Prop['clips'] = {}): Prop => ({ name, ink: INK, scale: 1, parts, clips });

/** The body rides up and down on water or air. */
export const floating = (seconds: number, ...more: Moves[]): Clip =>
  clip(seconds, swing('body.y', 0, seconds, 1, 9), swing('body.turn', 0, seconds, 1, -1.5), ...more);
