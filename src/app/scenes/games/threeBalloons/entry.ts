import type { Sprite } from 'pixi.js';
import { DraftBuilder } from '../../../../engine/draftBuilder/draftBuilder';
import { Game } from '../../../../engine/game';
import { GameBase } from '../../../../engine/gameBase';
import { answerHints } from '../kit/hints';
import { numberKey, preloadNumbers } from '../kit/numbers';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Three balloons hang in the air. The child pops them, and a voice counts along. */
export default class ThreeBalloons extends GameBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;
  private balloons: Sprite[] = [];

  override preload(): void {
    super.preload();
    this.loader.addTexture('meadow', 'static/img/threeBalloons/meadow.png');
    this.loader.addSpriteSheet('balloons', 'static/img/threeBalloons/balloons.json', 'static/img/threeBalloons/balloons.png');
    this.loader.addSound('pop', 'static/audio/threeBalloons/pop.mp3');
    preloadNumbers([1, 2, 3], this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const { red, yellow, blue } = DraftBuilder.build<Record<'red' | 'yellow' | 'blue', Sprite>>(draft(), this.root).content;
    this.balloons = [red, yellow, blue];
    for (const balloon of this.balloons) balloon.once('pointerdown', () => void this.pop(balloon));
    answerHints(this.scope, () => this.balloons[0] && Game.broadcast.publish('helperHand.tap', this.balloons[0].getGlobalPosition()));
  }

  private async pop(balloon: Sprite): Promise<void> {
    this.balloons = this.balloons.filter((other) => other !== balloon);
    const count = 3 - this.balloons.length;
    this.scope.play('pop');
    void this.scope.move(balloon.scale, { x: 0, y: 0 }, 120);
    await this.scope.say(numberKey(count));
    if (count === 3) this.finish();
  }
}
