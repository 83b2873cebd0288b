/*
 * Makes a cached picture clickable, with a hand cursor and a sound. An unknown key gives an empty
 * picture at creation.
 */
import { Sprite, Texture } from 'pixi.js';
import { Game } from '../../game/index.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from '../../ui/click.ts';
import { Logger } from '../../utils/logger.ts';

/** A sprite that can be clicked. Set `clickSound` to "" for no sound. */
export class ClickableSprite extends Sprite {
  constructor(key: string, clickSound = CLICK_SOUND) {
    super({ texture: Game.cache.getTexture(key) ?? Texture.EMPTY, eventMode: 'static', cursor: 'pointer' });
    soundOnClick(this, clickSound);
    tapToClick(this);
  }

  /**
   * Can be called at any time. An unknown key is logged, and the sprite keeps its present texture.
   */
  setTexture(key: string): void {
    const texture = Game.cache.getTexture(key);
    if (texture) this.texture = texture;
    else Logger.error(`Invalid texture: ${key}`);
  }

  enable(): void {
    this.eventMode = 'static';
  }
  disable(): void {
    this.eventMode = 'passive';
  }
}
