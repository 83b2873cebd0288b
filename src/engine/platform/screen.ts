import type { ViewportConfig } from '../game/config.ts';
import { isHandheld } from './browser.ts';
import { getPhone } from './phone.ts';

export type ScreenSize = ViewportConfig['screenSize'];

const HEIGHT = 1080;
const NARROWEST = 1.3333333333;
const WIDEST = 20 / 9;

/** Returns the size of the area that the page can fill, in CSS pixels. */
export function windowSize(): { width: number; height: number } {
  const { innerWidth: width, innerHeight: height } = window;
  if (getPhone().platformId !== 'ios') return { width, height };
  // On iOS, the window's size still changes while the app opens. The screen's size does not change, not even when the phone is rotated.
  const sides = [screen.availWidth, screen.availHeight].sort((a, b) => (width > height ? b - a : a - b));
  return { width: sides[0]!, height: sides[1]! };
}

/** Returns the screen size for the app's layout, in device pixels. For phones this is the landscape size, however the phone is held. */
export async function measureScreen(): Promise<ScreenSize> {
  const phone = getPhone();
  const inBrowser = phone.platformId === 'browser';
  // Uses the whole screen on phones, because the browser switches to full screen at the first touch.
  let { width, height } = inBrowser && isHandheld() ? screen : windowSize();
  if (!inBrowser || isHandheld()) [width, height] = [Math.max(width, height), Math.min(width, height)];
  const size = height > 0 ? { width: width * devicePixelRatio, height: height * devicePixelRatio } : { width: 1920, height: 1080 };
  try {
    return { ...(await phone.screen?.()), ...size };
  } catch (error) {
    console.error('The phone failed to describe its screen:', error);
    return size;
  }
}

/** Returns the size of the stage. It is 1080 high and has the aspect ratio of the screen, limited to between 4:3 and 20:9. */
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
