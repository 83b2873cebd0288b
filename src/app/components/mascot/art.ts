import type { Art } from '#workshop/art';
import { inFolder } from '#workshop/speech/words';
import { MASCOT_PICTURES, MASCOT_SOUNDS } from './crumbix/config.ts';
import { clips } from './pictures/acting.ts';
import { INK, parts } from './pictures/figure.ts';
import { cries } from './sounds.ts';

const figure = `${MASCOT_PICTURES}mascot`;

export default {
  skeletons: { [figure]: { name: 'mascot', ink: INK, scale: 1.4, parts, clips } },
  effects: inFolder(MASCOT_SOUNDS, cries),
  packs: { [figure]: [`${figure}.*`, `${MASCOT_SOUNDS}*`] },
} satisfies Art;
