import type { ViewportConfig } from '../game/config.ts';
import { isHandheld } from './browser.ts';
import { getPhone } from './phone.ts';

export type ScreenSize = ViewportConfig['screenSize'];

const HEIGHT = 1080;
const NARROWEST = 1.3333333333;
const WIDEST = 20 / 9;

/** The part of the screen that the page can fill. */
export function windowSize(): { width: number; height: number } {
  const { innerWidth: width, innerHeight: height } = window;
  if (getPhone().platformId !== 'ios') return { width, height };
  // There the window's own size still changes while the app opens. The screen's does not, not even when it is turned.
  const sides = [screen.availWidth, screen.availHeight].sort((a, b) => (width > height ? b - a : a - b));
  return { width: sides[0]!, height: sides[1]! };
}

/** The screen for which the app lays itself out, in device pixels. A phone is played lying down, however it is held at the start. */
export async function measureScreen(): Promise<ScreenSize> {
  const phone = getPhone();
  const inBrowser = phone.platformId === 'browser';
  // A phone's browser gives the whole screen once it is touched.
  let { width, height } = inBrowser && isHandheld() ? screen : windowSize();
  if (!inBrowser || isHandheld()) [width, height] = [Math.max(width, height), Math.min(width, height)];
  const size = height > 0 ? { width: width * devicePixelRatio, height: height * devicePixelRatio } : { width: 1920, height: 1080 };
  try {
    return { ...(await phone.screen?.()), ...size };
  } catch (error) {
    console.error('The phone does not tell its screen:', error);
    return size;
  }
}

/** The surface for a screen: as wide as its shape asks, from 4:3 to 20:9. */
export function viewportFor(screenSize: ScreenSize): ViewportConfig {
  const ratio = Math.min(Math.max(screenSize.width / screenSize.height, NARROWEST), WIDEST);
  return {
    width: HEIGHT * ratio,
    height: HEIGHT,
    resolution: 1,
    isPortrait: false,
    screenSize: { ...screenSize },
    dpi: screenSize.densityValue || devicePixelRatio,
    ultraWide: ratio >= 2,
  };
}
