import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';

export const CLICK_SOUND = 'main_click';

/** Emits "click" for touches, too. The renderer emits "click" only for the mouse, and "tap" for touches. */
export function tapToClick(object: Container): void {
  object.on('tap', (event) => object.emit('click', event));
}

/** Does nothing if the key is "". */
export function soundOnClick(object: Container, sound: string): void {
  if (sound) object.on('click', () => Game.audio.play(sound));
}
