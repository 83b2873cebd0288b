/*
 * Supplies the pictures for a row of progress stars, together with the chimes from the
 * neighbouring sounds module.
 */
import type { Art } from '#workshop/art';
import { box, join, star, thick } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { levelProgressSounds } from './sounds.ts';

/**
 * Both star pictures use this path with equal size and scale, so a full star lies exactly over the
 * empty one at the same position.
 */
const STAR = join(star(0, 4, 56, 5, 0.52), thick(star(0, 4, 56, 5, 0.52), 16));

const stars: Sheet = {
  level_progress_stars_bg: {
    size: [560, 180],
    scale: 0.7,
    shapes: [{ d: box(0, -42, 544, 246, 64), fill: '#9a83d6', line: 0, shade: 0.2 }],
  },
  level_progress_stars_off: {
    size: [150, 150],
    scale: 0.7,
    shapes: [{ d: STAR, fill: '#bfaeee', line: 0, shade: 0 }],
  },
  level_progress_stars_on: {
    size: [150, 150],
    scale: 0.7,
    shapes: [{ d: STAR, fill: '#ffd02e', line: 8, lineColor: '#b8620f', shade: 0.6, shine: 1 }],
  },
};

export default { ...levelProgressSounds, sheets: { 'img/levelProgress/stars': stars } } satisfies Art;
