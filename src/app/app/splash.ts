import { ImageSource, Texture } from 'pixi.js';
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { Ticker } from '#engine/ticker';

export interface SplashState {
  /** Value of `performance.now()` when the phone's splash animation began. Unlike the date, it is not changed when the phone sets its clock. */
  startTime: number;
  /** Whether the animation is over, or the app no longer waits for it. */
  end: boolean;
}

export const splashState: SplashState = { startTime: 0, end: false };

const FADE_MS = 400;

/**
 * Removes the page's splash picture when the first scene has been drawn. While it fades, touches already reach the scene. The picture is kept as a
 * texture, because it also covers every later change of scenes.
 */
export async function useSplashPicture(): Promise<void> {
  const picture = document.querySelector<HTMLImageElement>('#splash');
  if (!picture) return;
  const fade = () => void picture.animate({ opacity: 0 }, FADE_MS).finished.then(() => picture.remove());
  Game.broadcast.once('scene.start', () => Game.time.once('update', fade));
  // If the picture could not be loaded, the overlay requests it again and logs the error.
  const isThere = await picture.decode().then(
    () => true,
    () => false,
  );
  const { own } = Game.cache;
  if (isThere && !own.hasTexture('overlay')) own.addTexture('overlay', new Texture({ source: new ImageSource({ resource: picture }) }));
}

/** Maximum time for which the app waits for a phone's splash animation. */
const LONGEST_MS = 8000;

/** Resolves when the phone's splash animation has ended or has taken too long, and at once if the phone has none. */
export async function splashOver(): Promise<void> {
  const { splash } = getPhone();
  const isOver = () => !splash || splashState.end || performance.now() - splashState.startTime > LONGEST_MS;
  if (!isOver()) {
    const ticker = new Ticker();
    await new Promise((over) => ticker.on('interval', () => isOver() && over(0)).startInterval(Ticker.ENDLESS, 100));
    ticker.stop();
  }
  splashState.end = true;
  splash?.hide();
}
