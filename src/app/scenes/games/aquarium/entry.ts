import { type GameMascot, inviteMascot } from '#kit/cast/mascot';
import { AquariumBase } from '../aquariumBase/aquariumBase.ts';
import { BRAKE_MS, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/**
 * Characters float behind glass. A robot crab collects them kind by kind, and a cart takes them away. If the settings allow it, the mascot
 * pushes the cart.
 */
export default class Aquarium extends AquariumBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    const mascot = await inviteMascot(this, 'aquarium', this.content.mascotContainer);
    if (mascot) this.letPush(mascot);
  }

  private letPush(mascot: GameMascot): void {
    this.cart.on('comes', () => mascot.pushCartIn('HIGH', BRAKE_MS));
    this.cart.on('leaves', () => mascot.pushCartOut('HIGH'));
  }
}
