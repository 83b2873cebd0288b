import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';

export const CLICK_SOUND = 'main_click';

/** A touch arrives as "tap", the mouse as "click"; with this the object's listeners need only "click". */
export function tapToClick(object: Container): void {
  object.on('tap', (event) => object.emit('click', event));
}

/** An empty key keeps the object silent. */
export function soundOnClick(object: Container, sound: string): void {
  if (sound) object.on('click', () => Game.audio.play(sound));
}
