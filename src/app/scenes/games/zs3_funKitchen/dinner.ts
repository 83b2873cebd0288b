import type { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Bowl } from './bowl.ts';
import { DINING_Y, friends, meal } from './config.ts';
import { Blender, type Cooker } from './cookers.ts';
import { type Course, JuiceGlass, SaladPlate, SoupPlate } from './courses.ts';
import type { Nodes } from './draft.ts';
import { KitchenFriend } from './kitchenFriend.ts';

/** Moves the view down to a table, where a guest is served what the child has cooked. */
export class Dinner {
  private courses: readonly Course[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'room' | 'guestContainer' | 'foodContainer'>,
  ) {}

  /** Courses that wait for a tap. */
  get tempting(): Course[] {
    return this.courses.filter((course) => course.isTempting);
  }

  /**
   * Shows the dining room, and serves a guest the contents of both dishes. Resolves when the guest has finished the salad, and the juice or the soup.
   */
  async serve(type: FriendType, cooker: Cooker, bowl: Bowl): Promise<void> {
    const { scope, nodes } = this;
    await scope.move(nodes.room, { y: -DINING_Y }, meal.viewMs);
    const table = { scope, guest: await this.welcome(type), isBusy: false };
    const salad = new SaladPlate(table, bowl.heap.takeOut());
    const drink = cooker instanceof Blender ? new JuiceGlass(table, cooker.juiceColor) : new SoupPlate(table, cooker.heap.takeOut());
    this.courses = [salad, drink];
    nodes.foodContainer.addChild(salad, drink);
    await Promise.all([salad.serve(), scope.wait(meal.drinkDelayMs).then(() => drink.serve())]);
  }

  private async welcome(type: FriendType): Promise<Friend> {
    const { x, y, scale, beyond, comeMs } = friends.guest;
    const guest = new KitchenFriend(this.scope, type, this.nodes.guestContainer, { x: -ScreenUtils.centerX - beyond, y, scale });
    guest.takeFork();
    void this.scope.move(guest.figure, { x }, comeMs);
    await guest.perform(FriendAnimation.EngGame02);
    return guest.figure;
  }
}
