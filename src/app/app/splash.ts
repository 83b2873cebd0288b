import { ImageSource, Texture } from 'pixi.js';
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { Ticker } from '#engine/ticker';

export interface SplashState {
  /** Wall-clock time at which the phone's splash animation began. */
  startTime: number;
  /** The animation is over, or nobody waits for it any longer. */
  end: boolean;
}

export const splashState: SplashState = { startTime: 0, end: false };

const FADE_MS = 400;

/**
 * The page's own picture stands over the canvas until the first scene has been drawn; while it fades, touches already reach the scene.
 * The same picture later covers every change of scenes: it is kept for that, so that it need not come twice.
 */
export async function useSplashPicture(): Promise<void> {
  const picture = document.querySelector<HTMLImageElement>('#splash');
  if (!picture) return;
  const fade = () => void picture.animate({ opacity: 0 }, FADE_MS).finished.then(() => picture.remove());
  Game.broadcast.once('scene.start', () => Game.time.once('update', fade));
  // One that does not come is asked for again by the overlay, which also reports it.
  const isThere = await picture.decode().then(
    () => true,
    () => false,
  );
  const { own } = Game.cache;
  if (isThere && !own.hasTexture('overlay')) own.addTexture('overlay', new Texture({ source: new ImageSource({ resource: picture }) }));
}

/** The longest that a phone's splash animation may hold up the app. */
const LONGEST_MS = 8000;

/** Completes when the phone's splash animation has ended, or has had its time. */
export async function splashOver(): Promise<void> {
  const isOver = () => !Game.device.isMobile || splashState.end || Date.now() - splashState.startTime > LONGEST_MS;
  if (!isOver()) {
    const ticker = new Ticker();
    await new Promise((over) => ticker.on('interval', () => isOver() && over(0)).startInterval(Ticker.ENDLESS, 100));
    ticker.stop();
  }
  splashState.end = true;
  getPhone().splash?.hide();
}
