import 'pixi.js/unsafe-eval';
import { measureScreen } from '../../engine/platform/screen';
import { run } from '../app';

/** `dev.html` shows the engine at work, `dev.html?characters` all characters. */
const home = location.search.includes('characters')
  ? { typeName: 'CharactersScene', load: async () => (await import('./characters')).CharactersScene }
  : { typeName: 'DevScene', load: async () => (await import('./devScene')).DevScene };

void measureScreen().then((screen) => run(screen, home));
