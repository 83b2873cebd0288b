import { extraActing, friendTable, numbered, sharedActing } from '../friendTable.ts';

export { FriendBodySlots } from '../friendTable.ts';

const acting = { ...sharedActing, ...extraActing };

export const FriendAnimation = numbered(acting);

/** The animal friends in the `zs3` games. */
export const FriendTypes = friendTable('zs3', acting);
