/*
 * Plugs this game's own parts into the shared pizza game: a variant, a scene draft, and factories
 * for the dough, cutting and party stages. The factories take the kitchen they are given, so the
 * stages share its scope and nodes. The friends are the one piece of state kept here: preloading
 * casts them, and the party hands them out later.
 */
import type { FriendType } from '#components/friend/friendTable';
import { castFriends } from '#kit/cast/friends';
import type { Kitchen } from '../pizzaBase/draft.ts';
import type { Party } from '../pizzaBase/eating.ts';
import { PizzaBase } from '../pizzaBase/pizzaBase.ts';
import { SLICES, variant } from './config.ts';
import { PizzaCutting } from './cutting.ts';
import { FlouredDough } from './dough.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { animals } from './party.ts';

/** The child makes a pizza, and cuts it into four slices for four animal friends, who come two at a time. */
export default class Pizza extends PizzaBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  /**
   * Assigned in preload and not in a constructor, hence the `!`. Building the party before preload
   * has run would pass on undefined.
   */
  private friends!: readonly FriendType[];

  override preload(): void {
    super.preload();
    // One friend is cast for each slice, because the party looks a friend up by the guest's index.
    this.friends = castFriends(this.loader, SLICES);
  }

  protected dough(kitchen: Kitchen): FlouredDough {
    return new FlouredDough(kitchen);
  }

  protected cutting(kitchen: Kitchen): PizzaCutting {
    return new PizzaCutting(kitchen);
  }

  protected party(kitchen: Kitchen): Party {
    return animals(kitchen, this.friends);
  }
}
