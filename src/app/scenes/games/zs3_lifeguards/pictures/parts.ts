/** Colours and parts that the island's figures share. */
import type { Shape } from '#workshop/drawing/paint';
import { type Clip, clip, type Moves, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { setProp } from '#workshop/scenery/setting';

export const INK = '#4b2a3f';
export const CREAM = '#fff6e4';
export const YELLOW = '#ffd34d';
export const RED = '#ff6f61';
export const WOOD = '#d9a066';
export const BARK = '#bd8a58';
export const GRASS = '#aee289';
export const GRASS_LINE = '#62ab5c';
export const GLASS = '#c4ebfd';

export const line = (d: string, width: number, lineColor?: string): Shape => ({ d, line: width, lineColor });
/** A shape whose outline is thinner than that of a character of the same size. */
export const solid = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: 6, shade: 0.5, inside });

/** A part that moves with the part "body". */
export const onBody = (name: string, at: Part['at'], shapes?: Shape[]): Part => ({ name, at, on: 'body', shapes });

/** Shapes for leaves and for wood. Their outlines are green and brown, so that the characters with their dark outlines stand out. */
export const foliage = (d: string, fill: string): Shape => ({ d, fill, line: 5, lineColor: '#4f9a58', shade: 0.4, gloss: 0.5 });
export const timber = (d: string, fill: string, ...inside: Shape[]): Shape => ({
  ...solid(d, fill, ...inside),
  line: 5,
  lineColor: '#7d5236',
});

/**
 * Returns the part to which the game adds a group of characters. Their feet are at y = `feet`. The group is up to 500 units wide and 260 units high.
 */
export const perch = (feet: number): Part => onBody('Perses', [0, feet]);

/** Enlarges a figure, but not the characters on it. The figure is drawn less sharply than they are, because its broad shapes have few details. */
export const enlarged = (times: number, prop: Prop, sharpness = 0.72): Prop => ({
  ...setProp({ pos: [0, 0], scale: 1 / times }, [0, 0], prop),
  scale: sharpness,
});

export const figure = (name: string, parts: Part[], clips: Prop['clips'] = {}): Prop => ({ name, ink: INK, scale: 0.8, parts, clips });

/** Makes the part "body" rise and sink, as on water or in the air. */
export const floating = (seconds: number, ...more: Moves[]): Clip =>
  clip(seconds, swing('body.y', 0, seconds, 1, 9), swing('body.turn', 0, seconds, 1, -1.5), ...more);
