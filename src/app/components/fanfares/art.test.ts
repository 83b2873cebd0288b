/** Checks that the celebration's art contains everything that its configuration names. */
import { expect, test } from 'vitest';
import type { Art } from '#workshop/art';
import { Figure } from '#workshop/figures/madeFigure';
import { propRig } from '#workshop/figures/prop';
import { buildSkeleton } from '#workshop/figures/rig';
import made from './art.ts';
import { fanfaresConfig } from './fanfaresConfig.ts';
import { emitters } from './particles.ts';

/**
 * The wider type allows lookups with keys that are put together at run time, as in the test below.
 */
const art: Art = made;
const { params, idleTrackName, burningTrackName, particlesEventName } = fanfaresConfig;

test.each(Object.values(params))(
  '$atlasKey have their animations, particles and one skin for each number',
  ({ name, atlasKey = '', texturesCount, emitters: sparks }) => {
    const { data } = new Figure(buildSkeleton(atlasKey, propRig(art.skeletons![`img/atlases/fanfares/${atlasKey}`]!)));
    // With a count of 3, the skins must be "default" and the name followed by _0, _1 and _2, in
    // this order and without extras.
    expect(data.skins.map((skin) => skin.name)).toEqual(['default', ...Array.from({ length: texturesCount! }, (_, i) => `${name}_${i}`)]);
    expect(data.animations.map((animation) => animation.name)).toEqual([idleTrackName, burningTrackName]);
    expect(data.events.map((event) => event.name)).toEqual([particlesEventName]);
    // Other emitters may exist as well. Only those that this kind uses must be there.
    expect(Object.keys(emitters)).toEqual(expect.arrayContaining(sparks.map(({ emitterName }) => emitterName)));
    // The key is given in an array so that it is taken as one name and not split into a path.
    for (const texture of sparks.flatMap(({ textures }) => textures))
      expect(art.pictures).toHaveProperty([`img/atlases/fanfares/${texture}`]);
  },
);
