import { type Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vanishBtnTime } from './config.ts';

/** The button beside the character's head. When the child presses it, the dressing ends and the character dances. It is invisible at first. */
export class DanceButton extends Sprite {
  constructor(
    private readonly scope: Scope,
    parent: Container,
  ) {
    const position = parent.toLocal({ x: ScreenUtils.centerX + (Game.config.viewport.ultraWide ? 350 : 285), y: 200 });
    super({ label: 'danceButton', texture: Game.cache.getTexture('Button'), anchor: 0.5, position, visible: false, eventMode: 'static' });
    parent.addChild(this);
  }

  /** Makes the button shrink for a moment, as if it were pressed down, and then fade out. */
  async dismiss(): Promise<void> {
    this.eventMode = 'none';
    this.scale.set(0.8);
    await this.scope.wait(100);
    this.scale.set(1);
    await this.scope.move(this, { alpha: 0 }, vanishBtnTime);
    this.visible = false;
  }
}
