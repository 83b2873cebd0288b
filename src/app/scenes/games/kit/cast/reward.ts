import type { Container } from 'pixi.js';
import { Game } from '#engine/game';

/**
 * Tells the mascot's wardrobe that this is a good moment to reward the child. The wardrobe can show the reward in `parent`. `rewardY` is the y of
 * the reward, as a fraction of the screen's height.
 */
export function offerReward(parent: Container, rewardY?: number): void {
  if (rewardY === undefined) Game.broadcast.publish('meta.tryShowRandomReward', parent);
  else Game.broadcast.publish('meta.tryShowRandomReward', parent, { direction: 0, rewardY });
}
