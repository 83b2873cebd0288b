import { inviteMascot } from '#kit/cast/mascot';
import { PatternsBase } from '../patternsBase/patternsBase.ts';
import { variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { animateSky } from './sky.ts';
import { Train } from './train.ts';

/** On a distant planet, a space train brings patterns of characters with a gap. The child fills the gap with a character from one of the craters. */
export default class Tractor extends PatternsBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override show(): void {
    super.show();
    animateSky(this.scope, this.content);
  }

  protected async makeVehicle(): Promise<Train> {
    const mascot = await inviteMascot(this, 'tractor', this.content.train.getSlot('Mascot'));
    return new Train(this.scope, this.content, mascot);
  }
}
