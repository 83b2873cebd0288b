import { friendTable, numbered, sharedActing } from '../friendTable.ts';

export { FriendBodySlots } from '../friendTable.ts';

export const FriendAnimation = numbered(sharedActing);

/** The animal friends of the second edition. */
export const FriendTypes = friendTable('zs2', sharedActing);
