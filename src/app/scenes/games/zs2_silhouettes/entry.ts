import type { FriendType } from '#components/friend/friendTable';
import { castFriends } from '#kit/cast/friends';
import type { Place, PlaceData } from '../silhouettesBase/place.ts';
import type { ScooterActing } from '../silhouettesBase/scooter.ts';
import { SilhouettesBase } from '../silhouettesBase/silhouettesBase.ts';
import { shopkeepers, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { PulsingPlace } from './pulsingPlace.ts';
import { Shopkeeper } from './shopkeeper.ts';

/**
 * The child matches characters with their silhouettes in a vending machine. The machine is in the shop of an animal friend, where the cash box rings
 * for every full shelf.
 */
export default class ZS2Silhouettes extends SilhouettesBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = () => draft(() => this.ringCashbox());
  private friend!: FriendType;
  private shopkeeper!: Shopkeeper;

  override preload(): void {
    super.preload();
    this.friend = castFriends(this.loader, 1, shopkeepers)[0]!;
  }

  override async create(): Promise<void> {
    await super.create();
    this.shopkeeper = new Shopkeeper(this.friend, this.content.friend, this.content.paws);
  }

  protected override makePlace(data: PlaceData): Place {
    return new PulsingPlace(this.scope, data);
  }

  /** Returns the animations of the scooter. It has two pictures: one behind the characters, and one in front of them. */
  protected override scooterActing(): ScooterActing {
    const { scooterAnimFront: front, scooterAnimBack: back } = this.content;
    const act = (wheels: string, goesOn: boolean) => {
      back.play('Telezhka_Hod');
      front.play('Telezhka_Hod_Front', goesOn);
      front.playTrack(1, wheels, goesOn);
    };
    return { roll: () => act('Telezhka_Wheels_Front', true), brake: () => act('Telezhka_Wheels_Stop', false) };
  }

  protected override shelfFilled(): void {
    this.ringCashbox();
  }

  protected override machineFilled(): void {
    this.shopkeeper.watch();
  }

  private ringCashbox(): void {
    this.content.cashbox.play('Kas_Apparat');
    this.scope.play('cashbox');
  }
}
