/*
 * Runs the shared `winnable` check on this game with four moves.
 */
import { winnable } from '#test/winnable';

winnable('zs2_patterns', { moves: 4, says: [/^pers_name_/, /^correct_/], loops: ['tractorIdleLoop'] });
