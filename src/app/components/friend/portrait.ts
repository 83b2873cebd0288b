import { friendRig } from '../../../../tools/assets/friend.ts';
import { type Portrait, portrait } from '../../../../tools/assets/pose.ts';
import { friends } from './friends.ts';

/** An animal friend for pictures, around (0, 0); 1000 units high. */
export function friendPortrait(name: string): Portrait {
  const friend = friends.find((it) => it.name === name);
  if (!friend) throw new Error(`no friend ${name}`);
  return portrait(friendRig(friend), /^(EYE|PUPIL|LID|BROW|ROT)/, ['HEAD_SMEH', 0.5]);
}
