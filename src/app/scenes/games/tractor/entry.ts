import { inviteMascot } from '#kit/cast/mascot';
import { PatternsBase } from '../patternsBase/patternsBase';
import { variant } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { animateSky } from './sky';
import { Train } from './train';

/** On a far planet a space train flies in with the patterns; the choices wait in craters. */
export default class Tractor extends PatternsBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override show(): void {
    super.show();
    animateSky(this.scope, this.nodes);
  }

  protected async makeVehicle(): Promise<Train> {
    const mascot = await inviteMascot(this, 'tractor', this.nodes.train.getSlot('Mascot'));
    return new Train(this.scope, this.nodes, mascot);
  }
}
