import type { Passenger } from '../silhouettesBase/passenger';
import type { Place, PlaceData } from '../silhouettesBase/place';
import type { ScooterActing } from '../silhouettesBase/scooter';
import { SilhouettesBase } from '../silhouettesBase/silhouettesBase';
import { BlinkingPlace } from './blinkingPlace';
import { emotions, variant } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { wakePark } from './park';

/** The vending machine stands in a park, where a big cat and three rocking unicorns answer taps. */
export default class Shop extends SilhouettesBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    wakePark(this.scope, this.content);
    this.scope.listen(this.content.danceAnimation, 'jump', () => this.placed.animateAll(emotions));
  }

  override show(): void {
    super.show();
    this.content.bgAnim.play('clouds', true);
  }

  protected override makePlace(data: PlaceData): Place {
    return new BlinkingPlace(this.scope, data);
  }

  protected override scooterActing(): ScooterActing {
    const { scooterAnim } = this.content;
    return { roll: () => scooterAnim.play('idle', true), brake: () => scooterAnim.play('stop') };
  }

  protected override lifted({ place }: Passenger): void {
    place.glow();
  }
}
