/** Flags of the languages. Each is 60 x 44 pixels large and has round corners. */

import type { Locale } from '#workshop/art';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, star } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { patch } from '#workshop/scenery/setting';

/**
 * Size of the flag without its border. Shapes are placed around the centre, so the flag reaches
 * from -27 to 27 across and from -19 to 19 down.
 */
const W = 54,
  H = 38;

/**
 * Takes the upper left corner of a rectangle, measured from the upper left corner of the flag, and
 * converts it to the centre that `box` needs. For example, a field of 30 x 24 at (0, 0) gets its
 * centre at (-12, -7).
 */
const field = (x: number, y: number, w: number, h: number, fill: string) => patch(box(x + w / 2 - W / 2, y + h / 2 - H / 2, w, h, 0), fill);
/**
 * Three colours give bands 12.67 high that start at 0, 12.67 and 25.33. Each is 0.5 higher than
 * its share, so that it runs under the next one and no thin gap shows between them.
 */
const rows = (...colors: string[]) => colors.map((fill, i) => field(0, (i * H) / colors.length, W, H / colors.length + 0.5, fill));
/**
 * The same from left to right: three colours start at 0, 18 and 36.
 */
const columns = (...colors: string[]) => colors.map((fill, i) => field((i * W) / colors.length, 0, W / colors.length + 0.5, H, fill));
/** A crescent that opens to the right. */
const moon = (x: number, y: number, r: number, color: string, sky: string) => [
  patch(ellipse(x, y, r), color),
  patch(ellipse(x + r * 0.28, y, r * 0.8), sky),
];

/**
 * The type demands an entry for each locale, and the key becomes part of the frame's name, so its
 * spelling matters. Later shapes lie on top of earlier ones, so the background has to come first.
 * The stars and circles are placed from the centre of the flag, but `field` counts from its
 * corner. The last colour given to `moon` must equal the field behind it, because it covers part
 * of the disc to leave a crescent.
 */
const flags: Record<Locale, Shape[]> = {
  'en-us': [
    ...rows('#d8394a', '#fff', '#d8394a', '#fff', '#d8394a', '#fff', '#d8394a'),
    field(0, 0, 30, 24, '#3d549c'),
    ...[
      [-23, -15],
      [-13, -15],
      [-3, -15],
      [-18, -9],
      [-8, -9],
      [-23, -3],
      [-13, -3],
      [-3, -3],
    ].map(([x, y]) => patch(star(x! - 1.5, y!, 2.8), '#fff')),
  ],
  'ru-ru': rows('#ffffff', '#3d64c4', '#dd3b42'),
  'zh-cn': [
    field(0, 0, W, H, '#e0342f'),
    patch(star(-18, -8, 9), '#ffdd3c'),
    ...[
      [-6, -16],
      [-1, -10],
      [-1, -3],
      [-6, 3],
    ].map(([x, y]) => patch(star(x!, y!, 3), '#ffdd3c')),
  ],
  de: rows('#3a3238', '#dd3b36', '#ffcf3a'),
  hi: [
    ...rows('#ff9c3e', '#ffffff', '#36a04e'),
    { d: ellipse(0, 0, 5.4), line: 1.6, lineColor: '#2c3c94' },
    patch(ellipse(0, 0, 1.6), '#2c3c94'),
  ],
  ms: [
    ...rows('#d8394a', '#fff', '#d8394a', '#fff', '#d8394a', '#fff', '#d8394a', '#fff'),
    field(0, 0, 32, 21, '#2f4a9c'),
    ...moon(-19, -10.5, 7, '#ffd83c', '#2f4a9c'),
    patch(star(-9, -10.5, 5.4, 9, 0.55), '#ffd83c'),
  ],
  'zh-TW': [
    field(0, 0, W, H, '#e0342f'),
    field(0, 0, 30, 21, '#2f4fa8'),
    patch(star(-15, -10.5, 9, 12, 0.6), '#ffffff'),
    patch(ellipse(-15, -10.5, 4.6), '#ffffff'),
  ],
  uk: rows('#3d8ee0', '#ffd93c'),
  ja: [field(0, 0, W, H, '#ffffff'), patch(ellipse(0, 0, 11), '#dd3350')],
  'es-MX': [...columns('#2c9a58', '#ffffff', '#dd3b42'), patch(ellipse(0, 0, 5.6), '#a8784a'), patch(ellipse(0, 2.4, 4), '#62a86a')],
  fr: columns('#3a56b4', '#ffffff', '#e24250'),
  'pt-BR': [
    field(0, 0, W, H, '#2fa257'),
    patch(polygon([-25, 0], [0, -17], [25, 0], [0, 17]), '#ffdd3c'),
    patch(ellipse(0, 0, 8.6), '#2f4a9c'),
    { d: 'M-8.400 -1.600Q0 -4 8.200 2.600', line: 1.8, lineColor: '#ffffff' },
  ],
  tr: [field(0, 0, W, H, '#e0343c'), ...moon(-8, 0, 11, '#ffffff', '#e0343c'), patch(star(8.5, 0, 5.4), '#ffffff')],
  it: columns('#2c9a58', '#ffffff', '#dd3b42'),
  ko: [
    field(0, 0, W, H, '#ffffff'),
    patch(ellipse(0, 0, 10), '#dc3a4a'),
    patch('M-10 0a10 10 0 0 0 20 0a5 5 0 0 0 -10 0a5 5 0 0 1 -10 0Z', '#3656a8'),
    ...[
      [-20, -12, 34],
      [20, -12, -34],
      [-20, 12, -34],
      [20, 12, 34],
    ].map(([x, y]): Shape => ({ d: `M${x! - 4} ${y! - 3}h8m-8 3h8m-8 3h8`, line: 1.8, lineColor: '#4a4048' })),
  ],
  id: rows('#e0343c', '#ffffff'),
};

/**
 * The key `de` becomes the frame `lang_de`. The bands have square corners, and the round ones come
 * from the outer box. The 6 added to each side length leave 3 on every edge for the outline.
 */
export const flagFrames: Sheet = Object.fromEntries(
  Object.entries(flags).map(([code, inside]) => [
    `lang_${code}`,
    {
      size: [W + 6, H + 6],
      shapes: [{ d: box(0, 0, W, H, 10), fill: '#ffffff', line: 3.5, lineColor: '#5b3a6b', shade: 0.25, gloss: 0, inside }],
    },
  ]),
);
