/*
 * Draws the animated map icon from the same cookie, cutter and baby drawings as the workshop
 * scenery. Still things go into the ground, and whatever moves is a named part that the clip
 * addresses by that name. The cutter is back down at 0.7, the same time that is given to the
 * cookie's hop and the baby's laugh.
 */
import { babyPortrait } from '#components/mascot/portrait';
import { clip, hop, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { cutter, doughSheet, outlined, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { bust, icon, laugh } from '#workshop/scenery/icon';
import { glazed } from '../cookieBase/pictures.ts';
import { COCOA, PLASTIC } from './pictures.ts';

const { star, triangle } = SHAPE_FORMS;
/**
 * Shared by the outline and the cutter, so that the cutter lands exactly on the star. Move both by
 * changing it here.
 */
const spot = { x: 66, y: 30, scale: 0.52 };
const baby = bust('baby', { x: -58, y: 156, scale: 0.33 }, babyPortrait());

/** Icon on the games map: a cutter comes down on a star in the dough, and a baby is happy with its finished cookie. */
export const cutterIcon = icon({
  sky: ['#ffb8d0', '#ffe0ea'],
  ground: [...placed(doughSheet(290, 340, 3), { ...spot, scale: 0.48 }), ...placed(outlined(star), spot), ...baby.body],
  parts: [
    ...baby.face,
    { name: 'cutter', at: [spot.x, spot.y], shapes: placed(cutter(star, PLASTIC), spot) },
    { name: 'cookie', at: [-58, 104], shapes: placed(glazed(triangle, COCOA, '#9a4fe8'), { x: -58, y: 86, scale: 0.34 }) },
  ],
  play: clip(
    1.8,
    move({
      'cutter.y': '0 0, 0.4 -30, 0.7 0',
      'cutter.wide': '0 1, 0.4 1.25, 0.7 0.92, 0.9 1',
      'cutter.high': '0 1, 0.4 1.25, 0.7 0.92, 0.9 1',
    }),
    hop('cookie', 'cookie', 0.7, 1.4, 18),
    laugh('baby', 0.7, 1.7),
  ),
});
