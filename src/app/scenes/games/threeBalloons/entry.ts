import type { Sprite } from 'pixi.js';
import { GameBase } from '#engine/gameBase';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { answerHints, hintTap } from '#kit/touch/hints';
import { resources } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** Three balloons hang in the air. The child pops them, and a voice counts along. */
export default class ThreeBalloons extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** Those that are still there. */
  private balloons!: readonly Sprite[];

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadNumbers([1, 2, 3], this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const { red, yellow, blue } = this.build(draft()).content;
    this.balloons = [red, yellow, blue];
    for (const balloon of this.balloons) balloon.once('pointerdown', () => void this.pop(balloon));
  }

  override show(): void {
    super.show();
    answerHints(this.scope, () => hintTap(this.balloons[0]));
  }

  private async pop(balloon: Sprite): Promise<void> {
    this.balloons = this.balloons.filter((other) => other !== balloon);
    const count = 3 - this.balloons.length;
    this.scope.play('pop');
    void this.scope.move(balloon.scale, { x: 0, y: 0 }, 120);
    await sayNumber(this.scope, count);
    if (count === 3) this.finish();
  }
}
