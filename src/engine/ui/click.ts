import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';

export const CLICK_SOUND = 'main_click';

/** Emits "click" for touches, too. The renderer emits "click" only for the mouse, and "tap" for touches. */
export function tapToClick(object: Container): void {
  object.on('tap', (event) => object.emit('click', event));
}

/** Plays the sound at each click on the object. The key "" means no sound. */
export function soundOnClick(object: Container, sound: string): void {
  if (sound) object.on('click', () => Game.audio.play(sound));
}
