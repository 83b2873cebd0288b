import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import { Loader } from '#engine/network/loader';
import type { Scene } from '#engine/scene/scene';
import { someOf } from '#engine/utils/random';

const GUESTS = 2;

/** Invites animals to the celebration of a game in which nobody appears. Their skeletons are loaded while the child already plays. */
export async function inviteGuests({ scope, cache }: Pick<Scene, 'scope' | 'cache'>): Promise<void> {
  const guests = someOf(Object.values(FriendTypes), GUESTS);
  const haveCome = await Loader.run(cache, (loader) => guests.forEach((guest) => bringSkeleton(loader, guest)));
  // If the child has left the game in the meantime, nothing else releases the files that have just arrived.
  if (scope.ended) cache.destroy();
  else if (haveCome) for (const guest of guests) Friend.joinCast(guest);
}

function bringSkeleton(loader: Loader, { path: { spine } }: FriendType): void {
  loader.addPack(spine.jsonUrl.replace('.json', '.pack'));
  loader.addSpine(spine.key, [spine.textureUrl], spine.jsonUrl, spine.atlasUrl);
}
