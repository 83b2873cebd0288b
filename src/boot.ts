/** The first code that runs: it prepares the page, moves on to a downloaded update where there is one, and else starts the app. */
import { run } from './app/app';
import { splashState } from './app/app/splash';
import { storedUpdate } from './app/services/updater/storedUpdate';
import { Game } from './engine/game';
import { Files } from './engine/network/files';
import { getPhone } from './engine/platform/phone';
import type { PhoneBridge } from './engine/platform/phoneBridge';
import { measureScreen } from './engine/platform/screen';
import { findUpdate } from './findUpdate';

/** Half the usual rate: decoded sounds take half the memory. */
const AUDIO_RATE = 22_050;
/** All that the map shows, in one file; the page names it, so that it comes beside the scripts. */
const START_PACK = 'static/start.pack';

declare global {
  /** What `firstAid.js` has found, and its sentence for the parents. */
  var firstAid: { browserFits: boolean; tellParents(): void };
}

if (firstAid.browserFits)
  boot().catch((error) => {
    console.error('The app cannot start:', error);
    firstAid.tellParents();
  });

async function boot(): Promise<void> {
  const phone = getPhone();
  await phone.ready?.();
  splashState.startTime = Date.now();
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
  Game.broadcast.once('scene.start', () => {
    Files.closePack(START_PACK);
    storedUpdate.noteSuccess();
  });
}

function preparePage(phone: PhoneBridge): void {
  document.addEventListener('gesturestart', (event) => event.preventDefault());
  const { AudioContext } = window;
  window.AudioContext = class extends AudioContext {
    constructor(options?: AudioContextOptions) {
      super({ ...options, sampleRate: AUDIO_RATE });
    }
  };
  if (phone.openAddress)
    window.open = (address = '') => {
      phone.openAddress!(String(address));
      return null;
    };
  phone.logEvent?.('app_sc_openLogo', { value: null });
  phone.hideStatusBar?.();
}
