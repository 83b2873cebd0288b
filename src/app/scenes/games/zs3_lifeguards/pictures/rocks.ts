/** Mountains, cliffs and stones, and the water that runs between them. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, polygon, puffs, smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { flower } from '#workshop/scenery/land';
import { groundShadow, strewn } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { STANDS } from '../measures.ts';
import { GRASS, GRASS_LINE } from './parts.ts';

const ROCK_LINE = '#8b7bab';
const ROCK_SHADE = '#b4a5d0';
const WATER_LINE = '#4aa9d8';
/**
 * Also used by the storeys, so that the fountain there has the same foam as the waterfall and the
 * river.
 */
export const FOAM = '#f4fdff';

/**
 * Drawn around (0, 0), so that `rockFace` can scale it and put it anywhere.
 */
const SLAB = smooth('-52 6, -40 -20, 14 -26, 52 -12, 46 18, -10 24');

/** Layers and slabs of rock that fill a rectangle. */
function rockFace(left: number, top: number, w: number, h: number): Shape[] {
  // One layer for each full 150 units of height, so a face lower than 150 has none. A face with
  // top 620 and height 380 gets two, at y = 790 and 940. Every second one starts 70 further left,
  // so that the waves do not lie exactly above each other.
  const layers = Array.from({ length: Math.floor(h / 150) }, (_, i) => `M${left - 20 - 70 * (i % 2)} ${top + 170 + 150 * i}`);
  return [
    ...layers.flatMap((from) => {
      // One wave is 150 + 130 = 280 wide and ends at the height where it began, so repeats join
      // smoothly. The extra repeat makes up for the start left of the face: a width of 680 gets
      // four waves, 1120 units.
      const layer = `${from}${'q70 26 150 4t130 -4'.repeat(Math.ceil(w / 280) + 1)}`;
      // The wide pale line goes first and 10 lower, and so looks like a lit edge under the dark
      // crack.
      return [...placed([stroke(layer, 16, '#e9e2f5')], { y: 10 }), stroke(layer, 5, ROCK_SHADE)];
    }),
    ...strewn(Math.round((w * h) / 30_000), w, h).flatMap(({ x, y, size }) => {
      // The height snaps to a row, so that each slab lies 66 above the line of its layer and does
      // not cross it. For example, y = 200 falls in row 1 and gives top + 254, while that layer is
      // at top + 320. The x stays as it was strewn.
      const spot = { x: left + x, y: top + 104 + 150 * Math.floor(y / 150), scale: 0.45 + 0.5 * size };
      // The darker copy comes first and 7 lower, as the slab's shadow. Its `y` must follow the
      // spread of `spot`, or it would be overwritten.
      return [...placed([patch(SLAB, ROCK_SHADE)], { ...spot, y: spot.y + 7 }), ...placed([patch(SLAB, '#e6def3')], spot)];
    }),
  ];
}

/** A rock whose right side is in shade: its lit side is the same outline, moved to the left. */
export function rock(outline: string, ...face: Shape[]): Shape[] {
  const d = smooth(outline);
  const lit: Shape = { d, fade: ['#ddd3ee', '#cdc0e4'], line: 0 };
  // The lit copy leaves a band 44 wide in the shade colour along the right side. `face` comes
  // after it, as the copy would otherwise cover the cracks and slabs, and is not shifted.
  return [{ d, fill: ROCK_SHADE, line: 6, lineColor: ROCK_LINE, shade: 0, inside: [...placed([lit], { x: -44 }), ...face] }];
}

