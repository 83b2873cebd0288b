import { friendRig } from '#workshop/figures/friend';
import { type Portrait, portrait } from '#workshop/figures/pose';
import { friends } from './friends.ts';

/** Returns the shapes of an animal friend, centred on (0, 0) and 1000 units high. */
export function friendPortrait(name: string): Portrait {
  const friend = friends.find((it) => it.name === name);
  if (!friend) throw new Error(`There is no friend "${name}"`);
  return portrait(friendRig(friend), /^(EYE|PUPIL|LID|BROW|ROT)/, ['HEAD_SMEH', 0.5]);
}
