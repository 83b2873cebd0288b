/*
 * Hands the shared `winnable` helper nine moves and the `pers_name_` pattern.
 */
import { winnable } from '#test/winnable';

winnable('photorobotCircus', { moves: 9, says: [/^pers_name_/] });
