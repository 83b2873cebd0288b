import type { Spine } from '#engine/animations/spine';
import type { SceneData } from '#engine/scene';
import { inviteMascot } from '#kit/cast/mascot';
import type { WashNodes } from '../washingBase/edition';
import { WashGame } from '../washingBase/washGame';
import { edition } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { ToyEngine } from './toyEngine';

/** The characters take a shower in the bathroom, and ride away in little tubs behind a toy engine. */
export default class Washing extends WashGame<WashNodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected draft = draft;

  constructor(name: string, data: SceneData) {
    super(name, data, edition);
  }

  protected async makeHead(wagons: readonly Spine[]): Promise<ToyEngine> {
    const mascot = await inviteMascot(this, 'washing', this.nodes.tractor_head.getSlot('mascot'));
    return new ToyEngine(this.scope, this.nodes, wagons, mascot);
  }
}
