/*
 * Describes the picture sheet that holds the cross button for closing the banner.
 */
import type { Art } from '#workshop/art';
import { button, cross } from '#workshop/scenery/button';

export default {
  sheets: { 'img/shared/crosspromo/crosspromo': { crosspromo_close_button: { size: [87, 89], shapes: button(83, 85, '#f0603f', cross) } } },
} satisfies Art;
