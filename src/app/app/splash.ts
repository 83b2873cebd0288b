import { Game } from '../../engine/game';
import { getPhone } from '../../engine/platform/phone';
import { Ticker } from '../../engine/ticker';

export interface SplashState {
  /** Wall-clock time at which the phone's splash animation began. */
  startTime: number;
  /** The animation is over, or nobody waits for it any longer. */
  end: boolean;
}

export const splashState: SplashState = { startTime: 0, end: false };

/** The page's own picture stands over the canvas until the first scene has been drawn. */
export function removeSplashWhenDrawn(): void {
  Game.broadcast.once('scene.start', () => Game.time.once('update', () => document.getElementById('splash')?.remove()));
}

/** The longest that a phone's splash animation may hold up the app. */
const LONGEST_MS = 8000;

/** Completes when the phone's splash animation has ended, or has had its time. */
export async function splashOver(): Promise<void> {
  const isOver = () => !Game.device.isMobile || splashState.end || Date.now() - splashState.startTime > LONGEST_MS;
  const ticker = new Ticker();
  await new Promise((over) => ticker.on('interval', () => isOver() && over(0)).startInterval(Ticker.ENDLESS, 100));
  ticker.stop();
  splashState.end = true;
  getPhone().splash?.hide();
}
