/*
 * Fits the shared sorting game with this game's trucks, scene and drivers. `preload` casts one
 * friend per truck, and `makeTruck` later puts them at the wheel by index, so it must not run
 * before `preload`.
 */
import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import { Driver } from '#kit/cast/driver';
import { castFriends } from '#kit/cast/friends';
import { Roller } from '../sortingBase/roller.ts';
import { SortingBase } from '../sortingBase/sortingBase.ts';
import { Truck } from '../sortingBase/truck.ts';
import { PICTURE_SIZE, ROLLER_SIZE, trucks, variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { motorOf } from './motor.ts';

/** Characters roll through a yard in a tube. The child sorts them on to three trucks, which animal friends drive. */
export default class Sorting extends SortingBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  /** Friends in the order of the trucks. */
  private friends!: readonly FriendType[];

  override preload(): void {
    super.preload();
    this.friends = castFriends(this.loader, trucks.length);
  }

  /**
   * The motor gets the driver too, because it starts the driver's idle behaviour when the truck
   * comes and stops it when the truck leaves.
   */
  protected makeTruck(figure: Spine, kind: PersType, index: number): Truck {
    const driver = new Driver(this.friends[index]!, figure, { BODY: 'OSNOVA' });
    return new Truck(this.scope, figure, kind, PICTURE_SIZE, motorOf(this.scope, figure, driver));
  }

  /**
   * Carried and falling characters share `dropContainer`, the last layer of the scene, so they
   * pass in front of the trucks and the tube.
   */
  protected makeRoller(truck: Truck): Roller {
    const { inputContainer, dropContainer } = this.content;
    return new Roller(truck, { tube: inputContainer, hand: dropContainer, fall: dropContainer }, ROLLER_SIZE);
  }

  protected end(): void {
    this.finish();
  }
}
