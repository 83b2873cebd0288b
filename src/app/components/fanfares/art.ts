/*
 * Gathers the skeletons, particle pictures, emitter settings and sounds of the celebration.
 * Everything drawn is placed under one folder, so the pack can collect it with a wildcard, and a
 * new item needs only an entry here.
 */
import type { Art } from '#workshop/art';
import { inFolder } from '#workshop/speech/words';
import { balloons } from './items/balloons.ts';
import { bubbles } from './items/bubbles.ts';
import { firecrackers, fireworks } from './items/fireworks.ts';
import { flappers } from './items/flappers.ts';
import { emitters, particlePictures } from './particles.ts';
import { fanfareSounds } from './sounds.ts';

const FOLDER = 'img/atlases/fanfares/';

export default {
  skeletons: inFolder(FOLDER, { balloons, bubbles, flappers, fireworks, firecrackers }),
  pictures: inFolder(FOLDER, particlePictures),
  json: inFolder(FOLDER, { fanfaresParticles: emitters }),
  ...fanfareSounds,
  packs: { [`${FOLDER}fanfares`]: [`${FOLDER}*`, 'audio/fanfares/*'] },
} satisfies Art;
