/*
 * Draws the survey's pictures and exports them together with its texts. Each sheet maps picture
 * names to frames, and a frame is a size plus shapes laid out around its centre. Pictures from
 * `white` get their colour on the page, as the navigation does with its arrow, while the others
 * have their colours built in. Larger drawings such as people and themes are imported and only
 * framed here.
 */
import type { Art } from '#workshop/art';
import { inkOf, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, softStar, thick } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { cushion, tick } from '#workshop/scenery/button';
import { heart } from '#workshop/scenery/emblems';
import { boy, girl, medallion, rightHand, welcome } from './pictures/people.ts';
import { bee, car, themes } from './pictures/themes.ts';
import { surveyTexts } from './texts.ts';

/**
 * Shared by the circle, tick, year and square, so that every mark of a choice has the same green.
 */
const CHOSEN = '#78d532';

/**
 * The size must leave room for the outline as well: the circle has a radius of 229 and half of its
 * line adds 12, which makes 241 of the available 243.
 */
const frame = (w: number, h: number, shapes: Shape[]): Frame => ({ size: [w, h], shapes });
/** Returns a white shape, which the page can tint in any colour. */
const white = (w: number, h: number, d: string): Frame => frame(w, h, [{ d, fill: '#ffffff', line: 0 }]);

/**
 * The pencil points right. The shaft ends at 149 and comes after the tip, which begins at 140, so
 * it covers the seam. The blue pencil is the same drawing mirrored.
 */
const pencil = (color: string): Shape[] => [
  { d: polygon([140, -46], [244, 0], [140, 46]), fill: '#ffe3b8', line: 9, inside: [{ d: ellipse(250, 0, 46), fill: color, line: 0 }] },
  { d: box(-46, 0, 390, 96, 18), fill: color, line: 9, inside: [{ d: box(-46, 0, 400, 30, 0), fill: lighter(color, 0.35), line: 0 }] },
];

export default {
  sheets: {
    'img/atlases/onboarding/survey/survey': {
      onboarding_arrow: white(155, 124, thick('M58 0H-56M-14 -44L-58 0L-14 44', 30)),
      onboarding_tab_dot: white(41, 42, ellipse(0, 0, 19.5)),
    },
    'img/atlases/onboarding/survey/vantoro/survey': {
      onboarding_picture: frame(1452, 458, welcome),
      onboarding_button_green: frame(788, 160, cushion(788, 160, '#5cc84c')),
      onboarding_boy: frame(621, 622, medallion(296, '#cfeeff', boy)),
      onboarding_girl: frame(621, 622, medallion(296, '#ffe0f0', girl)),
      onboarding_hand_left: frame(469, 469, medallion(224, '#fff0b8', placed(rightHand('#9a7bea'), { mirrored: true }))),
      onboarding_hand_right: frame(469, 469, medallion(224, '#c8f3ea', rightHand('#3fa9f0'))),
      onboarding_circle: frame(486, 486, [{ d: ellipse(0, 0, 229), line: 24, lineColor: CHOSEN }]),
      onboarding_tick: frame(147, 147, [{ d: ellipse(0, 0, 66), fill: CHOSEN, line: 8 }, ...placed(tick(inkOf(CHOSEN)), { scale: 0.8 })]),
      onboarding_frame_active: frame(279, 221, [
        { d: box(0, 0, 264, 206, 44), fill: '#f6f1ff', line: 11, lineColor: '#9a78f5', shade: 0.2 },
      ]),
      onboarding_back_year: frame(267, 207, [{ d: box(0, 0, 252, 196, 44), fill: CHOSEN, line: 8 }]),
      onboarding_frame_square: frame(230, 210, [{ d: box(0, 0, 214, 194, 40), line: 15, lineColor: CHOSEN }]),
      ...themes,
      onboarding_star_1: white(69, 65, softStar(5, 31, 17)),
      onboarding_heart: white(51, 44, heart(0, 0, 23)),
      onboarding_pencil_pink: frame(527, 160, pencil('#ff6fb5')),
      onboarding_pencil_blue: frame(511, 162, placed(pencil('#3fa9f0'), { mirrored: true })),
      onboarding_car: frame(475, 321, car),
      onboarding_bee: frame(263, 332, bee),
    },
  },
  texts: surveyTexts,
} satisfies Art;
