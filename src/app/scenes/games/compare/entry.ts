import type { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { inviteMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { hintDrag } from '#kit/touch/hints';
import { ComparingBase } from '../comparingBase/comparingBase.ts';
import { HINT_MS_PER_UNIT, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Trolley } from './trolley.ts';

/**
 * In a toymaker's workshop, a robot holds a balance. The child puts as many characters on it as there are weights, and a duck on wheels takes them
 * away.
 */
export default class Compare extends ComparingBase<Trolley, Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override show(): void {
    super.show();
    this.content.gearsAnim.play('play', true);
  }

  protected async makeCart(): Promise<Trolley> {
    return new Trolley(this.scope, this.content, await inviteMascot(this, 'compare', this.content.mascotContainer));
  }

  protected override onStageOver(): void {
    offerReward(this.root, 1);
  }

  protected showCarrying(from: Point, to: Point, group: Container): void {
    hintDrag(group, to, HINT_MS_PER_UNIT * Utils.vec2.distance(from, to), from);
  }
}
