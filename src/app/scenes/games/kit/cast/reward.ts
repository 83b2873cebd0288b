import type { Container } from 'pixi.js';
import { Game } from '#engine/game';

/** Tells the mascot's wardrobe of a good moment for a reward, to be shown in the container at that share of the screen's height. */
export function offerReward(parent: Container, rewardY?: number): void {
  if (rewardY === undefined) Game.broadcast.publish('meta.tryShowRandomReward', parent);
  else Game.broadcast.publish('meta.tryShowRandomReward', parent, { direction: 0, rewardY });
}
