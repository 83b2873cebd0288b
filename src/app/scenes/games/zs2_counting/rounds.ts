import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { BOXES, NUMBERS } from './config';

/** Who comes, what number it asks for, and who is on the plates: on one of them there are just so many. */
export interface Round {
  friend: FriendType;
  asked: number;
  loads: readonly (readonly Pers[])[];
}

/** Every friend asks for another number, and every plate carries another kind. */
export function chooseRounds(friends: readonly FriendType[], kinds: readonly PersType[]): Round[] {
  const numbers = shuffled(NUMBERS);
  return friends.map((friend, round) => {
    const asked = numbers[round]!;
    const others = shuffled(NUMBERS.filter((number) => number !== asked)).slice(0, BOXES - 1);
    const counts = shuffled([asked, ...others]);
    return { friend, asked, loads: counts.map((count, box) => makePerses(kinds[round * BOXES + box]!, count)) };
  });
}

/** They stand ready for their plate. */
const makePerses = (kind: PersType, count: number): Pers[] =>
  Array.from({ length: count }, (_, i) => {
    const pers = new Pers(kind, i, undefined, { autoUpdate: false, lookAtCursor: true });
    Utils.resize(pers, 150, 150);
    return pers;
  });
