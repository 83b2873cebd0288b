import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym, thick } from '#workshop/drawing/path';
import { move } from '#workshop/figures/motion';
import { vessel } from '../../couplesBase/pictures/vessel.ts';

/**
 * The y of the pot's upper edge, with negative values upwards. The lid and the hollow are placed
 * relative to it, but the handles and dots have fixed heights.
 */
const RIM = -146;
const LINE = 6;
const STEEL = { fill: '#e6ecf5', line: LINE, lineColor: '#55507a', shade: 0.6 };

/** An enamel pot with white dots and two handles. */
export const pot = (fill: string): Shape[] => [
  ...[-1, 1].map((side) => ({ d: thick(`M${side * 108} -116H${side * 134}q${side * 14} 16 0 32H${side * 108}`, 13), ...STEEL })),
  {
    d: sym(`0 ${RIM}, 112 ${RIM}!, 114 -60, 108 -16, 80 2, 0 4`),
    fill,
    line: LINE,
    shade: 0.7,
    shine: 0.7,
    inside: [ellipse(-66, -92, 16), ellipse(0, -92, 16), ellipse(66, -92, 16), ellipse(-34, -42, 16), ellipse(34, -42, 16)].map((d) => ({
      d,
      fill: '#ffffff',
      line: 0,
      alpha: 0.9,
    })),
  },
  { d: box(0, RIM + 4, 246, 22, 11), ...STEEL },
];

/**
 * The bottom bar reaches down to -150.5 and the pot's rim begins at -153, so the closed lid leaves
 * no gap. Only the dome takes the skin's colour.
 */
const lid: Shape[] = [
  { d: ellipse(0, RIM - 68, 22, 18), ...STEEL },
  { d: sym(`0 ${RIM - 56}, 66 ${RIM - 46}, 112 ${RIM - 8}!, 0 ${RIM - 8}`), fill: '@paint', line: LINE, shade: 0.6, shine: 0.7 },
  { d: box(0, RIM - 12, 234, 15, 7), ...STEEL },
];

/** The back of the rim and the dark wall inside, behind the character. */
const hollow: Shape[] = [
  { d: ellipse(0, RIM - 2, 119, 30), ...STEEL },
  { d: ellipse(0, RIM + 4, 104, 25), fade: ['#3f3a5e', '#6a6590'], line: 0 },
];

/**
 * Each key becomes a skin name, such as SAUCEPAN_BLUE. The draft lists the same eight names, so a
 * renamed colour has to change there too.
 */
const COLORS = {
  BLUE: '#4f95f2',
  CIAN: '#45d0d6',
  GREEN: '#6ccb55',
  ORANGE: '#ff8e2e',
  PINK: '#ff8fc0',
  RED: '#f2504d',
  VIOLET: '#a878e8',
  YELLOW: '#ffc93d',
};

/** A saucepan whose lid tips up on its left edge. */
export const saucepan = vessel({
  name: 'couples_saucepan',
  skins: Object.fromEntries(Object.entries(COLORS).map(([name, paint]) => [`SAUCEPAN_${name}`, { paint }])),
  behind: [
    { name: 'hollow', at: [0, RIM], shapes: hollow },
    { name: 'lid', at: [-114, RIM - 6], shapes: lid },
  ],
  before: [{ name: 'pot', at: [0, 0], shapes: pot('@paint') }],
  foot: 104,
  lift: 138,
  lid: { 'lid.turn': [0, -88], 'lid.wide': [1, 0.84], 'lid.high': [1, 0.84] },
  rattle: move({ 'lid.y': '0 0 rise, 0.1 -16 fall, 0.2 0 rise, 0.3 -12 fall, 0.4 0 rise, 0.5 -16 fall, 0.6 0 rise, 0.68 -6 fall, 0.76 0' }),
  sided: true,
});
