import type { ViewportConfig } from '../game/config.ts';
import { isHandheld } from './browser.ts';
import { getPhone } from './phone.ts';

export type ScreenSize = ViewportConfig['screenSize'];

const HEIGHT = 1080;
const NARROWEST = 1.3333333333;
const WIDEST = 20 / 9;

/** Returns the size that the app will probably have when it is used, in CSS pixels. The window may still be smaller while the app opens. */
function expectedSize(platformId: string): [width: number, height: number] {
  if (platformId === 'ios') return [screen.availWidth, screen.availHeight];
  // The browser of a phone switches to full screen at the first touch.
  if (platformId === 'browser' && isHandheld()) return [screen.width, screen.height];
  return [window.innerWidth, window.innerHeight];
}

/** Returns the screen size for the app's layout, in device pixels. For phones this is the landscape size, however the phone is held. */
export async function measureScreen(): Promise<ScreenSize> {
  const phone = getPhone();
  let [width, height] = expectedSize(phone.platformId);
  if (phone.platformId !== 'browser' || isHandheld()) [width, height] = [Math.max(width, height), Math.min(width, height)];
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
