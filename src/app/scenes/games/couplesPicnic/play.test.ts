/*
 * Has the shared `winnable` helper check couplesPicnic with 8 moves and speech keys that start
 * with pers_name_.
 */
import { winnable } from '#test/winnable';

winnable('couplesPicnic', { moves: 8, says: [/^pers_name_/] });
