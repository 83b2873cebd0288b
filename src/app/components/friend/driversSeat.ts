import { extent } from '#workshop/drawing/paint';
import type { Point } from '#workshop/drawing/path';
import { friendRig } from '#workshop/figures/friend';
import type { Part } from '#workshop/figures/prop';
import { friends } from './friends.ts';

const { slots } = friendRig(friends[0]!);

/** Returns the centre of a part of a friend's body or clothes. All friends have this part at the same place. */
function middleOf(part: string): Point {
  const { pictures } = slots.find(({ name }) => name === part)!;
  const { x, y, w, h } = extent(pictures[part]!);
  return [x + w / 2, y + h / 2];
}

/**
 * Returns a function that creates empty slots for a driver in a vehicle's skeleton. The driver is an animal friend whose neck is at this point. For
 * example, `driver('HEAD')` creates the slot for the friend itself, and `driver('BODY', 'OSNOVA')` a slot for a picture of its part "OSNOVA".
 */
export const driversSeat =
  ([x, y]: Point, scale: number) =>
  (name: string, part?: string, on?: string): Part => {
    const [dx, dy] = part ? middleOf(part) : [0, 0];
    return { name, at: [x + dx * scale, y + dy * scale], on, scale };
  };
