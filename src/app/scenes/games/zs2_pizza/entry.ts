import { Friend } from '#components/friend/friend';
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import { someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { praise } from '#kit/sound/voices';
import { FriendGuest } from '../cookingBase/friendGuest';
import type { Kitchen } from '../pizzaBase/draft';
import type { Party } from '../pizzaBase/eating';
import { PizzaGame } from '../pizzaBase/pizzaGame';
import { GUEST, recipe, resources, SLICES } from './config';
import { PizzaCutting } from './cutting';
import { FlouredDough } from './dough';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** The pizza is cut into four, for four animal friends who come two at a time. */
export default class Pizza extends PizzaGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;
  private friends!: readonly FriendType[];

  override start(): void {
    this.friends = someOf(Object.values(FriendTypes), SLICES);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    praise.preload(this.loader);
    FriendHelper.preloadMany(this.friends, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
  }

  protected dough(kitchen: Kitchen): FlouredDough {
    return new FlouredDough(kitchen);
  }

  protected cutting(kitchen: Kitchen): PizzaCutting {
    return new PizzaCutting(kitchen);
  }

  protected party({ scope, nodes }: Kitchen): Party {
    const invite: Party['invite'] = (index, x, options) => {
      const friend = new Friend(this.friends[index]!, index, nodes.pizzaGuestContainer, { lookAtCursor: true, sayNameOnTap: true });
      Object.assign(friend, { label: `guest_${index}`, scale: GUEST.scale });
      const { height } = friend;
      const edge = ScreenUtils.centerY;
      friend.position.set(x, edge + height);
      const guest = new FriendGuest(scope, friend, { ...options, pauseMs: GUEST.pauseMs });
      void guest.rise(edge - 0.3 * height, 200 + 200 * index);
      return {
        guest,
        goal: { x: ScreenUtils.centerX + x, y: ScreenUtils.toY() - 0.4 * height },
        farewell: (sliceNumber) => guest.leave(edge + height, 200 + 200 * sliceNumber),
      };
    };
    return { scale: 0.6, up: 0, hover: 100, bibScale: 0.36, invite };
  }
}
