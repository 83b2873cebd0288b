import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import type { Loader } from '#engine/network/loader';
import { someOf } from '#engine/utils/random';

/** Picks `count` different animal friends at random, and queues their files for loading. By default, it picks from those of the `zs2_` games. */
export function castFriends(loader: Loader, count: number, among: readonly FriendType[] = Object.values(FriendTypes)): FriendType[] {
  const friends = someOf(among, count);
  FriendHelper.preloadMany(friends, loader);
  return friends;
}
