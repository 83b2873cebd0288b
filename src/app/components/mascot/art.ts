/*
 * Assembles the mascot's drawings, animations and sounds under the paths from which the game loads
 * them. The folder names come from the mascot's configuration, so both sides change together.
 */
import type { Art } from '#workshop/art';
import { door, knock, sparkle } from '#workshop/sound/effects';
import { inFolder } from '#workshop/speech/words';
import { emitters, particlePictures } from '../fanfares/particles.ts';
import { MASCOT_PICTURES, MASCOT_SOUNDS } from './crumbix/config.ts';
import { clips } from './pictures/acting.ts';
import { clothes } from './pictures/clothes.ts';
import { INK, parts } from './pictures/figure.ts';
import { bullets, guns, wrappings } from './pictures/toys.ts';
import { cries } from './sounds.ts';

/**
 * A path without an extension, because the skeleton's picture, data and atlas share it.
 */
const figure = `${MASCOT_PICTURES}mascot`;
const wardrobe = `${MASCOT_PICTURES}wardrobe`;
const FANFARES = 'img/crumbix/fanfares/';

/**
 * The guns travel in the mascot's pack, while the clothes have their own, so a mascot without
 * clothes need not load them.
 */
export default {
  skeletons: {
    [figure]: { name: 'mascot', ink: INK, scale: 1.4, parts, clips },
    ...inFolder(`${wardrobe}/`, guns),
    ...inFolder('img/crumbix/meta/chest/', wrappings),
  },
  atlases: { 'img/crumbix/meta/weaponry/weapon_bullets_shop': inFolder('../../fanfares/', bullets) },
  sheets: { [`${wardrobe}/clothes`]: clothes },
  pictures: inFolder(FANFARES, particlePictures),
  json: inFolder(FANFARES, { fanfaresParticles: emitters }),
  effects: {
    ...inFolder(MASCOT_SOUNDS, cries),
    ...inFolder('audio/crumbix/meta/chest/', { chest_appear: sparkle(), chest_opened: door(), chest_closed: knock(0.7) }),
  },
  packs: { [figure]: [`${figure}.*`, `${MASCOT_SOUNDS}*`, `${wardrobe}/mascot_pistol_*`], [wardrobe]: [`${wardrobe}/clothes.*`] },
} satisfies Art;