/** A lawn that hangs over the edges of a rock. Characters stand on it at `y`. */
export function turf(left: number, right: number, y: number): Shape[] {
  // One drip for about 74 units. The lawn must be at least 111 wide, so that there are two or more
  // drips; with one, the next line would divide by zero.
  const count = Math.round((right - left) / 74);
  // Puts the first drip 40 from the left end and the last 40 from the right end. A lawn 270 wide
  // has 4 drips with a step of 63.3.
  const step = (right - left - 80) / (count - 1);
  // Each drip is 88 wide and thus overlaps its neighbours. The depths alternate between 26 and 36,
  // which makes the edge uneven.
  const drips = Array.from({ length: count }, (_, i) => ellipse(left + 40 + step * i, y + 18, 44, i % 2 ? 36 : 26));
  // Joined into one path, so that a single outline runs around lawn and drips. The box reaches
  // from y - 21 to y + 29, so feet at `y` stand a little within the grass.
  const d = join(box((left + right) / 2, y + 4, right - left + 12, 50, 25), ...drips);
  const top = patch(box((left + right) / 2, y - 6, right - left, 44, 22), '#c3ee9c');
  // The lawn must stay one shape and the first in the list, because the storey `Ledge` takes only
  // element 0 to leave out the flowers.
  return [
    { d, fill: '#93d673', line: 5, lineColor: GRASS_LINE, shade: 0, inside: [top] },
    ...flower(left + 44, y + 30, 13, '#ffffff'),
    ...flower(right - 50, y + 28, 13, '#ffc2dc'),
  ];
}

/** A pale mountain in the distance. */
const peak = (x: number, top: number, half: number, fade: string[]): Shape => ({
  d: smooth(
    `${x - half} 1000!, ${x - half * 0.5} ${(top + 1000) / 2}, ${x - 60} ${top + 36}, ${x} ${top}, ${x + 60} ${top + 36}, ${x + half * 0.5} ${(top + 1000) / 2}, ${x + half} 1000!`,
  ),
  fade,
  line: 0,
  inside: [
    ...placed([patch(smooth('-200 -20!, 200 -20!, 190 150!, 110 196, 60 146, 0 206, -60 146, -116 190, -190 140!'), '#fbfdff')], {
      x,
      y: top,
    }),
    patch(
      polygon([x + 6, top], [x + 60, top + 200], [x + 20, top + 300], [x + 150, 1000], [x + half, 1000], [x + half, top]),
      '#6f8fd0',
      0.14,
    ),
  ],
});

/**
 * From back to front. The peaks span -90 to 750 and -750 to 370, so together they are as wide as
 * the hills, which are painted last and cover their feet at y = 1000.
 */
export const mountains: Shape[] = [
  peak(330, 440, 420, ['#b9d2f3', '#cfe6f7']),
  peak(-190, 290, 560, ['#a9c4ef', '#c8e2f5']),
  patch(smooth('-750 1000!, -560 860, -300 820, -40 880, 260 810, 560 860, 750 1000!'), '#b4e2b8'),
];

/** A lake in the gorge between two cliffs, with a waterfall. */
export const gorge: Shape[] = [
  patch(smooth('-340 520!, -200 480, 0 520, 200 470, 340 510!, 340 760!, -340 760!'), '#a8dca4'),
  ...rock('-340 700!, 340 700!, 340 998!, -340 998!', ...rockFace(-340, 620, 680, 380)),
  patch(smooth('-340 560!, -160 546, 60 560, 340 548!, 340 700!, -340 700!'), GRASS),
  { d: ellipse(0, 630, 330, 50), fade: ['#b4eafa', '#8fdcf5'], line: 5, lineColor: WATER_LINE, shade: 0 },
  stroke('M-200 616q30 12 60 0M-30 604q36 12 72 0M150 622q30 12 60 0', 6, FOAM),
  ...turf(-380, -110, 700),
  ...turf(110, 380, 700),
  {
    d: 'M-120 662C-146 680 -146 720 -146 760L-150 1010H150L146 760C146 720 146 680 120 662',
    fade: ['#96def6', '#63c6ef', '#7fd6f4', '#9be2f8'],
    shade: 0,
    line: 5,
    lineColor: WATER_LINE,
    inside: [
      ...[-104, -52, 0, 52, 104].map((x, i) =>
        stroke(`M${x * 0.85} 712q${x * 0.15} 14 ${x * 0.15} 60v${i % 2 ? 170 : 110}`, 14, '#c9f2fd'),
      ),
      patch(join(...[-120, -72, -24, 24, 72, 120].map((x, i) => ellipse(x, 708, 32, i % 2 ? 24 : 16))), FOAM),
    ],
  },
  ...rock(
    '-668 330, -630 292!, -294 292!, -254 330, -268 440, -248 530, -276 640, -236 760, -250 880, -210 998!, -690 998!, -660 840, -676 700, -640 580, -652 440',
    ...rockFace(-700, 330, 500, 670),
  ),
  ...rock(
    '254 330, 294 292!, 630 292!, 668 330, 650 450, 636 560, 670 700, 656 850, 690 998!, 210 998!, 246 870, 232 750, 280 650, 252 520, 272 440',
    ...rockFace(210, 330, 500, 670),
  ),
  ...turf(-636, -288, STANDS.bridge.y),
  ...turf(288, 636, STANDS.bridge.y),
];

