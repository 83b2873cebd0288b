/*
 * Builds the animated icon from one small table of cookies. The rows supply both the drawn parts
 * and their hops, so a part and its movement share one name. The tiger is added before the cookies
 * and laughs while they hop.
 */
import { friendPortrait } from '#components/friend/portrait';
import { clip, hop } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { SHAPE_FORMS } from '#workshop/scenery/cookies';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { glazed } from '../cookieBase/pictures.ts';
import { BAKED } from './pictures.ts';

/**
 * Each row holds shape, glaze colour, x and y. The row order also staggers the hops by 0.35: the
 * heart hops from 0 to 0.8, the triangle from 0.35 to 1.15 and the star from 0.7 to 1.5, which
 * still fits into the clip of 1.7.
 */
const COOKIES = [
  ['heart', '#ff4f4a', -86, 48],
  ['triangle', '#2b78ff', 86, 46],
  ['star', '#ffd52e', 0, 68],
] as const;

/** The game's icon: three glazed cookies hop in front of a tiger. */
export const cookiesIcon = icon({
  sky: ['#a5e07a', '#e6f9cf'],
  ground: [area(-150, 50, 150, 200, '#d99a5b', '#c9854a')],
  parts: [
    ...actor('tiger', { y: 6, scale: 0.2 }, friendPortrait('tiger')),
    ...COOKIES.flatMap(([name, paint, x, y]) => [
      { name, at: [x, y + 40] as const, shapes: placed(glazed(SHAPE_FORMS[name], BAKED, paint), { x, y, scale: 0.48 }) },
    ]),
  ],
  play: clip(1.7, ...COOKIES.map(([name], i) => hop(name, name, i * 0.35, 0.8 + i * 0.35, 26)), laugh('tiger', 0.4, 1.5)),
});
