import { friendTable, numbered, sharedActing } from '../friendTable.ts';

export { FriendBodySlots } from '../friendTable.ts';

export const FriendAnimation = numbered(sharedActing);

/** The animal friends in the `zs2` games. */
export const FriendTypes = friendTable('zs2', sharedActing);
