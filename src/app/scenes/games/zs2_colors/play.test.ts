/*
 * Checks the game through `winnable`; the `says` patterns match beginnings only.
 */
import { winnable } from '#test/winnable';

winnable('zs2_colors', { moves: 18, says: [/^colors_/, /^pers_name_/], loops: ['forklift_loop'] });
