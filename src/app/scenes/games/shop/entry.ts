import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { SceneData } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { seat } from '#kit/cast/slots';
import type { Passenger } from '../silhouettesBase/passenger';
import type { Place, PlaceData } from '../silhouettesBase/place';
import type { ScooterActing } from '../silhouettesBase/scooter';
import { SilhouettesBase } from '../silhouettesBase/silhouettesBase';
import { BlinkingPlace } from './blinkingPlace';
import { cat, emotions, horses, shop } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';

/** The vending machine stands in a park, where a big cat and three rocking unicorns answer taps. */
export default class Shop extends SilhouettesBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  constructor(name: string, data: SceneData) {
    super(name, data, shop);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this;
    seat(content.cat, content.bgAnim.getSlot('T_Shop_Cat'));
    content.catTapZone.on('pointertap', () => content.cat.play(randomOf(cat.animations)!));
    horses.forEach(({ animations }, i) => {
      content[`horse${i + 1}TapZone`]!.on('pointertap', () => {
        content.bgAnim.playTrack(i + 1, randomOf(animations)!);
        this.scope.play('unicorn');
      });
    });
    this.scope.listen(content.danceAnimation, 'jump', () => this.placed.animateAll(emotions));
  }

  override show(): void {
    super.show();
    this.content.bgAnim.play('clouds', true);
  }

  protected override draft(): DraftRoot {
    return draft();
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
