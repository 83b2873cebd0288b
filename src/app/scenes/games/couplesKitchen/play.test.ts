/*
 * Has the shared `winnable` helper check couplesKitchen with 8 moves and speech keys that start
 * with pers_name_.
 */
import { winnable } from '#test/winnable';

winnable('couplesKitchen', { moves: 8, says: [/^pers_name_/] });
