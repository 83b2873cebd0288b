/** Entry point of the app. Prepares the page, and then opens a downloaded update or, if there is none, starts the app. */
import { run } from './app/app/index.ts';
import { splashState } from './app/app/splash.ts';
import { hasConsent } from './app/services/consent.ts';
import { storedUpdate } from './app/services/updater/storedUpdate.ts';
import { Game } from './engine/game/index.ts';
import { Files } from './engine/network/files.ts';
import { installAudioContext } from './engine/platform/audioContext.ts';
import { getPhone } from './engine/platform/phone.ts';
import type { PhoneBridge } from './engine/platform/phoneBridge.ts';
import { measureScreen } from './engine/platform/screen.ts';
import { findUpdate } from './findUpdate.ts';

/** Pack with all files of the map, which is the first screen. index.html preloads it, so that it is loaded together with the scripts. */
const START_PACK = 'static/start.pack';

declare global {
  /** Set by `firstAid.js`. */
  var firstAid: {
    browserFits: boolean;
    /** Whether the app's script has run. */
    hasBegun: boolean;
    /** Addresses of scripts that could not be imported. Most browsers do not try this again before the page is reloaded. */
    lostScripts: string[];
    /** Shows a message that this browser cannot run the games. */
    tellParents(): void;
    /** Reloads the page if the server has a new release, or if a script was lost and the server has it now. Resolves to whether it reloads. */
    renew(mayReload: () => boolean): Promise<boolean>;
  };
}

void begin();

async function begin(): Promise<void> {
  await replaceForbidden();
  firstAid.hasBegun = true;
  if (!firstAid.browserFits) return;
  const start = boot();
  storedUpdate.watchStart(start);
  start.catch((error) => {
    console.error('The app cannot start:', error);
    firstAid.tellParents();
  });
}

/**
 * Some servers forbid scripts and styles inside a page (`Content-Security-Policy: default-src 'self'`). They still allow scripts in files of their own,
 * and styles that a script sets.
 */
async function replaceForbidden(): Promise<void> {
  // @ts-expect-error The file is a plain script and not a module, because the page contains it.
  if (!('firstAid' in window)) await import('./firstAid.js');
  const { sheet, textContent } = document.querySelector('style')!;
  if (sheet) return;
  for (const [, selector, rules] of textContent.matchAll(/([^{}]+){([^{}]+)}/g))
    for (const element of document.querySelectorAll<HTMLElement>(selector!)) element.style.cssText += rules;
}

/** Opens a downloaded update, or starts the app and waits until the map has appeared. */
async function boot(): Promise<void> {
  const phone = getPhone();
  await phone.ready?.();
  splashState.startTime = performance.now();
  phone.splash?.onEnd(() => (splashState.end = true));
  preparePage(phone);

  const update = await findUpdate();
  if (update) {
    location.replace(update + location.search);
    return;
  }
  console.log('Start: 1');
  void Files.openPack(START_PACK, { isForAll: true });
  await run(await measureScreen());
  // The start is reported only if the family has already given its consent.
  if (hasConsent()) phone.logEvent?.('app_sc_openLogo', { value: null });
  await new Promise<unknown>((stands) => Game.broadcast.once('scene.start', stands));
  Files.closePack(START_PACK);
}

function preparePage(phone: PhoneBridge): void {
  for (const type of ['gesturestart', 'contextmenu']) document.addEventListener(type, (event) => event.preventDefault());
  installAudioContext();
  if (phone.openAddress)
    window.open = (address = '') => {
      phone.openAddress!(String(address));
      return null;
    };
  phone.hideStatusBar?.();
}
