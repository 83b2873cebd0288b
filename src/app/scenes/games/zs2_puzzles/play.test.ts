/*
 * Runs the zs2_puzzles game through a shared check, with nine moves.
 */
import { winnable } from '#test/winnable';

winnable('zs2_puzzles', { moves: 9, says: [/^pers_name_/, 'pers_radostx3'] });
