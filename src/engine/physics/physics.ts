import { Game } from '../game';
import './physicsNodes';
import { Physics } from './world';

/** Importing this brings the physics: the running world's service, and the node types of drafts that have bodies. */
Game.physics = new Physics();

export { Physics };
