/*
 * Passes the boxes game's expected moves and sounds to `winnable`.
 */
import { winnable } from '#test/winnable';

winnable('zs2_couplesBoxes', { moves: 8, says: [/^pers_name_/], unheard: ['cover_idle_2'] });