/** The river from the foot of the waterfall, across meadow and beach, into the sea. */
export const river: Shape[] = [
  {
    d: smooth('-170 950!, 170 950!, 200 1020, 110 1100, 130 1190, 190 1306!, -150 1306!, -80 1220, -100 1110, -200 1020'),
    fade: ['#8fdcf5', '#7ad6f2', '#6ccfec'],
    line: 0,
  },
  stroke(smooth('170 950, 200 1020, 110 1100, 130 1190, 184 1290', false), 7, FOAM),
  stroke(smooth('-170 950, -200 1020, -100 1110, -80 1220, -142 1292', false), 7, FOAM),
  patch(ellipse(20, 1308, 160, 28), '#6ccfec'),
  stroke('M-90 1040q40 14 80 0M30 1066q26 10 52 0M-30 1150q30 12 60 0M0 1240q36 12 72 0', 6, '#d9f6fd'),
  {
    d: puffs(0, 962, 1, [-150, 8, 30], [-104, -8, 40], [-44, 0, 42], [20, -10, 44], [84, 0, 40], [140, 4, 34]),
    fill: FOAM,
    line: 4,
    lineColor: '#a5dcf2',
    shade: 0.2,
  },
];

/**
 * The rock has fixed numbers, with its flat top at y = 370 from x = 690 to 1200, but the lawn
 * takes its height from STANDS. If that stand moves, the outline and the face must move with it,
 * or the lawn leaves the rock.
 */
export const tower: Shape[] = [
  ...rock(
    '640 410, 690 370!, 1200 370!, 1250 410, 1226 500, 1196 600, 1214 740, 1206 860, 1268 1010!, 630 1010!, 688 870, 676 740, 700 610, 664 500',
    ...rockFace(620, 380, 660, 630),
  ),
  ...turf(678, 1212, STANDS.rock.y),
];

/** The cliff on which the lighthouse stands. */
export const headland: Shape[] = [
  ...rock(
    '-2310 720!, -1840 720!, -1790 820, -1750 880, -1700 1086!, -2420 1086!, -2384 900, -2350 820',
    ...rockFace(-2440, 660, 740, 420),
  ),
  ...turf(-2330, -1820, 708),
];

/**
 * Shadow and lawn follow STANDS, while the outline is fixed around x = -1960, the middle of the
 * lawn. The rock gets no face, as it is too low for even one layer of 150.
 */
export const knoll: Shape[] = [
  groundShadow(STANDS.knoll.x - 20, 1070, 400),
  ...rock('-2220 1020!, -1700 1020!, -1660 1104!, -1960 1114, -2260 1104!'),
  ...turf(-2240, -1680, STANDS.knoll.y),
];

/** A boulder with its top at (0, 0). The nest sways on one, and the log on another. */
export const boulder: Shape[] = [
  groundShadow(-10, 140, 320),
  ...rock(
    '-150 146!, -140 70, -90 14, 0 0, 96 16, 140 76, 152 146!, 0 158',
    stroke('M-96 70q30 -16 56 0l16 26M40 110l40 -14', 5, ROCK_LINE),
  ),
];
