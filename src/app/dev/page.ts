import 'pixi.js/unsafe-eval';
import { measureScreen } from '../../engine/platform/screen';
import { run } from '../app';

const home = { typeName: 'DevScene', load: async () => (await import('./devScene')).DevScene };

void measureScreen().then((screen) => run(screen, home));
