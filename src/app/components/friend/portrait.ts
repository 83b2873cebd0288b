import { friendRig } from '#workshop/figures/friend';
import { type Portrait, portrait } from '#workshop/figures/pose';
import { friends } from './friends.ts';

/** An animal friend for pictures, around (0, 0); 1000 units high. */
export function friendPortrait(name: string): Portrait {
  const friend = friends.find((it) => it.name === name);
  if (!friend) throw new Error(`no friend ${name}`);
  return portrait(friendRig(friend), /^(EYE|PUPIL|LID|BROW|ROT)/, ['HEAD_SMEH', 0.5]);
}
