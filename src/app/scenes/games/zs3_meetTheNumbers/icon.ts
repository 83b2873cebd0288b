/*
 * Builds the animated icon from the shared cookie pictures. Each paint yields one cookie, and the
 * clip finds the cookies by their part names, so both places must form the names alike.
 */
import { clip, hop } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { digitForm } from '#workshop/scenery/cookies';
import { icon } from '#workshop/scenery/icon';
import { glazed, tray } from '../cookieBase/pictures.ts';
import { GINGERBREAD, TRAY } from './pictures.ts';

const PAINTS = ['#f04a50', '#ffd23c', '#4593f8'];

/** Gingerbread cookies in the shape of one, two and three hop on their tray. */
export const digitsIcon = icon({
  sky: ['#8cc8f0', '#c9e8fb'],
  ground: placed(tray(660, 0, TRAY, 440).shapes, { y: 8, scale: 0.4 }),
  parts: PAINTS.map((paint, i) => {
    // The cookies stand 72 apart, almost centred: x is -74, -2 and 70.
    const x = 72 * i - 74;
    return { name: `cookie${i}`, at: [x, 60], shapes: placed(glazed(digitForm(i + 1), GINGERBREAD, paint), { x, y: 8, scale: 0.5 }) };
  }),
  play: clip(1.6, ...PAINTS.map((_, i) => hop(`cookie${i}`, `cookie${i}`, i * 0.35, 0.8 + i * 0.35, 30))),
});
