import { friendTable, numbered, sharedActing } from '../friendTable';

export { FriendBodySlots } from '../friendTable';

export const FriendAnimation = numbered(sharedActing);

/** The animal friends of the second edition. */
export const FriendTypes = friendTable('zs2', sharedActing);
