/*
 * Exports the moves from the shared `washingMoves`, called with 1000.
 */
import { washingMoves } from '../washingBase/play.moves';

export default washingMoves(1000);
