import type { Art } from '#workshop/art';
import { balloons } from './items/balloons.ts';
import { bubbles } from './items/bubbles.ts';
import { firecrackers, fireworks } from './items/fireworks.ts';
import { flappers } from './items/flappers.ts';
import { emitters, particlePictures } from './particles.ts';
import { fanfareSounds } from './sounds.ts';

const inFolder = <T>(records: Record<string, T>): Record<string, T> =>
  Object.fromEntries(Object.entries(records).map(([name, record]) => [`img/atlases/fanfares/${name}`, record]));

export default {
  skeletons: inFolder({ balloons, bubbles, flappers, fireworks, firecrackers }),
  pictures: inFolder(particlePictures),
  json: inFolder({ fanfaresParticles: emitters }),
  ...fanfareSounds,
  packs: { 'img/atlases/fanfares/fanfares': ['img/atlases/fanfares/*', 'audio/fanfares/*'] },
} satisfies Art;
