/*
 * Takes its moves from the shared `washingMoves`, called with 2000.
 */
import { washingMoves } from '../washingBase/play.moves.ts';

export default washingMoves(2000);
