/** The meadow on which the phone stands. */

import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { bush, fir, hills, house, sails, tree, tuft, wildflowers, windmill } from '#workshop/scenery/land';
import { soft, standingFrame } from '#workshop/scenery/plain';
import { sun } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';

/**
 * No shapes stand in this strip, so the three colours are all it shows. A width of 16 is enough as
 * long as they change with height alone.
 */
export const sky: Scene = { w: 16, h: 949, sky: ['#8fd0f8', '#d3ecfd', '#fff1e2'], shapes: [] };

/**
 * The shorthand properties of `meadow` and each range of hills take their size from these two
 * names.
 */
const [w, h] = [2112, 470];
const AIR = '#e6f4f2';

/**
 * The entries run from far to near, and their order decides what covers what: hazed hills and
 * firs, then the house and trees, then the nearest hill with path, bushes, flowers and pond. The
 * firs form two groups of three, with sizes 0.24, 0.29 and 0.34 in each, because `i % 3` starts
 * again at the fourth.
 */
export const meadow: Scene = {
  w,
  h,
  shapes: [
    ...hazy([hills(w, h, 130, 90, 3, '#b5dcd2'), hills(w, h, 176, 70, 5, '#b9e2bf')], AIR, 0.25),
    ...hazy(
      [560, 605, 640, 1420, 1470, 1500].flatMap((x, i) => fir(x, 186, 0.24 + (i % 3) * 0.05, '#7cc09a')),
      AIR,
      0.4,
    ),
    hills(w, h, 232, 70, 4, '#c6e9b4'),
    ...house(190, 234, 0.3, '#f7a8a0'),
    ...tree(310, 256, 0.22, '#9bd694'),
    ...tree(1900, 256, 0.22, '#9bd694'),
    ...tree(1984, 250, 0.17, '#a9dda0'),
    hills(w, h, 262, 40, 3, '#a5dc7e'),
    // A path that leads from the house to the front.
    soft(smooth('182 236!, 202 236!, 214 270, 300 320, 350 380, 560 480!, 250 480!, 236 390, 210 320, 176 272'), '#f3dfb4', 0.2),
    bush(60, 296, 0.45, '#7cc873'),
    bush(1720, 298, 0.5, '#7cc873'),
    ...wildflowers(7, 0, 320, 190, 136, 13),
    ...wildflowers(40, 600, 310, w - 600, 146, 13),
    // A pond to the right of the phone
    soft(ellipse(1856, 372, 186, 40), '#8fc96c', 0.2),
    {
      d: ellipse(1856, 370, 172, 32),
      fade: ['#a9dff2', '#d6f2fb'],
      line: 0,
      inside: [wavelet(1780, 366, 50, '#ffffff'), wavelet(1880, 384, 60, '#ffffff')],
    },
    ...[1690, 1712, 1734, 1990].flatMap((x, i) => tuft(x, 384 + (i % 2) * 14, '#74bd66')),
  ],
};

/**
 * The mill and its sails are separate pictures, so both take colour and size from these two
 * constants. With different values the sails would no longer fit the mill.
 */
const ROOF = '#f7a8a0';
const FAR = 0.5;
/** A windmill in the distance. Its sails turn. */
export const backdrop: Sheet = {
  SUN: { size: [400, 400], scale: 0.5, shapes: sun(0, 0, 92) },
  MILL: standingFrame(hazy(windmill(0, 0, FAR, ROOF), AIR, 0.2)),
  SAILS: { size: [170, 170], shapes: hazy(placed(sails(ROOF), { scale: FAR }), AIR, 0.15) },
};
