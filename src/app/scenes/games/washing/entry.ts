import type { Spine } from '#engine/animations/spine';
import { inviteMascot } from '#kit/cast/mascot';
import type { WashNodes } from '../washingBase/variant.ts';
import { WashingBase } from '../washingBase/washingBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { ToyEngine } from './toyEngine.ts';

/** The characters take a shower in a bathroom, and ride away in small bathtubs behind a toy engine. */
export default class Washing extends WashingBase<WashNodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  protected async makeHead(wagons: readonly Spine[]): Promise<ToyEngine> {
    const mascot = await inviteMascot(this, 'washing', this.content.tractor_head.getSlot('mascot'));
    return new ToyEngine(this.scope, this.content, wagons, mascot);
  }
}
